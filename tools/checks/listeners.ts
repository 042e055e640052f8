/**
 * Who hears each server message, in this order, by the names that they have in the code. What stands behind a "|" hears it in
 * other cases: the goods of a shop go to the shop that asked.
 */
const table = `
GUIDE_STEP: GuideManager
ROLESYSTEM_QUERY: SystemOpen
ROLESYSTEM_IS_OPEN: MailWritePanel | ItemInfoPanel SmithyPanel
ROLEFUNC_QUERY: RoleFunc
SETTING_SYSTEM: SystemSettings
RESOURCE_QUERY: GameHelpPanel
EXPLAIN_DETAIL: GameHelpPanel
STRATEGY_QUERY: GameHelpPanel
HELP_MISC_QUERY: CommonHelpPanel ZzDropPanel
MAIL_QUERY: MailPanel
MAIL_READ: MailReadPanel
MAIL_GET: MailReadPanel
MAIL_DEL: MailReadPanel
MAIL_ALL_DEL: MailPanel
MAIL_SEND: MailWritePanel
MAINTASK_QUERY: TaskMoshouPanel
MAINTASK_ICON: MainScreen TaskMoshouPanel
ONLINE_REWARD_DATA: OnlineRewardPanel
ONLINE_GET_REWARD: OnlineRewardPanel
VIP_POWER_QUERY: VipPanel
VIP_INFO: RoleData HeroHeadPanel VipPanel
ONLINETIME_REPORT: PlatformManager
PF_SYTEM_CLOSE: PlatformManager
BIND_PHONE_QUERY: RVBindPhoneView

SHOP_QUERY: kingwarShopPanel ExchangeShopPanel RuneShopPanel | FamilyMjShopPanel | ShopPanel ExchangeShopPanel RuneShopPanel
SHOP_BUY: ShopBuyPanel
SHOP_DOT: ZahuopuPanel
SHOP_AUTO_LIST_QUERY: ShopZidongListDialog
SHOP_AUTO_LIST_RECORD: ShopBuyRecordDialog
SHOP_ACTIVE_QUERY: ShopPanel
PAIFANG_QUERY: StockMemorialGate
PAIFANG_SELECT: StockMemorialGate
PAIFANG_GET: StockMemorialGate
JIESHI_ENTER_QUERY: ZahuopuPanel
STOCK_QUERY: StockPanel
STOCK_EXCHANGE: StockPanel
STOCK_BIGYUEKA_TIP_QUERY: StockPanel
JINBI_EXCHANGE_DO: Toast
JINBI_EXCHANGE_QUERY: MoneyTree
HEROSHILIAN_QUERY: TrailDialog
HEROSHILIAN_REWARD: TrailDialog
HEROSHILIAN_BOARD: TrailDialog
HEROSHILIAN_TASK: TrailDialog
HEROSHILIAN_RED: TrailDialog
KFEXTACT_STATE_QUERY: SystemOpen ActivityIcons
KFEXTACT_QUERY: KFCrownADPrePanel | KFCrownADFightPanel
KFEXTACT_BOARD_RANK_QUERY: FLRankChargePanel | OpenActRankRewardKFCrownTopupPanel | OpenActRankRewardKFCrownPanel
KFEXTACT_BOARD_QUERY: FLRankChargePanel | KFCrownTopupBoardPanel | KFCrownBoardPanel
TPHUANJING_QUERY: FLClimbtowerPanel
TPHUANJING_SHOW_REWARD: FLClimbtowerPanel
TPHUANJING_DAYRANK_REWARD: FLClimbtowerPanel
TPHUANJING_BOARD_QUERY: FLRankPanel
TPHUANJING_REWARD_QUERY: FLCtRewardPanel

SKIN_BOOK: SkinPanel
SKIN_BAG: SkinPanel
SKIN_HERO: HeroSkinPanel
SHENBING_QUERY: ShenbingPanel
SHENBING_ACTIVE: ShenbingPanel
SHENBING_LV_UP_QUERY: ShenbingPanel
SHENBING_HERO_PUTOFF: ShenbingPanel
SHENBING_STAR_UP_QUERY: ShenbingStarPanel
SHENBING_SOUL_QUERY: ShenbingSoulDialog
SHENBING_SOUL_USE: ShenbingSoulDialog
SHENBING_HERO_QUERY: HeroMainPanel
SHENBING_HERO_SELECT_QUERY: ShenbingBagDialog
PEISHI_MAIN_QUERY: PeiShiPanel
YUPEI_UP_QUERY: PeiShiPanel
YUPEI_UP_DO: PeiShiPanel
YUPEI_SUIT_QUERY: PeiShiSuitPanel
YUPEI_SUIT_ACTIVE: PeiShiSuitActive
PEISHI_REMAKE_QUERY: HeroResetPanel
PEISHI_REMAKE_DO: HeroResetPanel RewardCommonPanel
YUPEI_FENJIE: YuPeiMixPanel
YUPEI_REMAKE: YuPeiResetPanel
YUPEI_BAG_LIST: PendantBag
YUPEI_BAG_CHANGE: PendantBag
XIANZHI_QUERY: OriginZhihuanPanel
XIANZHI_ZHAOHUAN_DO: OriginCallPanel
XIANZHI_ZHIHUAN_QUERY: OriginZhihuanPanel
XIANZHI_ZHIHUAN_DO: OriginZhihuanPanel
XIANZHI_ZHIHUAN_PREVIEW: OriginZhihuanPanel
XIANZHI_DETAIL: OriginRewardPanel

JJC_QUERY: QunYingJJPanel QunYingRewardPanel BillboardMainPanel
JJC_TARGET_FIND: ChooseEnemyPanel
JJC_DAY_REWARD_QUERY: QunYingRewardPanel
JJC_RECORD_QUERY: QunYingRecordPanel
JJC_ACT_LIST: JingJiDoor
JJC_AFTER_FIGHT: BattleEndPanel
THE_STARS_QUERY: KingJJPanel
THE_STARS_THRONE_QUERY: KingDetailPanel
THE_STARS_RECORD_QUERY: KingRecordPanel
THE_STARS_CHALLENGE: BattleEndPanel
HUANGJINGTOWER_QUERY: HuanjingTowerPanel
HUANGJINGTOWER_BUY_TILI_QUERY: HuanjingTowerPanel
HUANGJINGTOWER_REWARD_GET: HuanjingTowerPanel
HUANGJINGTOWER_FIGHT_QUERY: HuanjingInfoPanel
HUANGJINGTOWER_QUERY_FIGHT_DATA: HuanjingVideoPanel
HUANGJINGTOWER_REWARD_QUERY: HuanjingRewardPanel
SHILIAN_TOWER_DOT: ShilianTowerPanel ShilianRewardPanel
SHILIAN_TOWER_QUERY: ShilianTowerPanel
SHILIAN_TOWER_DETAIL_QUERY: ShilianInfoPanel
SHILIAN_TOWER_GIFT_QUERY: ShilianRewardPanel
SHILIAN_TOWER_REWARD_QUERY: ShilianRewardPanel
SHILIAN_TOWER_SHOP_QUERY: ShilianBoxPanel
SHILIAN_TOWER_SHOP_BUY: ShilianBoxPanel
SHILIAN_STAR_SELECT: ShilianSelectStarPanel
WEEKACT_POSUI_QUERY: CopyXiuluoPanel
WEEKACT_POSUISWEEP: CopyXiuluoPanel
WEEKACT_POSUI_DIFF_CHOOSE: CXiuluoDiffPanel
WEEKACT_POSUI_REWARD_QUERY: CXiuluoRewardPanel
HAPPYFISH_QUERY: HappyFishPanel
HAPPYFISH_UP_QUERY: HappyFishPanel
HAPPYFISH_FIGHT_QUERY: HappyFishGrabDialog
HAPPYFISH_FIGHT_RECORD_QUERY: HappyFishRecordDialog
HAPPYFISH_FINISH_TIPS: HappyFishCloseDialog
HAPPYFISH_OPEN_TIPS: HappyFishLoginTipPanel
HAPPYFISH_BOARD_QUERY: HappyFishRankDialog
MINI_ARROW_QUERY: shejianPanel

CHAT: MarqueeManager | ChatData ChatPanel MainScreen
CHAT_LIST: ChatData ChatPanel
CHAT_PAOMA: MarqueeManager ChatData ChatPanel
CHAT_TIPS: ChatData
CHAT_PLAYER_INFO: EnemyInfoPanel HeroInfoDialog
CHAT_BAN_LIST: RoleData
CHENGHAO_QUERY: RoleData RoleInfoPanel ChangeHead
CHENGHAO_USE: RoleData RoleInfoPanel
CHENGJIU_QUERY: DailyTaskPanel
CHENGJIU_UPDATE: DailyTaskPanel
DAILYTASK_QUERY: DailyTaskPanel
DAILYTASK_GET_HUOYUEBOX: DailyTaskPanel
DAILYSHARE_QUERY: SimpleSharePanel PardomelChannel
BARTASK_QUERY_BASE: RewardNoticesPanel
BARTASK_QUERY_LIST: RewardNoticesPanel
BARTASK_ADD: RewardNoticesPanel
BARTASK_DEL: RewardNoticesPanel
BARTASK_UPDATE: RewardNoticesPanel
BARTASK_LOCK_TASK: RewardNoticesPanel
BARTASK_GET_QUERY: RewardNoticeDetailPanel
BARTASK_FINISH_TASK: RewardCommonPanel
BARTASK_POWER_QUERY: RewardNoticesPanel
FENNICK_VIPQQ_QUERY: VipServicePanel
FENNICK_BIND_PHONE_QUERY: BindPhonePanel
FENNICK_GUUANZHU_QUERY: FocusPanel

CAMPTOWER_LIST: HuanjingMainPanel
CAMPTOWER_QUERY: HuanjingTowerPanel
CAMPTOWER_FIGHT_QUERY: HuanjingInfoPanel
CAMPTOWER_TONGGUAN_QUERY: HuanjingRewardPanel
COPY_LIST_QUERY: CopyDoor
COPY_CHALLENGE_QUERY: CopyDailyPanel
COPY_CHALLENGE_SAODANG: CopyDailyPanel
COPY_BUY_CHALLENGE_QUERY: CopyBuyPanel
COPY_BUY_CHALLENGE_CNT: CopyDailyPanel
COPY_CHALLENGE_RED: CopyDailyPanel
DILAO_QUERY: DiLaoTeamPanel | DiLaoPanel
DILAO_FIGHT_RESULT: BattleEndPanel DiLaoPanel
DILAO_UPDATE_FIGHT: DiLaoPanel
DILAO_ITEM_CHANGE: DiLaoPanel
DILAO_SHOP_QUERY: DilaoBoxPanel
DILAO_SHOP_BUY: DiLaoPanel DilaoBoxPanel
DILAO_SHOP_CNTS: DiLaoPanel
DILAO_SAODANG: DiLaoPanel
DRAWCARD_QUERY: DrawcardPanel
DRAWCARD_OP: LimitHeroPanel | DrawcardPanel
DRILL_SEC: GuoguanPanel
DRILL_ID: GuoguanPanel
DRILL_ATTR_INFO: DrillData GuoguanPanel GgWishPanel GgLifePanel GgSsPanel
DRILL_HERO: DrillData GgLifePanel
DRILL_OPER_BUFF: GgSsPanel GgWishPanel
DRILL_REWARD_PREVIEW: GgRewardPanel
DRILL_ITEM_BOX: BattleEndPanel
DRILL_INFO: GuanqiaInfoPanel
ZHANFA_QUERY: Tactics HeroMainPanel
ZHANFA_UPDATE: Tactics HeroMainPanel
ZHANFA_LOCK_QUERY: TacticsUnlockPanel
ZHANFA_LOCK_DO: TacticsUnlockSuccess
ZHANFA_JIHUO_QUERY: TacticsGraspPanel
ZHANFA_JIHUO_DO: GraspSuccessPanel
ZHANFA_UP_QUERY: TacticsUpPanel
ZHANFA_UP_DO: TacticsUpPanel
ZHANFA_RESET_QUERY: HeroResetPanel
ZHANFA_RESET_DO: HeroResetPanel
ZHANFA_SKILL_VIEW: FuwenSkillPanel
ZHUANPAN_QUERY: XuyuanPanel
ZHUANPAN_RECORD_QUERY: XuyuanPanel XuyuanGetRecordDialog
ZHUANPAN_GET_REWARD: XuyuanPanel
BUY_ZHUANPAN_CNT: CommonBuyXuyuanPanel
`;

/** Message by message, case by case. */
export const listeners: ReadonlyMap<string, string[][]> = new Map(
  table.split('\n').flatMap((row) => {
    // A row is cut at its colon and the space after it, so `MAIL_READ: MailReadPanel` gives the
    // message `MAIL_READ` and the names `MailReadPanel`. Both have to be there: a row with a colon
    // but no space after it has no second piece and drops out without a word, just as blank rows
    // do. Rows must also begin at the margin, since a space before the message would become part
    // of its key. What follows a second colon and space in the same row would be lost.
    const [message, names] = row.split(': ');
    // The bar parts the cases and the space parts the names, so order is kept on both levels.
    // `CHAT: MarqueeManager | ChatData ChatPanel MainScreen` becomes the key `GC_CHAT` with
    // `[['MarqueeManager'], ['ChatData', 'ChatPanel', 'MainScreen']]`, and a row without a bar
    // still gets a list of one case. A bar needs a space on both sides, or it stays part of a
    // name; two spaces in a row make an empty name. The pair stands in one more array because
    // `flatMap` takes one level away, while `[]` adds nothing. Should a message have two rows, the
    // map keeps the later one.
    return names ? [[`GC_${message}`, names.split(' | ').map((one) => one.split(' '))]] : [];
  }),
);
