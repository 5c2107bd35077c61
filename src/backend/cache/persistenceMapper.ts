import { unpersistedQueries } from '../links/operationLists';

const isUnpersisted = (rootField: string) =>
  unpersistedQueries.some(name => rootField.startsWith(`${name}(`));

/** Converts the serialised cache to the text that is saved; undefined if it can't be read. */
export const persistenceMapper = async (text: string): Promise<string | undefined> => {
  try {
    const document = JSON.parse(text) as Record<string, Record<string, unknown>>;
    const root = document.ROOT_QUERY;
    if (!root) return text;
    for (const field of Object.keys(root).filter(isUnpersisted)) delete root[field];
    return JSON.stringify(document);
  } catch (error) {
    console.error('The cache to be saved is not JSON.', (error as Error).name);
    return undefined;
  }
};
