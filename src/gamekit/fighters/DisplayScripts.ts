/*
 * Holds the records by which a running battle shows itself, indexed by id so that a lookup needs
 * no search. fill replaces all of them in one go, and getSkillConfig then chooses the record for
 * one action of an attacker. Until fill has run, maps and lists are empty and a lookup gives
 * undefined.
 */
import { store } from '../../engine/store';
import type {
  CombatBufferConfigInfo,
  CombatCmdInfo,
  CombatPetInfo,
  CombatShenbingInfo,
  CombatSkillActionInfo,
  CombatSkillConfigInfo,
  CombatSkinSkillConfigInfo,
} from '../../net/generated/records';

/**
 * If two records share a key the last one stays, because a later entry of a Map overwrites an
 * earlier one.
 */
const byKey = <K extends string, T extends Record<K, number>>(key: K, list: readonly T[]) =>
  new Map(list.map((one) => [one[key], one]));

/** How the running battle shows its skills, buffers and commands. Frames name them by their ids. */
export const DisplayScripts = store(
  class {
    skills = new Map<number, CombatSkillConfigInfo>();
    buffs = new Map<number, CombatBufferConfigInfo>();
    cmds = new Map<number, CombatCmdInfo>();
    shenbings = new Map<number, CombatShenbingInfo>();
    private skins: readonly CombatSkinSkillConfigInfo[] = [];
    private petList: readonly CombatPetInfo[] = [];

    fill(
      skills: readonly CombatSkillConfigInfo[],
      buffers: readonly CombatBufferConfigInfo[],
      cmds: readonly CombatCmdInfo[],
      skins: readonly CombatSkinSkillConfigInfo[],
      pets: readonly CombatPetInfo[],
      shenbings: readonly CombatShenbingInfo[],
    ) {
      this.skills = byKey('skillID', skills);
      this.buffs = byKey('bufferID', buffers);
      this.cmds = byKey('cmd', cmds);
      this.shenbings = byKey('shenBingID', shenbings);
      this.skins = skins;
      this.petList = pets;
    }

    /** A beast that wears a skin has skills that look different. */
    getSkillConfig({ attackPos, skillID }: CombatSkillActionInfo): CombatSkillConfigInfo | undefined {
      const pet = this.petList.find(({ pos }) => pos === attackPos);
      // A skin's record must match both the skill and the pet's body. With huanhuaID 0, or without
      // such a record, the plain skill is used.
      const worn =
        pet && pet.huanhuaID > 0
          ? this.skins.find((skin) => skin.skillID === skillID && skin.petbody === pet.body)
          : undefined;
      return worn ?? this.skills.get(skillID);
    }
  },
);
