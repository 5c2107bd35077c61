import { expoModule, SharedObject } from './expo';
import { load } from './connection';
import { machine } from './machine';
import { openStore } from './storage';

/** The texts of all files by their addresses; directories are `true`. */
const files = openStore('files');

/** What Android tells about the phone's processors. */
const PROCESSORS = 'file:///sys/devices/system/cpu';
if (machine.system === 'android') {
  files.set(`${PROCESSORS}/possible`, '0-7');
  files.set(`${PROCESSORS}/cpu7/cpufreq/cpuinfo_max_freq`, '2800000');
}

const withoutSlash = (uri: string) => uri.replace(/\/$/, '');
const below = (uri: string) => [...files.keys()].filter(path => path.startsWith(`${withoutSlash(uri)}/`));
const textOf = (uri: string) => {
  const text = files.get(uri);
  if (typeof text !== 'string') throw new Error(`There is no file ${uri}`);
  return text;
};

class NativeFile extends SharedObject {
  constructor(public uri: string) {
    super();
  }
  validatePath() {}
  get exists() {
    return typeof files.get(this.uri) === 'string';
  }
  get size() {
    return this.exists ? textOf(this.uri).length : 0;
  }
  create() {
    files.set(this.uri, '');
  }
  write(text: string, { append = false } = {}) {
    files.set(this.uri, append ? textOf(this.uri) + text : text);
  }
  async text() {
    return textOf(this.uri);
  }
  async move(target: NativeFile) {
    files.set(target.uri, textOf(this.uri));
    files.delete(this.uri);
    this.uri = target.uri;
  }
  delete() {
    files.delete(this.uri);
  }
}

class NativeDirectory extends SharedObject {
  constructor(public uri: string) {
    super();
  }
  validatePath() {}
  get exists() {
    return files.get(withoutSlash(this.uri)) === true || below(this.uri).length > 0;
  }
  create() {
    files.set(withoutSlash(this.uri), true);
  }
  listAsRecords() {
    return below(this.uri).map(uri => ({ uri, isDirectory: files.get(uri) === true }));
  }
  delete() {
    for (const uri of [withoutSlash(this.uri), ...below(this.uri)]) files.delete(uri);
  }
}

const download = async (
  url: string,
  { uri }: NativeFile,
  options: { headers?: Record<string, string> } = {},
) => {
  const { status, body } = await load({ url, headers: options.headers });
  if (status >= 300) throw new Error(`The answer was ${status}`);
  files.set(uri, body);
  return uri;
};

export const fileModules = {
  FileSystem: expoModule({
    documentDirectory: 'file:///data/files/',
    cacheDirectory: 'file:///data/cache/',
    bundleDirectory: 'file:///app/',
    FileSystemFile: NativeFile,
    FileSystemDirectory: NativeDirectory,
    info: (uri: string) => {
      const isDirectory = new NativeDirectory(uri).exists;
      const exists = isDirectory || new NativeFile(uri).exists;
      return { exists, isDirectory: exists ? isDirectory : null };
    },
    downloadFileAsync: download,
  }),
};
