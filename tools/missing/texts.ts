import { chineseTexts } from '../chineseTexts';
import { englishTexts } from '../languages';
import type { Missing } from '../missing';

export const missing: Missing = async () => {
  const { client } = englishTexts();
  return {
    'Chinese texts without English': [...(await chineseTexts())]
      .filter(([text]) => !client[text.replace(/[\r\n]/g, '')])
      .map(([text, place]) => `${text} (${place})`),
  };
};
