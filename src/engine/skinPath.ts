/** Publishers bring languages of their own. */
const language = /^(?!ui\/)[a-z]{2}\//;

/** What `skin: 'common/panel.png'` stands for. */
export function skinPath(skin: string): string {
  if (/^(res|assets)\//.test(skin) || skin.includes('://')) return skin;
  return language.test(skin) ? `res/image/${skin}` : `res/image/com/${skin}`;
}
