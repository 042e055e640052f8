// Chinese is written in two ways, and each has characters that the other lacks.
import { Converter } from 'opencc-js/cn2t';

interface Script {
  /** What a text of the game has in this script. */
  write(text: string): string;
  /** The characters that everybody knows, and may have in a name. */
  everyday(): string;
}

const count = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** All from one character of a national standard to another. Its rows have these columns. */
function standard(encoding: string, from: number, to: number, columns: readonly number[]): string {
  const codes = count(from >> 8, to >> 8).flatMap((row) => columns.map((column) => row * 256 + column));
  const bytes = codes.filter((code) => code <= to).flatMap((code) => [code >> 8, code & 255]);
  return new TextDecoder(encoding).decode(new Uint8Array(bytes));
}

const simplified = () => standard('gb18030', 0xb0a1, 0xd7f9, count(0xa1, 0xfe));
const traditional = () => standard('big5', 0xa440, 0xc67e, [...count(0x40, 0x7e), ...count(0xa1, 0xfe)]);

let toTraditional: ((text: string) => string)[] | undefined;

export const scripts = {
  simplified: {
    write: (text) => text,
    everyday: simplified,
  },
  /** As in Taiwan and in Hong Kong. */
  traditional: {
    write(text) {
      toTraditional ??= (['tw', 'hk'] as const).map((to) => Converter({ from: 'cn', to }));
      return toTraditional.map((convert) => convert(text)).join('');
    },
    // Names stay as they were written, and many players write the other script.
    everyday: () => traditional() + simplified(),
  },
} satisfies Record<string, Script>;
