// What the profile explains: articles about the game, where things come from, and what players tell the makers.
import { Panel } from '../../src/data/Panel';
import { answer } from '../frame/answer';
import { after } from '../frame/server';
import { answerFeedback } from '../mail';
import { helpTexts, rulesOf } from './texts';

/** Those that are worth reading before anything else, by their numbers. */
const articles = [31, 16, 18, 4, 8, 13, 24, 19, 20, 21, 60, 104];

const ways = {
  yinliang: ['银两', [Panel.MONEY_TREE, '摇钱树'], [Panel.DUNGEONS, '副本'], [Panel.CAMPAIGN, '征战']],
  yuanbao: ['元宝', [Panel.TASKS, '每日任务'], [Panel.ARENA, '竞技场'], [Panel.WELFARE, '福利']],
  yinghun: ['英魂', [Panel.CAMPAIGN, '征战'], [Panel.DUNGEONS, '副本']],
  wujiang: ['武将', [Panel.RECRUITING, '招将台'], [Panel.SHOP, '杂货铺']],
  zhuangbei: ['装备', [Panel.SMITHY, '铁匠铺'], [Panel.CAMPAIGN, '征战']],
  fuwen: ['兵符', [Panel.DUNGEONS, '副本'], [Panel.GUILD, '公会']],
} as const;

const REPLY = 3000;

answer({
  CG_STRATEGY_QUERY(player) {
    player.send.GC_STRATEGY_QUERY({ articles: articles.map((id) => ({ id, name: helpTexts[id][0] })) });
  },
  CG_EXPLAIN_DETAIL(player, articleId) {
    const [title, ...rules] = helpTexts[articleId] ?? helpTexts[articles[0]];
    player.send.GC_EXPLAIN_DETAIL({ articleId, title, content: rulesOf(rules) });
  },
  /** Notices come from the publisher's page. */
  CG_NOTICE_QUERY: (player) => player.send.GC_NOTICE_QUERY({}),
  CG_RESOURCE_QUERY(player) {
    player.send.GC_RESOURCE_QUERY({
      resources: Object.entries(ways).map(([icon, [title, ...funlist]], id) => ({
        id,
        icon,
        title,
        funlist: funlist.map(([panel, name]) => ({ id: panel, name })),
      })),
    });
  },
  CG_BUG_REPORT(player, _kind, report) {
    player.send.GC_BUG_REPORT({});
    player.send.GC_BROADCAST({ content: '已经收到，我们会通过邮件回复您' });
    after(REPLY, () => answerFeedback(player, report));
  },
});
