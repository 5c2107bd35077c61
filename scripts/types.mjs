// Checks the types for each target, so that files with a browser variant are also checked against their callers there.
import { execFile } from 'node:child_process';

const projects = ['tsconfig.json', 'tsconfig.web.json', 'tsconfig.android.json', 'tsconfig.ios.json'];

const check = project =>
  new Promise(resolve => {
    const options = { maxBuffer: Infinity };
    execFile('node_modules/.bin/tsc', ['--noEmit', '-p', project], options, (error, report) =>
      resolve(error ? report || String(error) : ''),
    );
  });

const reports = await Promise.all(projects.map(check));
// Most errors occur for several targets, but are printed once. An indented line explains the one above.
const errors = new Set(reports.flatMap(report => report.trim().split(/\n(?=\S)/)).filter(Boolean));
for (const error of errors) console.error(error);
process.exitCode = errors.size ? 1 : 0;
