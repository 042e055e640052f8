/*
 * Lays out the dialog for one bet: the player with server and odds at the top, the stepper and the
 * possible gain in an inset, and the button to confirm below.
 */
import {
  at,
  button,
  dialog,
  head,
  image,
  inset,
  middle,
  note,
  numberStepperDrag,
  scene,
  text,
} from '../../../../gamekit/kit';

const WIDTH = 600;

/**
 * The inset is 600 - 80 = 520 wide, and the line about too few coins has the same width and place.
 * That line starts hidden; GodsWarGuessBetPanel shows it when the coins do not suffice for one
 * step.
 */
export const GodsWarGuessBetPanelScene = scene(
  'jingji/godsWar/godsWarDetail/GodsWarGuessBetPanel',
  dialog(
    '下注',
    WIDTH,
    560,
    head({ name: 'head', x: 60, y: 74 }),
    text({ name: 'txtName1', ...at(190, 78, 340, 40), valign: 'middle', fontSize: 26 }),
    note({ name: 'srv', ...at(190, 116, 340, 30), valign: 'middle', fontSize: 20 }),
    text({ name: 'txtPei', ...at(190, 148, 136, 36), valign: 'middle', fontSize: 24 }),
    image({ name: 'imgJiantou', ...at(332, 150, 28, 32) }),
    inset(40, 206, WIDTH - 80, 226),
    numberStepperDrag({ name: 'numberStep1', x: 90, y: 226 }),
    text({ text: '可获得：', ...at(130, 364, 170, 44), align: 'right', valign: 'middle', fontSize: 24 }),
    text({ name: 'txtCnt', ...at(310, 364, 200, 44), valign: 'middle', fontSize: 28 }),
    button({ name: 'btnConfirm', label: '确定', x: 200, y: 452 }),
    text({
      name: 'txtPoor',
      text: '竞猜币不足',
      ...at(40, 336, WIDTH - 80, 34),
      ...middle,
      color: '#c8402f',
      visible: false,
    }),
  ),
);
