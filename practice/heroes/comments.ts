// What players write about heroes, and who likes whom: two pages of their own, beside the game's connection.
import type { Player } from '../frame/Player';
import { draw, seedOf } from '../frame/random';
import { playerOf } from '../frame/server';
import { services } from '../frame/services';
import { answer, role, state } from '../kit';
import { neighboursOf, writtenTo } from '../people/neighbours';

const thoughts = [
  ['前期就能用，升星也便宜，推荐！', 'Useful from the very start, and cheap to star up. Recommended!'],
  ['十星以后完全是另一个人，值得养。', 'From ten stars on a different hero altogether. Worth the effort.'],
  ['放后排，别让他先倒下。', 'Keep this one in the back row, or the fight is lost.'],
  ['抽了两百次才来，终于等到你！', 'Two hundred draws until we met. At last!'],
  [
    '竞技场里最怕遇到的就是这位。开场一套技能下来，我的前排就剩一半血了，求各位大佬支个招，怎么打？',
    'The one I fear most in the arena: one round, and half of my front row is gone. How do you all deal with that?',
  ],
  ['台词配得真好，每次上阵都想听。', 'Such a voice. I never skip the battle cry.'],
  ['<b>满星</b>之后战力是真的高 :)', 'With <b>all stars</b> the power is really something :)'],
  ['有没有人一起练？加我好友。', 'Anybody training the same hero? Add me.'],
] as const;

interface Opinion {
  hero: number;
  text: string;
}

const opinions = state('comments', () => ({
  written: [] as Opinion[],
  likedHeroes: [] as number[],
  likedComments: [] as number[],
}));

/** Some heroes are talked about more than others, and one in nine by nobody yet. */
function commentsOn(player: Player, hero: number) {
  const seed = seedOf(`comments ${hero}`);
  const { written, likedHeroes, likedComments } = opinions(player);
  const heroLikes = 20 + Math.floor(draw(seed) * 900) + Number(likedHeroes.includes(hero));
  const others = neighboursOf(player);
  const first = Math.floor(draw(seed) * thoughts.length);
  const count = hero % 9 === 0 ? 0 : 3 + Math.floor(draw(seed) * 5);
  const said = Array.from({ length: count }, (_, i) => ({
    role_name: others[(hero + i * 7) % others.length].role.name,
    content: writtenTo(player, thoughts[(first + i) % thoughts.length]),
    likes: Math.floor(draw(seed) ** 3 * 300),
  }));
  const own = written
    .filter((opinion) => opinion.hero === hero)
    .map(({ text }) => ({ role_name: role(player).name, content: text, likes: 0 }));
  return [...said, ...own].map(({ likes, ...comment }, i) => {
    const id = hero * 100 + i;
    return { id, ...comment, content_like: likes + Number(likedComments.includes(id)), hero_like: heroLikes };
  });
}

/** Each may be said once. */
function once(list: number[], what: number) {
  if (list.includes(what)) return false;
  list.push(what);
  return true;
}

/** Whoever has not chosen a server has no number before the account. */
const writerOf = (account: unknown) => playerOf(String(account).replace(/^0-/, ''));

services({
  '/api/get_heroComment.php'({ query }) {
    const { hero_id: hero, account_name: account } = JSON.parse(query.get('json') ?? '{}');
    const player = writerOf(account);
    const { likedHeroes, likedComments } = opinions(player);
    const comments = commentsOn(player, hero).map((comment) => [`comment${comment.id}`, comment]);
    return {
      hero_like_status: Number(likedHeroes.includes(hero)),
      content_id: likedComments,
      ...Object.fromEntries(comments),
    };
  },
  '/api/set_heroComment.php'({ body }) {
    const { sendType, hero_id: hero, account_name: account, authkey, content, content_id: comment } = JSON.parse(body);
    const player = writerOf(account);
    // Anybody could write in anybody's name.
    if (authkey !== player.authKey) return { success: 0 };
    const { written, likedHeroes, likedComments } = opinions(player);
    const isNew = {
      1: () => !written.some((opinion) => opinion.hero === hero) && written.push({ hero, text: content }) > 0,
      2: () => once(likedComments, comment),
      3: () => once(likedHeroes, hero),
    }[sendType as 1 | 2 | 3]?.();
    return { success: isNew ? sendType : 0 };
  },
});

// The game's server only counts.
answer({ CG_HERO_LIKE() {}, CG_CHAT_REPORT() {} });
