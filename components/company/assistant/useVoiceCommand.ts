/*
 * Records speech, has it transcribed and hands the text to the caller, while failures are told as
 * a message in the talk. `start` opens the recording; `finish` ends it, called by the user of the
 * hook or by the recorder at the time limit. The transcribing code is loaded when a clip is there
 * for it.
 */
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { useVoiceRecorder } from '@/components/conversation/voice/useVoiceRecorder';
import { tx } from '@/i18n/tx';
import type { StaffTalk } from '@/services/staffAssistant/StaffTalk';

const LONGEST = 120; // seconds

const isRefusal = (error: unknown) => (error as Error | null)?.name === 'NotAllowedError';

/** Spoken commands become text for the field; what goes wrong is said in the conversation. */
export function useVoiceCommand(talk: StaffTalk, onText: (text: string) => void) {
  const [isTranscribing, setTranscribing] = useState(false);
  const tell = (text: string) => talk.say({ sender: 'ai', type: 'text', text });
  const recorder = useVoiceRecorder({ limit: { seconds: LONGEST, onReached: () => void finish() } });

  async function finish() {
    try {
      const clip = await recorder.stop();
      // Without a clip there is nothing to transcribe, so it ends with no message.
      if (!clip) return;
      setTranscribing(true);
      const { transcribe } = await import('@/services/staffAssistant/transcribe');
      const text = await transcribe(clip.file);
      // Commits the render before `onText` runs; a plain state update would leave the field as it
      // was when the text arrives.
      flushSync(() => setTranscribing(false)); // the field comes back, and can be written in
      if (text) onText(text);
      else tell(tx('Ses kaydında konuşma algılanamadı. Tekrar deneyebilirsiniz.'));
    } catch {
      tell(tx('Ses metne çevrilemedi. Lütfen tekrar deneyin veya yazarak sorun.'));
    } finally {
      // Needed when something above throws, since the reset before `onText` is then skipped.
      setTranscribing(false);
    }
  }
  const start = () =>
    recorder
      .start()
      .catch((error) =>
        tell(
          isRefusal(error)
            ? tx(
                'Sesli komut için mikrofon izni gerekiyor. Tarayıcı/cihaz ayarlarından izin verip tekrar deneyin.',
              )
            : tx('Ses kaydı başlatılamadı. Lütfen tekrar deneyin.'),
        ),
      );
  const { state, seconds, cancel } = recorder;
  return { state, seconds, isTranscribing, start, finish, cancel };
}
