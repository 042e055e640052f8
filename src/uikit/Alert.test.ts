import { expect, test } from 'vitest';
import { startGame } from '../../test/game';
import { Alert } from './Alert';

test('a question is answered by its buttons, and not by closing it', async () => {
  const game = await startGame();
  const answers: [number, boolean][] = [];
  const ask = (...more: [type?: number, check?: boolean]) =>
    game.open(Alert, () => Alert.show('购买？', (...answer) => answers.push(answer), ...more));
  await ask();
  expect(game.text()).toContain('购买？');
  await game.press('btnConfirm');
  await ask(Alert.TWO, true);
  await game.press('labLogin', 'btnCancel');
  await ask();
  await game.press('btnClose');
  expect(Alert.instance.inStage()).toBe(false);
  // Without a box nothing is ticked, whatever the player ticked before.
  await ask(Alert.ONE);
  await game.press('btnConfirmOne');
  expect(answers).toEqual([
    [Alert.CONFIRM, false],
    [Alert.CANCEL, true],
    [Alert.CONFIRM, false],
  ]);
});

test('a new question shows at once in the place of the old one', async () => {
  const game = await startGame();
  const asked: string[] = [];
  await game.open(Alert, () => Alert.show('放弃？', () => asked.push('放弃')));
  Alert.show('出售？', () => asked.push('出售'), Alert.TWO, false, '', '', '卖掉');
  expect(game.text()).toMatch(/出售？[\s\S]*卖掉/);
  expect(game.text()).not.toContain('放弃？');
  await game.press('btnConfirm');
  expect(asked).toEqual(['出售']);
});
