/*
 * Lets the browser's DOMParser build a document from the HTML and copies the body, level by level,
 * into plain nodes.
 */
import type { HtmlNode } from './parseHtml';

const read = (parent: Node): HtmlNode[] =>
  Array.from(parent.childNodes).flatMap((node) => {
    if (node instanceof Text) return node.data;
    // Comments end here, being neither text nor element.
    if (!(node instanceof Element)) return [];
    const attributes = Object.fromEntries(
      Array.from(node.attributes, ({ name, value }) => [name, value]),
    );
    // For HTML elements localName is in lower case, as the tag lists expect; tagName would be in
    // upper case.
    return { tag: node.localName, attributes, children: read(node) };
  });

/** What is read in this way neither runs nor loads anything. */
export const readTree = (html: string): HtmlNode[] =>
  read(new DOMParser().parseFromString(html, 'text/html').body);
