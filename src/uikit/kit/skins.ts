// The interface kit: every piece that scenes are furnished with, its size, and the margins that keep their shape when it
// is stretched ("top,right,bottom,left"; without them it scales as a whole). A new piece needs a line here and its
// drawing under kit/, where the compiler asks for it.

type Size = readonly [width: number, height: number, slice?: string];

export const skins = {
  // Frames
  /** Dialog: wood frame with gold corners, paper inside. */
  'common/panel.png': [320, 320, '90,90,90,90'],
  /** Smaller dialog for tips and alerts: a slim frame. */
  'common/panel_slim.png': [200, 200, '50,50,50,50'],
  /** Dark lacquered board for heroes and rewards. */
  'common/panel_dark.png': [240, 240, '70,70,70,70'],
  /** Whole screen: paper with a wooden edge on all sides. */
  'common/page.png': [360, 360, '100,100,100,100'],
  /** Clouds that hardly show, as on costly paper: for `pattern`. */
  'common/paper.png': [260, 180],
  /** Ribbon across a dialog's top edge; text in cream, 32 px. */
  'common/title.png': [420, 76, '0,110,0,110'],
  /** Bar across the top of a page. */
  'common/title_page.png': [720, 92, '4,120,84,120'],
  /** Small heading inside a dialog: text between two ornaments. */
  'common/heading.png': [360, 40, '0,130,0,130'],
  /** Sunken area that holds lists and cells. */
  'common/inset.png': [80, 80, '24,24,24,24'],
  'common/inset_dark.png': [80, 80, '24,24,24,24'],
  /** Rows of lists. */
  'common/row.png': [120, 100, '24,24,24,24'],
  'common/row_on.png': [120, 100, '24,24,24,24'],
  /** The first three of a ranking. */
  'common/row_gold.png': [120, 100, '24,24,24,24'],
  'common/row_silver.png': [120, 100, '24,24,24,24'],
  'common/row_bronze.png': [120, 100, '24,24,24,24'],
  'common/row_dark.png': [120, 100, '24,24,24,24'],
  /** Card for one hero, offer or choice. */
  'common/card.png': [160, 200, '40,30,40,30'],
  'common/card_on.png': [160, 200, '40,30,40,30'],
  /** Dark box for tips over pictures. */
  'common/tip.png': [100, 100, '30,30,30,30'],
  /** Soft dark band for passing messages. */
  'common/toast.png': [480, 64, '14,160,14,160'],
  /** Speech bubble, its tail at the bottom left. */
  'common/bubble.png': [160, 110, '30,40,46,70'],
  /** Plates for names and numbers. */
  'common/plate.png': [120, 38, '0,20,0,20'],
  'common/plate_red.png': [120, 38, '0,20,0,20'],
  'common/plate_jade.png': [120, 38, '0,20,0,20'],
  'common/plate_blue.png': [120, 38, '0,20,0,20'],
  'common/plate_light.png': [120, 38, '0,20,0,20'],
  /** Dark pill behind money in the top bar. */
  'common/money.png': [170, 42, '0,22,0,22'],
  /** Text field. */
  'common/input.png': [100, 60, '20,20,20,20'],
  /** Bars along the screen's top and bottom. */
  'common/bar_top.png': [120, 90, '10,10,40,10'],
  'common/bar_bottom.png': [120, 124, '40,10,10,10'],
  /** The chosen place in the bottom bar. */
  'common/bar_bottom_on.png': [124, 140, '60,30,10,30'],
  /** Ribbons for marks on offers and rows. */
  'common/ribbon.png': [180, 50, '0,40,0,40'],
  'common/ribbon_gold.png': [180, 50, '0,40,0,40'],
  'common/ribbon_jade.png': [180, 50, '0,40,0,40'],
  'common/ribbon_blue.png': [180, 50, '0,40,0,40'],
  /** On what is over and done. */
  'common/stamp.png': [132, 60],
  /** Corner of a cell or card; text turned by -45 degrees. */
  'common/corner.png': [80, 80],
  'common/divider.png': [400, 20, '0,190,0,190'],
  'common/divider_knot.png': [76, 24],
  'common/line.png': [200, 4, '0,60,0,60'],
  /** Behind dialogs, and for touch masks. */
  'common/shade.png': [16, 16],
  'common/blank.png': [4, 4],

  // Buttons: red is the one thing to do now, gold costs or gains, jade grows, blue is neutral, grey is not possible
  'common/btn_red.png': [200, 76, '0,44,0,44'],
  'common/btn_gold.png': [200, 76, '0,44,0,44'],
  'common/btn_jade.png': [200, 76, '0,44,0,44'],
  'common/btn_blue.png': [200, 76, '0,44,0,44'],
  'common/btn_purple.png': [200, 76, '0,44,0,44'],
  'common/btn_grey.png': [200, 76, '0,44,0,44'],
  'common/btn_red_small.png': [132, 60, '0,34,0,34'],
  'common/btn_gold_small.png': [132, 60, '0,34,0,34'],
  'common/btn_jade_small.png': [132, 60, '0,34,0,34'],
  'common/btn_blue_small.png': [132, 60, '0,34,0,34'],
  'common/btn_grey_small.png': [132, 60, '0,34,0,34'],
  /** For the main action of a whole screen. */
  'common/btn_red_large.png': [300, 100, '0,60,0,60'],
  'common/btn_gold_large.png': [300, 100, '0,60,0,60'],
  'common/btn_close.png': [64, 64],
  'common/btn_back.png': [84, 72],
  'common/btn_help.png': [60, 60],
  /** Chances and conditions, where there is help besides. */
  'common/btn_info.png': [60, 60],
  'common/btn_plus.png': [60, 60],
  'common/btn_minus.png': [60, 60],
  'common/btn_max.png': [76, 60],
  'common/btn_min.png': [76, 60],
  'common/btn_left.png': [60, 76],
  'common/btn_right.png': [60, 76],
  'common/btn_up.png': [60, 60],
  'common/btn_down.png': [60, 60],
  'common/btn_search.png': [60, 60],
  'common/btn_refresh.png': [60, 60],
  'common/btn_settings.png': [60, 60],
  'common/btn_chat.png': [68, 68],
  'common/btn_play.png': [60, 60],
  'common/btn_delete.png': [60, 60],
  'common/btn_edit.png': [60, 60],
  'common/btn_share.png': [60, 60],
  'common/btn_swap.png': [60, 60],
  /** Round plate for an entry; an icon of 64 px goes on it. */
  'common/btn_round.png': [88, 88],
  'common/btn_round_jade.png': [88, 88],
  'common/btn_round_blue.png': [88, 88],

  // Tabs and switches
  'common/tab.png': [150, 62, '0,30,0,30'],
  'common/tab_on.png': [150, 62, '0,30,0,30'],
  /** Tabs down a side. */
  'common/tab_side.png': [70, 130, '30,0,30,0'],
  'common/tab_side_on.png': [70, 130, '30,0,30,0'],
  /** Small choices inside a page. */
  'common/pill.png': [110, 60, '0,30,0,30'],
  'common/pill_on.png': [110, 60, '0,30,0,30'],
  'common/check.png': [48, 48],
  'common/check_on.png': [48, 48],
  'common/radio.png': [44, 44],
  'common/radio_on.png': [44, 44],
  'common/switch.png': [100, 48],
  'common/switch_on.png': [100, 48],

  // Bars: the fills lie 4 px inside the ground and are cut to their width
  'common/progress.png': [120, 26, '0,13,0,13'],
  'common/progress_jade.png': [112, 18, '0,9,0,9'],
  'common/progress_gold.png': [112, 18, '0,9,0,9'],
  'common/progress_red.png': [112, 18, '0,9,0,9'],
  'common/progress_blue.png': [112, 18, '0,9,0,9'],
  'common/progress_purple.png': [112, 18, '0,9,0,9'],
  'common/scroll.png': [14, 80, '7,0,7,0'],
  'common/scroll_thumb.png': [14, 60, '7,0,7,0'],
  /** Where a list goes on above what is seen of it. */
  'common/scroll_edge.png': [60, 20, '0,20,0,20'],
  'common/slider_thumb.png': [52, 52],

  // Item cells by rarity: grey, green, blue, purple, orange, red, lilac
  'common/cell_0.png': [110, 110],
  'common/cell_1.png': [110, 110],
  'common/cell_2.png': [110, 110],
  'common/cell_3.png': [110, 110],
  'common/cell_4.png': [110, 110],
  'common/cell_5.png': [110, 110],
  'common/cell_6.png': [110, 110],
  'common/cell_empty.png': [110, 110],
  'common/cell_locked.png': [110, 110],
  'common/cell_add.png': [110, 110],
  'common/cell_on.png': [126, 126],
  /** Round frame for heads, with a paper ground. */
  'common/head.png': [110, 110],
  'common/head_empty.png': [110, 110],

  // Marks
  'common/dot.png': [28, 28],
  'common/dot_new.png': [28, 28],
  'common/star.png': [36, 36],
  'common/star_off.png': [36, 36],
  'common/star_big.png': [80, 80],
  'common/star_big_off.png': [80, 80],
  'common/lock.png': [44, 50],
  'common/tick.png': [52, 44],
  'common/cross.png': [44, 44],
  'common/arrow_up.png': [28, 32],
  'common/arrow_down.png': [28, 32],
  'common/arrow_right.png': [44, 36],
  'common/arrow_left.png': [44, 36],
  'common/hand.png': [90, 100],
  'common/medal_1.png': [64, 72],
  'common/medal_2.png': [64, 72],
  'common/medal_3.png': [64, 72],
  /** Places from the fourth on; the number goes on it. */
  'common/medal.png': [56, 56],
  'common/vip.png': [84, 40],
  'common/level.png': [44, 44],
  'common/crown.png': [70, 56],
  'common/vs.png': [150, 120],
  'common/unread.png': [64, 52],
  'common/read.png': [64, 52],
  'common/chest.png': [100, 92],
  'common/chest_open.png': [100, 104],

  // Light
  'common/glow.png': [300, 300],
  /** Soft enough to be shown at 600 and more. */
  'common/rays.png': [400, 400],
  'common/ring.png': [220, 220],
  /** Passes over a button. */
  'common/gleam.png': [90, 64],
  'common/spark.png': [64, 64],
  'common/clouds.png': [360, 120],

  // Camps and jobs
  'common/camp_1.png': [60, 66],
  'common/camp_2.png': [60, 66],
  'common/camp_3.png': [60, 66],
  'common/camp_4.png': [60, 66],
  'common/camp_5.png': [60, 66],
  'common/camp_6.png': [60, 66],
  'common/camp_7.png': [60, 66],
  'common/job_1.png': [50, 50],
  'common/job_2.png': [50, 50],
  'common/job_3.png': [50, 50],
  'common/job_4.png': [50, 50],
  'common/job_5.png': [50, 50],
} as const satisfies Record<string, Size>;

/** Icons of 72 by 72 for entries, money, places and attributes: `common/icon_<name>.png`. */
export const icons = {
  achievement: 'trophy',
  alarm: 'ringing-bell',
  arena: 'crossed-swords',
  armour: 'chest-armor',
  attack: 'broadsword',
  bag: 'knapsack',
  beast: 'tiger-head',
  book: 'book-cover',
  boss: 'horned-skull',
  bounty: 'posted-notice',
  bow: 'bow-arrow',
  build: 'claw-hammer',
  calendar: 'calendar',
  camp: 'camping-tent',
  campaign: 'swords-emblem',
  cards: 'card-draw',
  castle: 'castle',
  cave: 'cave-entrance',
  chat: 'conversation',
  city: 'village',
  clock: 'stopwatch',
  coin: 'two-coins',
  crit: 'critical-hit',
  defence: 'checked-shield',
  dragon: 'dragon-head',
  draw: 'scroll-unfurled',
  dungeon: 'dungeon-gate',
  energy: 'lightning-trio',
  exp: 'upgrade',
  fief: 'farmer',
  fire: 'small-fire',
  fish: 'fishing-pole',
  flag: 'vertical-banner',
  flower: 'lotus',
  food: 'wheat',
  forge: 'anvil',
  friend: 'shaking-hands',
  gem: 'cut-diamond',
  gift: 'present',
  guild: 'vertical-banner',
  hammer: 'hammer-nails',
  heart: 'hearts',
  hero: 'samurai-helmet',
  horse: 'horse-head',
  house: 'family-house',
  info: 'info',
  ingot: 'gold-bar',
  jade: 'gem-pendant',
  key: 'key',
  lantern: 'asian-lantern',
  laptop: 'laptop',
  life: 'heart-plus',
  lottery: 'spinning-wheel',
  mail: 'envelope',
  map: 'treasure-map',
  market: 'shop',
  medal: 'medal',
  mine: 'war-pick',
  moon: 'moon',
  notice: 'megaphone',
  ore: 'ore',
  pet: 'fox',
  potion: 'health-potion',
  power: 'crossed-axes',
  prison: 'prisoner',
  rank: 'podium',
  report: 'tied-scroll',
  ring: 'ring',
  rune: 'rune-stone',
  sail: 'drakkar',
  scout: 'spyglass',
  settings: 'cog',
  shield: 'shield',
  ship: 'galleon',
  shop: 'shop',
  skill: 'book-aura',
  skull: 'death-skull',
  smith: 'anvil-impact',
  soul: 'spark-spirit',
  speed: 'wingfoot',
  staff: 'wizard-staff',
  star: 'round-star',
  stars: 'stars-stack',
  sun: 'sun',
  sword: 'broadsword',
  talisman: 'prayer-beads',
  target: 'archery-target',
  task: 'scroll-quill',
  team: 'three-friends',
  temple: 'pagoda',
  thumb: 'thumb-up',
  ticket: 'ticket',
  time: 'hourglass',
  torch: 'torch',
  tower: 'pagoda',
  training: 'target-dummy',
  treasure: 'locked-chest',
  tree: 'bonsai-tree',
  video: 'bamboo-scroll',
  vip: 'crown',
  war: 'crossed-swords',
  water: 'water-drop',
  welfare: 'present',
  wind: 'whirlwind',
  wood: 'wood-pile',
  world: 'world',
} as const;
export type IconName = keyof typeof icons;

export type KitSkin = keyof typeof skins;
/** What `skin` accepts for pieces of the kit. */
export type Skin = KitSkin | `common/icon_${IconName}.png`;

/** The margins of a kit piece, for `slice`; undefined when it scales as a whole. */
export const sliceOf = (skin: string): string | undefined => (skins as Record<string, Size>)[skin]?.[2];
