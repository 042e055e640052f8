import { clock } from '../engine/clock';
import { loader } from '../engine/loader';
import { pictureAt, releaseUnseen, textureMemory } from '../engine/pictures';
import { stage } from '../engine/stage';
import { store } from '../engine/store';
import { Global } from './Global';
import { ResLoader } from './ResLoader';
import { SkeletonResource } from './SkeletonResource';

/** A figure that has left a battle and waits for the next one. */
export interface PooledRole {
  readonly res: SkeletonResource;
  /** With false it goes for good. */
  dispose(pooled: boolean): void;
}

/** Never freed. */
const KEPT = 'res/spine/10001.sk';
/** Whoever asks for one of these gets one of their own. */
const SINGLE = ['res/spine/10100.sk', 'res/spine/10101.sk'];
const ROLES_OF_A_BODY = 2;

const SWEEP_TIME = 10_000;
const SKELETON_TIME = 10_000;
const ROLE_TIME = 120_000;
const PICTURE_FRAMES = 500;
/** Pictures on sheets, and those that views have loaded, go after this time if they take more memory than this. */
const UNSEEN_TIME = 180_000;
const PICTURE_MEMORY = 96 * 1024 * 1024;

/** Shares skeletons by their files, and frees what nobody has used for a while. */
export const SkeletonCache = store(
  class {
    readonly MAX_MEM = 200 * 1024 * 1024;
    /** How long a panel keeps its pictures after it was opened. */
    readonly TEX_TIME = 300_000;

    map = new Map<string, SkeletonResource>();
    cacheRolePool = new Map<string, PooledRole[]>();
    /** Skeletons that stay while there is room. */
    outCaches = new Set<string>();
    /** When the last sweep was. */
    stamp = 0;

    /** The skeleton of a file, which comes by itself. */
    getRes(path: string): SkeletonResource {
      let res = SINGLE.includes(path) ? undefined : this.map.get(path);
      if (!res) {
        res = new SkeletonResource(path);
        this.map.set(path, res);
      }
      res.lastUseTime = Global.now;
      res.loadAni();
      return res;
    }

    /** A figure that waits, if there is one of that body. */
    getCacheRole(body: string): PooledRole | undefined {
      const role = this.cacheRolePool.get(body)?.pop();
      role?.res.update();
      return role;
    }

    /** Lets a figure wait for the next battle; false when enough of its body do. */
    cacheRole(body: string, role: PooledRole): boolean {
      const waiting = this.cacheRolePool.get(body) ?? [];
      if (waiting.length >= ROLES_OF_A_BODY) return false;
      waiting.push(role);
      this.cacheRolePool.set(body, waiting);
      return true;
    }

    /** Called every frame. */
    update() {
      if (Global.now - this.stamp <= SWEEP_TIME || !stage.isShown) return;
      this.stamp = Global.now;
      this.clear(loader.memory + textureMemory() < this.MAX_MEM);
      this.clearUI();
      this.checkRolePool();
      releaseUnseen(UNSEEN_TIME, PICTURE_MEMORY);
    }

    /** Makes room for a battle. */
    clearAll() {
      this.clear();
      this.clearUI();
      this.clearPanel();
    }

    /** Other skeletons to keep while there is room. */
    setOutCaches(paths: readonly string[] = []) {
      for (const path of this.outCaches) {
        const res = this.map.get(path);
        if (res && !res.isReady && ResLoader.getRes(res.sheetPath)) res.dispose();
      }
      this.outCaches = new Set(paths);
      for (const path of paths) {
        const res = this.map.get(path) ?? new SkeletonResource(path);
        res.lastUseTime = Global.now;
        this.map.set(path, res);
      }
    }

    private clear(protectKeepList = false) {
      for (const [path, res] of this.map) {
        if (path === KEPT || !res.isReady || Global.now - res.lastUseTime <= SKELETON_TIME) continue;
        if (this.isHeld(path) || (protectKeepList && this.outCaches.has(path))) continue;
        res.dispose();
      }
    }

    private isHeld(path: string) {
      for (const roles of this.cacheRolePool.values()) if (roles.some(({ res }) => res.path === path)) return true;
      return false;
    }

    private clearUI() {
      for (const path of Global.resource) {
        const picture = pictureAt(path);
        if (picture.ready && clock.frame - picture.lastUseFrame > PICTURE_FRAMES) ResLoader.clearTextureRes(path);
      }
    }

    private checkRolePool() {
      for (const roles of this.cacheRolePool.values()) {
        for (let i = roles.length - 1; i >= 0; i--) {
          const { res } = roles[i];
          if (res.isReady && Global.now - res.lastUseTime > ROLE_TIME) roles.splice(i, 1)[0].dispose(false);
        }
      }
    }

    private clearPanel() {
      for (const [view, time] of Global.ui2time) {
        const panel = Global.ui2panel.get(view);
        if (panel && !panel.inStage() && Global.now - time >= this.TEX_TIME) panel.clearTex();
      }
    }
  },
);
