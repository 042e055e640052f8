import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path/posix';
import { withSlashes } from '../project';
import type { ClientFiles } from './client';

const { resolve } = createRequire(import.meta.url);

/** The package folder that a file belongs to, if it is from one. */
const packageOf = (file: string) => /^.*\/node_modules\/(?:@[^/]+\/)?[^/]+/.exec(withSlashes(file))?.[0];

const textIn = (folder: string, name = /^licen[cs]e/i) =>
  readdirSync(folder)
    .filter((file) => name.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8').trim())
    .join('\n\n');

function ofPackage(folder: string) {
  const { name, version, license, author } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const maker = typeof author === 'string' ? author : author?.name;
  return `${name} ${version}\n\n${textIn(folder) || `${license}${maker ? `, by ${maker}` : ''}`}`;
}

/** What the pictures and typefaces are made from. */
function ofArt() {
  const fonts = dirname(withSlashes(resolve('@expo-google-fonts/zcool-xiaowei/package.json')));
  return [
    'Icons\n\nFrom https://game-icons.net, by Lorc, Delapouite and others, under CC BY 3.0: https://creativecommons.org/licenses/by/3.0/\nThey were coloured, and put into other pictures.',
    `Typefaces\n\nNoto Sans SC: Copyright 2014-2021 Adobe (http://www.adobe.com/), with Reserved Font Name 'Source'. Under the same licence as ZCOOL XiaoWei:\n\n${textIn(fonts, /^LICENSE_FONT/)}`,
  ];
}

/** Whose work a build contains, and under which licences. */
export function licencesOf(client: ClientFiles): string {
  const files = client.flatMap((file) => (file.type === 'chunk' ? file.moduleIds : []));
  const packages = new Set(files.flatMap((file) => packageOf(file.replace(/^\0/, '')) ?? []));
  const folders = [...packages].filter((folder) => existsSync(join(folder, 'package.json'))).sort();
  return [...ofArt(), ...folders.map(ofPackage)].join(`\n\n${'-'.repeat(80)}\n\n`);
}
