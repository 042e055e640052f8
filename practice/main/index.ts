// What lies around the city: the reward for staying, the talk of others, and how the player gets on.
import { heroes } from '../../art/people';
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import { quoted } from '../../src/net/quoted';
import type { ChatMsgInfo } from '../../src/net/records';
import { defenders } from '../heroes';
import { filled } from '../items/template';
import { answer, type Given, give, greet, itemInfo, now, type Player, playersHere, role, switches } from '../kit';
import { type Neighbour, neighboursOf } from '../people/neighbours';
import { baseOf, expMax, levelOf } from '../role';

const WORLD = 1;

switches('main', {
  fight: { about: 'Everybody wins a fight: experience, money and power', run: () => playersHere().forEach(winFight) },
  say: { about: 'Somebody says something in the world chat', run: () => playersHere().forEach(hearNext) },
  news: { about: 'Everybody is told of the luck of another player', run: () => playersHere().forEach(tellNews) },
});

/** Experience, which may bring levels. */
function earnExp(player: Player, exp: number) {
  const mine = role(player);
  const oldLv = mine.lv;
  for (mine.exp += exp; mine.exp >= expMax(mine.lv); mine.lv++) mine.exp -= expMax(mine.lv);
  player.send.GC_ROLE_ATTR({ attrs: levelOf(mine) });
  if (mine.lv > oldLv) player.send.GC_LEVEL_UP({ levelUp: { oldLv, newLv: mine.lv } });
}

function winFight(player: Player) {
  const mine = role(player);
  mine.zhandouli += 1280;
  player.send.GC_ROLE_ATTR({ attrs: [{ key: AttrId.ZHANDOULI, value: mine.zhandouli }] });
  give(player, { [ItemConst.ITEM_GOLD]: 3600 });
  earnExp(player, 9000);
}

const pick = <T>(player: Player, all: readonly T[]) => all[Math.floor(player.random() * all.length)];
const hearNext = (player: Player) => hear(player, pick(player, neighboursOf(player)));

function hear(player: Player, { words: msg, role: roleBase }: Neighbour) {
  const message: Given<ChatMsgInfo> = { msg_type: WORLD, msg, roleBase };
  player.send.GC_CHAT({ message: { ...message, sendTime: Math.floor(now() / 1000) } });
}

const NEWS = 2;

function tellNews(player: Player) {
  const { name } = pick(player, neighboursOf(player)).role;
  const msg = filled('{1}招募到了{2}！', quoted(name), pick(player, heroes).name);
  player.send.GC_CHAT_PAOMA({ notice: { msg_type: NEWS, msg } });
}

const UNTIL_REWARD = 754;

greet((player) => {
  player.send.GC_MAINTASK_ICON({ isOpen: 1, isRed: 1 });
  player.send.GC_ONLINE_REWARD_DATA({ item: itemInfo(ItemConst.ITEM_ZUANSHI, 50), leftTime: UNTIL_REWARD });
  hear(player, neighboursOf(player)[0]);
});

answer({
  CG_CHAT_PLAYER_INFO(player, uuid) {
    const self = { role: baseOf(player), unionName: '', defence: defenders(player) };
    const asked = [self, ...neighboursOf(player)].find((one) => one.role.uuid === uuid);
    if (!asked) return;
    const { unionName, defence: defenceList } = asked;
    const { name, identity, zhandouli } = asked.role;
    player.send.GC_CHAT_PLAYER_INFO({ player: { uuid, name, identity, zhandouli, unionName, defenceList } });
  },
  CG_ROLE_CHANGE_NAME(player, name) {
    const taken = neighboursOf(player).some((one) => one.role.name === name);
    if (name.trim() && !taken) role(player).name = name;
    player.send.GC_ROLE_CHANGE_NAME(taken || !name.trim() ? { message: '这个名字不能使用' } : { result: 1 });
  },
});
