/*
 * Both paths hang on the folder of the running script, not on the working directory.
 */
import { join } from 'node:path';

export const PROGRAM_DIR = __dirname;
export const WEB_BUILD_DIR = join(PROGRAM_DIR, 'web-build');
export const ICON_PATH = join(PROGRAM_DIR, 'assets/icon.png');
export const IS_DEV = process.argv.includes('--dev');
