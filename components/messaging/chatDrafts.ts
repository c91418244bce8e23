import type { VoiceClip } from '@/components/conversation/voice/useVoiceRecorder';
import { useDraft } from '@/components/core/useDraft';

const NO_TEXT = { text: '' };
const NO_CLIPS: { clips: readonly VoiceClip[] } = { clips: [] };

/** What was written in a chat and not sent yet: in whatever room, it is there on return. */
export const useChatText = (chatId: string) => useDraft(`chat ${chatId}`, NO_TEXT, { lasting: true });

/** The same for what was spoken, as long as the page lives. */
export const useChatClips = (chatId: string) => useDraft(`clips in chat ${chatId}`, NO_CLIPS);
