import { Kind, parse, type DefinitionNode, type DocumentNode } from 'graphql';

/**
 * Makes a document of its own text and the fragments it spreads. The text is parsed when the document is first
 * used, and each fragment once for all documents: parsing all of them at start would hold up the first screen.
 */
export const gql = (text: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode => {
  const document = { kind: Kind.DOCUMENT };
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
