import { expect, test, vi } from 'vitest';
import { StaffChat } from './StaffChat';
import { readTalk, type StoredTalk } from './talkStore';

vi.mock('./talkStore', () => ({ readTalk: vi.fn() }));

test('the conversation that was chosen last opens, whichever comes first', async () => {
  const arrivals = new Map<string, () => void>();
  vi.mocked(readTalk).mockImplementation((_, session) => {
    const said = [{ id: session, sender: 'ai' as const, text: session }];
    return new Promise<StoredTalk>((resolve) => {
      arrivals.set(session, () => resolve({ said, nextSeq: 1, isCut: false, isOld: false }));
    });
  });
  const chat = new StaffChat('ada');
  const openings: Promise<void>[] = [];
  const choose = async (session: string) => {
    openings.push(chat.openSession(session));
    await vi.waitFor(() => expect([...arrivals.keys()]).toContain(session));
  };
  await choose('first');
  await choose('second');
  for (const arrive of arrivals.values()) arrive();
  await Promise.all(openings);
  expect(chat.getSession()).toBe('second');

  await choose('third');
  await chat.openSession('second'); // back to the one that is still there
  arrivals.get('third')!();
  await Promise.all(openings);
  expect([chat.getSession(), chat.getOpen().isOpening]).toEqual(['second', false]);
});
