// Words that are painted: titles, stamps and badges, in the language of their folder.
import { text, textWidth } from '../glyphs';
import { controls } from '../kit/controls';
import { circle, edge, goldDown, star } from '../kit/shapes';
import { drawLogo } from '../scenery/key';
import { down, line, tint, turn } from '../svg';
import { type Rule, rule, type Wanted } from './rule';

type Words = readonly [chinese: string, traditional: string, english: string];
const say = (words: Words, { language }: Wanted) =>
  language === 'cn' ? words[0] : language === 'tw' ? words[1] : words[2];

const fitted = (content: string, size: number, width: number) =>
  Math.min(size, (size * width) / textWidth(content, size));

/** Golden letters with a dark red edge. */
export const golden = (content: string, width: number, height: number): string => {
  const size = fitted(content, height * 0.66, width - 30);
  const y = height / 2 + size * 0.36;
  return (
    text(width / 2, y + 3, content, { size, fill: '#2b0d07', stroke: '#2b0d07', width: size * 0.3 }) +
    text(width / 2, y, content, {
      size,
      fill: down('#fffde6', '#ffe07a', '#f09a2c'),
      stroke: '#8b2113',
      width: size * 0.2,
    })
  );
};

const stamp = (content: string, colour: string, width: number, height: number): string => {
  const size = fitted(content, height * 0.44, width * 0.74);
  return turn(
    -12,
    `<rect x="${width * 0.06}" y="${height * 0.2}" width="${width * 0.88}" height="${height * 0.6}" rx="9" fill="#fff9ea" fill-opacity=".92" ${line(4.6, colour)}/>${edge(width * 0.06 + 6, height * 0.2 + 6, width * 0.88 - 12, height * 0.6 - 12, 5, colour, 1.8)}${text(width / 2, height / 2 + size * 0.36, content, { size, fill: colour })}`,
    width / 2,
    height / 2,
  );
};

const badge = (content: string, colour: string, width: number, height: number): string => {
  const size = fitted(content, height * 0.5, width - 22);
  return `<path d="M3 8 Q3 3 8 3 H${width - 4} L${width - 14} ${height * 0.42} L${width - 4} ${height - 9} H12 L3 ${height - 2}z" fill="${down(tint(colour, 0.3), colour, tint(colour, -0.25))}" ${line(3, tint(colour, -0.6))}/><path d="M8 7 H${width - 12}" ${line(2, '#ffe9a8')}/>${text(width / 2 - 3, height / 2 + size * 0.32, content, { size, fill: '#fffdf0', stroke: tint(colour, -0.55), width: size * 0.18 })}`;
};

const button = (content: string, width: number, height: number): string =>
  controls['common/btn_red_large.png'](width, height) +
  text(width / 2, height / 2 + 9, content, {
    size: fitted(content, 42, width - 60),
    fill: '#fff9e6',
    stroke: '#5d130a',
    width: 8,
  });

type Style = 'title' | 'stamp' | 'claimed' | 'badge' | 'button';
const sizes: Record<Style, readonly [number, number]> = {
  title: [420, 110],
  stamp: [104, 70],
  claimed: [104, 70],
  badge: [84, 36],
  button: [300, 100],
};

const captions: readonly (readonly [RegExp, Style, Words])[] = [
  [/gongxihuode/, 'title', ['恭喜获得', '恭喜獲得', 'You received']],
  [/win_icon|image_win|font_shengli|ResultTitleWin|ghz_sheng/i, 'title', ['胜利', '勝利', 'Victory']],
  [/lose_icon|image_lose|text_shibai|font_shibai|ResultTitleLose|cm_bg_shibai/i, 'title', ['失败', '失敗', 'Defeat']],
  [/image_sheng$/, 'stamp', ['胜', '勝', 'Won']],
  [/image_bai$|gh_img_bai$/, 'stamp', ['败', '敗', 'Lost']],
  [/yilingqu|yiling$/, 'claimed', ['已领取', '已領取', 'Claimed']],
  [/shouwan|shouqing/, 'stamp', ['售罄', '售罄', 'Sold out']],
  [/lingqujiangli/, 'title', ['领取奖励', '領取獎勵', 'Claim rewards']],
  [/chaozhi/, 'badge', ['超值', '超值', 'Hot']],
  [/xiyou/, 'badge', ['稀有', '稀有', 'Rare']],
  [/gailv/, 'badge', ['概率', '機率', 'Chance']],
  [/frame_shoutong/, 'badge', ['首通', '首通', 'First']],
  [/jiaobiao/, 'badge', ['限时', '限時', 'Limited']],
  [/shuangbei/, 'badge', ['双倍', '雙倍', 'Double']],
  [/shiyong|shiyongzhong/, 'badge', ['使用中', '使用中', 'In use']],
  [/wushuanggedang/, 'badge', ['无双格挡', '無雙格擋', 'Peerless block']],
  [/gedang/, 'badge', ['格挡', '格擋', 'Block']],
  [/baoji/, 'badge', ['暴击', '暴擊', 'Critical']],
  [/jinruyouxi/, 'button', ['进入游戏', '進入遊戲', 'Enter game']],
  [/taozhuangjihuo/, 'title', ['套装激活', '套裝激活', 'Set complete']],
  [/xsth|xianshitehui/, 'title', ['限时特惠', '限時特惠', 'Limited offer']],
  [/0dianchongzhi/, 'title', ['每日0点重置', '每日0點重置', 'Resets daily at 0:00']],
  [/gonghuirenwu/, 'title', ['公会任务已完成', '公會任務已完成', 'Guild task done']],
  [/wodejilu/, 'title', ['我的记录', '我的記錄', 'My records']],
  [/quanbujilu/, 'title', ['全部记录', '全部記錄', 'All records']],
  [/hefu/, 'title', ['合服庆典', '合服慶典', 'Server merge feast']],
  [/mrth|meiritehui/, 'title', ['每日特惠', '每日特惠', 'Daily offer']],
  [/thlb/, 'title', ['特惠礼包', '特惠禮包', 'Bargain pack']],
  [/hflb/, 'title', ['豪华礼包', '豪華禮包', 'Grand pack']],
  [/dlyl|qrdl|denglu/, 'title', ['登录有礼', '登錄有禮', 'Login gifts']],
  [/czyl/, 'title', ['充值有礼', '儲值有禮', 'Top-up gifts']],
  [/ljhl/, 'title', ['累计豪礼', '累計豪禮', 'Grand total gifts']],
  [/dbyl/, 'title', ['夺宝有礼', '奪寶有禮', 'Treasure gifts']],
  [/guanjun/, 'badge', ['冠军', '冠軍', 'Champion']],
  [/bwjl|wangzhe/, 'title', ['霸王降临', '霸王降臨', 'The Overlord comes']],
  [/zuiqiang/, 'title', ['最强武将', '最強武將', 'Strongest hero']],
  [/tongguanjiangli/, 'title', ['通关奖励', '通關獎勵', 'Clear rewards']],
  [/banner_richang/i, 'title', ['日常任务', '日常任務', 'Daily tasks']],
  [/banner_zhouchang/i, 'title', ['周常任务', '週常任務', 'Weekly tasks']],
  [/hongbaorukou/, 'badge', ['红包', '紅包', 'Red packet']],
  [/font_dijunti_1/, 'badge', ['精英', '精英', 'Elite']],
  [/font_dijunti_2/, 'badge', ['首领', '首領', 'Boss']],
  [/font_dijunti/, 'badge', ['敌军', '敵軍', 'Enemy']],
  [/wofang/, 'badge', ['我方', '我方', 'We']],
  [/duishou/, 'badge', ['对手', '對手', 'Rival']],
];

const draws: Record<Style, (content: string, width: number, height: number) => string> = {
  title: golden,
  stamp: (content, w, h) => stamp(content, '#c8402f', w, h),
  claimed: (content, w, h) => stamp(content, '#2f8a5b', w, h),
  badge: (content, w, h) => badge(content, '#d9432f', w, h),
  button,
};

/** Backgrounds of the same name carry no words: controls write them. */
const paint: typeof rule = (match, size, draw) => {
  const answer = rule(match, size, draw);
  return (wanted) => (wanted.photo || /(?:^|[/_])bg/i.test(wanted.name) ? undefined : answer(wanted));
};

export const words: readonly Rule[] = [
  rule(/(?:^|\/)(?:logo|\w*logo_?)\w*$|start_title/i, [480, 220], ({ width, height }, _, wanted) =>
    wanted.language === 'en'
      ? drawLogo(width, height, 'Three Kingdoms', 'OATH OF THE PEACH GARDEN')
      : drawLogo(
          width,
          height,
          wanted.language === 'tw' ? '三國' : '三国',
          wanted.language === 'tw' ? '桃園再聚' : '桃园再聚',
        ),
  ),
  ...captions.map(([pattern, style, content]) =>
    paint(pattern, sizes[style], ({ width, height }, _, wanted) => draws[style](say(content, wanted), width, height)),
  ),
  // A title whose words nobody told us: an ornament says nothing wrong.
  rule(
    /(?:^|[/_])(?:font|text|txt|title|wenzi|ziti|biaoti)\d*(?:_|$)|[a-z](?:wenzi|ziti|biaoti|title)\d*$/i,
    [360, 60],
    ({ width }) =>
      `${[-1, 1].map((s) => `<path d="M${width / 2 + s * 34} 30 H${width / 2 + s * 160}" ${line(5, '#8a5614')}/><path d="M${width / 2 + s * 34} 30 H${width / 2 + s * 158}" ${line(2.4, '#ffe07a')}/>${circle(width / 2 + s * 162, 30, 5, goldDown, line(2.4))}`).join('')}<path d="${star(width / 2, 30, 26, 12, 8)}" fill="${goldDown}" ${line(3.4)}/>${circle(width / 2, 30, 8, '#d8432f', line(2.6))}`,
  ),
];
