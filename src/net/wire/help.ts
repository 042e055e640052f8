// Help texts, questions and answers, notices and feedback.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

/** `kind` is always 0. */
export const CG_BUG_REPORT = sent(87, { kind: int32, report: written });
export const GC_BUG_REPORT = received(645);

/**
 * The id is int16 both ways and returns with the text, so a late answer can be told from the one
 * for the article now open.
 */
export const CG_EXPLAIN_DETAIL = sent(155, { articleId: int16 });
export const GC_EXPLAIN_DETAIL = received(705, { articleId: int16, title: text, content: text });

export const FaqInfo = record({ id: int16, title: text });
export const CG_FAQ_QUERY_BASE = sent(156);
/**
 * The placeholder stands before the list, so it has to stay declared even though nobody reads it.
 */
export const GC_FAQ_QUERY_BASE = received(706, { unused: int8, questions: list('FaqInfo') });
export const CG_FAQ_QUERY_DETAIL = sent(157);
export const GC_FAQ_QUERY_DETAIL = received(707, { unused: int8, unused2: int16, unused3: text });

/**
 * Four messages share this record and differ just in their numbers, so a field changed here
 * changes the layout of all four. `cur` and `max` are int16 and end at 32767.
 */
export const HelpMiscProgressInfo = record({ type: int8, cur: int16, max: int16, desc: text });
export const GC_HELP_MISC_CHUNJIE_QUERY = received(761, { lines: list('HelpMiscProgressInfo') });
export const GC_HELP_MISC_MAYI_QUERY = received(762, { lines: list('HelpMiscProgressInfo') });
export const GC_HELP_MISC_NEW_YEAR_QUERY = received(763, { lines: list('HelpMiscProgressInfo') });
export const GC_HELP_MISC_QINGRENJIE_QUERY = received(764, { lines: list('HelpMiscProgressInfo') });
/**
 * The id goes out as int32 but returns as int16, so ids above 32767 would not come back unchanged.
 */
export const CG_HELP_MISC_QUERY = sent(223, { helpId: int32 });
export const GC_HELP_MISC_QUERY = received(765, { helpId: int16, title: text, content: text });

export const NoticeInfo = record({ title: text, content: text });
export const CG_NOTICE_QUERY = sent(383);
export const GC_NOTICE_QUERY = received(941, { notices: list('NoticeInfo') });

export const PanelLinkInfo = record({ id: int16, name: text });
/**
 * Each resource has its own `funlist` of panels, which may be empty. The ids of resources and
 * panels are separate fields of the same width, so take care not to mix them up.
 */
export const ResourcePathInfo = record({ id: int16, icon: text, title: text, funlist: list('PanelLinkInfo') });
export const CG_RESOURCE_QUERY = sent(394);
export const GC_RESOURCE_QUERY = received(948, { resources: list('ResourcePathInfo') });

/**
 * The flags travel as one int32 in both directions. There is no field for changing a single flag,
 * so the request has to hold the complete value.
 */
export const CG_SETTING_SYSTEM = sent(412, { flags: int32 });
export const GC_SETTING_SYSTEM = received(967, { flags: int32 });

export const StrategyInfo = record({ id: int16, name: text });
export const CG_STRATEGY_QUERY = sent(437);
/**
 * The entries give an id and a name but no article text, so this reply can fill a list and not a
 * page.
 */
export const GC_STRATEGY_QUERY = received(991, { articles: list('StrategyInfo') });
