// Pictures of what has a number. Servers may send any; the tables know those that there are.
import { AttrId } from '../../src/data/attributes';
import { attributeSign } from '../attributeSigns';
import { closeUpHero, closeUpSize } from '../closeUp';
import { costumes } from '../costumes';
import { drawBust } from '../figure';
import { FRAME_SIZE, headFrame } from '../headFrames';
import { drawItem, knownIcons } from '../items';
import { circle } from '../kit/shapes';
import { commoners, heroes } from '../people';
import { drawName, headOf } from '../portraits';
import { drawPlace, type LightName, type PlaceName } from '../scenery/places';
import { beasts } from '../skeletons/beast';
import { drawSkill } from '../skills';
import { at, fromTo, glow, hash } from '../svg';
import { title, type Words } from '../words';
import { type Family, family, picture } from './rule';

const bodies = [...heroes, ...costumes].map(({ body }) => body);

const battleLights: readonly LightName[] = ['dusk', 'day', 'autumn', 'dawn', 'night', 'snow', 'fire'];
const battlePlaces: readonly PlaceName[] = ['plain', 'camp', 'forest', 'city', 'mountain', 'plain'];
const BATTLE_MAPS = 12;

/** Mirrored copies join it on both sides while the camera pans. */
function battlefield(id: string, width: number, height: number): string {
  const n = Number(id) || hash(id);
  const light = battleLights[n % battleLights.length]!;
  return drawPlace(battlePlaces[n % battlePlaces.length]!, { width, height, light, horizon: 0.4, seed: n % 997 });
}

/** By job. */
const fame: readonly Words[] = [
  ['勇冠三军', 'Peerless'],
  ['神机妙算', 'All-seeing'],
  ['百步穿杨', 'Unerring'],
  ['来去如风', 'Swift as wind'],
  ['妙手回春', 'Healing hands'],
];
function praise(body: number) {
  const hero = heroes.find((one) => one.body === body) ?? heroes[0]!;
  const [chinese, english] = fame[hero.job - 1]!;
  return title([`${hero.name}·${chinese}`, `${hero.english}: ${english}`], 440, 96);
}

const curioAlone = (icon: number) =>
  circle(100, 100, 92, glow('#fff3c0cc', '#ffd98a55', '#ffd98a00')) + at(26, 26, drawItem(icon), 1.48);

export const families: readonly Family[] = [
  // 0 is whoever has not chosen yet.
  family('head/*.png', [0, ...bodies, ...commoners, ...beasts], (body) =>
    picture(94, 94, (size) => headOf(body, size)),
  ),
  family('streetmarket/streetHeroIcon/*.png', bodies, (body) =>
    picture(110, 140, (width, height) => at(width * 0.5, height * 0.94, drawBust(body, 'calm', 'low'), 0.74)),
  ),
  family('headBg/*.png', fromTo(0, 24), (id) => picture(FRAME_SIZE, FRAME_SIZE, () => headFrame(Number(id)))),
  family('equipment/*.png', knownIcons, (icon) => picture(100, 100, () => drawItem(Number(icon)))),
  // Curios where they stand by themselves.
  family('qiwu/*.png', [], (icon) => picture(200, 200, () => curioAlone(Number(icon)))),
  family('skill/*.png', [], (id) => picture(100, 100, () => drawSkill(id))),
  family('ui/attrs/*.png', Object.values(AttrId), (key) => picture(40, 40, () => attributeSign(Number(key)))),
  family('battleSkillHero/*.png', [...bodies, ...commoners], (body) =>
    picture(...closeUpSize, () => closeUpHero(body)),
  ),
  family('cn/nicehero/name3/*.png', bodies, (body) =>
    picture(260, 90, (width, _height, language) => drawName(Number(body), width, language)),
  ),
  // What is said of a hero, where he is announced and where he has fought.
  family('cn/limitHero/w_*.png', bodies, (body) => praise(Number(body))),
  family('cn/limitHero/*.png', bodies, (body) => praise(Number(body))),
  family('res/map/*/bg.jpg', fromTo(1, BATTLE_MAPS), (id) =>
    picture(1080, 1660, (width, height) => battlefield(id, width, height)),
  ),
];
