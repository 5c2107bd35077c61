// Checks the types for each target, so that files with a browser variant are also checked against their callers there.
import { tool } from './lib/run.mjs';

const projects = ['tsconfig.json', 'tsconfig.web.json', 'tsconfig.android.json', 'tsconfig.ios.json'];

const outcomes = await Promise.allSettled(projects.map(project => tool('tsc', ['--noEmit', '-p', project])));
process.exitCode = outcomes.some(({ status }) => status === 'rejected') ? 1 : 0;
