import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  vi.resetModules();
});

test.each<[string, string | undefined, string, string | undefined, string]>([
  ['a page that names a local backend', '127.0.0.1:7', 'key', '127.0.0.1:7', 'demo-keldo'],
  ['a hosted build', undefined, 'key', undefined, 'keldo-live'],
  ['a build without settings', undefined, 'undefined', '127.0.0.1:9199', 'demo-keldo'],
])('%s', async (_name, page, apiKey, local, projectId) => {
  vi.stubGlobal('keldoBackend', page);
  vi.stubEnv('VITE_KELDO_API_KEY', apiKey);
  vi.stubEnv('VITE_KELDO_PROJECT_ID', 'keldo-live');
  const { firebaseConfig, localBackend } = await import('./settings');
  expect(localBackend?.url).toBe(local && `http://${local}`);
  expect(firebaseConfig.projectId).toBe(projectId);
});
