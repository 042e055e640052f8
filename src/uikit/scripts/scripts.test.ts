import { beforeEach, expect, test, vi } from 'vitest';
import { step } from '../../../test/time';
import { Global } from '../../base/Global';
import { SoundManager } from '../../base/SoundManager';
import '../../engine/controls';
import { Button } from '../../engine/controls/Button';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { pageSource } from '../../engine/page/source';
import { setSource } from '../../engine/source';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import { Label } from '../../engine/text/Label';
import { buildView, controlOf, defineWidgets } from '../../engine/view';
import { button } from '../kit/buttons';
import '.';
import { set } from '../../engine/set';
import { ScaleButton } from './ScaleButton';
import { ChecklButton, TabLabelButton } from './statePictures';
import { TabLabelButton2 } from './TabLabelButton2';
import { BButtonLabel, LetterSpace, TTFComponent } from './textScripts';

const played: string[] = [];

beforeEach(() => {
  resetStores();
  stage.removeChildren();
  setSource({ ...pageSource, sizeOf: () => ({ width: 100, height: 40 }) });
  played.length = 0;
  vi.spyOn(SoundManager, 'playUISound').mockImplementation((name) => void played.push(name));
});

test('scenes find scripts and widgets by their source paths, and what nobody has written yet is a plain control', () => {
  class Seal extends Image {}
  defineWidgets({ 'test/Seal': Seal });
  const seal = (name: string, runtime: string) => ({ type: 'Image', runtime, props: { name }, child: [] });
  const parts = [
    button({ name: 'btnBuy' }),
    seal('first', 'test/Seal'),
    seal('second', 'test/Seal'),
    seal('lost', 'a/B'),
  ];
  const view = new Node();
  buildView(parts, view);
  expect(controlOf(view, 'btnBuy')!.component(ScaleButton)).toBeDefined();
  const [first, second, lost] = ['first', 'second', 'lost'].map((name) => controlOf(view, name));
  expect([first, second].every((one) => one instanceof Seal)).toBe(true);
  expect(first).not.toBe(second);
  expect(lost!.constructor).toBe(Image);
});

const buttonWith = <C extends ScaleButton | TTFComponent | ChecklButton | TabLabelButton>(
  script: C,
  { skin = 'common/btn_red.png', ...props }: Partial<Button> = {},
) => {
  const button = set(new Button(), { skin, ...props });
  button.attach(script);
  return stage.add(button);
};

test('a button swells while it is pressed, wherever the finger comes up', async () => {
  const button = buttonWith(new ScaleButton(), { x: 50, scaleX: -1 });
  stage.pointer.press(0, 10);
  await step(100);
  expect([button.swell, button.x, button.scaleX]).toEqual([1.1, 50, -1]);
  stage.pointer.release(600, 600);
  await step(200);
  expect(button.swell).toBe(1);
  stage.pointer.press(0, 10);
  await step(50);
  button.remove();
  await step(100);
  expect(button.swell).toBe(1);
  stage.pointer.release(0, 0);
});

test('a button sounds by what it is', () => {
  const press = (skin: string, script: Partial<ScaleButton> = {}) => {
    const button = buttonWith(set(new ScaleButton(), script), { skin });
    stage.pointer.press(5, 5);
    stage.pointer.release(5, 5);
    button.destroy();
  };
  press('common/btn_close.png', { sound: 'get' });
  press('common/btn_help.png');
  press('common/btn_red.png', { sound: 'get' });
  press('common/btn_red.png', { play: false });
  expect(played).toEqual(['back', 'tip', 'get']);
});

test('hasty presses can count as one', async () => {
  buttonWith(set(new ScaleButton(), { quickClick: false }));
  for (const wait of [300, 300, 0]) {
    stage.pointer.press(5, 5);
    stage.pointer.release(5, 5);
    await step(wait);
  }
  expect(played).toEqual(['click', 'click']);
});

test('marks on buttons follow the selection and the finger', () => {
  const tick = buttonWith(set(new ChecklButton(), { skin: 'common/tick.png' }));
  expect(tick.findOf(Image)).toBeUndefined();
  tick.selected = true;
  expect(tick.findOf(Image)).toMatchObject({ skin: 'common/tick.png', visible: true });
  tick.selected = false;
  expect(tick.findOf(Image)!.visible).toBe(false);
  tick.destroy();

  Global.GLOBAL_LANG = 'hk';
  const tab = buttonWith(set(new TabLabelButton(), { skin: 'bag;bag_on' }));
  const shown = () => tab.findOf(Image)!.skin;
  expect(shown()).toBe('res/image/tw/commonTab/bag.png');
  stage.pointer.press(5, 5);
  expect(shown()).toBe('res/image/tw/commonTab/bag_on.png');
  stage.pointer.release(5, 5);
  expect(shown()).toBe('res/image/tw/commonTab/bag.png');
});

test('a tab colours and moves its texts when it is selected', () => {
  const script = set(new TabLabelButton2(), { innerTextColors: '#111111,#222222', selectTextOffY: -4 });
  const tab = set(new Button(), { skin: 'common/tab.png' });
  const inner = tab.add(set(new Label(), { name: 'txt0', y: 30 }));
  tab.attach(script);
  stage.add(tab);
  expect([inner.color, inner.y]).toEqual(['#111111', 30]);
  tab.selected = true;
  expect([inner.color, inner.y]).toEqual(['#222222', 26]);
});

test('texts fit their language', () => {
  const script = () => set(new TTFComponent(), { fontSize_vi: 18, wordWrap_en: 2, width_en: 300 });
  const look = (lang: string) => {
    Global.GLOBAL_LANG = lang;
    const label = set(new Label(), { text: 'Attack', fontSize: 24, stroke: 2 });
    label.attach(script());
    stage.add(label);
    return [label.fontSize, label.wrap, label.hasOwnWidth && label.width, label.stroke];
  };
  expect(look('cn')).toEqual([24, false, false, 4]);
  expect(look('vi')).toEqual([18, false, false, 4]);
  expect(look('en')).toEqual([24, true, 300, 4]);
});

test('a caption of its own comes before that of the script', () => {
  const caption = (label: string) => buttonWith(set(new BButtonLabel(), { label: '购买' }), { label }).label;
  expect([caption(''), caption('出售')]).toEqual(['购买', '出售']);
});

test('two Chinese characters stand apart, whatever the caption becomes', () => {
  const button = set(new Button(), { skin: 'common/btn_red.png', label: '确定' });
  button.attach(set(new LetterSpace(), { isButtonType: true }));
  stage.add(button);
  const spaces = ['确定', '好', '不可以', 'OK', '取消'].map((label) => {
    button.label = label;
    return button.caption.letterSpacing > 0;
  });
  expect(spaces).toEqual([true, false, false, false, true]);
});
