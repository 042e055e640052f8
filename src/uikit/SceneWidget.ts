import { ResLoader } from '../base/ResLoader';
import { reportFailure } from '../engine/errors';
import { Node } from '../engine/Node';
import type { Scene, SceneFile, ViewOf } from '../engine/scene';
import { buildView } from '../engine/view';
import { COMMON_SHEET, dealWithJson, sceneFile } from './panelFiles';

/**
 * A view outside of panels, as often as it is wanted: bullets, monsters, levels. Its widget names the scene, which loads with
 * that of the panel.
 */
export function viewOf<S extends Scene>(scene: S): ViewOf<S> {
  const view = new Node();
  const loaded = ResLoader.getRes<SceneFile>(sceneFile(scene.path));
  // Only tests that play no game have the scene itself at hand.
  if (!loaded && ResLoader.getRes(COMMON_SHEET)) {
    reportFailure(
      new Error(`The scene ${scene.path} is shown before it is loaded. Its widget names it: widget(class, scene)`),
    );
  }
  const file = loaded ?? scene.file;
  if (file) buildView(dealWithJson(file).child, view, scene.path);
  return view as ViewOf<S>;
}

/**
 * A class that scenes place by its source path and that has a scene of its own, which loads with theirs:
 * `widget<Head>('module/grid/Head', 'grid/Head')`. Its controls are in `ui`, as in panels.
 */
export abstract class SceneWidget<S extends Scene = Scene> extends Node {
  readonly ui: ViewOf<S>;

  constructor(scene: S) {
    super();
    this.ui = this.add(viewOf(scene));
  }
}
