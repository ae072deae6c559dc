import { createRequire } from 'node:module';
import path from 'node:path';

const compilers = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

const toolkit = createRequire(createRequire(import.meta.url).resolve('react-native/package.json'));

/**
 * The compiler of the installed toolkit. An engine reads only the bytecode of the compiler that
 * came with it, so the project has none of its own.
 */
export const hermesc = path.join(
  path.dirname(toolkit.resolve('hermes-compiler/package.json')),
  'hermesc',
  compilers[process.platform],
);
