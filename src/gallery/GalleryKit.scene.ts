import { image, slider } from '../engine/parts';
import { scene } from '../engine/scene';
import { button, buttonRow, checkBox, largeButton, signButton, smallButton, tabRow } from '../uikit/kit/buttons';
import { inset, page, piece } from '../uikit/kit/frames';
import { attribute, clockLine, cost, emptyState, field, progress, redDot } from '../uikit/kit/lines';
import { at } from '../uikit/kit/sizes';
import { mark, note, story, storyTitle, text } from '../uikit/kit/texts';

/** Every piece of furniture in its states. */
export const GalleryKitScene = scene(
  'gallery/GalleryKit',
  page(
    '家具',
    {},
    tabRow('tabs', { x: 50, y: 108 }, '按钮', '文字', '清单', '其他'),
    inset(36, 170, 648, 960),
    ...buttonRow(
      190,
      720,
      button({ name: 'btnRed', label: '升级', tone: 'red' }),
      button({ label: '购买', tone: 'gold' }),
      button({ label: '强化', tone: 'jade' }),
    ),
    ...buttonRow(
      280,
      720,
      button({ label: '查看', tone: 'blue' }),
      button({ label: '未开启', tone: 'grey' }),
      button({ name: 'btnOff', label: '不可用', tone: 'red', disabled: true }),
    ),
    ...buttonRow(
      370,
      720,
      smallButton({ label: '领取', tone: 'red' }),
      smallButton({ label: '前往', tone: 'gold' }),
      smallButton({ label: '使用', tone: 'jade' }),
      smallButton({ label: '详情', tone: 'blue' }),
    ),
    largeButton({ name: 'btnLarge', label: '开始挑战', x: 210, y: 446 }),
    signButton('help', { x: 60, y: 470 }),
    signButton('plus', { x: 130, y: 470 }),
    signButton('minus', { x: 550, y: 470 }),
    signButton('refresh', { x: 620, y: 470 }),
    checkBox({ name: 'check', x: 60, y: 566 }),
    text({ text: '自动战斗', x: 118, y: 566, height: 48, valign: 'middle' }),
    checkBox({ x: 260, y: 566, selected: true }),
    text({ text: '跳过动画', x: 318, y: 566, height: 48, valign: 'middle' }),
    field({ name: 'inputName', x: 450, y: 560, width: 220, prompt: '输入名字' }),
    progress({ name: 'bar', x: 60, y: 640, width: 290, value: 0.62 }),
    progress({ name: 'barRed', x: 370, y: 640, width: 290, value: 0.25, tone: 'red' }),
    slider({
      name: 'slide',
      ...at(60, 690, 600, 26),
      skin: 'common/progress.png',
      slice: '0,13,0,13',
      barSkin: 'common/progress_gold.png',
      barSlice: '0,9,0,9',
      inset: 4,
      thumbSkin: 'common/slider_thumb.png',
      value: 40,
    }),
    cost('price', { x: 60, y: 740 }),
    clockLine({ name: 'txtClock', x: 300, y: 745 }),
    attribute('attack', { x: 60, y: 790, width: 600 }),
    mark({ text: '战力 128640', x: 60, y: 840, fontSize: 30 }),
    storyTitle({ text: '桃园结义', x: 300, y: 834, width: 180 }),
    note({ text: '每日零点重置', x: 500, y: 846 }),
    story({
      name: 'txtStory',
      x: 60,
      y: 894,
      width: 600,
      text: "<span color='#c8402f'>吕布</span>骑赤兔马，持方天画戟，<span style='font-size:28px'>天下无双</span>。点<a href='more' color='#3f7fb5'>这里</a>了解更多。",
    }),
    piece('common/ribbon.png', { x: 56, y: 980, width: 180 }),
    piece('common/medal_1.png', { x: 250, y: 970 }),
    piece('common/medal_2.png', { x: 320, y: 970 }),
    piece('common/medal_3.png', { x: 390, y: 970 }),
    image({ skin: 'common/cell_5.png', x: 470, y: 960 }),
    redDot({ name: 'dot', x: 560, y: 954, visible: true }),
    emptyState('empty', '这里什么都没有', { x: 160, y: 1180 }),
  ),
);
