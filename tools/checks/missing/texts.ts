/*
 * Puts the two lists of untranslated texts, the client's and the practice server's, under the
 * headings by which they are reported.
 */
import type { Missing } from '../../missing';
import { untranslated } from '../untranslated';

export const missing: Missing = async () => {
  const { client, server } = await untranslated();
  return { 'Chinese texts without English': client, 'Texts of the practice server without English': server };
};
