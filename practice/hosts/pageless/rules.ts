/** What an app wants of a package, as its maker writes it. */
interface Rules {
  /** Its list of contents, and what has to stand there. */
  paper: string;
  needs: readonly string[];
  /** Under this name parts stand there, if the maker says anything of parts. */
  parts?: string;
  begins: string;
  /** Other files stay behind when the package is uploaded. */
  takes: RegExp;
}

const usual: Rules = { paper: 'game.json', needs: [], parts: 'subpackages', begins: 'game.js', takes: /./ };
const ofPhones: Rules = { paper: 'manifest.json', needs: ['"type": "game"'], begins: 'game.js', takes: /./ };
const withoutParts: Rules = { ...usual, parts: undefined };
const fromMain: Rules = { ...ofPhones, begins: 'main.js' };

/** Of apps that differ from most. */
const rules: Readonly<Record<string, Rules>> = {
  WeChat: { ...usual, takes: /\.(png|jpe?g|gif|svg|bmp|js|json|mp3|ogg|ttf|bin|txt|zip|wasm)$/ },
  Douyin: { ...usual, parts: 'subPackages' },
  bilibili: { ...usual, needs: ['"appId"', '"version"'] },
  Meituan: withoutParts,
  'UC, quick games': withoutParts,
  OPPO: fromMain,
  'OPPO, quick games': fromMain,
  'Xiaomi, quick games': fromMain,
  'vivo, quick games': ofPhones,
  'Honor, quick games': ofPhones,
  'Huawei, quick games': { ...ofPhones, needs: ['"appType": "fastgame"'] },
};

export const rulesOf = (app: string) => rules[app] ?? usual;
