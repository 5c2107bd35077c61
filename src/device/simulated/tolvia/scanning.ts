/** The validation that waits for a scanned code. */
interface Wait {
  resolve: (scanned: string) => void;
  reject: (error: Error) => void;
}
let waiting: Wait | undefined;

/** A new scan cancels the one before. */
export const waitForScan = () => {
  waiting?.reject(new Error('Scanning was begun anew'));
  return new Promise<string>((resolve, reject) => {
    waiting = { resolve, reject };
  });
};

const end = (finish: (ended: Wait) => void) => {
  const ended = waiting;
  waiting = undefined;
  if (ended) finish(ended);
};

export const scan = (code: string) => end(({ resolve }) => resolve(code));
export const failToScan = (reason: string) => end(({ reject }) => reject(new Error(reason)));
