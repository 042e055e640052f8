import type { ScrollPanel } from '../../../engine/controls/ScrollPanel';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { RichText } from '../../../engine/text/RichText';
import type { CaveBufferInfo } from '../../../net/records';
import { getCampStr, getJobStr } from '../../../uikit/names';

type Card = Node & {
  ground: Image;
  picture: Image;
  txtName: Label;
  txtGrade: Label;
  txtType: Label;
  imgType: Image;
  scroll: ScrollPanel;
  txtDesc: RichText;
};

const grades: Readonly<Record<number, readonly [word: string, colour: string]>> = {
  3: ['蓝品', '#4164c0'],
  4: ['紫品', '#8442c3'],
  5: ['橙品', '#e68911'],
  6: ['红品', '#eb5744'],
};
const grid = (name: string) => `grid/${name}.png`;

/** Whom it is for, in words and as a badge. */
function aimOf({ condition, buffTypeIcon: id, argName, color }: CaveBufferInfo): readonly [text: string, skin: string] {
  if (condition === 0 || condition === 4) return ['全体', ''];
  if (condition === 1) return [getCampStr(id), grid(`camp${id}`)];
  if (condition === 2) return [getJobStr(id), grid(`icon_zhiye${id}`)];
  if (condition === 3) return [argName, `head/${id}.png`];
  return [grades[color]?.[0] ?? '', ''];
}

export function showTrophy(card: Card, strategy: CaveBufferInfo, isSelected = false) {
  const { icon, name, color, desc } = strategy;
  const [grade, colour] = grades[color] ?? ['', ''];
  const [aim, badge] = aimOf(strategy);
  card.picture.skin = `ui/caveTrophy/${icon}.png`;
  card.txtName.text = name;
  card.txtName.color = colour;
  card.txtGrade.text = grade;
  card.txtGrade.color = colour;
  card.txtType.text = aim;
  card.imgType.skin = badge;
  card.txtDesc.text = desc;
  card.scroll.toTop();
  select(card, isSelected);
}

export const select = ({ ground }: Card, isSelected: boolean) => {
  ground.skin = `common/row${isSelected ? '_on' : ''}.png`;
};
