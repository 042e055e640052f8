/*
 * Measures how long a frame takes while a list of 1000 items scrolls. `benchList` builds the list
 * on the stage, runs `scroll` twice over the same places and times the second run only, so that
 * building the rows stays out of the value. Each frame moves the list and then ticks the stage.
 */
import { Image } from '../Image';
import { Node } from '../Node';
import { set } from '../set';
import { stage } from '../stage';
import { Label } from '../text/Label';
import { Button } from './Button';
import { List } from './List';

const ITEMS = 1000;
const FRAMES = 2000;

class Row extends Node {
  readonly back = this.add(new Image());
  readonly icon = this.add(new Image());
  readonly title = this.add(new Label());
  readonly count = this.add(new Label());
  readonly buy = this.add(new Button());
}

function filledList() {
  const items = Array.from({ length: ITEMS }, (_, i) => ({
    icon: `bag/${i % 50}.png`,
    title: `Item ${i}`,
    count: `${i}`,
  }));
  const list = stage.add(new List<Row>());
  list.makeRow = () => {
    // `cellWidth` and `cellHeight` stay 0, so the list takes the size of its cells from the first
    // row built here.
    const row = set(new Row(), { width: 640, height: 120 });
    set(row.back, { skin: 'common/row.png', width: 640, height: 120 });
    set(row.icon, { x: 10, y: 10, width: 100, height: 100 });
    set(row.title, { x: 130, y: 20, width: 300 });
    set(row.count, { x: 130, y: 70, width: 300 });
    set(row.buy, { skin: 'common/btn.png', x: 480, y: 30, width: 140, height: 60, label: 'OK' });
    return row;
  };
  set(list, { width: 640, height: 1000 });
  list.show(items, (row, item, index) => {
    row.icon.skin = item.icon;
    row.title.text = item.title;
    row.count.text = item.count;
    // Has to come after the title's new text, whose width it reads.
    row.count.x = row.title.x + row.title.textWidth + 5;
    row.buy.disabled = index % 7 === 0;
  });
  return list;
}

/** Scrolls faster than any finger, from end to end and back. */
function scroll(list: List<Row>, frames: number) {
  for (let frame = 0; frame < frames; frame++) {
    // Rises to `endY` and folds back: with an `endY` of 119000, frame 1500 gives 135000 and so
    // 238000 - 135000 = 103000.
    const place = (frame * 90) % (2 * list.endY);
    list.scrollY = Math.min(place, 2 * list.endY - place);
    stage.tick(16, 0);
  }
}

export function benchList() {
  const list = filledList();
  scroll(list, FRAMES);
  const began = performance.now();
  scroll(list, FRAMES);
  const value = (performance.now() - began) / FRAMES;
  list.destroy();
  return [{ name: `Scrolling ${ITEMS} rows of five parts, a frame`, value, limit: 3, unit: 'ms' }];
}
