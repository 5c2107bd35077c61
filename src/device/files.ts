import { Directory, File, Paths } from 'expo-file-system';
import { randomUUID } from '@/utils/uuid';

/** Paths are plain absolute ones, without "file://" and without a slash at their end. */
const pathOf = (uri: string) => decodeURI(uri.replace(/^file:\/\//, '').replace(/\/$/, ''));
const uriOf = (path: string) => `file://${encodeURI(path)}`;

export const documentsDirectory = pathOf(Paths.document.uri);
export const temporaryDirectory = pathOf(Paths.cache.uri);

/** What an image or a document view takes to show the file. */
export const getFileUri = async (path: string): Promise<string> => uriOf(path);

/** Replaces an earlier file, once all of it has come; fails unless the server answers that all is well. */
export const downloadFile = async (
  url: string,
  path: string,
  headers: Record<string, string> = {},
): Promise<void> => {
  // Android writes straight into the file, which would stay there in part when the connection breaks.
  const coming = new File(Paths.cache, randomUUID());
  try {
    await File.downloadFileAsync(url, coming, { headers });
    await coming.move(new File(uriOf(path)), { overwrite: true });
  } catch (error) {
    if (coming.exists) coming.delete();
    throw error;
  }
};

/** Begins the file when there is none yet. */
export const appendToFile = async (path: string, text: string): Promise<void> => {
  const file = new File(uriOf(path));
  if (!file.exists) file.create({ intermediates: true });
  file.write(text, { append: true });
};

export const readFile = (path: string): Promise<string> => new File(uriOf(path)).text();

export const doesFileExist = async (path: string): Promise<boolean> => Paths.info(uriOf(path)).exists;

export const makeDirectory = async (path: string): Promise<void> =>
  new Directory(uriOf(path)).create({ intermediates: true, idempotent: true });

/** Paths of everything that lies directly in a directory; nothing when there is no such directory. */
export const listFiles = async (path: string): Promise<string[]> => {
  const directory = new Directory(uriOf(path));
  return directory.exists ? directory.list().map(entry => pathOf(entry.uri)) : [];
};

/** Deletes a file or a whole directory, if it is there. */
export const deleteFile = async (path: string): Promise<void> => {
  const info = Paths.info(uriOf(path));
  if (info.exists) (info.isDirectory ? new Directory(uriOf(path)) : new File(uriOf(path))).delete();
};
