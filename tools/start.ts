// The practice server and the client: `npm start -- [--port 8192] [--save players.json]`.
import { parseArgs } from 'node:util';
import { InUse } from './server/players';
import { openServer } from './server/server';
import { writeWire } from './wire';

const { values } = parseArgs({ options: { port: { type: 'string' }, save: { type: 'string' } } });

await writeWire();
const { host, address, close } = await openServer({
  port: values.port ? Number(values.port) : undefined,
  save: values.save,
  newcomers: true,
}).catch((error) => {
  if (!(error instanceof InUse)) throw error;
  console.error(error.message);
  return process.exit(1);
});
console.log(`
  Play:                     ${address}
  With everything open:     ${address}?newcomers.rich=true
  Through the server list:  ${address}?host=http://${host}&platform=tornveil&account=test
  In a host:                ${address}practice/hosts/
  Make things happen:       ${address}practice
`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => close().then(() => process.exit()));
