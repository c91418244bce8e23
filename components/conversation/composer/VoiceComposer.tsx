import { tx } from '@/i18n/tx';
import { useVoiceRecorder, type VoiceClip } from '../voice/useVoiceRecorder';
import { ClipBox } from './ClipBox';
import { Composer, type ComposerProps } from './Composer';
import { RecordingBox } from './RecordingBox';

type VoiceComposerProps = Omit<ComposerProps, 'spoken'> & {
  /** None where only text is sent. */
  voice?: {
    /** Recorded and not sent yet; the first one is shown. */
    clips: readonly VoiceClip[];
    /** Called also when the composer has gone meanwhile. */
    onClips: (next: (now: readonly VoiceClip[]) => readonly VoiceClip[]) => void;
    /** Answers false when it could not be sent: then it stands here again. */
    onSend: (clip: VoiceClip) => Promise<boolean>;
    /** The microphone is missing or refused. */
    onRefused: () => void;
  };
};

/** Where a message is written, or spoken and listened to. */
export function VoiceComposer({ voice, look = 'floating', ...composer }: VoiceComposerProps) {
  const clip = voice?.clips[0];
  const add = (made: VoiceClip | null) => made && voice?.onClips((all) => [made, ...all]);
  const recorder = useVoiceRecorder({ onLeft: add });
  if (!voice) return <Composer look={look} {...composer} />;

  const { onClips } = voice;
  const send = async (made: VoiceClip) => {
    onClips((all) => all.filter((one) => one !== made));
    if (!(await voice.onSend(made))) onClips((all) => [...all, made]);
  };
  function spoken(): ComposerProps['spoken'] {
    if (recorder.state === 'recording') {
      const stop = async () => add(await recorder.stop());
      return {
        box: <RecordingBox look={look} seconds={recorder.seconds} />,
        onThrowAway: recorder.cancel,
        action: { does: 'stop', 'aria-label': tx('Kaydı bitir'), onClick: stop },
      };
    }
    const onThrowAway = () => onClips((all) => all.slice(1));
    if (clip)
      return {
        box: <ClipBox look={look} clip={clip} />,
        onThrowAway,
        action: { does: 'send', onClick: () => send(clip) },
      };
    const start = () => recorder.start().catch(voice!.onRefused);
    return { onThrowAway, action: { does: 'record', busy: recorder.state === 'starting', onClick: start } };
  }
  return <Composer look={look} spoken={spoken()} {...composer} />;
}
