import { at, button, buttonRow, dialog, middle, scene, text } from '../../../gamekit/kit';

export const HeroSharePanelScene = scene(
  'heroSystem/HeroSharePanel',
  dialog(
    '分享',
    560,
    300,
    text({
      name: 'txtWhere',
      text: '请选择你要分享的聊天频道',
      ...at(40, 84, 480, 60),
      ...middle,
      fontSize: 24,
      wrap: true,
    }),
    ...buttonRow(
      176,
      560,
      button({ name: 'btnWorld', label: '世界', tone: 'blue' }),
      button({ name: 'btnGuild', label: '公会', tone: 'jade' }),
    ),
  ),
);
