import { Global } from '../base/Global';
import { newDay } from '../base/moments';
import { ResLoader } from '../base/ResLoader';
import { EventBus } from '../data/EventBus';
import { PopupQueue } from '../data/PopupQueue';
import { Emitter } from '../engine/Emitter';
import { guard } from '../engine/errors';
import { Node } from '../engine/Node';
import { end, type Owner } from '../engine/owner';
import { releases } from '../engine/pictures';
import type { Scene, SceneFile, ViewOf } from '../engine/scene';
import { afterFrames } from '../engine/timers';
import { stopTweens } from '../engine/tweens';
import { buildView, controlOf } from '../engine/view';
import { Heartbeat } from '../net/Heartbeat';
import { AskingPanel } from './AskingPanel';
import { keepLastView } from './covers';
import { DialogLook } from './DialogLook';
import { FirstState } from './FirstState';
import { HostedPages, type PageChoice, type PageRules } from './HostedPages';
import { LoadingOverlay } from './LoadingOverlay';
import { ZOOM } from './openEffects';
import { PanelStack } from './PanelStack';
import { areHere, dealWithJson, loadFiles, sceneFile } from './panelFiles';
import { spinIn } from './Spinner';
import type { Subject } from './Subject';
import { Toast } from './Toast';
import type { Timed } from './timed';
import { isWaiting, lock, unlockOf } from './waiting';

type NameIn<S> = S extends Scene<infer C> ? keyof C & string : never;

/** What every panel tells those who care, whatever panel it is. `absent`: it was on its way, and does not come for now. */
export const panelEvents = new Emitter<{ shown: [BasePanel]; hidden: [BasePanel]; absent: [BasePanel] }>();

/**
 * A panel: one view, built from its scene when it is first opened, attached on every open and detached on every close.
 * A new panel names its scene, wires its controls in `onFirst` and fills them in `onShow`.
 *
 * What ends when the panel leaves the stage belongs to `this.shown`; what runs on belongs to `this`.
 */
export abstract class BasePanel<S extends Scene = Scene> extends AskingPanel {
  /** What the view is made from. */
  abstract readonly scene: S;
  /** Atlases ("shop", "cn/bag") and files to load before the first show, besides those that the scene names. */
  res: string[] = [];
  /** The view's name, for code that finds it by that. */
  name = '';
  ui!: ViewOf<S>;
  /** Owner of timers, tweens and listeners that end when the panel leaves the stage. */
  readonly shown: Owner & Timed = { timeIsUp: () => this.onTimeUp() };
  /** False for what the game opens by itself: it comes quietly, however long that takes. */
  showLoading = true;
  /** Set it to show what is known before the server has answered what the panel asks. */
  protected readonly showsAtOnce: boolean = false;

  private files?: readonly string[];
  /** How many pictures had been freed when it was whole. */
  private releases = 0;
  private initFlag = false;
  private _open = false;
  private loading = false;
  /** During this visit. */
  private wasSeen = false;
  /** It is seen, and will be about something else. */
  private turnsOver = false;
  private _isFull = false;
  private readonly dialogLook = new DialogLook(() => this.close());
  private _parent: Node | null = null;
  private _childIndex = -1;
  private _autoManager = true;
  protected _tipData: unknown;
  private readonly hosted: HostedPages[] = [];
  private firstState!: FirstState;
  private readonly onShowedCallbacks = new Set<() => void>();
  private readonly onHidedCallbacks = new Set<() => void>();

  // What may be overridden

  /** Something that can be shown is there; nothing opens for nothing. */
  protected get canOpen(): unknown {
    return true;
  }
  /** Before the first load; may still change `res`. */
  protected onInit() {}
  /** The scene as it is built. Panels with several sets of pictures put in the one that they want. */
  protected dealWithJson(file: SceneFile): SceneFile {
    return dealWithJson(file);
  }
  /** Once, after the view is built, before `onFirst`. */
  protected initBefore() {}
  /** Once: wire the controls, say what kind of panel it is. */
  protected onFirst() {}
  /**
   * What the panel asks the server: whenever it opens, and when it shall show something else. It comes with the answer:
   * `return Msg.CG_SHOP_QUERY(this.type);`
   */
  protected query(): boolean | undefined {
    return undefined;
  }
  /** What it asks only once has grown old as well. */
  protected forgetAnswers() {}
  /** After every attach, and after every answer: fill the view. */
  onShow() {}
  /** After every attach, when the view is filled: music, bars, and how things come in. */
  protected onAppear() {}
  /** After that, if it was opened: what its lists are scrolled to, if not their top. */
  protected onOpened() {}
  /** Its tab in another panel was chosen: where it begins. */
  protected onHosted(_host: BasePanel) {}
  /** After every detach; `fromClose` is false when the panel was only covered. */
  protected onHide(_fromClose: boolean) {}
  /**
   * The player has left it, also if another page covered it by then: it forgets what he has chosen, and begins anew the next
   * time, unless `show` says otherwise. Subjects, tabs, lists and fields do so by themselves.
   */
  protected onLeft() {}
  /** Its pictures go one by one, when nobody has seen them for long and memory is needed. */
  clearTex() {}

  // What most panels do, in one line each

  /** Runs when a control is tapped. The close button closes the panel unless something else is said here. */
  protected press(control: NameIn<S> | Node, run: () => void) {
    this.nodeOf(control).on('tap', this, run);
  }

  /**
   * Asks the server when a control is tapped: `this.ask('btnBuy', () => Msg.CG_ITEM_BUY(id, 1))`. `send` may say whether it has.
   * No second tap until the server has dealt with that, whatever it tells before, and none while the panel waits to show what
   * the player wants to see by now.
   */
  protected ask(control: NameIn<S> | Node, send: () => unknown) {
    const node = this.nodeOf(control);
    this.press(node, () => {
      if (isWaiting(this)) return;
      const { asked } = Heartbeat;
      const isSent = send();
      if (typeof isSent === 'boolean' ? isSent : Heartbeat.asked > asked) lock(node);
    });
  }

  /** The same for what changes what is shown here, where the server does not tell of that by itself: the panel asks again. */
  protected askAnew(control: NameIn<S> | Node, send: () => boolean) {
    this.ask(control, () => {
      const isSent = send();
      if (isSent) this.renew();
      return isSent;
    });
  }

  /** A tap anywhere on it closes the panel, or does `run`, but for controls that do something themselves. */
  protected closeOnTap(run = () => this.close()) {
    this.ui.on('tap', this, ({ target }) => {
      for (let node: Node | null = target; node && node !== this.ui; node = node.parent) if (node.has('tap')) return;
      run();
    });
  }

  /**
   * Shows other panels in a box of this one, by its tabs. `private readonly tab = new Subject(0)` says which one is wanted, and
   * which one's page is there.
   */
  protected hostPages(
    box: Node,
    tabs: PageChoice,
    tab: Subject<number>,
    pages: readonly (() => BasePanel | undefined)[],
    rules?: PageRules,
  ) {
    const hosted = new HostedPages(this, box, tabs, tab, pages, rules);
    this.hosted.push(hosted);
    return hosted;
  }

  // Life cycle

  /** Opens the panel as soon as its files are there, and the answer to what it asks. */
  open() {
    if (!this.canOpen) return;
    this._open = true;
    if (this.inStage()) return;
    PanelStack.onPanelAsked(this);
    this.leavePages();
    const isAsked = this.askServer();
    if (isAsked === undefined || this.showsAtOnce) this.settle(true);
    else if (isAsked) this.awaitAnswer();
    else {
      this.stayAsItWas();
      // Asked for from another page, it still lies below that.
      this._open = this.isBelow;
      if (!this._open) this.beginAnew();
      return;
    }
    if (this.initFlag) this.regain(() => this.appearIfReady());
    else if (!this.loading) this.load();
  }

  /** Nothing covers it any more: it comes back as it was, and asks what has happened since. */
  comeBack() {
    if (!this.initFlag) this.open();
    else if (!this.inStage()) {
      this.isAwaited = false;
      this.appearOnStage(false);
      this.askServer();
    }
  }

  close() {
    const wasOpen = this._open;
    this._open = this.isAwaited = false;
    unlockOf(this);
    this.tellSettled(false);
    PanelStack.forget(this);
    this.directClose(true);
    this.leavePages();
    // What it was told as it went may have opened it again.
    if (wasOpen && !this._open) this.beginAnew();
    // Before it is built, nobody knows whether it covers others.
    if (this.initFlag && this._autoManager) PanelStack.onPanelClose();
  }

  /** Off the stage without a word to the stack. */
  directClose(fromClose = false) {
    if (this.inStage()) this.leaveStage(fromClose);
    else panelEvents.emit('absent', this);
    // However it has gone, also if a page covers it to which it has led: the others need not wait for it.
    PopupQueue.closed(this);
  }

  private leaveStage(fromClose: boolean) {
    if (fromClose) guard(() => this.dialogLook.leave(this.ui));
    this.ui.remove();
    end(this.shown);
    LoadingOverlay.instance.leave(this.dialogLook);
    this._tipData = undefined;
    for (const run of [...this.onHidedCallbacks]) run();
    this.onHide(fromClose);
    this.clearTex();
    panelEvents.emit('hidden', this);
  }

  /**
   * Takes back that it was opened, because something more urgent comes. False when it was not open any more. After a fight it may
   * come back as it was.
   */
  withdraw(isForFight = false) {
    const wasOpen = this._open;
    this._open = this.isAwaited = false;
    unlockOf(this);
    PanelStack.forget(this);
    this.directClose();
    this.leavePages();
    if (wasOpen && !isForFight) this.beginAnew();
    return wasOpen;
  }

  /** The player has left, or asks for it from elsewhere: it is as if he had never been there. */
  beginAnew() {
    for (const one of [...this.subjects, ...this.hosted]) one.beginAnew(this.inStage());
    if (!this.wasSeen) return;
    this.wasSeen = this.turnsOver = this.inStage();
    if (!this.turnsOver) this.firstState.restore();
    this.onLeft();
  }

  /** Until the next thing is there, and when that does not come, tabs and fields are as the player has left them. */
  protected override settle(isAnswered: boolean) {
    super.settle(isAnswered);
    if (this.turnsOver && isAnswered) this.firstState.restore();
    this.turnsOver = false;
  }

  /** It is seen, on its way, or lies under another page and comes back from there. What is seen now tells `inStage`. */
  get isOpened() {
    return this._open;
  }
  /** Another page covers it. */
  get isBelow() {
    return PanelStack.panels.includes(this) && !this.inStage();
  }

  inStage() {
    if (!this.initFlag || !this.ui.parent) return false;
    return !this._parent || this.ui.parent === this._parent;
  }

  /** Another panel shows this one as one of its pages, and hears when it is there, or that it will not come. */
  appear(host: BasePanel, settled: (isThere: boolean) => void) {
    this.onHosted(host);
    this.settled = settled;
    this.present();
  }

  /** Fills the view again if it can be seen. What the panel waits for is still to come. */
  refresh() {
    if (this.inStage()) this.fillView();
  }

  /** Fills the view again, once for all that changes at one moment. */
  refreshSoon() {
    if (this.inStage()) afterFrames(this.shown, 'refresh', 1, () => this.refresh());
  }

  onResize() {
    if (!this.initFlag) return;
    const { ui, _parent: box } = this;
    // A page in a box of another panel is as large as that.
    const inBox = box?.hasOwnWidth && box.hasOwnHeight;
    ui.width = inBox ? box.width : Global.STAGE_WIGTH;
    ui.height = inBox ? box.height : Global.SIGHT_HEIGHT;
    for (const child of BasePanel.getChildsByName(ui, '_autosize')) {
      child.width = ui.width;
      child.height = ui.height;
    }
    this.dialogLook.onResize(ui);
    for (const pages of this.hosted) pages.onResize();
  }

  // What kind of panel it is

  /** A dialog: over the panels, behind it a dark mask that closes it. */
  setDialog(closeOnSide = true, alpha = 0.8, effect = ZOOM) {
    this._parent = Global.dialogLayer;
    this.dialogLook.effect = effect;
    this.setCloseDialogOnSide(closeOnSide);
    this.setBlackMask(alpha);
    this.setMaskEffect(true);
  }

  setBlackMask(alpha = 0.5) {
    this.dialogLook.darken(alpha);
  }
  setCloseDialogOnSide(close: boolean) {
    this.dialogLook.closesOnSide = close;
  }
  setMaskEffect(effect: boolean) {
    this.dialogLook.hasEffect = effect;
  }
  getMaskEffect() {
    return this.dialogLook.hasEffect;
  }

  /** Takes the panels below it off the stage while it is open. */
  setFull() {
    this._isFull = true;
  }
  getFull() {
    return this._isFull;
  }

  /** Shows the panel in another place: a layer, or a box of another panel. Outside the stack unless it is managed. */
  setParent(parent: Node, managed = false) {
    this._parent = parent;
    this._autoManager = managed;
  }
  getParent() {
    return this._parent;
  }
  setChildIndex(index: number) {
    this._childIndex = index;
  }

  // Small operations

  setTop() {
    this.ui?.parent?.add(this.ui);
  }
  setBottom() {
    this.ui?.parent?.add(this.ui, 0);
  }
  setCenter() {
    if (!this.inStage()) return;
    this.ui.x = (Global.STAGE_WIGTH - this.ui.width) / 2;
    this.ui.y = (Global.SIGHT_HEIGHT - this.ui.height) / 2;
  }
  /** What a tip panel reads when it shows; forgotten when it closes. */
  setTip(data: unknown) {
    this._tipData = data;
  }
  pushShowedCallback(run: () => void) {
    this.onShowedCallbacks.add(run);
  }
  popShowedCallback(run: () => void) {
    this.onShowedCallbacks.delete(run);
  }
  pushHidedCallback(run: () => void) {
    this.onHidedCallbacks.add(run);
  }
  popHidedCallback(run: () => void) {
    this.onHidedCallbacks.delete(run);
  }

  static getChildsByName(node: Node, name: string) {
    return node.children.filter((child) => child.name === name);
  }

  // Inside

  private nodeOf(control: NameIn<S> | Node): Node {
    return typeof control === 'string' ? controlOf(this.ui, control)! : control;
  }

  /** Brings its files before it is opened, so that it can appear at once. */
  fetch(done = () => {}) {
    if (!this.files) {
      this.onInit();
      this.files = [...this.res, `${this.scene.path}.scene`];
    }
    loadFiles(this.files, done, this.showLoading ? undefined : 'network');
  }

  /** All that it has fetched has really come: what can't be had does not keep a panel from opening. */
  get isWhole() {
    return !!this.files && areHere(this.files);
  }

  /** Pictures that were freed since it was last seen come back before it does. */
  private regain(run: () => void) {
    if (this.releases === releases.count) {
      run();
      return;
    }
    if (this.showLoading) LoadingOverlay.instance.open();
    this.fetch(() => {
      this.releases = releases.count;
      guard(run);
      if (this.showLoading) LoadingOverlay.instance.close();
    });
  }

  private load() {
    this.loading = true;
    if (this.showLoading) LoadingOverlay.instance.open();
    this.fetch(() =>
      afterFrames(this, 'built', 1, () => {
        guard(() => this.loaded());
        // What it still waits for then lies under the same veil.
        if (this.showLoading) LoadingOverlay.instance.close();
      }),
    );
  }

  private loaded() {
    const path = sceneFile(this.scene.path);
    // What the game opens by itself nobody would open again.
    if (!this.showLoading && ResLoader.isComing(path)) {
      this.load();
      return;
    }
    this.loading = false;
    const file = ResLoader.getRes<SceneFile>(path);
    if (!file) {
      this.close();
      Toast.show('加载失败，请重试');
      return;
    }
    this.build(file);
    this.releases = releases.count;
    this.appearIfReady();
  }

  private build(file: SceneFile) {
    const view = new Node();
    view.name = this.name;
    view.through = true;
    buildView(this.dealWithJson(file).child, view, this.scene.path);
    this.ui = view as ViewOf<S>;
    this.initFlag = true;
    Global.ui2panel.set(view, this);
    if (file.kind === 'dialog') this.setDialog();
    if (file.kind === 'page') this.setFull();
    controlOf(view, 'btnClose')?.on('tap', this, () => this.close());
    this.initBefore();
    this.onFirst();
    this.firstState = new FirstState(view);
    this.dialogLook.addTo(view);
  }

  /** A page in a box leaves the way to the other pages open. */
  protected showWaiting(): () => void {
    if (!this.showLoading) return () => {};
    if (this._parent && !this._autoManager) return spinIn(this._parent);
    LoadingOverlay.instance.open();
    return () => LoadingOverlay.instance.close();
  }

  protected appearIfReady() {
    if (!this._open || !this.initFlag || this.isAwaited || this.inStage()) return;
    if (this._autoManager && PanelStack.isOutdated(this)) this.withdraw();
    else if (!this._autoManager || !PanelStack.slipsUnder(this)) this.appearOnStage();
    else panelEvents.emit('absent', this);
  }

  private appearOnStage(isNew = true) {
    this.keepLast();
    this.wasSeen = true;
    this.add2stage();
    if (isNew && this._autoManager) PanelStack.onPanelOpen(this);
    unlockOf(this);
    this.onShow();
    this.firstState.refill();
    this.onAppear();
    if (isNew) this.onOpened();
    this.followPages();
    this.tellSettled(true);
    if (this.showLoading) this.dialogLook.comeWhole(this.ui, this.shown, this.hosted.length > 0);
  }

  /** Where it takes the place of another page, that one is seen until this one is whole. */
  private keepLast() {
    const page = this._isFull && this._autoManager ? Global.uiLayer : undefined;
    const place = this.settled ? this._parent : page;
    if (!place?.children.some((view) => Global.ui2panel.has(view))) return;
    // What turns in the box while the player waits is no part of the last page.
    if (this.settled) unlockOf(this);
    keepLastView();
  }

  protected fillView() {
    this.onShow();
    this.followPages();
  }

  /** Only now does the panel know which of them it wants. */
  private followPages() {
    for (const pages of this.hosted) pages.follow();
  }
  /** Also those of a panel that was only covered: it begins anew. */
  private leavePages() {
    for (const pages of this.hosted) pages.leave();
  }

  private add2stage() {
    const { ui } = this;
    this.onResize();
    const parent = this._parent ?? Global.uiLayer;
    parent.add(ui, this._childIndex < 0 ? undefined : this._childIndex);
    for (const run of [...this.onShowedCallbacks]) run();
    stopTweens(ui);
    ui.alpha = 1;
    this.dialogLook.appear(ui);
    EventBus.event('openWindow');
    panelEvents.emit('shown', this);
  }
}

newDay.add(() => {
  for (const panel of [...Global.ui2panel.values()] as BasePanel[]) if (panel.inStage()) panel.onTimeUp();
});
