type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const KEY = 'key';
const secretOf = (name: string) => `secret/${name}`;

const settled = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error));
  });

const openDatabase = () => {
  const request = indexedDB.open('secure-store', 1);
  request.addEventListener('upgradeneeded', () => request.result.createObjectStore('items'));
  return settled(request);
};

/** Stores encrypted texts in IndexedDB, beside the key, which scripts can use but not export. */
export const openCipher = async () => {
  const database = await openDatabase();
  const items = (mode: IDBTransactionMode) => database.transaction('items', mode).objectStore('items');

  const readKey = (): Promise<CryptoKey | undefined> => settled(items('readonly').get(KEY));
  const makeKey = async () => {
    const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    // Another tab may create a key at the same time: `add` keeps the first one.
    await settled(items('readwrite').add(fresh, KEY)).catch(() => undefined);
    return (await readKey()) ?? fresh;
  };
  const key = (await readKey()) ?? (await makeKey());

  return {
    getItem: async (name: string): Promise<string | null> => {
      const sealed: Sealed | undefined = await settled(items('readonly').get(secretOf(name)));
      if (!sealed) return null;
      const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data);
      return new TextDecoder().decode(opened);
    },
    setItem: async (name: string, text: string): Promise<void> => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
      await settled(items('readwrite').put({ iv, data } satisfies Sealed, secretOf(name)));
    },
    removeItem: async (name: string): Promise<void> => {
      await settled(items('readwrite').delete(secretOf(name)));
    },
  };
};
