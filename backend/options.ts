import { resolve } from 'node:path';
import { type ParseArgsConfig, parseArgs } from 'node:util';
import { StartupError } from './startupError.js';

export interface BackendOptions {
  port: number;
  dataFolder: string;
  projectId: string;
  firestoreRules: string;
  storageRules: string;
  databaseRules: string;
  indexes: string;
  functionsEntry: string;
  /** Addresses of the interface: the only pages that may talk to the backend. */
  origins: string[];
  googleTestSignIn: boolean;
}

const FLAGS = {
  port: { type: 'string', default: '9199' },
  data: { type: 'string', default: '.keldo' },
  project: { type: 'string', default: 'demo-keldo' },
  'firestore-rules': { type: 'string', default: 'firestore.rules' },
  'storage-rules': { type: 'string', default: 'storage.rules' },
  'database-rules': { type: 'string', default: 'database.rules.json' },
  indexes: { type: 'string', default: 'firestore.indexes.json' },
  functions: { type: 'string', default: 'functions/lib/index.js' },
  origin: {
    type: 'string',
    multiple: true,
    default: [
      'http://localhost:5173',
      'http://127.0.0.1:5173',
      'http://localhost:47832',
      'http://127.0.0.1:47832',
    ],
  },
  'google-test-sign-in': { type: 'boolean', default: false },
  help: { type: 'boolean', short: 'h', default: false },
} satisfies ParseArgsConfig['options'];

export const USAGE = `Usage: node --import tsx backend/main.ts [options]

  --port N                  port on 127.0.0.1 (${FLAGS.port.default})
  --data DIR                data folder (${FLAGS.data.default})
  --project ID              project id (${FLAGS.project.default})
  --firestore-rules FILE    access rules of the documents (${FLAGS['firestore-rules'].default})
  --storage-rules FILE      access rules of the files (${FLAGS['storage-rules'].default})
  --database-rules FILE     access rules of the realtime tree (${FLAGS['database-rules'].default})
  --indexes FILE            the hosted project's indexes: what text search covers, and whether a query lacks one
                            (${FLAGS.indexes.default})
  --functions FILE          built server functions (${FLAGS.functions.default})
  --origin URL              address of the interface; may be given several times
                            (${FLAGS.origin.default.join(', ')})
  --google-test-sign-in     let people sign in with invented Google accounts
  --help                    this text`;

/** Null when only the usage was asked for. */
export function parseOptions(args: string[]): BackendOptions | null {
  const flags = readFlags(args);
  if (flags.help) return null;
  const port = Number(flags.port);
  if (!/^\d+$/.test(flags.port) || port > 65535)
    throw new StartupError(`--port must be a number from 0 to 65535, not "${flags.port}".`);
  return {
    port,
    dataFolder: resolve(flags.data),
    projectId: flags.project,
    firestoreRules: resolve(flags['firestore-rules']),
    storageRules: resolve(flags['storage-rules']),
    databaseRules: resolve(flags['database-rules']),
    indexes: resolve(flags.indexes),
    functionsEntry: resolve(flags.functions),
    origins: flags.origin.map(originOf),
    googleTestSignIn: flags['google-test-sign-in'],
  };
}

function readFlags(args: string[]) {
  try {
    return parseArgs({ args, options: FLAGS }).values;
  } catch (error) {
    throw new StartupError(`${(error as Error).message}\n\n${USAGE}`);
  }
}

function originOf(address: string): string {
  const origin = URL.canParse(address) ? new URL(address).origin : 'null';
  if (origin === 'null')
    throw new StartupError(`--origin must be an address like http://localhost:5173, not "${address}".`);
  return origin;
}
