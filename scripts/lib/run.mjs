import { spawn } from 'node:child_process';

/** Runs a command and waits; rejects when it fails. */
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

/** The project's own copy of a tool. */
export const tool = (name, args, options) => run(`node_modules/.bin/${name}`, args, options);

/** Ends the run with a sentence for people, where the place in the code would tell them nothing. */
export const giveUp = sentence => {
  console.error(sentence);
  process.exit(1);
};
