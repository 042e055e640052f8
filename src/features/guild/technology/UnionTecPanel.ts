import { Attr, toPercent } from '../../../data/Attr';
import { ItemConst } from '../../../data/ItemConst';
import { burst } from '../../../gamekit/growth/celebrate';
import { showGrowth } from '../../../gamekit/growth/showGrowth';
import type { UnionTechnologyAttrInfo, UnionTechnologyInfo } from '../../../net/records';
import { getJobStr } from '../../../uikit/names';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { attributePicture } from '../../../uikit/pictures';
import { Question } from '../../../uikit/Question';
import { TIERS } from './jobs';
import { TecRestTip } from './TecRestTip';
import { UnionTecPanelScene } from './UnionTecPanel.scene';

const Upgrade = { DONE: 2, LOCKED: 3 } as const;
/** From there on the next technology can be learned. */
const OPENS_NEXT = 10;
const { ITEM_GOLD, ITEM_UNION_COIN } = ItemConst;

interface Request {
  job: number;
  send(): boolean;
}

/** What the guild teaches to heroes of each job, one technology after another. */
export class UnionTecPanel extends BasePanel<typeof UnionTecPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = UnionTecPanelScene;
  /** All that is answered with technologies: the list does not say whose they are. */
  private readonly lists = new Question(({ send }: Request) => send());
  private readonly job = this.subject(1);
  private tier = 1;
  private told!: ReceivedFields['GC_UNION_TECHNOLOGY_QUERY'];

  protected override onHosted() {
    this.job.wanted = 1;
    this.tier = 1;
  }

  protected override query() {
    const job = this.job.wanted;
    return this.lists.ask({ job, send: () => Msg.CG_UNION_TECHNOLOGY_QUERY(job) });
  }

  GC_UNION_TECHNOLOGY_QUERY(told: ReceivedFields['GC_UNION_TECHNOLOGY_QUERY']) {
    const { wanted, shown } = this.job;
    if (this.lists.answered()?.job !== wanted) return;
    if (wanted !== shown) this.tier = 1;
    this.told = told;
    this.answered();
  }

  GC_UNION_TECHNOLOGY_LV_UP() {
    if (this.inStage()) burst(this.ui.icon, { scale: 0.5 });
  }

  protected override onFirst() {
    const { jobs } = this.ui;
    this.askByTab(jobs, this.job, 1);
    this.ask('btnUp', () => {
      const job = this.job.shown;
      const { tier } = this.chosen ?? {};
      return !!tier && this.lists.ask({ job, send: () => Msg.CG_UNION_TECHNOLOGY_LV_UP(job, tier) });
    });
    this.press('btnReset', () => {
      TecRestTip.instance.show(this.job.shown, this.told.resetCost.cnt, () => this.renew());
    });
  }

  private get chosen(): UnionTechnologyInfo | undefined {
    return this.told.technologies[this.tier - 1];
  }

  override onShow() {
    const { jobs, imgJob, skills } = this.ui;
    const { technologies } = this.told;
    const job = this.job.shown;
    jobs.selected = job - 1;
    imgJob.skin = `unionTec/bicon${job}.png`;
    skills.show(
      Array.from({ length: TIERS }, (_, i) => i + 1),
      (cell, tier) => {
        const { lv = 0, maxLV = 0 } = technologies[tier - 1] ?? {};
        const isOpen = tier === 1 ? lv > 0 : (technologies[tier - 2]?.lv ?? 0) >= OPENS_NEXT;
        cell.icon.skin = iconOf(job, tier);
        cell.icon.grey = !isOpen;
        cell.chosen.visible = tier === this.tier;
        cell.txtLv.rawText = `${lv}/${maxLV}`;
        this.press(cell, () => {
          this.tier = tier;
          this.onShow();
        });
      },
    );
    this.showChosen(this.chosen);
  }

  private showChosen(technology?: UnionTechnologyInfo) {
    const { icon, txtName, txtLv, growth, txtNeed, prices, done, btnUp, btnReset } = this.ui;
    const { name = '', lv = 0, maxLV = 0, canLvUp, techMsg = [], techMsgNext = [], lvUpNeed = [] } = technology ?? {};
    const isDone = canLvUp === Upgrade.DONE;
    icon.skin = iconOf(this.job.shown, this.tier);
    txtName.text = name;
    txtLv.rawText = technology ? `${getJobStr(this.job.shown)}  ${lv}/${maxLV}` : '';
    showGrowth(
      growth,
      techMsg.map((bonus, i) => {
        const next = techMsgNext[i];
        const now = gainOf(bonus.techType, bonus);
        return {
          name: bonus.name,
          icon: attributePicture(bonus.techType),
          now,
          next: next && gainOf(bonus.techType, next),
        };
      }),
    );
    txtNeed.visible = canLvUp === Upgrade.LOCKED;
    done.visible = isDone;
    prices.visible = btnUp.visible = !!technology && !isDone;
    btnReset.disabled = !technology;
    prices.gold.setCost(ITEM_GOLD, lvUpNeed[0]?.cnt ?? 0);
    prices.coins.setCost(ITEM_UNION_COIN, lvUpNeed[1]?.cnt ?? 0);
  }
}

const iconOf = (job: number, tier: number) => `unionTec/guildskill/guildskill_${job}_${tier}.png`;
const gainOf = (attribute: number, { incre }: UnionTechnologyAttrInfo) =>
  `+${Attr.percentageList.has(attribute) ? toPercent(incre) : incre}`;
