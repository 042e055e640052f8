import { newsScene } from '../../../gamekit/contests/newsScene';

export const HappyFishRecordDialogScene = newsScene('happyFish/HappyFishRecordDialog', '信息记录', '湖面上风平浪静');
