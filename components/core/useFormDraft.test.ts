// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useFormDraft } from './useFormDraft';

vi.mock('./useAuth', () => ({ useAuthUser: () => ({ uid: 'ada' }) }));

const open = (stored: { bio: string; city: string }) =>
  renderHook((now) => useFormDraft('form', now), { initialProps: stored });

test('what was typed is there again in the same form, unless the stored text has changed since', () => {
  const stored = { bio: 'Eski', city: 'Tuzla' };
  const first = open(stored);
  act(() => first.result.current.change({ bio: 'Yarım' }));
  first.rerender({ ...stored, city: 'Mersin' }); // from another device
  expect(first.result.current.draft).toEqual({ bio: 'Yarım', city: 'Mersin' });
  first.unmount();

  expect(open({ bio: 'Telefondan', city: 'Tuzla' }).result.current).toMatchObject({
    typed: {},
    isLeft: false,
  });
  const again = open(stored);
  expect(again.result.current).toMatchObject({ typed: { bio: 'Yarım' }, isLeft: true });
  act(() => again.result.current.forget());
  expect(open(stored).result.current.isLeft).toBe(false);
});
