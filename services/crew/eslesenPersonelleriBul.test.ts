import { beforeEach, expect, test, vi } from 'vitest';
import { callFunction } from '@/services/backend/callFunction';
import { eslesenPersonelleriBul } from './eslesenPersonelleriBul';

vi.mock('@/services/backend/callFunction');
const call = vi.mocked(callFunction);
beforeEach(() => void call.mockReset());

const person = (uid: string) => ({ uid });
const items = (count: number) => Array.from({ length: count }, (_, at) => ({ email: `${at}@keldo.example` }));

test('asks for fifty at a time, and answers each one', async () => {
  call.mockResolvedValueOnce({ matches: [null, person('b')] });
  call.mockResolvedValueOnce({ matches: [person('last'), person('nobody asked')] });
  const found = await eslesenPersonelleriBul(items(51), 'email-first');
  expect(found).toHaveLength(51);
  expect([found[1], found[2], found[50]]).toEqual([person('b'), null, person('last')]);
  expect(call).toHaveBeenLastCalledWith('matchCrewUsers', {
    items: [{ email: '50@keldo.example', phone: '' }],
    order: 'email-first',
  });
});

test('nobody to ask about: no call; a failed call fails all', async () => {
  expect(await eslesenPersonelleriBul([], 'phone-first')).toEqual([]);
  expect(call).not.toHaveBeenCalled();
  call.mockResolvedValueOnce({ matches: [] }).mockRejectedValueOnce(new Error('Çok fazla'));
  await expect(eslesenPersonelleriBul(items(51), 'phone-first')).rejects.toThrow('Çok fazla');
});
