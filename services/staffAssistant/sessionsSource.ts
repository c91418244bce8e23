import { listSource } from '@/services/backend/useLive';
import type { AiChatSession } from '@/services/career/aiChat';
import { deviceStore } from '@/services/deviceStore';
import { quietly } from '@/utils/quietly';
import { deviceKey } from './storedTalk';

/** An account's conversations with the staff assistant, live, newest first. */
export const sessionsSource = listSource<AiChatSession>(async () => {
  const { watchSessions } = await import('@/services/assistants/chatSessions');
  return (uid, ...answers) => {
    if (deviceStore.keysOf(deviceKey(uid)).length > 0)
      import('./talkStore').then((store) => store.storeLeftTalk(uid)).catch(quietly);
    return watchSessions(uid, ...answers);
  };
});
