import { createCanvas } from '@napi-rs/canvas';
import type { Plugin } from 'vite';
import type { ListedFiles } from '../client/listedFiles';
import { OWN_SCRIPT } from '../client/publisher';

/** What the login shows in a language. */
const firstFiles = (language: string) => [
  'res/image/com/common.atlas',
  'res/image/com/common.sheet.png',
  'SOURCEHANSANSCN-HEAVY.letters.ttf',
  'res/image/com/config/server/ServerMainPanel.json',
  'res/image/com/server.atlas',
  `res/image/${language}/server.atlas`,
  `res/image/${language}/server.sheet.png`,
  ...(language === 'cn' ? ['SOURCEHANSANSCN-HEAVY.first.ttf'] : [`res/image/${language}/${language}.first.json`]),
];
/** Most players read one of them. The others wait until the game asks. */
const languages = ['cn', 'en'];

const PICTURE = /document\.documentElement\.style\.setProperty\("--picture", "url\(([^)]+)\)"\);/;

/** The page's picture as the game will ask for it. */
const showPicture = (path: string, { lists, addressOf, tightAddressOf }: ListedFiles) => `
      const readsAvif = ${lists ? `createImageBitmap(new Blob([Uint8Array.from(atob("${sample()}"), (sign) => sign.charCodeAt(0))])).then(() => true, () => false)` : 'Promise.resolve(false)'};
      readsAvif.then((isRead) =>
        document.documentElement.style.setProperty("--picture", isRead ? "url(${tightAddressOf(path)})" : "url(${addressOf(path)})"),
      );`;

/** Who can read this can read all. */
const sample = () => createCanvas(1, 1).toBuffer('image/avif').toString('base64');

/**
 * The page asks for the game's code until it comes, and for its publisher's own script. Its first files follow that: before,
 * they would hold it up. The game takes these requests over.
 */
const start = (code: string, { lists, has, addressOf, tightAddressOf }: ListedFiles) => {
  const own = has(OWN_SCRIPT) && addressOf(OWN_SCRIPT);
  const files = languages.map((language) => [
    language,
    firstFiles(language).map((path) => [addressOf(path), tightAddressOf(path)]),
  ]);
  return `<script>
      const fileLists = ${JSON.stringify(lists ?? null)};
      const firstFiles = new Map();
      if (!isOld) {
        const [language] = (new URLSearchParams(location.search).get("lang") ?? "cn").split("-");
        const files = new Map(${JSON.stringify(files)}).get(language) ?? [];
        const list = new Map(Object.entries(fileLists ?? {})).get(language);
        const bring = (file) => {
          const abort = new AbortController();
          const reply = fetch(file, { signal: abort.signal });
          reply.catch(() => {});
          firstFiles.set(file, { abort, reply });
        };
        const again = async (file) => {
          const reply = await fetch(file, { cache: "reload" }).catch(() => {});
          // What the server calls something else, browsers don't run, however often the page is loaded.
          const isOther = reply?.ok && !reply.headers.get("Content-Type")?.includes("script");
          // On some lines it breaks off each time.
          const isWhole = reply?.ok && !isOther && (await reply.blob().catch(() => {}));
          // Browsers show old pages again, whose files may be gone.
          const page = reply && !isWhole && (await fetch(location.pathname, { cache: "no-store" }).then((one) => one.text(), () => {}));
          if (isWhole || (page?.includes("client/index-") && !page.includes(file))) location.reload();
          else setTimeout(again, isOther ? 10000 : 2000, file);
        };
        const fails = (file) => () => {
          sayMissing();
          again(file);
        };
        const own = ${own ? `new Promise((onload) => document.head.append(Object.assign(document.createElement("script"), { src: "${own}", onload, onerror: fails("${own}") })))` : 'undefined'};
        if (list) bring(list);
        const link = document.createElement("link");
        document.head.append(Object.assign(link, {
          // It is read while it comes, by browsers that know this kind.
          rel: link.relList.supports("modulepreload") ? "modulepreload" : "preload",
          crossOrigin: "",
          as: "script",
          href: "${code}",
          async onload() {
            const isRead = Number(await readsAvif);
            for (const file of files) bring(file[isRead]);
            await own;
            import("${code}").catch(sayMissing);
          },
          onerror: fails("${code}"),
        }));
      }
    </script>`;
};

/** How the page begins that players get. */
export const startPlugin = (files: ListedFiles): Plugin => ({
  name: 'start',
  transformIndexHtml: {
    order: 'post',
    handler: (html) =>
      html
        .replace(PICTURE, (_, path) => showPicture(path, files))
        .replace(/<script type="module"[^>]* src="([^"]+)"><\/script>/, (_, code) => start(code, files)),
  },
});
