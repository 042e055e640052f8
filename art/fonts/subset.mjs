// Packing a font takes seconds, so it has a thread of its own.
import { parentPort, workerData } from 'node:worker_threads';
import subsetFont from 'subset-font';

const { font, characters } = workerData;
const options = {
  targetFormat: 'woff2',
  // For screens with few pixels ...
  noHinting: true,
  // ... and for texts that are not set letter by letter from the left.
  dropTables: ['GPOS', 'GSUB', 'GDEF', 'BASE', 'vhea', 'vmtx', 'STAT'],
};
parentPort.postMessage(await subsetFont(Buffer.from(font), characters, options));
