// What can work on a fighter for a while: what it does, and how it is shown.
import type { Element } from '../../art/skeletons/effects/kit';
import { blowSounds } from '../../art/sounds/blows';
import type { CombatBufferConfigInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';

interface Kind {
  id: number;
  /** What it is called, where skills leave it on others. */
  says?: string;
  /** How many turns of its bearer it lasts. */
  turns: number;
  /** Its bearer can't act. */
  holds?: boolean;
  /** No great skills. */
  silences?: boolean;
  /** Changes its bearer's life before each turn, by a share of the attack of whoever gave it. */
  life?: number;
  /** Takes blows instead of its bearer, up to a share of the attack of whoever gave it. */
  shield?: number;
  /** Its bearer strikes, and is struck, so many times as hard. */
  attack?: number;
  suffers?: number;
  /** This share of each blow falls back on whoever strikes. */
  thorns?: number;
  /** Of their life, when the fallen come back. */
  returns?: number;
  look: Given<CombatBufferConfigInfo>;
}

type Effect = `${string}_${Element}`;
const shown = (keepEffect: Effect | '', icon: string, hitEffect: Effect | '' = '', hitSound = 0) => ({
  keepEffect,
  icon,
  hitEffect,
  hitSound,
});

/** Some effects that last are states with names of their own. */
export const buffs = {
  stun: {
    id: 1,
    says: '眩晕',
    turns: 1,
    holds: true,
    look: { icon: 'xuanyun', keepEffect: 'xuanyun', cmd: 'xuanyun' },
  },
  stone: {
    id: 2,
    says: '石化',
    turns: 1,
    holds: true,
    suffers: 0.6,
    look: { icon: 'shihua', keepEffect: 'shihua', cmd: 'shihua', hitSound: blowSounds('hammer')[0] },
  },
  ice: {
    id: 3,
    says: '冰冻',
    turns: 1,
    holds: true,
    suffers: 1.2,
    look: { icon: 'bingdong', keepEffect: 'bingdong', cmd: 'bingdong', hitSound: blowSounds('ice')[0] },
  },
  silence: { id: 4, says: '沉默', turns: 2, silences: true, look: { icon: 'jinmo', keepEffect: 'jinmo' } },
  fear: { id: 5, says: '恐惧', turns: 2, attack: 0.6, look: { icon: 'kongju', keepEffect: 'kongju' } },
  mark: { id: 6, says: '印记', turns: 2, suffers: 1.3, look: { icon: 'yinji', keepEffect: 'baojiYinji' } },
  fire: { id: 7, says: '燃烧', turns: 2, life: -0.35, look: shown('flame_fire', 'ranshao', '', blowSounds('burn')[0]) },
  poison: { id: 8, says: '中毒', turns: 3, life: -0.25, look: shown('', 'zhongdu', 'burst_dark') },
  blood: { id: 9, says: '流血', turns: 2, life: -0.4, look: shown('', 'liuxue', 'burst_blood') },
  healing: { id: 10, says: '持续恢复', turns: 3, life: 0.4, look: shown('aura_heal', 'huifu') },
  shield: { id: 11, says: '护盾', turns: 3, shield: 1.6, look: shown('shield_gold', 'hudun') },
  strength: { id: 12, says: '鼓舞', turns: 2, attack: 1.3, look: shown('', 'gongji', 'pillar_fire') },
  thorns: { id: 13, turns: 3, thorns: 0.25, look: shown('', 'fanshang', 'shield_earth') },
  totem: { id: 14, turns: 3, suffers: 0.85, look: { icon: 'tuteng', keepEffect: 'buff_tuteng' } },
  /** Comes and is gone at once: what somebody does for himself. */
  impulse: { id: 16, turns: 0, look: shown('', 'huifu', 'burst_heal') },
  /** Likewise, against others. */
  wound: { id: 17, turns: 0, look: shown('', 'liuxue', 'burst_earth') },
  /** Lies on the fallen, who then come back. */
  revival: {
    id: 15,
    turns: 1,
    returns: 0.4,
    look: { keepEffect: 'aura_gold', dieEffect: 'pillar_gold', cmd: 'revive', hitSound: blowSounds('heal')[0] },
  },
} as const satisfies Record<string, Kind>;

export type BuffName = keyof typeof buffs;
export const buffOf = (name: BuffName): Kind => buffs[name];
