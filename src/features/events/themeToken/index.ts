/*
 * Registers the token panel under four ids, two of which pick a task tab, and the pass offer under
 * its own id.
 */
import { eventPanel, Panel } from '../../../gamekit/events/page';
import { ThemeJHSPanel } from './ThemeJHSPanel';
import { ThemeTokenPanel } from './ThemeTokenPanel';

eventPanel(ThemeTokenPanel, {
  ids: [Panel.THEME_TOKEN, Panel.THEME_TOKEN_209, Panel.THEME_TOKEN_DAILY, Panel.THEME_TOKEN_WEEKLY],
});
eventPanel(ThemeJHSPanel, {
  ids: [Panel.THEME_TOKEN_PURCHASE],
  about: { GC_THEMETOKEN_JHS_QUERY: () => ({}), GC_THEMETOKEN_JHS_BUY: () => ({}) },
});
