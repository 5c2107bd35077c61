import { File } from 'expo-file-system';

const PROCESSORS = 'file:///sys/devices/system/cpu';

const read = (path: string) => new File(`${PROCESSORS}/${path}`).text();

/** The last number of a range such as "0-7" or "0,2-3". */
const lastCoreIn = (range: string) => Number(range.trim().match(/\d+$/)?.[0]);

/** The number of cores and the highest frequency, from Android's kernel. */
export const readProcessor = async () => {
  const lastCore = lastCoreIn(await read('possible'));
  const cores = Array.from({ length: lastCore + 1 }, (_, core) => core);
  const kilohertz = await Promise.all(
    cores.map(core => read(`cpu${core}/cpufreq/cpuinfo_max_freq`).then(Number, () => 0)),
  );
  return { cpuCount: cores.length, cpuFrequency: Math.round(Math.max(...kilohertz) / 1000) };
};
