import { Attr } from '../../../data/Attr';
import type { LianbaoSoulInfo } from '../../../net/records';
import { gain, inkSoft, lack } from '../../../uikit/kit/colours';
import type { SoulView } from './soulLines';

const UNKNOWN = '???';
/** What does not work yet. */
const PALE = 0.5;

/** A soul's two bonuses and the gems that they need. Without a soul nobody knows yet what comes. */
export function showSoul(view: SoulView, soul?: LianbaoSoulInfo, valueText = Attr.getListValue) {
  const { imgDian1, imgDian2, need1, need2, txtBaoshiAttrKey, txtBaoshiAttrValue, skillBaoshi, txtSkillName } = view;
  const [isOn1, isOn2] = [soul?.isActvie1, soul?.isActvie2].map((active = 0) => active > 0);
  imgDian1.visible = isOn1;
  imgDian2.visible = isOn2;
  showNeeds(need1, isOn1, soul?.actNeed1);
  showNeeds(need2, isOn2, soul?.actNeed2);
  const [bonus] = soul?.attr ?? [];
  txtBaoshiAttrKey.rawText = bonus ? Attr.getAttrName(bonus) : UNKNOWN;
  txtBaoshiAttrValue.rawText = bonus ? valueText(bonus) : UNKNOWN;
  txtSkillName.text = soul?.skill.name ?? UNKNOWN;
  txtBaoshiAttrKey.color = txtBaoshiAttrValue.color = isOn1 ? gain : inkSoft;
  txtSkillName.color = isOn2 ? gain : inkSoft;
  skillBaoshi.visible = !!soul;
  if (soul) skillBaoshi.setSource(soul.skill);
  skillBaoshi.setLv(0);
  skillBaoshi.alpha = isOn2 ? 1 : PALE;
}

function showNeeds(needs: SoulView['need1'], isOn: boolean, counts = UNKNOWN) {
  needs.shapes.forEach(({ sign, count }, i) => {
    sign.alpha = isOn ? 1 : PALE;
    count.rawText = counts[i] ?? '';
    count.color = isOn ? gain : lack;
  });
}
