import { HeroBag } from '../../gamekit/bags/HeroBag';
import { type HeroBriefInfo, ItemInfo, Msg, set, ValhallaQiwuInfo } from '../../uikit/panel';
import { opened, passed, shots, until } from '../../uikit/shots';
import { QWZTip } from './curios/QWZTip';
import { QwzActivePanel } from './curios/QwzActivePanel';
import { QwzUpStar } from './curios/QwzUpStar';
import { CurioKind, ValhallaQWZ } from './curios/ValhallaQWZ';
import { ValhallaLingwenDetailDialog } from './patterns/ValhallaLingwenDetailDialog';
import { ValhallaLingwenLvupDialog } from './patterns/ValhallaLingwenLvupDialog';
import { ValhallaGMPutoff } from './resonance/ValhallaGMPutoff';
import { ValhallaGongmingPanel } from './resonance/ValhallaGongmingPanel';
import { ValhallaOpenGrid } from './resonance/ValhallaOpenGrid';
import { ValhallaShengxiangGetItemDialog } from './statue/ValhallaShengxiangGetItemDialog';
import { HallTab, ValhallaMainPanel } from './ValhallaMainPanel';

const hallAt = (tab: HallTab) => () => opened(ValhallaMainPanel.instance, (hall) => hall.show(tab), 1500);

/** Recruits in the first slots. */
async function bind(count: number) {
  const heroes = HeroBag.getActiveHeros().filter(({ lv }) => lv < 5);
  for (const [i, { id, index }] of heroes.slice(0, count).entries()) {
    Msg.CG_VALHALLA_GONGMING_PUTON_HERO(id, index, i + 1);
  }
  await passed(300);
}

const COMMON = 67_001;
const EXCLUSIVE = 67_021;
const found = (forHero: HeroBriefInfo[]) =>
  set(new ValhallaQiwuInfo(), { id: COMMON, name: '夜明珠', icon: 26106, rare: 6, forHero });

shots({
  hallStatue: hallAt(HallTab.SHENGXIANG),
  async hallBreakthrough() {
    await hallAt(HallTab.SHENGXIANG)();
    Msg.CG_VALHALLA_SHENGXIANG_UP();
    await passed(2500);
  },
  hallSpirits: () =>
    opened(
      ValhallaShengxiangGetItemDialog.instance,
      (dialog) => {
        const heros = HeroBag.getActiveHeros()
          .slice(0, 6)
          .map(({ source }) => source as HeroBriefInfo);
        const item = set(new ItemInfo(), { id: 40512, icon: 40512, cnt: 480, name: '英灵' });
        dialog.show({ heros, counts: [90, 75, 75, 90, 60, 90], item });
      },
      500,
    ),
  async hallResonance() {
    await hallAt(HallTab.GONGMING)();
    await bind(2);
    await hallAt(HallTab.GONGMING)();
  },
  async hallLeaving() {
    await hallAt(HallTab.GONGMING)();
    await bind(1);
    await passed(300);
    ValhallaGongmingPanel.instance.touch(0);
    await until(() => ValhallaGMPutoff.instance.inStage());
    await passed(500);
  },
  async hallChoice() {
    await hallAt(HallTab.GONGMING)();
    ValhallaGongmingPanel.instance.touch(0);
    await passed(700);
  },
  async hallUnlock() {
    await hallAt(HallTab.GONGMING)();
    ValhallaGongmingPanel.instance.touch(3);
    await until(() => ValhallaOpenGrid.instance.inStage());
    await passed(500);
  },
  hallPatterns: hallAt(HallTab.LINGWEN),
  hallPattern: () => opened(ValhallaLingwenDetailDialog.instance, (dialog) => dialog.show(1), 600),
  hallMaster: () =>
    opened(
      ValhallaLingwenLvupDialog.instance,
      (dialog) =>
        dialog.GC_VALHALLA_LINGWEN_MASTER_ACTIVE({
          oldLv: 1,
          newLv: 2,
          oldAttrs: [253, 254].map((key) => ({ key, value: 1000 })),
          newAttrs: [253, 254].map((key) => ({ key, value: 2000 })),
        }),
      1500,
    ),
  hallCurios: hallAt(HallTab.ZHENQIGE),
  async hallOwnCurios() {
    await hallAt(HallTab.ZHENQIGE)();
    ValhallaQWZ.instance.turnTo(CurioKind.EXCLUSIVE);
    await passed(700);
  },
  hallCurio: () => opened(QwzUpStar.instance, (dialog) => dialog.show(COMMON), 600),
  hallOwnCurio: () => opened(QwzUpStar.instance, (dialog) => dialog.show(EXCLUSIVE), 600),
  hallCurioTip: () => opened(QWZTip.instance, (dialog) => dialog.show(COMMON + 2), 600),
  hallFound: () =>
    opened(QwzActivePanel.instance, (popup) => popup.GC_VALHALLA_QIWU_FIRST_GET({ qiwu: found([]) }), 600),
});
