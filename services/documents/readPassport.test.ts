import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { callFunction } from '@/services/backend/callFunction';
import { readPassport } from './readPassport';

vi.mock('@/services/backend/callFunction');
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const photo = 'data:image/jpeg;base64,AAAA';
const nothing = { expiryDate: null, issueDate: null, documentNumber: null };

it('gives what was read, and a full name from its parts', async () => {
  const found = { ...nothing, expiryDate: '04.05.2034', firstName: 'IŞIL', lastName: 'YILDIZ', fullName: '' };
  vi.mocked(callFunction).mockResolvedValue(found);
  expect(await readPassport(Promise.resolve(photo))).toEqual({
    result: {
      ...{ mode: 'photo', imageUri: photo, expiryDate: '04.05.2034' },
      ...{ firstName: 'IŞIL', lastName: 'YILDIZ', fullName: 'IŞIL YILDIZ' },
    },
  });
  expect(callFunction).toHaveBeenCalledWith('parseDocumentExpiry', {
    ...{ base64Data: 'AAAA', mimeType: 'image/jpeg', docTypeId: 'passport' },
  });
});

it('says why there is nothing: too late, or no picture; a reading that fails, or finds not a single value', async () => {
  vi.mocked(callFunction).mockReturnValue(new Promise(() => {}));
  const late = readPassport(Promise.resolve(photo));
  await vi.advanceTimersByTimeAsync(25_000);
  expect(await late).toEqual({
    result: { mode: 'photo' },
    error: 'Analiz zaman aşımına uğradı. Fotoğrafı yeniden çekin.',
  });
  expect(await readPassport(Promise.reject(new Error('dark')))).toEqual({
    result: { mode: 'photo' },
    error: 'MRZ okunamadı. Fotoğrafı net çekmeyi deneyin veya devam edin.',
  });
  vi.mocked(callFunction).mockRejectedValue(new Error('offline'));
  expect(await readPassport(Promise.resolve(photo))).toHaveProperty('error');
  vi.mocked(callFunction).mockResolvedValue({ ...nothing, fullName: '' });
  expect(await readPassport(Promise.resolve(photo))).toHaveProperty('error');
});
