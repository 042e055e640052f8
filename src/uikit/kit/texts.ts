import { label, richText } from '../../engine/parts';
import type { Named, Part } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { cream, ink, inkSoft, strokeDark } from './colours';

/** Plain text on paper. */
export const text = <const N extends string = ''>(props: Named<Label, N>) =>
  label({ fontSize: 22, color: ink, ...props });

/** Explains something in passing. */
export const note = <const N extends string = ''>(props: Named<Label, N>) =>
  label({ fontSize: 18, color: inkSoft, ...props });

/** Text and numbers on pictures and dark ground: `mark({ name: 'power' }, countsUp())`. */
export const mark = <const N extends string = '', const C extends Part[] = []>(props: Named<Label, N>, ...child: C) =>
  label({ fontSize: 22, color: cream, stroke: 5, strokeColor: strokeDark, ...props }, ...child);

/** The name of a screen, a chapter or a story. */
export const storyTitle = <const N extends string = ''>(props: Named<Label, N>) =>
  label({ font: 'title', fontSize: 36, color: cream, stroke: 6, strokeColor: strokeDark, ...props });

/** Text with colours, sizes and links in it. */
export const story = <const N extends string = ''>(props: Named<RichText, N>) =>
  richText({ fontSize: 22, color: ink, leading: 8, wrap: true, ...props });
