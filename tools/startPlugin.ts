import type { Plugin } from 'vite';

/** What the login shows. On their way while the browser reads the game's code, not before: that would hold it up. */
const firstFiles = [
  'res/image/com/common.atlas',
  'res/image/com/common.sheet.png',
  'SOURCEHANSANSCN-HEAVY.first.ttf',
  'res/image/com/config/server/ServerMainPanel.json',
  'res/image/com/server.atlas',
  'res/image/cn/server.atlas',
  'res/image/cn/server.sheet.png',
];

const start = (code: string) => `<script>
      const bring = (as, href, more) =>
        document.head.append(Object.assign(document.createElement("link"), { rel: "preload", crossOrigin: "", as, href }, more));
      const again = async () => {
        const reply = await fetch("${code}").catch(() => {});
        if (reply?.ok) location.reload();
        else setTimeout(again, 2000);
      };
      bring("script", "${code}", {
        onload() {
          for (const file of ${JSON.stringify(firstFiles)}) bring("fetch", file);
          import("${code}").catch(sayMissing);
        },
        onerror() {
          sayMissing();
          again();
        },
      });
    </script>`;

/** In what players get, the page asks for the game's code until it comes, and then at once for its first files. */
export const startPlugin: Plugin = {
  name: 'start',
  transformIndexHtml: {
    order: 'post',
    handler: (html) => html.replace(/<script type="module"[^>]* src="([^"]+)"><\/script>/, (_, code) => start(code)),
  },
};
