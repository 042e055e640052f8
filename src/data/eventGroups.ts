import { Panel } from './Panel';

const group = (id: number, ...pages: Panel[]): readonly [id: number, pages: readonly number[]] => [id, pages];

/**
 * Groups of events, with their pages in the order of their tabs. A server may list others: from then on, that counts. The
 * practice server lists what runs of these.
 */
export const eventGroups: ReadonlyMap<number, readonly number[]> = new Map([
  group(
    Panel.WELFARE,
    Panel.SIGN_IN,
    Panel.GIFT_CODE,
    Panel.FLASH_SALE,
    Panel.DAILY_PACKS,
    Panel.WEEKLY_PACKS,
    Panel.MONTHLY_PACKS,
    Panel.MONTHLY_TASKS,
    Panel.RECHARGE_DAYS,
    Panel.WORK_GIFTS,
  ),
  group(Panel.RV_WELFARE, Panel.RV_FOLLOWING, Panel.EVENT_LOGINS_262, Panel.SIGN_IN_263),
  group(
    Panel.RECHARGE_EVENTS,
    Panel.WORK_GIFTS_264,
    Panel.DAILY_RECHARGE,
    Panel.TOTAL_RECHARGE,
    Panel.KING_WAR_TARGETS,
  ),
  group(Panel.MONTHLY_EVENTS, Panel.RUNE_SHOP, Panel.MONTHLY_SUMMONS, Panel.MONTHLY_TASKS_64, Panel.MONTHLY_TASKS_66),
  group(
    Panel.PRIVILEGES,
    Panel.SUPREME_CARD,
    Panel.HONOUR_CARD,
    Panel.SWEEP_PRIVILEGE,
    Panel.LIFE_CARD,
    Panel.CHOSEN_PRIVILEGE,
    Panel.GRAIN_PRIVILEGE,
    Panel.ENDLESS_SUMMONS,
    Panel.FISHING_PRIVILEGE,
    Panel.INGOT_FUND,
  ),
  group(
    Panel.FUNDS,
    Panel.SUPER_FUND,
    Panel.SUPER_FUND_68,
    Panel.INGOT_FUND,
    Panel.GOD_FUND,
    Panel.SWEEP_FUND,
    Panel.SWEEP_FUND_228,
  ),

  // The first days of a server
  group(
    Panel.EVENTS_300,
    Panel.OPENING_GIFTS,
    Panel.OPENING_PACKS,
    Panel.OPENING_GOALS,
    Panel.OPENING_TARGETS,
    Panel.LEVEL_GIFTS,
    Panel.OPENING_RANKING,
    Panel.FAMOUS_GENERALS,
  ),
  group(Panel.EVENTS_304, Panel.OPENING_GOALS_418, Panel.OPENING_GOALS_419),

  // Heroes of the season, each time with other looks
  group(
    Panel.EVENTS,
    Panel.LIMITED_HERO,
    Panel.EVENT_GOALS,
    Panel.HERO_UPGRADES,
    Panel.PREMIUM_GIFTS,
    Panel.POINTS_RANKING,
  ),
  group(
    Panel.EVENTS_3080,
    Panel.LIMITED_HERO_3081,
    Panel.EVENT_GOALS_3084,
    Panel.HERO_UPGRADES_3083,
    Panel.PREMIUM_GIFTS_3082,
    Panel.GENERAL_GIFT_3085,
    Panel.INGOT_PACKS_3086,
  ),
  group(
    Panel.EVENTS_4301,
    Panel.LIMITED_HERO_4302,
    Panel.EVENT_GOALS_4305,
    Panel.HERO_UPGRADES_4304,
    Panel.PREMIUM_GIFTS_4303,
    Panel.GENERAL_GIFT_4306,
    Panel.INGOT_PACKS_4307,
  ),
  group(
    Panel.EVENTS_4401,
    Panel.LIMITED_HERO_4402,
    Panel.EVENT_GOALS_4405,
    Panel.HERO_UPGRADES_4404,
    Panel.PREMIUM_GIFTS_4403,
    Panel.GENERAL_GIFT_4406,
    Panel.INGOT_PACKS_4407,
  ),

  // Treasures, wheels and gods
  group(Panel.EVENTS_159, Panel.DRAGON_TREASURE, Panel.GEAR_EXCHANGE, Panel.GENERAL_GIFT),
  group(Panel.EVENTS_105, Panel.DRAGON_TREASURE_225, Panel.DRAGON_EXCHANGE),
  group(Panel.EVENTS_108, Panel.DRAGON_TREASURE_278),
  group(Panel.EVENTS_301, Panel.DRAGON_TREASURE_306, Panel.PREMIUM_GIFTS_309),
  group(Panel.EVENTS_302, Panel.DRAGON_TREASURE_307, Panel.PREMIUM_GIFTS_310),
  group(Panel.EVENTS_303, Panel.DRAGON_TREASURE_308, Panel.PREMIUM_GIFTS_311),
  group(
    Panel.EVENTS_289,
    Panel.DIVINE_CRAFT,
    Panel.DIVINE_CRAFT_DRAW,
    Panel.DIVINE_CRAFT_SHOP,
    Panel.DIVINE_CRAFT_GOALS,
    Panel.DIVINE_CRAFT_GOALS_297,
    Panel.DIVINE_CRAFT_GOALS_298,
  ),
  group(Panel.EVENTS_409, Panel.WEALTH_GOD, Panel.WEALTH_GOD_GIFTS, Panel.WEALTH_GOD_TASKS),

  // Holidays
  group(
    Panel.EVENTS_410,
    Panel.NATIONAL_DAY_LOGINS,
    Panel.NATIONAL_DAY_PACKS,
    Panel.NATIONAL_DAY_GIFTS,
    Panel.NATIONAL_DAY_SHOP,
    Panel.BLESSING_CARD,
    Panel.FIREWORKS,
    Panel.FLOWERS,
    Panel.FLOWER_RANKING,
    Panel.WEALTH_ROLL_404,
  ),
  group(Panel.EVENTS_411, Panel.EVENT_LOGINS, Panel.INGOT_PACKS, Panel.HAPPY_EGG),
  group(Panel.EVENTS_5000, Panel.CHRISTMAS, Panel.CHRISTMAS_ROLL, Panel.PREMIUM_GIFTS_5002),
  group(Panel.EVENTS_5050, Panel.NEW_YEAR, Panel.PREMIUM_GIFTS_5052),
  group(
    Panel.FESTIVAL,
    Panel.FESTIVAL_LOGINS,
    Panel.FESTIVAL_GOALS,
    Panel.FESTIVAL_RANKING,
    Panel.FESTIVAL_SHOP,
    Panel.FESTIVAL_GIFTS,
    Panel.FESTIVAL_SHOP_3767,
  ),
  group(
    Panel.FESTIVAL_3770,
    Panel.FESTIVAL_LOGINS_3771,
    Panel.FESTIVAL_GOALS_3772,
    Panel.FESTIVAL_RANKING_3773,
    Panel.FESTIVAL_SHOP_3774,
    Panel.FESTIVAL_GOALS_3775,
    Panel.FESTIVAL_RANKING_3776,
    Panel.FESTIVAL_SHOP_3777,
  ),
  group(
    Panel.FESTIVAL_3780,
    Panel.FESTIVAL_LOGINS_3781,
    Panel.FESTIVAL_GOALS_3782,
    Panel.FESTIVAL_RANKING_3783,
    Panel.FESTIVAL_SHOP_3784,
    Panel.FESTIVAL_SHOP_3787,
  ),

  // Two servers have become one
  group(
    Panel.EVENTS_3090,
    Panel.MERGE_SHOP_3092,
    Panel.WEALTH_ROLL_3091,
    Panel.MERGE_SEAL_3093,
    Panel.MERGE_GIFTS_3094,
    Panel.MERGE_GIFTS_3095,
    Panel.OPENING_GIFTS_3096,
    Panel.KING_WAR_TARGETS_3097,
  ),
  group(Panel.EVENTS_412, Panel.MERGE_SHOP, Panel.WEALTH_ROLL, Panel.MERGE_SEAL, Panel.MERGE_GIFTS),

  // Only servers know what is in them.
  group(Panel.WELFARE_3742),
  group(Panel.EVENTS_110),
  group(413),
  group(501),
  group(Panel.EVENTS_600),
]);

/** Of panels without tabs around them: the ids that lead to each, which asks for its events by the id of the group. */
const shared = new Map([
  group(Panel.LOGIN_GIFTS, Panel.LOGIN_GIFTS_62),
  group(Panel.FIRST_RECHARGE, Panel.FIRST_RECHARGE_GIFT, Panel.SECOND_RECHARGE_GIFT),
  group(
    Panel.THEME_TOKEN,
    Panel.THEME_TOKEN,
    Panel.THEME_TOKEN_209,
    Panel.THEME_TOKEN_DAILY,
    Panel.THEME_TOKEN_WEEKLY,
    Panel.THEME_TOKEN_PURCHASE,
  ),
  group(Panel.MERGE_PRESENTS, Panel.MERGE_LOGIN_GIFTS, Panel.MERGE_DAY_GIFTS),
  group(Panel.SHARING, Panel.FIRST_SHARE, Panel.INVITATIONS, Panel.INVITATION_RANKING, Panel.MOMENTS_SHARE),
]);

/** Where these groups begin; all others begin with their first tab. */
export const firstPages: Readonly<Record<number, Panel>> = {
  [Panel.WELFARE]: Panel.SIGN_IN,
  [Panel.RV_WELFARE]: Panel.RV_FOLLOWING,
  [Panel.RECHARGE_EVENTS]: Panel.DAILY_RECHARGE,
  [Panel.EVENTS_300]: Panel.OPENING_GIFTS,
};

/** Festivals may come with pages that nobody knows yet: the tens name their group. */
export const festivalOf = (page: number) =>
  page >= Panel.FESTIVAL && page <= Panel.FESTIVAL_SHOP_3787 ? page - (page % 10) : 0;

const all = new Map([...eventGroups, ...shared]);
const groupsByPage = new Map<number, number[]>();
for (const [id, pages] of all) {
  for (const page of pages) groupsByPage.set(page, [...(groupsByPage.get(page) ?? []), id]);
}

/** The groups in which a page stands; it is at home in the first one. An event with a panel of its own is its own group. */
export const groupsOf = (page: number): readonly number[] => groupsByPage.get(page) ?? [festivalOf(page) || page];

/** Among the tabs of its group. */
export const placeIn = (group: number, page: number) => all.get(group)?.indexOf(page) ?? -1;
