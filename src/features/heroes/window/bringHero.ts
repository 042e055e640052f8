import { ResLoader } from '../../../base/ResLoader';
import { after, eachFrame, stop } from '../../../engine/timers';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { type DataHero, DataSkill } from '../../../gamekit/cells/GridData';
import { heroFiles } from '../../../gamekit/fighters/files';
import { standPicture } from '../../../gamekit/heroes/HeroStand';
import { type HeroPage, pageAt } from '../../../gamekit/heroes/heroWindow';
import { Msg } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';

/** Then the hero is shown as far as he is known. */
const PATIENCE = 1500;

/** Whether the server has told all that his window begins with. */
const isKnown = (hero: DataHero, page?: HeroPage) =>
  !!HeroBag.getHeroStaticDicDataById(hero.id) &&
  !!HeroBag.getDynamicData(hero) &&
  !!HeroGear.of(hero) &&
  (page?.isKnown?.(hero) ?? true);

/** For what is missing. */
function ask(hero: DataHero, page?: HeroPage) {
  const { id, index } = hero;
  if (page?.isKnown?.(hero) === false) page.ask?.(hero);
  if (!HeroBag.getHeroStaticDicDataById(id)) Msg.CG_HERO_BAG_STATIC(id);
  if (!HeroBag.getDynamicData(hero)) Msg.CG_HERO_BAG_DYNAMIC(id, index);
  if (!HeroGear.of(hero)) Msg.CG_HERO_EQUIP_QUERY(id, index);
}

function picturesOf(hero: DataHero) {
  const now = HeroBag.getDynamicData(hero);
  const skills = now ? [now.skillID, ...now.beSkill] : [];
  const worn = [...(HeroGear.of(hero)?.equips.values() ?? [])];
  const body = now?.skin[0]?.body || hero.body || hero.id;
  return [
    ...heroFiles([body]),
    standPicture(hero.camp),
    ...skills.map((skill) => new DataSkill(skill).getIconUrl()),
    ...worn.map(({ icon }) => itemPicture(icon)),
  ];
}

/** Brings all that his window shows of a hero, with that page. `done` runs when it is there, or takes too long. */
export function bringHero(hero: DataHero, tab: number, done = () => {}, priority = 0) {
  const page = pageAt(tab);
  const way = {};
  let isOver = false;
  const arrive = () => {
    if (isOver) return;
    isOver = true;
    stop(way, 'late');
    done();
  };
  ask(hero, page);
  ResLoader.load(picturesOf(hero), { priority });
  after(way, 'late', PATIENCE, arrive);
  eachFrame(way, 'answers', () => {
    if (!isKnown(hero, page) && !isOver) return;
    stop(way, 'answers');
    ResLoader.load(picturesOf(hero), { priority, done: arrive });
  });
}
