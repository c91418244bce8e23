/*
 * Holds the draft of a command and lets it be typed, dictated or filled in from elsewhere before
 * it is sent to the assistant. The draft lives here and not in the field, so it outlasts the swap
 * between the text field and the voice line. Dictated words are joined to the draft, while a
 * command coming through writeCommand replaces it. Nothing leaves before submit hands the draft to
 * send. A single button sends, records or stops, chosen on each render from the voice state and
 * the draft.
 */
import { Users } from 'lucide-react';
import { memo, useEffect, useRef, useState } from 'react';
import { ComposerButton, type ComposerButtonProps } from '@/components/conversation/composer/ComposerButton';
import { ComposerField } from '@/components/conversation/composer/ComposerField';
import { PageTour } from '@/components/core/pageTours/PageTour';
import { useIsPermitted } from '@/components/core/useIsPermitted';
import { useKeyboardHeight } from '@/components/core/useKeyboardHeight';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';
import { ConversationActions } from './ConversationActions';
import { COLUMN } from './column';
import type { StaffAssistant } from './useStaffAssistant';
import { useTypedPlaceholder } from './useTypedPlaceholder';
import { useVoiceCommand } from './useVoiceCommand';
import { VoiceLine } from './VoiceLine';

type CommandComposerProps = {
  assistant: StaffAssistant;
  /** More than the first message has been said. */
  isBegun: boolean;
  /** Shows the newest messages. */
  onWriting: () => void;
};

/** The on-screen keyboard has come by then. */
const KEYBOARD_MS = 350;

/** What is said goes softly out of view. */
const FADE =
  'before:pointer-events-none before:absolute before:inset-x-0 before:bottom-full before:h-4 before:bg-linear-to-t before:from-canvas before:to-transparent';

/** Where a command is typed or spoken, and the way to other conversations. */
export const CommandComposer = memo(({ assistant, isBegun, onWriting }: CommandComposerProps) => {
  const seesCrew = useIsPermitted('crew');
  const { talk, isWaiting, send, writeCommand } = assistant;
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const field = useRef<HTMLTextAreaElement>(null);
  const keyboard = useKeyboardHeight();
  const placeholder = useTypedPlaceholder(tx("Keldo AI'ye komut ver..."));
  // Takes a function of the current draft, so that words arriving late join what is written by
  // then, not what was there when recording began. While the voice line stands in for the field
  // there may be no textarea to focus, hence the optional call; the text is kept all the same.
  const write = (change: (written: string) => string) => {
    setText(change);
    field.current?.focus();
  };
  // A draft of 'iki ' and the spoken word 'gemi' become 'iki gemi'; a blank draft is simply
  // replaced, so no leading space is left.
  const voice = useVoiceCommand(talk, (spoken) =>
    write((written) => (written.trim() ? `${written.trim()} ${spoken}` : spoken)),
  );
  // Runs after each render, having no dependency list, and puts this composer's writer into the
  // shared holder that assistant.suggest calls. Without it a suggested command would go nowhere.
  useEffect(() => {
    writeCommand.current = (command) => write(() => command);
  });

  // The field calls this too, so the disabled state of the button is not enough. Since send does
  // nothing while an answer is awaited, clearing the draft without this check would lose it.
  const submit = () => {
    if (isWaiting || !text.trim()) return;
    setText('');
    send(text);
  };
  // The placeholder goes at once, but the scroll to the newest message waits for the keyboard,
  // which changes the room there is to scroll in.
  const focus = () => {
    setFocused(true);
    setTimeout(onWriting, KEYBOARD_MS);
  };

  const isRecording = voice.state === 'recording';
  // The order matters: recording comes first, so that a draft already in the field cannot hide the
  // stop button. After that any text that is not blank offers sending, and only a blank draft
  // offers recording.
  function action(): ComposerButtonProps {
    if (isRecording)
      return { does: 'stop', 'aria-label': tx('Kaydı bitir ve metne çevir'), onClick: voice.finish };
    if (text.trim())
      return {
        does: 'send',
        disabled: isWaiting,
        onMouseDown: (event) => event.preventDefault(), // else the keyboard would go
        onClick: submit,
      };
    return {
      does: 'record',
      'aria-label': tx('Sesli komut ver'),
      disabled: isWaiting || voice.isTranscribing,
      busy: voice.state === 'starting',
      onClick: voice.start,
    };
  }
  const act = (
    <PageTour id="index">
      <ComposerButton look="command" {...action()} />
    </PageTour>
  );
  // React's focus events bubble, so focusing the crew link also reaches the wrapper; comparing the
  // target with the textarea keeps that from counting as writing. A keyboard height of 300 gives a
  // bottom padding of 310 pixels, and 0 falls back to the CSS variable.
  return (
    <footer
      className={`${COLUMN} relative z-10 shrink-0 transition-[opacity,translate] duration-400 ease-out starting:translate-y-10 starting:opacity-0 ${isBegun ? FADE : ''}`}
      // Without the keyboard the raised button of the tab bar has to find its room.
      style={{ paddingBottom: keyboard ? keyboard + 10 : 'var(--above-bar, 16px)' }}
    >
      <ConversationActions assistant={assistant} isBegun={isBegun} />
      {isRecording || voice.isTranscribing ? (
        <VoiceLine seconds={isRecording ? voice.seconds : null} onCancel={voice.cancel}>
          {act}
        </VoiceLine>
      ) : (
        // biome-ignore lint/a11y/noStaticElementInteractions: it only hears of its field's focus
        <div
          className="flex"
          onFocus={(event) => (event.target as Element) === field.current && focus()}
          onBlur={() => setFocused(false)}
        >
          <ComposerField
            ref={field}
            look="command"
            label={tx("Keldo AI'ye komut ver...")}
            placeholder={isFocused ? '' : placeholder}
            text={text}
            onText={setText}
            onSend={submit}
            lead={
              seesCrew ? (
                <IconButton
                  icon={Users}
                  label={tx('Personel')}
                  round
                  className="m-2 mr-0 lg:my-2.5"
                  href="/(company)/crew"
                />
              ) : (
                <span className="w-3" />
              )
            }
            trail={act}
          />
        </div>
      )}
      <p className="mx-auto mt-2 min-h-8 text-balance text-[11px]/4 text-ink-sub max-md:pr-16 max-md:pl-5 md:text-center lg:min-h-0 lg:text-[12px]/4">
        {tx(
          'Keldo AI saniyeler içinde kararlar verebilir, lütfen oluşturulan kritik eylemleri doğrulayınız.',
        )}
      </p>
    </footer>
  );
});
