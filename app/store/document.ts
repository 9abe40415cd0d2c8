import { type DocumentNode, gql as parse } from '@apollo/client';

/** A document that is parsed when it is first used: the start loads many and needs a few. */
export function gql(texts: TemplateStringsArray, ...inserted: unknown[]): DocumentNode {
  let document: DocumentNode | undefined;
  const read = () => {
    document ??= parse(texts, ...inserted);
    return document;
  };
  return {
    kind: 'Document' as DocumentNode['kind'],
    get definitions() {
      return read().definitions;
    },
    get loc() {
      return read().loc;
    },
  };
}
