import { type ReactNode, useState } from 'react';
import { useVoiceRecorder, type VoiceClip } from '../voice/useVoiceRecorder';
import { ClipRow } from './ClipRow';
import { ComposerButton } from './ComposerButton';
import { ComposerField, type ComposerFieldProps } from './ComposerField';
import { RecordingRow } from './RecordingRow';

type ComposerProps = ComposerFieldProps & {
  /** Over the row: the message that is answered, files, a menu. */
  above?: ReactNode;
  /** Left of the field. */
  before?: ReactNode;
  /** Voice messages; without it there is no microphone. */
  voice?: {
    onSend: (clip: VoiceClip) => void;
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
  const recorder = useVoiceRecorder();
  const [clip, setClip] = useState<VoiceClip | null>(null);
  const isEmpty = field.text.trim() === '' && !hasFiles;
  const send = () => {
    if (!isEmpty && !isSending) field.onSend();
  };

  function row() {
    if (voice && recorder.state === 'recording') {
      const stop = async () => setClip(await recorder.stop());
      return <RecordingRow look={look} seconds={recorder.seconds} onCancel={recorder.cancel} onStop={stop} />;
    }
    if (voice && clip) {
      const sendClip = () => {
        setClip(null);
        voice.onSend(clip);
      };
      return <ClipRow look={look} clip={clip} onDelete={() => setClip(null)} onSend={sendClip} />;
    }
    const button = onStop ? (
      <ComposerButton does="stop" look={look} onClick={onStop} />
    ) : voice && isEmpty && !isSending ? (
      <ComposerButton
        does="record"
        look={look}
        busy={recorder.state === 'starting'}
        onClick={() => recorder.start().catch(voice.onRefused)}
      />
    ) : (
      <ComposerButton does="send" look={look} disabled={isEmpty} busy={isSending} onClick={send} />
    );
    const isInside = look === 'assistant';
    return (
      <>
        {before}
        <ComposerField
          {...field}
          look={look}
          onSend={send}
          trail={
            <>
              {field.trail}
              {isInside && button}
            </>
          }
        />
        {!isInside && button}
      </>
    );
  }
  return (
    <div className="space-y-2">
      {above}
      <div className="flex items-end gap-2">{row()}</div>
    </div>
  );
}
