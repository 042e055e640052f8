import { beforeEach, expect, test } from 'vitest';
import { resetStores } from '../engine/store';
import type { Received } from '../net/generated/received';
import { ChenghaoInfo, FriendInfo, LevelUpInfo, RoleBaseInfo, UnionInfo } from '../net/generated/records';
import { deliver } from '../net/receive';
import { Attr } from './attr';
import { RoleData } from './roleData';

const tell = <K extends keyof Received>(name: K, ...fields: Parameters<Received[K]>) => deliver(name, fields);

const login = (role: Partial<RoleBaseInfo> = {}) =>
  tell(
    'GC_ZZ_HUMAN_INFO',
    Object.assign(new RoleBaseInfo(), { uuid: 'me', lv: 9, ...role }),
    'identity',
    3,
    '桃园',
    'peach',
    5,
    2,
    0,
    0,
    40,
    0,
    1000,
    'code',
    1,
    0,
    2000,
  );

beforeEach(() => {
  resetStores();
  login();
});

test('the login tells who the player is', () => {
  expect(RoleData).toMatchObject({ uuid: 'me', vipLv: 2, towerLv: 40, createTimeTS: 1000, serverOpenTime: 2000 });
  expect(RoleData).toMatchObject({ unionName: '桃园', unionIdentity: 'peach', bannerID: 3, projectName: 'code' });
  tell('GC_LEVEL_UP', Object.assign(new LevelUpInfo(), { newLv: 10, towerLv: 41 }));
  expect(RoleData).toMatchObject({ towerLv: 41, roleBase: { lv: 10 } });
  tell('GC_ROLE_BODY_SET', 10123);
  expect(RoleData.roleBase.body).toBe('10123');
});

test('an attribute that was never told is 0, and the last word counts', () => {
  expect(RoleData.getAttr(Attr.JINBI)).toBe(0);
  tell('GC_ROLE_ATTR', [
    { key: Attr.JINBI, value: 5 },
    { key: Attr.JINBI, value: 7 },
  ]);
  expect(RoleData.getAttr(Attr.JINBI)).toBe(7);
});

test('who leaves a guild loses its name, but not its banner', () => {
  const union = Object.assign(new UnionInfo(), { name: '蜀', unionIdentity: 'shu', bannerID: 8 });
  tell('GC_UNION_QUERY', 0, [], union, 0, 0, 0, 0, 0, 0, 0, 0);
  expect(RoleData).toMatchObject({ unionName: '蜀', unionIdentity: 'shu', bannerID: 8 });
  tell('GC_UNION_MSG', 'wei', '', '魏', 0);
  expect(RoleData).toMatchObject({ unionName: '魏', unionIdentity: 'wei' });
  tell('GC_UNION_LEAVE');
  expect(RoleData).toMatchObject({ unionName: '', unionIdentity: '', bannerID: 8 });
});

test('friends come and go', () => {
  const [a, b] = ['a', 'b'].map((uuid) => Object.assign(new FriendInfo(), { roleBase: { uuid } }));
  tell('GC_FRIEND_LIST', [a]);
  tell('GC_FRIEND_ADD', b);
  tell('GC_FRIEND_DEL_NOTIFY', 'stranger');
  expect(RoleData.friendList).toEqual([a, b]);
  tell('GC_FRIEND_DEL_NOTIFY', 'a');
  expect(RoleData.friendList).toEqual([b]);
});

test('the title that is worn shows as its icon', () => {
  tell('GC_CHENGHAO_QUERY', [Object.assign(new ChenghaoInfo(), { id: 4, icon: 91001 })], 4);
  tell('GC_CHENGHAO_USE', 4);
  expect(RoleData.roleBase.chenghao).toBe(91001);
  tell('GC_CHENGHAO_USE', 5);
  expect(RoleData.roleBase.chenghao).toBe(91001);
  tell('GC_CHENGHAO_USE', 0);
  expect(RoleData.roleBase.chenghao).toBe(0);
});
