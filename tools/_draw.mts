import { writeFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { resource } from '../art/index';

const names = [
  'row',
  'row_on',
  'row_gold',
  'row_dark',
  'card',
  'tip',
  'plate',
  'plate_red',
  'plate_jade',
  'plate_light',
  'money',
  'inset',
  'inset_dark',
  'panel_slim',
  'panel_dark',
  'bar_top',
  'bar_bottom',
  'btn_round',
  'btn_round_blue',
  'btn_swap',
  'toast',
  'ribbon_gold',
  'pill',
  'pill_on',
  'tab_side',
  'tab_side_on',
  'radio',
  'radio_on',
  'title',
  'heading',
  'divider',
  'icon_notice',
  'icon_friend',
  'icon_skull',
  'btn_edit',
];
const c = createCanvas(1200, 900);
const x = c.getContext('2d');
x.fillStyle = '#b98d73';
x.fillRect(0, 0, 1200, 900);
let px = 10,
  py = 10,
  h = 0;
x.font = '14px sans';
for (const n of names) {
  const r = resource(`res/image/com/common/${n}.png`);
  const i = await loadImage(Buffer.from(await r!.bytes()));
  if (px + i.width > 1190) {
    px = 10;
    py += h + 24;
    h = 0;
  }
  x.drawImage(i, px, py);
  x.fillStyle = '#000';
  x.fillText(n, px, py + i.height + 14);
  px += i.width + 14;
  h = Math.max(h, i.height);
}
writeFileSync('/tmp/kit.png', c.toBuffer('image/png'));
