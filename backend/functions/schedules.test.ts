import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { openDb } from '../db.js';
import { Schedules } from './schedules.js';

it('runs once what was due while the machine was off', () => {
  const db = openDb(mkdtempSync(join(tmpdir(), 'schedules-')));
  const started: string[] = [];
  const open = () => new Schedules(db, (name) => started.push(name));
  const trigger = { name: 'hourly', schedule: '0 * * * *', timeZone: 'UTC' };
  const hour = 60 * 60_000;
  const now = Math.ceil(Date.now() / hour) * hour + 60_000;
  const before = open();
  before.plan([trigger]);
  before.check(now);
  before.check(now + 10_000);
  expect(started).toEqual(['hourly']);
  before.stop();
  const after = open();
  after.plan([trigger]);
  after.check(now + 5 * hour);
  after.check(now + 5 * hour + 60_000);
  expect(started).toEqual(['hourly', 'hourly']);
  after.stop();
  db.close();
});
