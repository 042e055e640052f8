import type { Button } from '../../engine/controls/Button';
import type { List } from '../../engine/controls/List';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { gain, ink } from '../../uikit/kit/colours';
import { centerRow } from '../../uikit/places';
import type { Lines } from './itemDetails';
import { HEAD, WIDTH } from './itemInfoSizes';

export type Block = Node & { title: Label; ornament: Image };

/** The ornaments stand beside the text. */
export function showTitle({ title, ornament }: Block, text: string) {
  title.text = text;
  ornament.width = title.textWidth + 280;
}

/** Fills the list in a block, as high as all its rows; without any there is no block. */
export function showRows<Row extends Node, Item>(
  block: Block,
  title: string,
  list: List<Row>,
  items: readonly Item[],
  fill: (row: Row, item: Item, index: number) => void,
) {
  showTitle(block, title);
  block.visible = items.length > 0;
  list.height = Math.ceil(items.length / (list.columns || 1)) * (list.cellHeight + list.spacingY);
  block.height = HEAD + list.height + 14;
  list.show(items, fill);
}

type AttributeRow = Node & { icon: Image; txtKey: Label; txtValue: Label; txtExtra: Label };

/** Fills an `attributeBlock`. */
export function showLines(
  block: Block & { lines: List<AttributeRow> },
  { title, lines }: Lines = { title: '', lines: [] },
) {
  showRows(block, title, block.lines, lines, (row, line) => {
    row.icon.skin = line.icon;
    row.txtKey.rawText = line.name;
    row.txtValue.rawText = line.value;
    row.txtExtra.rawText = line.extra || line.condition;
    row.txtExtra.color = line.extra ? gain : ink;
    row.grey = line.isOff;
    row.alpha = line.isOff ? 0.85 : 1;
  });
}

/** Fills a `descriptionBlock`, which is as high as its text. */
export function showDescription(block: Block & { txtDaojuDesc: RichText }, description: string) {
  const { txtDaojuDesc } = block;
  block.visible = !!description;
  txtDaojuDesc.text = description;
  txtDaojuDesc.height = Math.max(50, txtDaojuDesc.textHeight);
  block.height = txtDaojuDesc.y + txtDaojuDesc.height + 10;
  showTitle(block, '道具说明');
}

/** Red is what most players open the item for. */
export type Deed = readonly [label: string, tone: 'red' | 'gold' | 'blue' | 'jade'];

/** Fills the buttons of `deeds`: `showDeeds(ui.buttons, [['出售', 'gold'], ['使用', 'red']])` */
export function showDeeds(buttons: readonly Button[], deeds: readonly Deed[]) {
  buttons.forEach((button, i) => {
    button.visible = i in deeds;
    if (!button.visible) return;
    const [label, tone] = deeds[i];
    button.label = label;
    button.skin = `common/btn_${tone}.png`;
  });
  centerRow(buttons, WIDTH, 18);
}
