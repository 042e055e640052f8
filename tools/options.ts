import { type ParseArgsConfig, parseArgs } from 'node:util';

/** Whoever calls a command with something that it does not know reads how it is called. */
export function fail(reason: string, usage = ''): never {
  console.error(usage ? `${reason}\n${usage}` : reason);
  process.exit(2);
}

export function optionsOf<T extends ParseArgsConfig>(config: T, usage: string) {
  try {
    return parseArgs(config);
  } catch (error) {
    // Behind the first sentence stands what nobody has asked for.
    return fail(`${(error as Error).message.split('. ')[0]}.`, usage);
  }
}
