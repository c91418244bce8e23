import type { AiChatSession } from '@/services/career/aiChat';
import { deviceStore } from '@/services/deviceStore';
import type { LiveSource } from '@/services/liveData/useLive';
import { legacyKey } from './storedTalk';

/** An account's conversations with the staff assistant, live, newest first. */
export const sessionsSource: LiveSource<{ sessions: readonly AiChatSession[] }> = {
  start: () => ({ sessions: [] }),
  load: async () => {
    const { watchSessions } = await import('@/services/assistants/chatSessions');
    return (uid, publish) => {
      if (deviceStore.read(legacyKey(uid)) !== null)
        import('./talkStore').then((store) => store.moveLegacyTalk(uid)).catch(() => {});
      return watchSessions(
        uid,
        (sessions) => publish({ sessions }),
        () => {},
      );
    };
  },
};
