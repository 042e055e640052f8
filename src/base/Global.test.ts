/*
 * Checks the settings store: how the screen is filled, which fields a chosen server sets, what the
 * login carries and that layers are kept. Tests write straight into the shared `Global`, so
 * `resetStores` runs before each one; otherwise a server or `last0` set in one would change the
 * next.
 */
import { beforeEach, expect, test } from 'vitest';
import { set } from '../engine/set';
import { stage } from '../engine/stage';
import { resetStores } from '../engine/store';
import { Global, type ServerEntry } from './Global';

beforeEach(resetStores);

const server = (over: Partial<ServerEntry> = {}): ServerEntry => ({
  id: 3,
  sid: 12,
  serverName: '桃园',
  serverIP: 'ws://127.0.0.1:8192/',
  status: 1,
  isNewAccount: 0,
  isCreaterRole: true,
  privatePolicy: 0,
  directEnter: 0,
  cadpa: 1,
  showNotice: false,
  channel: '',
  gdt_vid: '',
  weixinadinfo: '',
  ...over,
});

// The border is the shape of 720 by 1280. For 393 by 659, 659 * 720 = 474480 is less than 393 *
// 1280 = 503040, hence 'showall'; 360 by 640 is exactly equal and already counts as 'fixedwidth'.
test.each([
  [393, 659, 'showall'],
  [360, 640, 'fixedwidth'],
  [1080, 2400, 'fixedwidth'],
  [1920, 1080, 'showall'],
])('a screen of %i by %i is filled by %s', (width, height, mode) => {
  stage.fitScreen(width, height);
  expect(Global.getScaleMode()).toBe(mode);
});

test('the account that logs in carries the number of its server', () => {
  Global.GLOBAL_ACCOUNT = 'abc';
  expect(Global.getAccount()).toBe('abc');
  Global.setServerData(server());
  // The prefix is `sid`, not the list place `id`, which is 3 here.
  expect(Global.getAccount()).toBe('12-abc');
  expect(Global.getShareQuery()).toBe('openid=abc&sid=12');
});

test('a chosen server brings its address, the default server the rules for all', () => {
  // 19999 % 10000 is 9999, which marks a test server. As `last0` is not set, policy and channel
  // keep their defaults.
  Global.setServerData(server({ sid: 19999, privatePolicy: 4, channel: 'mine' }));
  expect(Global).toMatchObject({
    GLOBAL_SERVER_ID: 19999,
    GLOBAL_SERVER_INDEX: 3,
    GLOBAL_SERVER_NAME: '桃园',
    isTest: 1,
  });
  expect(Global).toMatchObject({ GLOBAL_PRIVATE_POLICY: 0, GLOBAL_CHANNELID: '' });

  Global.last0 = server({ privatePolicy: 2, directEnter: 1, cadpa: 0 });
  // An empty channel in `last0` leaves the one from the launch in place.
  Global.GLOBAL_CHANNELID = 'launch';
  Global.setServerData(server({ sid: 10000, privatePolicy: 4, channel: 'mine' }));
  expect(Global).toMatchObject({ isTest: 0, GLOBAL_PRIVATE_POLICY: 2, GLOBAL_DIRECT_ENTER: 1, GLOBAL_AGE_NOTICE: 0 });
  expect(Global.GLOBAL_CHANNELID).toBe('launch');

  Global.last0 = server({ channel: 'ads', gdt_vid: 'click', weixinadinfo: 'info' });
  Global.setServerData(server());
  expect(Global).toMatchObject({ GLOBAL_CHANNELID: 'ads', GLOBAL_GDT_VID: 'click', GLOBAL_WEIXINADINFO: 'info' });
});

test('the host fields of the login drop the advertising ids when they get too long', () => {
  set(Global, { GLOBAL_GDT_VID: 'click', GLOBAL_OPENID: 'me' });
  expect(JSON.parse(Global.getPfJson())).toMatchObject({ openid: 'me', gdt_vid: 'click', weixinadinfo: '' });
  // JSON.stringify leaves out fields that are undefined.
  expect(Global.getPfJson()).not.toContain('fromOpenID');
  expect(JSON.parse(Global.getPfJson(false))).toMatchObject({ openid: 'me', gdt_vid: '-1', weixinadinfo: '-1' });

  // 400 letters alone push the text over the limit of 400, so it is built again without both ads.
  set(Global, { GLOBAL_WEIXINADINFO: 'x'.repeat(400), ownerOpenID: 'friend' });
  expect(JSON.parse(Global.getPfJson())).toMatchObject({ fromOpenID: 'friend', gdt_vid: '-1', weixinadinfo: '-1' });
});

test('a layer is one node for good, and lets touches through', () => {
  const { uiLayer } = Global;
  expect(Global.uiLayer).toBe(uiLayer);
  expect(uiLayer).not.toBe(Global.dialogLayer);
  expect(uiLayer.through).toBe(true);
});
