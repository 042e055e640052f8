import type { Plugin } from 'vite';
import type { ListedFiles } from './listedFiles';

/** What the login shows in a language. */
const firstFiles = (language: string) => [
  'res/image/com/common.atlas',
  'res/image/com/common.sheet.png',
  'SOURCEHANSANSCN-HEAVY.first.ttf',
  'res/image/com/config/server/ServerMainPanel.json',
  'res/image/com/server.atlas',
  `res/image/${language}/server.atlas`,
  `res/image/${language}/server.sheet.png`,
  ...(language === 'cn' ? [] : [`res/image/${language}/${language}.first.json`]),
];
/** Most players read one of them. The others wait until the game asks. */
const languages = ['cn', 'en'];

/**
 * The page asks for the game's code until it comes. Its first files are on their way while the browser reads that, not
 * before: they would hold it up.
 */
const start = (code: string, { lists, addressOf }: ListedFiles) => `<script>
      const fileLists = ${JSON.stringify(lists ?? null)};
      {
      const language = new URLSearchParams(location.search).get("lang") ?? "cn";
      const files = ${JSON.stringify(Object.fromEntries(languages.map((one) => [one, firstFiles(one).map(addressOf)])))}[language] ?? [];
      const bring = (as, href, more) =>
        document.head.append(Object.assign(document.createElement("link"), { rel: "preload", crossOrigin: "", as, href }, more));
      const again = async () => {
        const reply = await fetch("${code}").catch(() => {});
        if (reply?.ok) location.reload();
        else setTimeout(again, 2000);
      };
      if (fileLists?.[language]) bring("fetch", fileLists[language]);
      bring("script", "${code}", {
        onload() {
          for (const file of files) bring("fetch", file);
          import("${code}").catch(sayMissing);
        },
        onerror() {
          sayMissing();
          again();
        },
      });
      }
    </script>`;

/** How the page begins that players get. */
export const startPlugin = (files: ListedFiles): Plugin => ({
  name: 'start',
  transformIndexHtml: {
    order: 'post',
    handler: (html) =>
      html
        .replace(/url\((assets\/[^)]+)\)/, (_, path) => `url(${files.addressOf(path)})`)
        .replace(/<script type="module"[^>]* src="([^"]+)"><\/script>/, (_, code) => start(code, files)),
  },
});
