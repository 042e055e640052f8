import { ResLoader } from '../boot/base/resLoader';
import { Node } from '../engine/node';
import type { Scene, SceneFile, ViewOf } from '../engine/scene';
import { buildView } from '../engine/view';
import { dealWithJson, sceneFile } from './panelFiles';

/**
 * A class that scenes place by its source path and that has a scene of its own, which loads with theirs:
 * `widget<Head>('module/grid/Head', 'grid/Head')`. Its controls are in `ui`, as in panels.
 */
export abstract class SceneWidget<S extends Scene = Scene> extends Node {
  readonly ui: ViewOf<S>;

  constructor(scene: S) {
    super();
    const view = this.add(new Node());
    const file = ResLoader.getRes<SceneFile>(sceneFile(scene.path)) ?? scene.file;
    if (file) buildView(dealWithJson(file).child, view);
    this.ui = view as ViewOf<S>;
  }
}
