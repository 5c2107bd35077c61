import { spawn } from 'node:child_process';

/** Runs a command; rejects if it fails. */
export const run = (command, args, { env, quiet = false } = {}) =>
  new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      stdio: ['ignore', quiet ? 'ignore' : 'inherit', 'inherit'],
      env: { ...process.env, ...env },
    });
    child.on('error', reject);
    child.on('exit', code =>
      code === 0 ? resolve() : reject(new Error(`${[command, ...args].join(' ')} failed`)),
    );
  });

/** Runs a tool from `node_modules`. */
export const tool = (name, args, options) => run(`node_modules/.bin/${name}`, args, options);

/** Exits with a message, without a stack trace. */
export const giveUp = sentence => {
  console.error(sentence);
  process.exit(1);
};
