// Checks the types as each target sees them: a twin for the browser is held against the callers there.
import { tool } from './lib/run.mjs';

const projects = ['tsconfig.json', 'tsconfig.web.json', 'tsconfig.android.json', 'tsconfig.ios.json'];

const outcomes = await Promise.allSettled(projects.map(project => tool('tsc', ['--noEmit', '-p', project])));
process.exitCode = outcomes.some(({ status }) => status === 'rejected') ? 1 : 0;
