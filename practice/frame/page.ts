/*
 * Renders the switches as HTML, one form for each. A form posts the hidden name of its switch; one
 * that holds a value adds a control from field, while one that only runs something gets just a
 * button.
 */
import { listSwitches } from './switches';

/**
 * Works in a single pass, so the & of a new reference is not escaped again: a<b becomes a&#60;b.
 * The results fit into text and double-quoted attributes.
 */
export const html = (text: unknown) => String(text).replace(/[&<>"]/g, (char) => `&#${char.charCodeAt(0)};`);

/** All switches on one page. */
export const switchPage = () => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Practice server</title>
<style>
  body { font: 16px/1.6 system-ui; margin: 2em auto; max-width: 46em; padding: 0 1em; color: #4a2f22; background: #f7ead0 }
  form { display: flex; gap: 1em; align-items: center; border-top: 1px solid #5b352433; padding: .5em 0 }
  form > span { flex: 1 }
  code { display: block; font-size: 80% }
  button, input, select { font: inherit; padding: .2em .8em }
</style>
<h1>Practice server</h1>
<p>Each switch can also stand in the game's address, for whoever comes by it: <code>/?connection.late=500</code></p>
${listSwitches()
  .map(
    (one) => `<form method="post">
  <span>${html(one.about)}<code>${html(one.name)}</code></span>
  <input type="hidden" name="name" value="${html(one.name)}">
  ${'value' in one ? field(one) : ''}
  <button>${'value' in one ? 'Set' : 'Do it'}</button>
</form>`,
  )
  .join('\n')}
</html>`;

function field({ value, choices }: { value: unknown; choices?: readonly unknown[] }) {
  const options = choices ?? (typeof value === 'boolean' ? [true, false] : undefined);
  if (!options) return `<input name="value" value="${html(value)}">`;
  // Compares before anything becomes text: the value 20 selects the choice 20, but not '20'.
  // Without a value attribute, browsers post the option's text.
  const option = (one: unknown) => `<option${one === value ? ' selected' : ''}>${html(one)}</option>`;
  return `<select name="value">${options.map(option).join('')}</select>`;
}
