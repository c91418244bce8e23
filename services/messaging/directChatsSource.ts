import type { LiveSource } from '@/services/liveData/useLive';
import type { DirectChat } from './directChat';

/** Undefined until the backend has answered. */
export const directChatsSource: LiveSource<{ directChats?: DirectChat[] }> = {
  start: () => ({}),
  load: async () => {
    const { subscribeMyDirectChats } = await import('./directChats');
    return (uid, publish) => subscribeMyDirectChats(uid, (directChats) => publish({ directChats }));
  },
};
