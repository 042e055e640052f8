// Packing a font takes seconds, so it has a thread of its own.
import { readFile } from 'node:fs/promises';
import { parentPort, workerData } from 'node:worker_threads';
import subsetFont from 'subset-font';

const { file, characters } = workerData;
// Nothing on a canvas asks for hints to small letters, or for other forms of a sign.
const options = { targetFormat: 'woff2', noHinting: true, noLayoutClosure: true };
parentPort.postMessage(await subsetFont(await readFile(file), characters, options));
