// Words that names of pictures speak of, in the language of their folder.
import { circle, goldDown, star } from '../kit/shapes';
import { logo } from '../scenery/key';
import { line } from '../svg';
import { badge, redButton, stamp, stampOfClaim, title } from '../words';
import { type Drawing, drawn, type Rule, rule } from './rule';

/**
 * The order counts, as words turns each line into a rule in the same order. Longer names stand
 * before shorter ones that they contain: wushuanggedang also matches gedang, and font_dijunti_1
 * also matches font_dijunti, so the other way round the general caption would come first. A $
 * keeps a short pattern from catching names that go on after it. Don't give a pattern the g flag:
 * test would then remember where it stopped and could miss the next name. A few captions have a
 * third wording, in traditional characters.
 */
const captions: readonly (readonly [RegExp, Drawing])[] = [
  [/gongxihuode/, title(['恭喜获得', 'You received'])],
  [/win_icon|image_win|font_shengli|ResultTitleWin|ghz_sheng/i, title(['胜利', 'Victory'])],
  [/lose_icon|image_lose|text_shibai|font_shibai|ResultTitleLose|cm_bg_shibai/i, title(['失败', 'Defeat'])],
  [/image_sheng$/, stamp(['胜', 'Won'])],
  [/image_bai$|gh_img_bai$/, stamp(['败', 'Lost'])],
  [/yilingqu|yiling$/, stampOfClaim(['已领取', 'Claimed'])],
  [/shouwan|shouqing/, stamp(['售罄', 'Sold out'])],
  [/lingqujiangli/, title(['领取奖励', 'Claim rewards'])],
  [/chaozhi/, badge(['超值', 'Hot'])],
  [/xiyou/, badge(['稀有', 'Rare'])],
  [/gailv/, badge(['概率', 'Chance', '機率'])],
  [/frame_shoutong/, badge(['首通', 'First'])],
  [/jiaobiao/, badge(['限时', 'Limited'])],
  [/shuangbei/, badge(['双倍', 'Double'])],
  [/shiyong|shiyongzhong/, badge(['使用中', 'In use'])],
  [/wushuanggedang/, badge(['无双格挡', 'Peerless block'])],
  [/gedang/, badge(['格挡', 'Block'])],
  [/baoji/, badge(['暴击', 'Critical'])],
  [/jinruyouxi/, redButton(['进入游戏', 'Enter game'])],
  [/taozhuangjihuo/, title(['套装激活', 'Set complete'])],
  [/xsth|xianshitehui/, title(['限时特惠', 'Limited offer'])],
  [/0dianchongzhi/, title(['每日0点重置', 'Resets daily at 0:00'])],
  [/gonghuirenwu/, title(['公会任务已完成', 'Guild task done'])],
  [/wodejilu/, title(['我的记录', 'My records'])],
  [/quanbujilu/, title(['全部记录', 'All records'])],
  [/hefu/, title(['合服庆典', 'Server merge feast'])],
  [/mrth|meiritehui/, title(['每日特惠', 'Daily offer'])],
  [/thlb/, title(['特惠礼包', 'Bargain pack'])],
  [/hflb/, title(['豪华礼包', 'Grand pack'])],
  [/dlyl|qrdl|denglu/, title(['登录有礼', 'Login gifts'])],
  [/czyl/, title(['充值有礼', 'Top-up gifts', '儲值有禮'])],
  [/ljhl/, title(['累计豪礼', 'Grand total gifts'])],
  [/dbyl/, title(['夺宝有礼', 'Treasure gifts'])],
  [/guanjun/, badge(['冠军', 'Champion'])],
  [/bwjl|wangzhe/, title(['霸王降临', 'The Overlord comes'])],
  [/zuiqiang/, title(['最强武将', 'Strongest hero'])],
  [/tongguanjiangli/, title(['通关奖励', 'Clear rewards'])],
  [/banner_richang/i, title(['日常任务', 'Daily tasks'])],
  [/banner_zhouchang/i, title(['周常任务', 'Weekly tasks', '週常任務'])],
  [/hongbaorukou/, badge(['红包', 'Red packet'])],
  [/font_dijunti_1/, badge(['精英', 'Elite'])],
  [/font_dijunti_2/, badge(['首领', 'Boss'])],
  [/font_dijunti/, badge(['敌军', 'Enemy'])],
  [/wofang/, badge(['我方', 'We'])],
  [/duishou/, badge(['对手', 'Rival'])],
];

/**
 * From the particular to the general; a rule that gives undefined has nothing to say about the
 * name. The logo stands first because start_title would also fit the ornament at the end, and the
 * captions stand before that ornament because font_shengli fits both and should read Victory.
 * Captions pass over photos and names in which bg starts the name or follows a slash or an
 * underscore: bg_gongxihuode gets no words from them. The logo rule makes neither exception.
 */
export const words: readonly Rule[] = [
  (wanted) =>
    /(?:^|\/)(?:logo|\w*logo_?)\w*$|start_title/i.test(wanted.name) ? drawn(logo, wanted.language) : undefined,
  // Backgrounds of the same name carry no words: controls write them.
  ...captions.map(
    ([pattern, caption]): Rule =>
      (wanted) =>
        !wanted.photo && pattern.test(wanted.name) && !/(?:^|[/_])bg/i.test(wanted.name)
          ? drawn(caption, wanted.language)
          : undefined,
  ),
  // A title whose words nobody told us: an ornament says nothing wrong.
  rule(
    /(?:^|[/_])(?:font|text|txt|title|wenzi|ziti|biaoti)\d*(?:_|$)|[a-z](?:wenzi|ziti|biaoti|title)\d*$/i,
    [360, 60],
    ({ width }) =>
      `${[-1, 1].map((s) => `<path d="M${width / 2 + s * 34} 30 H${width / 2 + s * 160}" ${line(5, '#8a5614')}/><path d="M${width / 2 + s * 34} 30 H${width / 2 + s * 158}" ${line(2.4, '#ffe07a')}/>${circle(width / 2 + s * 162, 30, 5, goldDown, line(2.4))}`).join('')}<path d="${star(width / 2, 30, 26, 12, 8)}" fill="${goldDown}" ${line(3.4)}/>${circle(width / 2, 30, 8, '#d8432f', line(2.6))}`,
  ),
];
