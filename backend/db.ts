import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'libsql';

export type Db = Database.Database;

export function openDb(dir: string): Db {
  mkdirSync(dir, { recursive: true });
  const db = new Database(join(dir, 'backend.sqlite'));
  db.pragma('journal_mode = WAL');
  db.pragma('synchronous = NORMAL');
  db.exec(`
    CREATE TABLE IF NOT EXISTS meta (key TEXT PRIMARY KEY, value TEXT) WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS docs (
      name TEXT PRIMARY KEY,          -- full resource name
      fields TEXT,                    -- proto3 JSON of the fields map; NULL = deleted (tombstone)
      created INTEGER NOT NULL,       -- microseconds
      updated INTEGER NOT NULL
    ) WITHOUT ROWID;
    CREATE INDEX IF NOT EXISTS docs_updated ON docs(updated);
    CREATE TABLE IF NOT EXISTS users (uid TEXT PRIMARY KEY, json TEXT NOT NULL) WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS objects (bucket TEXT, name TEXT, json TEXT NOT NULL, PRIMARY KEY (bucket, name)) WITHOUT ROWID;
    CREATE TABLE IF NOT EXISTS rtdb (ns TEXT, path TEXT, value TEXT NOT NULL, PRIMARY KEY (ns, path)) WITHOUT ROWID;
  `);
  return db;
}
