import { html } from '../frame/page';

const results = { paid: 'Pay', refused: 'Be refused', silent: 'Leave without a word' };

/** Asks what shall come of a purchase. */
export const cashierPage = (purchase: URLSearchParams) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Cashier</title>
<style>
  body { font: 20px/1.6 system-ui; display: grid; place-content: center; min-height: 100vh; margin: 0; background: #2b1d1acc }
  form { display: grid; gap: .8em; padding: 1.6em 2em; border-radius: .8em; text-align: center; color: #4a2f22; background: #f7ead0 }
  strong { font-size: 160% }
  button { font: inherit; padding: .5em 1.4em }
</style>
<form method="post">
  <span>${html(purchase.get('name'))}</span>
  <strong>¥${html(purchase.get('money'))}</strong>
  <small>Nobody is charged: this is the practice server.</small>
  ${Object.entries(results)
    .map(([result, label]) => `<button name="result" value="${result}">${label}</button>`)
    .join('\n  ')}
</form>
</html>`;

/** The page around it takes the cashier away. */
export const closedPage = (result: string) =>
  `<!doctype html><script>parent.postMessage("${result in results ? result : ''}", location.origin)</script>`;

/** For the game's page: it opens the cashier above the game. */
export const payScript = `
  globalThis.loadPayPage = (purchase) => {
    const cashier = document.createElement("iframe");
    cashier.src = "/practice/pay?" + purchase;
    cashier.style = "position: fixed; inset: 0; width: 100%; height: 100%; border: 0";
    addEventListener("message", function close({ source }) {
      if (source !== cashier.contentWindow) return;
      removeEventListener("message", close);
      cashier.remove();
    });
    document.body.append(cashier);
  };`;
