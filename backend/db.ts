import { isUtf8 } from 'node:buffer';
import { chmodSync, existsSync, mkdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'libsql';
import { report } from './report.js';
import { StartupError } from './startupError.js';

export type Db = Database.Database;

const SCHEMA_VERSION = 1;
const SCHEMA = `
  CREATE TABLE IF NOT EXISTS meta (key TEXT PRIMARY KEY, value TEXT) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS docs (
    name TEXT PRIMARY KEY,
    fields TEXT NOT NULL,         -- JSON
    created INTEGER NOT NULL,     -- microseconds since 1970, like every version
    updated INTEGER NOT NULL
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS users (uid TEXT PRIMARY KEY, json TEXT NOT NULL) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS objects (
    bucket TEXT, name TEXT, json TEXT NOT NULL, PRIMARY KEY (bucket, name)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS rtdb (
    ns TEXT, path TEXT, value TEXT NOT NULL, PRIMARY KEY (ns, path)
  ) WITHOUT ROWID;
`;

/** Opens the data folder. A damaged, foreign or busy one ends with a message that names the file. */
export function openDb(folder: string): Db {
  const file = join(folder, 'backend.sqlite');
  const isNew = !existsSync(file);
  let unlock = () => {};
  try {
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    unlock = lock(folder);
    const db = openChecked(file);
    const close = db.close.bind(db);
    db.close = () => {
      try {
        db.pragma('wal_checkpoint(TRUNCATE)');
      } catch (error) {
        report(error); // the next start reads what is left in the log
      }
      unlock();
      return close();
    };
    return db;
  } catch (error) {
    unlock();
    if (isNew && sizeOf(file) === 0) rmSync(file); // the next start would take it for damaged
    throw error instanceof StartupError ? error : unusable(file, error as DataError);
  }
}

/** The database's own way would hide why it failed. */
export function allOrNothing(db: Db, write: () => void): void {
  db.exec('BEGIN');
  try {
    write();
    db.exec('COMMIT');
  } catch (error) {
    if (db.inTransaction) db.exec('ROLLBACK'); // on a full disk everything has been taken back already
    throw error;
  }
}

const sizeOf = (file: string) => statSync(file, { throwIfNoEntry: false })?.size;

function openChecked(file: string): Db {
  // An empty file would pass for a new database, and everything that was in it for never written.
  if (sizeOf(file) === 0) throw damaged(file, 'the file is empty');
  const db = new Database(file);
  const [check] = db.pragma('quick_check(1)') as { quick_check: string }[];
  if (check?.quick_check !== 'ok') throw damaged(file, check?.quick_check ?? 'the check gave no answer');
  checkTexts(db, file);
  const [version] = db.pragma('user_version') as { user_version: number }[];
  if ((version?.user_version ?? 0) > SCHEMA_VERSION)
    throw new StartupError(`${file} was written by a newer version of this program. Nothing was changed.`);
  chmodSync(file, 0o600);
  db.pragma('journal_mode = WAL');
  // In WAL mode this survives the death of the process at any point; only a power cut may cost the last moments.
  db.pragma('synchronous = NORMAL');
  db.exec(SCHEMA);
  db.pragma(`user_version = ${SCHEMA_VERSION}`);
  return db;
}

/** A few damaged bytes in a text pass every check of the database, but reading such a text would end the process. */
function checkTexts(db: Db, file: string): void {
  const tables = db.prepare("SELECT name FROM sqlite_master WHERE type = 'table'").all() as {
    name: string;
  }[];
  for (const { name: table } of tables) {
    const columns = db.pragma(`table_info(${table})`) as { name: string; type: string }[];
    const texts = columns.flatMap(({ name, type }) => (type === 'TEXT' ? `coalesce(${name}, '')` : []));
    if (!texts.length) continue;
    const rows = db.prepare(`SELECT CAST(${texts.join(" || ' ' || ")} AS BLOB) AS bytes FROM ${table}`).all();
    if (!(rows as { bytes: ArrayBuffer }[]).every(({ bytes }) => isUtf8(bytes)))
      throw damaged(file, `a text in its table "${table}" cannot be read`);
  }
}

/** Everything is served from memory, so a second process on the same folder would undo the first one's writes. */
function lock(folder: string): () => void {
  const holder = new Database(join(folder, 'lock'), { timeout: 0 });
  try {
    holder.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    if ((error as DataError).code !== 'SQLITE_BUSY') throw error;
    throw new StartupError(`The data folder ${folder} is in use by another running backend.`);
  }
  return () => {
    holder.exec('ROLLBACK');
    holder.close();
  };
}

/** For what only shows while the data is read. */
export const damagedData = (db: Db, reason: string): StartupError => damaged(fileOf(db), reason);

/** The same for whatever was thrown then; faults of the program itself stay what they are. */
export function explained(db: Db, error: unknown): unknown {
  if (error instanceof SyntaxError || error instanceof URIError) return damagedData(db, error.message);
  return error instanceof Error && 'code' in error ? unusable(fileOf(db), error) : error;
}

function fileOf(db: Db): string {
  const [main] = db.pragma('database_list') as { file: string }[];
  return main?.file ?? 'the data folder';
}

/** Errors of the database and of the file system. */
type DataError = Error & { code?: unknown };

/** Only these speak of damage: a full disk or a missing right leaves the data whole. */
const DAMAGE = /^SQLITE_(CORRUPT|NOTADB)/;

const unusable = (file: string, { code, message }: DataError) =>
  DAMAGE.test(String(code))
    ? damaged(file, message)
    : new StartupError(
        `The data in ${file} cannot be opened: ${message}. ` +
          'See whether the disk is full and whether you may write there; the data itself was not changed.',
      );

const damaged = (file: string, reason: string) =>
  new StartupError(
    `The data in ${file} is damaged: ${reason}. Nothing was changed. ` +
      'Put back a copy of the file, or move it away to start with an empty backend.',
  );
