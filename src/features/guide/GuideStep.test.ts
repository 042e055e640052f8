import { expect, test, vi } from 'vitest';
import { set } from '../../engine/set';
import { Msg } from '../../net/Msg';
import { GuideStepInfo } from '../../net/records';
import { GuideStep } from './GuideStep';

const info = (fields: Partial<GuideStepInfo>) => set(new GuideStepInfo(), fields);

test('a step begins once, when all its conditions hold, and the server hears once that it is done', () => {
  const finished = vi.spyOn(Msg, 'CG_GUIDE_STEP_FINISH').mockReturnValue(true);
  const step = new GuideStep();
  step.fill(info({ id: 7, conditions: '[["panel",30],["lv",5],["city",0]]', behavior: '["openPanel",[52,4]]' }));
  const asked: unknown[] = [];
  const lv = (mine: number) => (name: string, argument: unknown) => {
    asked.push(name);
    return name !== 'lv' || mine >= Number(argument);
  };
  expect(step.begins(lv(4))).toBe(false);
  expect(asked).toEqual(['panel', 'lv']);
  expect(step.begins(lv(5))).toBe(true);
  expect(step.begins(lv(5))).toBe(false);
  expect(step.behavior).toEqual(['openPanel', [52, 4]]);
  step.finish();
  step.finish();
  expect(finished.mock.calls).toEqual([[7]]);
  step.fill(info({ id: 8 }));
  expect(step.begins(() => false)).toBe(true);
  step.finish();
  expect(finished).toHaveBeenLastCalledWith(8);
});
