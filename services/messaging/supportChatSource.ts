import type { LiveSource } from '@/services/backend/useLive';
import type { SupportChat } from './supportChat';

export const supportChatSource: LiveSource<{ supportChat: SupportChat | null }> = {
  start: () => ({ supportChat: null }),
  load: async () => (await import('./watchSupportChat')).watchSupportChat,
};
