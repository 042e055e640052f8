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
  private job = 1;
  private tier = 1;
  /** Those of the chosen job, as soon as they have come. */
  private told?: ReceivedFields['GC_UNION_TECHNOLOGY_QUERY'];

  protected override onHosted() {
    this.choose(1);
  }

  private choose(job: number) {
    this.job = job;
    this.tier = 1;
    this.told = undefined;
  }

  protected override query() {
    return this.askFor((job) => Msg.CG_UNION_TECHNOLOGY_QUERY(job));
  }

  private askFor(send: (job: number) => boolean) {
    const { job } = this;
    return this.lists.ask({ job, send: () => send(job) });
  }

  GC_UNION_TECHNOLOGY_QUERY(told: ReceivedFields['GC_UNION_TECHNOLOGY_QUERY']) {
    if (this.lists.answered()?.job !== this.job) return;
    this.told = told;
    this.answered();
  }

  GC_UNION_TECHNOLOGY_LV_UP() {
    if (this.inStage()) burst(this.ui.icon, { scale: 0.5 });
  }

  protected override onFirst() {
    const { jobs } = this.ui;
    this.press('jobs', () => {
      if (jobs.selected + 1 === this.job) return;
      this.choose(jobs.selected + 1);
      this.onShow();
      this.present();
    });
    this.ask('btnUp', () => {
      const { tier } = this.chosen ?? {};
      return !!tier && this.askFor((job) => Msg.CG_UNION_TECHNOLOGY_LV_UP(job, tier));
    });
    this.press('btnReset', () => {
      if (this.told) TecRestTip.instance.show(this.job, this.told.resetCost.cnt, () => this.renew());
    });
  }

  private get chosen(): UnionTechnologyInfo | undefined {
    return this.told?.technologies[this.tier - 1];
  }

  override onShow() {
    const { jobs, imgJob, skills } = this.ui;
    const { job, told } = this;
    const technologies = told?.technologies ?? [];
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
        cell.txtLv.rawText = told ? `${lv}/${maxLV}` : '';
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
    icon.skin = iconOf(this.job, this.tier);
    txtName.text = name;
    txtLv.rawText = technology ? `${getJobStr(this.job)}  ${lv}/${maxLV}` : '';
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

const iconOf = (job: number, tier: number) => `res/image/com/unionTec/guildskill/guildskill_${job}_${tier}.png`;
const gainOf = (attribute: number, { incre }: UnionTechnologyAttrInfo) =>
  `+${Attr.percentageList.has(attribute) ? toPercent(incre) : incre}`;
