import type { Page } from 'playwright-core';
import type {} from '../../practice/hosts/pageless/screen';
import { placeOf } from './placeOf';

interface Place {
  x: number;
  y: number;
  name?: string;
}

const placeIs = (name: string) => `(${placeOf})('${name}')`;

/** Where the guide points, once it does. */
const pointedAt = `(() => {
  const guide = [...(globalThis.Global?.ui2panel.values() ?? [])].find((panel) => 'teaches' in panel);
  const control = guide?.inStage() && guide.teaches ? (guide.target ?? guide.ui.boxContent) : undefined;
  if (!control) return undefined;
  const { x, y, width, height } = control.hitArea ?? { x: 0, y: 0, width: control.width, height: control.height };
  const place = control.toStage(x + width / 2, y + height / 2);
  return { ...Global.uiLayer.parent.toPage(place.x, place.y), name: control.name };
})()`;

const reads = '(function look(node) { return node.visible && (node.text === TEXT || node.children.some(look)); })';

const MOST_HANDS = 20;
const LONGEST = 120_000;
/** What has stood still for so long, by the game's own clock, can be touched. */
const STILL = 500;

/** A player in one of the apps whose games have no page, by the name of that app. */
export async function playOnPhone(page: Page, server: string, plan: string, query = '') {
  await page.goto(`${server}practice/hosts/pageless/?plan=${encodeURIComponent(plan)}&${query}`);
  await page.waitForFunction('globalThis.phone');
  const ask = <T>(expression: string) =>
    page.evaluate((asked) => globalThis.phone.ask(asked), expression) as Promise<T>;

  async function until<T>(what: string, expression: string): Promise<NonNullable<T>> {
    for (const begun = Date.now(); Date.now() - begun < LONGEST; await page.waitForTimeout(100)) {
      const found = await ask<T>(expression);
      if (found) return found;
    }
    throw new Error(`There is no ${what}. What went wrong: ${await page.evaluate(() => globalThis.phone.errors)}`);
  }
  async function touch(what: string, expression: string) {
    let place = await until<Place>(what, expression);
    let since = await ask<number>('Global.now');
    for (let now = since; now - since < STILL; now = await ask<number>('Global.now')) {
      await page.waitForTimeout(100);
      const next = await until<Place>(what, expression);
      if (Math.hypot(next.x - place.x, next.y - place.y) > 1) since = await ask<number>('Global.now');
      place = next;
    }
    const { x, y, name = '' } = place;
    await page.mouse.click(x, y);
    return name;
  }
  return {
    ask,
    until,
    see: (name: string) => until(name, placeIs(name)),
    tap: (name: string) => touch(name, placeIs(name)),
    /** Does what the guide shows, until that is this control. */
    async follow(last: string) {
      const hands: string[] = [];
      while (hands.at(-1) !== last) {
        if (hands.length > MOST_HANDS) throw new Error(`The guide does not come to ${last}: ${hands}`);
        hands.push(await touch('hand', pointedAt));
        await page.waitForTimeout(STILL);
      }
    },
    /** A text that stands there by itself. */
    read: (text: string) => until(text, `(${reads})(Global.uiLayer.parent)`.replace('TEXT', JSON.stringify(text))),
    report: (name: string) => page.evaluate((what) => globalThis.phone.report(what), name),
    /** What plays without an end. */
    music: () => page.evaluate(() => globalThis.phone.sounds().flatMap((from) => /bgm\/\w+/.exec(from) ?? [])),
    calls: () => page.evaluate(() => globalThis.phone.calls),
    errors: () => page.evaluate(() => globalThis.phone.errors),
    /** Bytes that have come so far. */
    received: () => page.evaluate(() => globalThis.phone.received),
  };
}
