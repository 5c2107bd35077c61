import { documentsDirectory, downloadFile, getFileUri, listFiles, makeDirectory } from '@/device/files';
import { isIOS } from '@/store/deviceInfo';
import { createLogger } from '@/utils/logger';
import { ask, withScheme } from './request';

const logger = createLogger('contentAssets');
const folder = `${documentsDirectory}/contentAssets`;

interface Asset {
  fields?: { file?: { url?: string; fileName: string } };
}

const download = async (id: string, name: string) => {
  const file = (await ask<Asset>(`assets/${name}`))?.fields?.file;
  if (!file?.url) throw new Error(`No image found for id ${id}.`);
  const ending = file.fileName.split('.').at(-1)!.replace(/\W/g, '');
  const path = `${folder}/${name}.${ending}`;
  logger.info('Downloading asset', id);
  try {
    await downloadFile(withScheme(file.url), path);
  } catch {
    throw new Error(`Error while downloading id ${id}.`);
  }
  return path;
};

/** The source of an image from the content service. Downloaded once and then stored. */
export const getAsset = async (id: string) => {
  // Encoded, since the id from the server is used as a file name.
  const name = encodeURIComponent(id);
  await makeDirectory(folder);
  const known = (await listFiles(folder)).find(path => path.startsWith(`${folder}/${name}.`));
  const path = known ?? (await download(id, name));
  return isIOS() ? path : getFileUri(path);
};
