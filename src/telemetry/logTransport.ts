import { deleteFile, doesFileExist, readFile, temporaryDirectory } from '@/device/files';
import { BUILD } from '@/utils/buildFlavour';
import { wait } from '@/utils/wait';

/** Earlier versions logged to this file; it is only deleted. */
const file = `${temporaryDirectory}/logs.txt`;
deleteFile(file).catch(error => console.error(error));

export const writeFileLoggingToConsole = async () => {
  console.log('writeFileLoggingToConsole');
  await wait(500);
  if (!(await doesFileExist(file))) return;
  const lines = BUILD === 'dev' ? [] : (await readFile(file)).split('\n');
  for (const line of lines) console.log(`CACHED LOG | ${line}`);
  await deleteFile(file);
};
