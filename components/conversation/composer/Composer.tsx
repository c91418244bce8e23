import { Trash2 } from 'lucide-react';
import { type MouseEvent, type ReactNode, useRef } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { useFirstPress } from '@/components/ui/useFirstPress';
import { tx } from '@/i18n/tx';
import { useVoiceRecorder, type VoiceClip } from '../voice/useVoiceRecorder';
import { ClipBox } from './ClipBox';
import { ComposerButton, type ComposerButtonProps } from './ComposerButton';
import { ComposerField, type ComposerFieldProps } from './ComposerField';
import { COMPOSER_LOOKS } from './looks';
import { RecordingBox } from './RecordingBox';

type ComposerProps = ComposerFieldProps & {
  /** Over the row: the message that is answered, files, a menu. */
  above?: ReactNode;
  /** Left of the field. */
  before?: ReactNode;
  /** Voice messages; without it there is no microphone. */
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
  /** Something to send besides the text. */
  hasFiles?: boolean;
  isSending?: boolean;
  /** An answer is being made: the button stops it, Enter still sends. */
  onStop?: () => void;
};

/** Where a message is made: written, or spoken and listened to. */
export function Composer({
  look = 'floating',
  above,
  before,
  voice,
  hasFiles,
  isSending,
  onStop,
  ...field
}: ComposerProps) {
  const clip = voice?.clips[0];
  const add = (made: VoiceClip | null) => made && voice?.onClips((all) => [made, ...all]);
  const recorder = useVoiceRecorder({ onLeft: add });
  const firstPress = useFirstPress();
  const firstThrow = useFirstPress(); // behind one recording may stand another that was not sent
  const button = useRef<HTMLButtonElement>(null);
  const isRecording = recorder.state === 'recording';
  const isEmpty = field.text.trim() === '' && !hasFiles;

  const send = () => {
    if (!isEmpty && !isSending) field.onSend();
  };
  const sendClip = async (made: VoiceClip) => {
    voice?.onClips((all) => all.filter((one) => one !== made));
    if (!(await voice?.onSend(made))) voice?.onClips((all) => [...all, made]);
  };
  const throwAway = () => {
    if (isRecording) recorder.cancel();
    else voice?.onClips((all) => all.slice(1));
    button.current?.focus(); // the pressed one goes
  };

  function action(): ComposerButtonProps & { onClick: () => unknown } {
    if (isRecording) {
      const stop = async () => add(await recorder.stop());
      return { does: 'stop', 'aria-label': tx('Kaydı bitir'), onClick: stop };
    }
    if (clip) return { does: 'send', onClick: () => sendClip(clip) };
    if (onStop) return { does: 'stop', onClick: onStop };
    if (!voice || !isEmpty || isSending) {
      const keepKeyboard = (event: MouseEvent) => event.preventDefault(); // it goes when the field loses the focus
      const isIdle = isEmpty && !isSending;
      return { does: 'send', disabled: isIdle, busy: isSending, onMouseDown: keepKeyboard, onClick: send };
    }
    const start = () => recorder.start().catch(voice.onRefused);
    return { does: 'record', busy: recorder.state === 'starting', onClick: start };
  }
  // One button for everything, so that the keyboard keeps its place from the microphone to the sending.
  const { onClick, ...does } = action();
  const act = <ComposerButton ref={button} look={look} {...does} onClick={firstPress(onClick)} />;
  const isInside = look === 'assistant';
  return (
    <div className="space-y-2">
      {above}
      <div className="flex items-end gap-2">
        {isRecording || clip ? (
          <Pressable
            aria-label={tx('Kaydı sil')}
            onClick={firstThrow(throwAway)}
            className={`press grid shrink-0 place-items-center rounded-full bg-card text-red-700 shadow-card hover:bg-danger-soft dark:text-red-400 ${COMPOSER_LOOKS[look].button}`}
          >
            <Trash2 aria-hidden className="size-5" />
          </Pressable>
        ) : (
          before
        )}
        {isRecording ? (
          <RecordingBox look={look} seconds={recorder.seconds} />
        ) : clip ? (
          <ClipBox look={look} clip={clip} />
        ) : (
          <ComposerField
            {...field}
            look={look}
            onSend={send}
            trail={
              <>
                {field.trail}
                {isInside && act}
              </>
            }
          />
        )}
        {!isInside && act}
      </div>
    </div>
  );
}
