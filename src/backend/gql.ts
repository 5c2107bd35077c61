import { Kind, parse, type DefinitionNode, type DocumentNode } from 'graphql';

const texts = new WeakMap<DocumentNode, Set<string>>();

/** What the server is sent for a document. */
export const textOf = (document: DocumentNode) => [...(texts.get(document) ?? [])].join('');

/** The name of its operation, for which it need not be parsed. */
export const nameOf = (document: DocumentNode) =>
  /(?:query|mutation) (\w+)/.exec(textOf(document))?.[1] ?? '';

/**
 * Makes a document of its own text and the fragments it spreads. The text is parsed when the document is first
 * used, and each fragment once for all documents: parsing all of them at start would hold up the first screen.
 */
export const gql = (text: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode => {
  const document = { kind: Kind.DOCUMENT } as DocumentNode;
  texts.set(document, new Set([text.join(''), ...fragments.flatMap(each => [...(texts.get(each) ?? [])])]));
  return Object.defineProperty(document, 'definitions', {
    configurable: true,
    enumerable: true,
    get() {
      const own = parse(text.join(''), { noLocation: true }).definitions;
      // Fragments spread fragments, so the same one may come by several roads.
      const value = [...new Set<DefinitionNode>([...own, ...fragments.flatMap(each => each.definitions)])];
      // A plain value from now on, since the client copies documents and writes into the copies.
      Object.defineProperty(document, 'definitions', { value, enumerable: true, writable: true });
      return value;
    },
  }) as DocumentNode;
};
