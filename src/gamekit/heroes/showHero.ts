/*
 * Writes a hero's data into nodes that already exist: head, power, skills, attributes, job and
 * grades. The functions keep no state, so each can be called again whenever its data changes.
 * Where a row is centred, its contents are written first, because positions follow from the
 * widths. Filling the head fills the power too, which can also be refreshed alone.
 */
import { Attr, type Attribute, valueIn } from '../../data/Attr';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import type { Label } from '../../engine/text/Label';
import type { SkillInfo } from '../../net/records';
import { gain, lack } from '../../uikit/kit/colours';
import { getCampStr, getCampTextOutlineColor, getJobStr } from '../../uikit/names';
import { attributePicture } from '../../uikit/pictures';
import { centerRow } from '../../uikit/places';
import { shieldFor } from '../../uikit/shields';
import { heroGradeSkin } from '../bags/heroRules';
import type { SkillGrid } from '../cells/SkillGrid';
import type { StarRow } from '../cells/StarRow';

// Fills what heroParts.ts furnishes.

interface Head extends Node {
  imgCamp: Image;
  txtCamp: Label;
  txtName: Label;
  weightLv: Image;
  stars: StarRow;
  iconPower: Image;
  txtZdl: Label;
}
/** A record of a hero, or display data. */
interface Known {
  camp: number;
  name: string;
  weightLv: number;
  star: number;
}

const SHIELD = 50;

export function showHeroHead(head: Head, { camp, name, weightLv, star }: Known, power: number) {
  const { imgCamp, txtCamp, txtName, weightLv: grade, stars } = head;
  imgCamp.skin = `grid/camp${camp}.png`;
  // Camp 0 stands for no camp: the shield and its text are both hidden.
  imgCamp.visible = txtCamp.visible = camp > 0;
  txtCamp.rawText = getCampStr(camp);
  txtCamp.strokeColor = getCampTextOutlineColor(camp) ?? '';
  txtName.text = name;
  grade.skin = heroGradeSkin(weightLv, star);
  const shield = shieldFor(SHIELD);
  imgCamp.width = shield.width;
  // The shield needs its width before this, and the camp's text must wait until after it, since it
  // is placed by the shield's new `x`.
  centerRow([imgCamp, txtName, grade], head.width, 10);
  set(txtCamp, { x: imgCamp.x + shield.name.x, width: shield.name.width });
  stars.setCount(star, true);
  showPower(head, power);
}

/**
 * Also called by `showHeroHead`; the number is written before the row is centred around it.
 */
export function showPower({ iconPower, txtZdl, width }: Head, power: number) {
  txtZdl.rawText = Math.round(power);
  centerRow([iconPower, txtZdl], width, 6);
}

const GAP = 39;

/** At most four. `grade` tells which of them the hero has already; the great one he always has. */
export function showHeroSkills(
  row: Node & { cells: readonly SkillGrid[] },
  skills: readonly SkillInfo[],
  grade?: number,
) {
  row.cells.forEach((cell, i) => {
    // Cells beyond the end of `skills` are hidden and keep their former content.
    cell.visible = i in skills;
    if (!cell.visible) return;
    cell.setSource(skills[i]);
    cell.setName(skills[i].name, '#4a2f22');
    // The first skill gets infinity whatever the grade, and so do the others when no grade is
    // given. A grade of 0 is still passed on, for only `undefined` counts as absent.
    cell.unLock = i && grade !== undefined ? grade : Number.POSITIVE_INFINITY;
  });
  centerRow(row.cells, row.width, GAP);
}

const { ATK, DEF, HP, SPEED } = Attr;
const MOST_GAP = 44;

/** Long numbers take the room of short ones. Some tell the armour by another attribute. */
export function showHeroAttributes(
  row: Node & { places: readonly (Node & { icon: Image; value: Label })[] },
  attributes: readonly Attribute[] = [],
  armour: number = DEF,
) {
  const { places } = row;
  places.forEach((place, i) => {
    // `armour` replaces only the key by which the second value is looked up; the icon there
    // remains that of `DEF`.
    const wanted = [ATK, armour, HP, SPEED][i];
    place.icon.skin = attributePicture([ATK, DEF, HP, SPEED][i]);
    // Without attributes the values stay blank instead of reading 0.
    place.value.rawText = attributes.length ? Math.round(valueIn(attributes, wanted)) : '';
    place.width = place.value.x + place.value.textWidth;
  });
  // Four places have three gaps between them. In a row of 600 with places of 120 each, 120 are
  // left and the gap is 40; with places of 100 it would be 66.7, so 44 is taken.
  const room = places.reduce((left, { width }) => left - width, row.width);
  centerRow(places, row.width, Math.min(room / 3, MOST_GAP));
}

/** Mages and priests. */
const MAGIC: readonly number[] = [2, 5];

export function showHeroJob(
  { imgJob, txtJob, txtKind }: { imgJob: Image; txtJob: Label; txtKind: Label },
  job: number,
) {
  const isMagic = MAGIC.includes(job);
  imgJob.skin = `grid/icon_zhiye${job}.png`;
  txtJob.rawText = getJobStr(job);
  txtKind.text = isMagic ? '（魔法）' : '（物理）';
  txtKind.color = isMagic ? gain : lack;
  // Depends on the job's text being set already, as its width decides where this label begins.
  txtKind.x = txtJob.x + txtJob.textWidth + 6;
}

const jewel = (name = '') => `heroSystem/frame_jinjie${name}.png`;

/** The grades that a hero has, over those that there are. Whoever is bound by resonance has them from others. */
export function showHeroGrades(row: StarRow, grade: number, highest: number, isBound = false) {
  row.setSkins(jewel(isBound ? '1' : ''), jewel('di'));
  row.setMaxCount(highest);
  row.setCount(grade);
}
