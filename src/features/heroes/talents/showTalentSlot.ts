import type { Button } from '../../../engine/controls/Button';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { RichText } from '../../../engine/text/RichText';
import { gain, ink } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { Lang, type TianfuInfo } from '../../../uikit/panel';
import { setDot } from '../../../uikit/rewards';
import { abilityOf, Slot } from './talents';

type TalentView = Node & {
  frame: Node & { icon: Image; ring: Node; txtLv: Label };
  txtName: Label;
  btnDo: Button;
};
type SlotView = Node & {
  talents: readonly TalentView[];
  txtDesc: RichText;
  cover: Node & { lock: Node; txtLock: Label };
};

/** `pointed` is the talent that the player looks at while none is active, from 1 on. */
export function showTalentSlot(row: SlotView, slot: TianfuInfo, pointed: number) {
  const { status, choose, isMaxLv, subList, dot, star } = slot;
  const isOpen = status === Slot.UNLOCKED;
  const isFull = !!choose && isMaxLv === 1;
  const shown = choose || pointed;
  row.talents.forEach((view, i) => {
    const talent = subList[i];
    view.visible = !!talent;
    if (!talent) return;
    const isShown = isOpen && i + 1 === shown;
    const { skin, name, lv } = abilityOf(talent);
    view.frame.icon.skin = skin;
    view.frame.icon.grey = status === Slot.TOO_FEW_STARS || (!!choose && !isShown);
    view.frame.ring.visible = isShown;
    view.frame.txtLv.rawText = isShown && choose ? `Lv${lv}` : '';
    view.btnDo.visible = isShown && !isFull;
    view.btnDo.label = choose ? '升级' : '激活';
    setDot(view.btnDo, dot === 1);
    view.txtName.visible = !view.btnDo.visible;
    view.txtName.text = isShown && isFull ? '已满级' : name;
    view.txtName.color = isShown && isFull ? gain : ink;
  });
  const talent = subList[shown - 1];
  row.txtDesc.text = talent ? `${font(Lang.getLang(talent.name), gain, 22)}　${Lang.getLang(talent.desc)}` : '';
  row.cover.visible = !isOpen;
  row.txtDesc.visible = isOpen;
  const isReady = status === Slot.READY;
  row.cover.txtLock.rawText = isReady ? Lang.getLang('可解锁') : Lang.getLangArg('武将{1}星解锁', [star]);
  row.cover.txtLock.color = isReady ? '#a8f59a' : '#fff6dc';
}
