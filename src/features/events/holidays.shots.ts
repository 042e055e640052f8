/*
 * Lists shots of the event pages, each under a name and with the id that opens it. Several ids
 * share one panel, and `shot` turns such a pair into a function that runs when the picture is
 * taken.
 */
import { Panel } from '../../data/Panel';
import type { BasePanel } from '../../uikit/BasePanel';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { opened, shots } from '../../uikit/shots';
import { BlessingCardPanel } from './cards/BlessingCardPanel';
import { FireworksPanel } from './fireworks/FireworksPanel';
import { QMGiftPackPanel } from './ingotPacks/QMGiftPackPanel';
import { QMLoadGiftPanel } from './loginGifts/QMLoadGiftPanel';
import { PremiumGiftPanel } from './premiumGifts/PremiumGiftPanel';
import { ThemeJHSPanel } from './themeToken/ThemeJHSPanel';
import { ThemeTokenPanel } from './themeToken/ThemeTokenPanel';
import { CaiShenGiftPanel } from './tierGifts/CaiShenGiftPanel';

/**
 * Takes the panel as a function, so `instance` is first read when the shot runs and not while this
 * list is being built.
 */
const shot = (panel: () => BasePanel, id: Panel) => () => opened(panel(), () => PanelManager.open(id), 300);
/**
 * Serves five ids below, from the jubilee to the four other kinds of packs; the id alone tells the
 * shots apart.
 */
const packs = () => QMGiftPackPanel.instance;
const logins = () => QMLoadGiftPanel.instance;
const cards = () => BlessingCardPanel.instance;
const shop = () => PremiumGiftPanel.instance;
/**
 * Used for two ids, the pass and its daily tasks, while the offer has a panel of its own.
 */
const pass = () => ThemeTokenPanel.instance;

// A page with a new id needs an entry here even if its panel is already listed.
shots({
  pass: shot(pass, Panel.THEME_TOKEN),
  passTasks: shot(pass, Panel.THEME_TOKEN_DAILY),
  passOffer: shot(() => ThemeJHSPanel.instance, Panel.THEME_TOKEN_PURCHASE),
  jubileeLogins: shot(logins, Panel.NATIONAL_DAY_LOGINS),
  jubileePacks: shot(packs, Panel.NATIONAL_DAY_PACKS),
  jubileeOffers: shot(() => CaiShenGiftPanel.instance, Panel.NATIONAL_DAY_GIFTS),
  jubileeShop: shot(shop, Panel.NATIONAL_DAY_SHOP),
  blessingCard: shot(cards, Panel.BLESSING_CARD),
  fireworksMaking: shot(() => FireworksPanel.instance, Panel.FIREWORKS),
  carnivalLogins: shot(logins, Panel.EVENT_LOGINS),
  welcomeLogins: shot(logins, Panel.EVENT_LOGINS_262),
  carnivalPacks: shot(packs, Panel.INGOT_PACKS),
  demonPacks: shot(packs, Panel.INGOT_PACKS_3086),
  starPacks: shot(packs, Panel.INGOT_PACKS_4307),
  heavenPacks: shot(packs, Panel.INGOT_PACKS_4407),
  unionSeal: shot(cards, Panel.MERGE_SEAL),
  unitySeal: shot(cards, Panel.MERGE_SEAL_3093),
  unionShop: shot(shop, Panel.MERGE_GIFTS),
  mergerPacks: shot(shop, Panel.MERGE_GIFTS_3094),
  luxuryPacks: shot(shop, Panel.MERGE_GIFTS_3095),
});
