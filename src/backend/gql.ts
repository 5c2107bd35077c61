import type { TypedDocumentNode } from '@apollo/client/core';
import { Kind, parse, type DefinitionNode, type DocumentNode } from 'graphql';

const texts = new WeakMap<DocumentNode, Set<string>>();

/** The text of a document with its fragments, as it is sent. */
export const textOf = (document: DocumentNode) => [...(texts.get(document) ?? [])].join('');

/** The operation's name, read without parsing the document. */
export const nameOf = (document: DocumentNode) =>
  /(?:query|mutation) (\w+)/.exec(textOf(document))?.[1] ?? '';

/**
 * Creates a document from its text and its fragments. Parsed on first use, and each fragment only once: parsing
 * everything at start would delay the first screen.
 */
export const gql = <Data, Variables>(
  text: TemplateStringsArray,
  ...fragments: DocumentNode[]
): TypedDocumentNode<Data, Variables> => {
  const document = { kind: Kind.DOCUMENT } as DocumentNode;
  texts.set(document, new Set([text.join(''), ...fragments.flatMap(each => [...(texts.get(each) ?? [])])]));
  return Object.defineProperty(document, 'definitions', {
    configurable: true,
    enumerable: true,
    get() {
      const own = parse(text.join(''), { noLocation: true }).definitions;
      // Fragments can contain each other, so the same one may be found more than once.
      const value = [...new Set<DefinitionNode>([...own, ...fragments.flatMap(each => each.definitions)])];
      // Replaces the getter by a plain value, since the client copies documents and writes to the copies.
      Object.defineProperty(document, 'definitions', { value, enumerable: true, writable: true });
      return value;
    },
  }) as DocumentNode;
};
