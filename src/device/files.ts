import { Directory, File, Paths } from 'expo-file-system';
import { randomUUID } from '@/utils/uuid';

/** Absolute paths, without "file://" and without a trailing slash. */
const pathOf = (uri: string) => decodeURI(uri.replace(/^file:\/\//, '').replace(/\/$/, ''));
const uriOf = (path: string) => `file://${encodeURI(path)}`;

export const documentsDirectory = pathOf(Paths.document.uri);
export const temporaryDirectory = pathOf(Paths.cache.uri);

/** The address to use for an image or a document view. */
export const getFileUri = async (path: string): Promise<string> => uriOf(path);

/** Replaces an existing file only after a complete download; rejects for any status but success. */
export const downloadFile = async (
  url: string,
  path: string,
  headers: Record<string, string> = {},
): Promise<void> => {
  // To a temporary file first: Android would leave a partial file when the connection breaks.
  const coming = new File(Paths.cache, randomUUID());
  try {
    await File.downloadFileAsync(url, coming, { headers });
    await coming.move(new File(uriOf(path)), { overwrite: true });
  } catch (error) {
    if (coming.exists) coming.delete();
    throw error;
  }
};

/** Creates the file if necessary. */
export const appendToFile = async (path: string, text: string): Promise<void> => {
  const file = new File(uriOf(path));
  if (!file.exists) file.create({ intermediates: true });
  file.write(text, { append: true });
};

export const readFile = (path: string): Promise<string> => new File(uriOf(path)).text();

export const doesFileExist = async (path: string): Promise<boolean> => Paths.info(uriOf(path)).exists;

export const makeDirectory = async (path: string): Promise<void> =>
  new Directory(uriOf(path)).create({ intermediates: true, idempotent: true });

/** The paths of a directory's entries; empty if it doesn't exist. */
export const listFiles = async (path: string): Promise<string[]> => {
  const directory = new Directory(uriOf(path));
  return directory.exists ? directory.list().map(entry => pathOf(entry.uri)) : [];
};

/** Deletes a file or a directory with its contents, if it exists. */
export const deleteFile = async (path: string): Promise<void> => {
  const info = Paths.info(uriOf(path));
  if (info.exists) (info.isDirectory ? new Directory(uriOf(path)) : new File(uriOf(path))).delete();
};
