import { beforeEach, expect, test, vi } from 'vitest';
import { version } from '@/app/package.json';
import { type LogEntry, logError, logFatal } from './logger';

const written = vi.hoisted(() => [] as Record<string, unknown>[]);
vi.mock('./addRecord', () => ({
  addRecord: async (_collection: string, record: Record<string, unknown>) => void written.push(record),
}));
beforeEach(() => void written.splice(0));

test.each<[LogEntry, string | undefined]>([
  [{ context: 'login', errorCode: 'auth/wrong-password' }, undefined],
  [{ context: 'login', errorCode: 'auth/wrong-password', forcLog: true }, 'fatal'],
  [{ context: 'login', errorMessage: 'PASSWORD misses the Requirements' }, undefined],
  [{ context: '', errorMessage: 'nobody knows where' }, undefined],
  [{ context: 'storage_upload' }, 'fatal'],
  [{ context: 'STORAGE_UPLOAD' }, 'critical'],
  [{ context: 'jobs', errorCode: 'functions/internal' }, 'critical'],
  [{ context: 'UAB_QUERY', errorCode: 'permission-denied' }, 'system'],
  [{ context: 'UAB_QUERY', severity: 'critical' }, 'critical'],
])('%o is written as %s', async (entry, severity) => {
  await logError(entry);
  expect(written.map((record) => [record.context, record.severity])).toEqual(
    severity ? [[entry.context.toUpperCase(), severity]] : [],
  );
});

test('a crash is written with the head of its stack', async () => {
  const crash = Object.assign(new TypeError('x is not a function'), { stack: 's'.repeat(2000) });
  await logFatal(crash, 'boundary');
  expect(written).toEqual([
    {
      context: 'BOUNDARY',
      errorMessage: 'x is not a function',
      errorCode: 'TypeError',
      userId: 'system',
      extraData: { stack: 's'.repeat(500) },
      platform: 'web',
      appVersion: version,
      severity: 'fatal',
      status: 'new',
    },
  ]);
});
