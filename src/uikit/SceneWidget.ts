import { ResLoader } from '../base/ResLoader';
import { Node } from '../engine/Node';
import type { Scene, SceneFile, ViewOf } from '../engine/scene';
import { buildView } from '../engine/view';
import { dealWithJson, loadFiles, sceneFile } from './panelFiles';

/** A view outside of panels, as often as it is wanted: bullets, monsters, levels. `loadScenes` brings the files first. */
export function viewOf<S extends Scene>(scene: S): ViewOf<S> {
  const view = new Node();
  const file = ResLoader.getRes<SceneFile>(sceneFile(scene.path)) ?? scene.file;
  if (file) buildView(dealWithJson(file).child, view);
  return view as ViewOf<S>;
}

export const loadScenes = (scenes: readonly Scene[], done: () => void) =>
  loadFiles(
    scenes.map(({ path }) => `${path}.scene`),
    done,
  );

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
