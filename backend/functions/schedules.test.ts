import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type Db, openDb } from '../db.js';
import { Schedules } from './schedules.js';

let db: Db;
let started: string[];
beforeEach(() => {
  db = openDb(mkdtempSync(join(tmpdir(), 'schedules-')));
  started = [];
});
afterEach(() => db.close());

const open = () => new Schedules(db, (name) => started.push(name));
const trigger = { name: 'hourly', schedule: '0 * * * *', timeZone: 'UTC' };
const hour = 60 * 60_000;
const now = Math.ceil(Date.now() / hour) * hour + 60_000;

it('runs once what was due while the machine was off', () => {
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
});

it('goes on after a clock that was ahead, and repeats nothing for one that was set back a little', () => {
  const ahead = open();
  ahead.plan([trigger]);
  ahead.check(now + 1000 * hour);
  ahead.stop();
  const schedules = open();
  schedules.plan([trigger]);
  schedules.check(now);
  started = [];
  schedules.check(now + hour);
  expect(started).toEqual(['hourly']);
  schedules.check(now + hour - 120_000);
  schedules.check(now + hour);
  expect(started).toEqual(['hourly']);
  schedules.stop();
});
