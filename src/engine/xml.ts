import { attributesIn } from './text/markup';

type XmlRow = Record<string, string>;

// A value may hold the sign that ends an element.
const ELEMENT = /<(?:!--[\s\S]*?--|[?!/][^>]*|([\w-]+)((?:"[^"]*"|'[^']*'|[^"'>])*))>/g;

/** Tables as XML: the attributes of every element inside the root, in their order. */
export function rowsOf(xml: string): XmlRow[] {
  const rows: XmlRow[] = [];
  for (const [, name, attributes] of xml.matchAll(ELEMENT)) {
    if (name) rows.push(Object.fromEntries(attributesIn(attributes)));
  }
  return rows.slice(1);
}
