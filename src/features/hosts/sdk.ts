import { offered } from '../../base/offered';
import type { BuyItemInfo } from '../../net/records';
import { sayNotOpen } from '../../uikit/entry';
import { fieldsOf } from './answers';

/** Stands where a program wants a function to answer by. Without one its answer is what it returns, or promises. */
export const ANSWER = Symbol('answer');

/** What a program or a service answers. */
export type Answer = ReturnType<typeof fieldsOf>;

/** What a program is told: values as they stand, and facts that are looked up when it is time. */
export type Told<Given extends unknown[]> =
  | string
  | number
  | boolean
  | typeof ANSWER
  | ((...given: Given) => unknown)
  | readonly Told<Given>[]
  | { readonly [field: string]: Told<Given> };

function lookUp<Given extends unknown[]>(told: Told<Given>, given: Given, answer: (result: unknown) => void): unknown {
  if (told === ANSWER) return answer;
  if (typeof told === 'function') return told(...given);
  if (Array.isArray(told)) return told.map((one) => lookUp(one, given, answer));
  if (typeof told !== 'object') return told;
  return Object.fromEntries(Object.entries(told).map(([field, one]) => [field, lookUp(one, given, answer)]));
}

/** What is told of a purchase by other ways than a program. */
export const factsFor = (told: { readonly [field: string]: Told<[BuyItemInfo]> }, item: BuyItemInfo) =>
  lookUp(told, [item], () => {}) as Record<string, unknown>;

const hasAnswer = (told: unknown): boolean =>
  told === ANSWER || (typeof told === 'object' && Object.values(told as object).some(hasAnswer));

/** A function of a publisher's program, with all that it is told. */
export interface Call<Given extends unknown[]> {
  /** Tells its answer; nothing where there is none. */
  (...given: Given): Promise<unknown>;
  isThere(): boolean;
}

/** Functions without which `otherwise` runs: also those that fail at once. */
export const program =
  (otherwise: () => void) =>
  <Given extends unknown[]>(path: string, ...told: Told<Given>[]): Call<Given> => {
    const call = (...given: Given) =>
      new Promise<unknown>((resolve) => {
        const miss = () => {
          otherwise();
          resolve(undefined);
        };
        const run = offered(path, miss);
        const fail = (error: unknown) => {
          const { message, errMsg = message } = fieldsOf(error);
          console.log(path, errMsg);
          resolve(undefined);
        };
        const answer = run(...told.map((one) => lookUp(one, given, resolve)));
        if (!hasAnswer(told)) Promise.resolve(answer).then(resolve, fail);
        else if (answer instanceof Promise) answer.catch(fail);
      });
    return Object.assign(call, { isThere: () => !!offered(path) });
  };

/** `reportLogin: sdk('kp_mini_sdk.sdkReportEvent', 'login', role)`. Facts in there are given what the hook was given. */
export const sdk = program(() => {});

/** The same for what the player has asked for by a button: where there is nothing of the kind, he reads that. */
export const service = program(sayNotOpen);
