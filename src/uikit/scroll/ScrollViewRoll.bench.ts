import '../../engine/controls';
import '../scripts';
import { Node } from '../../engine/Node';
import { image, layer } from '../../engine/parts';
import type { Held } from '../../engine/scene';
import { stage } from '../../engine/stage';
import { buildView } from '../../engine/view';
import { smallButton } from '../kit/buttons';
import { rows } from '../kit/lines';
import { note, text } from '../kit/texts';

const ITEMS = 1000;
const FRAMES = 2000;

const parts = [
  rows(
    'goods',
    { width: 640, height: 1000 },
    layer({ level: 1 }, image({ name: 'icon', width: 110, height: 110 })),
    layer({ level: 2 }, text({ name: 'title', x: 130 }), note({ name: 'count', y: 20 })),
    layer({ level: 3 }, smallButton({ name: 'buy', x: 480, label: 'OK' })),
  ),
];

function filledList() {
  const view = stage.add(new Node()) as Node & Held<typeof parts>;
  buildView(parts, view);
  const items = Array.from({ length: ITEMS }, (_, i) => ({
    icon: `equipment/${101 + (i % 50)}.png`,
    title: `Item ${i}`,
    count: i,
  }));
  view.goods.show(items, (row, item, index) => {
    row.icon.skin = item.icon;
    row.title.text = item.title;
    row.count.text = item.count;
    row.count.x = row.title.x + row.title.textWidth + 5;
    row.buy.disabled = index % 7 === 0;
  });
  return view.goods;
}

/** Scrolls faster than any finger, from end to end and back. */
function scroll(list: ReturnType<typeof filledList>) {
  for (let frame = 0; frame < FRAMES; frame++) {
    const place = (frame * 90) % (2 * list.endY);
    list.scrollY = Math.min(place, 2 * list.endY - place);
    stage.tick(16, 0);
  }
}

export function benchScrollViewRoll() {
  const list = filledList();
  scroll(list);
  const { makeRow } = list;
  let built = 0;
  list.makeRow = () => {
    built++;
    return makeRow();
  };
  const began = performance.now();
  scroll(list);
  const value = (performance.now() - began) / FRAMES;
  list.parent?.destroy();
  return [
    { name: `Scrolling ${ITEMS} rows of five parts on layers, a frame`, value, limit: 3, unit: 'ms' },
    { name: 'Rows that a filled list builds while it scrolls', value: built, limit: 0, unit: 'rows' },
  ];
}
