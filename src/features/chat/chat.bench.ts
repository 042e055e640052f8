import { startGame } from '../../../test/game';
import { Channel } from '../../data/Channel';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { ChatPaomaInfo } from '../../net/records';
import { ChatData } from './ChatData';
import { ChatPanel } from './ChatPanel';

const LINES = 100;
const FRAMES = 1000;
const STEP = 20;

const notice = (i: number) =>
  set(new ChatPaomaInfo(), {
    msg_type: i % 4,
    msg: `第${i}条：${'恭喜主公招募到了一位绝世名将！'.repeat(1 + (i % 3))}`,
  });

export async function benchChat() {
  const game = await startGame();
  for (let i = 0; i < LINES; i++) ChatData.GC_CHAT_PAOMA({ notice: notice(i) });
  const chat = await game.open(ChatPanel, (panel) => panel.show(Channel.SYSTEM));
  const { notices } = chat.ui;
  let began = performance.now();
  for (let frame = 0; frame < FRAMES; frame++) {
    notices.scrollY = (frame * STEP) % notices.endY;
    stage.tick(16, 0);
  }
  const scrolling = (performance.now() - began) / FRAMES;
  notices.toBottom();
  began = performance.now();
  ChatData.GC_CHAT_PAOMA({ notice: notice(0) });
  chat.GC_CHAT_PAOMA();
  stage.tick(16, 0);
  const arriving = performance.now() - began;
  return [
    { name: 'Scrolling the system’s chat, a frame', value: scrolling, limit: 1, unit: 'ms' },
    { name: 'One more of them', value: arriving, limit: 16, unit: 'ms' },
  ];
}
