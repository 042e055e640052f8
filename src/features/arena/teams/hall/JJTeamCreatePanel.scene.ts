/*
 * Lays out the small dialog for founding a team, with one field for its name and one for the power
 * required.
 */
import { at, button, dialog, field, scene, text } from '../../../../gamekit/kit';

const WIDTH = 560;

/**
 * The fields themselves limit the input: eight characters for the name, digits for the power.
 */
export const JJTeamCreatePanelScene = scene(
  'jingji/team/JJTeamCreatePanel',
  dialog(
    '创建队伍',
    WIDTH,
    366,
    text({ text: '队伍名称', ...at(50, 84, 150, 60), valign: 'middle', fontSize: 24 }),
    field({ name: 'txtName', x: 206, y: 84, width: 306, prompt: '最多8个字符', maxLength: 8 }),
    text({ text: '要求战力', ...at(50, 164, 150, 60), valign: 'middle', fontSize: 24 }),
    field({ name: 'txtZdl', x: 206, y: 164, width: 306, prompt: '请输入数字', digitsOnly: true }),
    button({ name: 'btnCreate', label: '创建', x: 180, y: 250 }),
  ),
);
