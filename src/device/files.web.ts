export const documentsDirectory = '/documents';
export const temporaryDirectory = '/temporary';

// The Cache API serves as a small file system.
const open = () => caches.open('files');
const addressOf = (path: string) => `/files${encodeURI(path)}`;
const pathOf = (url: string) => decodeURI(new URL(url).pathname.slice('/files'.length));

const read = async (path: string): Promise<Response> => {
  const file = await (await open()).match(addressOf(path));
  if (!file) throw new Error('There is no such file');
  return file;
};

const allPaths = async () => (await (await open()).keys()).map(request => pathOf(request.url));

export const getFileUri = async (path: string): Promise<string> =>
  URL.createObjectURL(await (await read(path)).blob());

export const downloadFile = async (
  url: string,
  path: string,
  headers: Record<string, string> = {},
): Promise<void> => {
  const answer = await fetch(url, { headers });
  if (!answer.ok) throw new Error(`The server answered ${answer.status}`);
  await (await open()).put(addressOf(path), answer);
};

export const appendToFile = async (path: string, text: string): Promise<void> => {
  const files = await open();
  const before = await files.match(addressOf(path));
  await files.put(addressOf(path), new Response(`${(await before?.text()) ?? ''}${text}`));
};

export const readFile = async (path: string): Promise<string> => (await read(path)).text();

export const doesFileExist = async (path: string): Promise<boolean> =>
  (await allPaths()).some(other => other === path || other.startsWith(`${path}/`));

/** Directories exist as soon as they contain a file. */
export const makeDirectory = async (_path: string): Promise<void> => undefined;

export const listFiles = async (path: string): Promise<string[]> => {
  const inside = (await allPaths()).filter(other => other.startsWith(`${path}/`));
  const names = inside.map(other => other.slice(path.length + 1).split('/')[0]);
  return [...new Set(names)].map(name => `${path}/${name}`);
};

export const deleteFile = async (path: string): Promise<void> => {
  const files = await open();
  const doomed = (await allPaths()).filter(other => other === path || other.startsWith(`${path}/`));
  await Promise.all(doomed.map(other => files.delete(addressOf(other))));
};
