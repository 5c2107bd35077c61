import { run } from '../../tools/run.mjs';

const systems = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const compiler = `node_modules/hermes-compiler/hermesc/${systems[process.platform]}`;
const options = ['-O0', '-w', '-emit-binary'];

/** Compiles a bundle like phone builds do. It fails on syntax that Node knows and the phones' engine doesn't. */
export const compile = bundle => run(compiler, [...options, '-out', `${bundle}.hbc`, bundle]);
