import { CAMPS } from '../../data/camps';
import { GridPreset } from '../../data/GridPreset';
import { heroChoice } from '../../gamekit/growth/heroChoice';
import { allButton, at, button, campFilter, dialog, note, scene } from '../../gamekit/kit';

export const ValhallaHeroSelectScene = scene(
  'valhalla/ValhallaHeroSelect',
  dialog(
    '武将选择',
    660,
    900,
    note({ name: 'txtAbout', ...at(40, 64, 580, 32), align: 'center', fontSize: 20 }),
    allButton('btnAll', { x: 55, y: 102 }),
    campFilter('camps', { x: 125, y: 102 }, ...CAMPS),
    ...heroChoice(176, 570, GridPreset.HERO2),
    button({ name: 'btnSure', label: '确定', x: 230, y: 766 }),
  ),
);
