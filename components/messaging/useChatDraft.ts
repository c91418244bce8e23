import type { VoiceClip } from '@/components/conversation/voice/useVoiceRecorder';
import { useDraft } from '@/components/core/useDraft';

const NOTHING: { text: string; clips: readonly VoiceClip[] } = { text: '', clips: [] };

/** What was written or spoken in a chat and not sent yet: in whatever room, it is there on return. */
export const useChatDraft = (chatId: string) => useDraft(`chat ${chatId}`, NOTHING);
