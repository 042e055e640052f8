import type { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { Lang, type Written } from '../../uikit/panel';
import type { Poser } from '../heroes/Poser';

interface Honoured {
  body: string;
  name: Written;
  /** What has brought him there. */
  value: string;
  /** What he is called, at his feet. */
  title?: string;
  /** How often others have bowed to him, and whether the player has. Without it nobody can. */
  worship?: { count: number; isDone: boolean };
}

type Step = Node & {
  hero: Poser;
  title: Button;
  txtName: Label;
  txtValue: Label;
  worship: Node & { btnGood: Button; txtCnt: Label };
};

/** Fills `honoured` with the first three, of whom some may be missing. */
export function showHonoured({ steps }: { steps: readonly Step[] }, best: readonly (Honoured | undefined)[]) {
  steps.forEach(({ hero, title, txtName, txtValue, worship }, i) => {
    const one = best[i];
    hero.visible = !!one;
    title.visible = !!one?.title;
    worship.visible = !!one?.worship;
    txtName.rawText = one?.name ?? Lang.getLang('虚位以待');
    txtValue.rawText = one?.value ?? '';
    if (!one) return;
    hero.greet(one.body);
    title.label = one.title ?? '';
    if (!one.worship) return;
    worship.btnGood.disabled = one.worship.isDone;
    worship.txtCnt.rawText = one.worship.count;
  });
}
