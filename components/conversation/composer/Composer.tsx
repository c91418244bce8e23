import { Trash2 } from 'lucide-react';
import { type MouseEvent, type ReactNode, useRef } from 'react';
import { Pressable } from '@/components/ui/Pressable';
import { useFirstPress } from '@/components/ui/useFirstPress';
import { tx } from '@/i18n/tx';
import { ComposerButton, type ComposerButtonProps } from './ComposerButton';
import { ComposerField, type ComposerFieldProps } from './ComposerField';
import { COMPOSER_LOOKS } from './looks';

type Action = ComposerButtonProps & { onClick: () => unknown };

export type ComposerProps = ComposerFieldProps & {
  /** Over the row: the message that is answered, files, a menu. */
  above?: ReactNode;
  /** Left of the field. */
  before?: ReactNode;
  /** Given by a VoiceComposer; without it there is no microphone. */
  spoken?: {
    /** In the field's place: the running recording, or one that is not sent yet. */
    box?: ReactNode;
    onThrowAway: () => void;
    /** What the button does with it, or while nothing is written. */
    action: Action;
  };
  /** Something to send besides the text. */
  hasFiles?: boolean;
  isSending?: boolean;
  /** An answer is being made: the button stops it, Enter still sends. */
  onStop?: () => void;
};

/** Where a message is made. */
export function Composer({
  look = 'floating',
  above,
  before,
  spoken,
  hasFiles,
  isSending,
  onStop,
  ...field
}: ComposerProps) {
  const firstPress = useFirstPress();
  const firstThrow = useFirstPress(); // behind one recording may stand another that was not sent
  const button = useRef<HTMLButtonElement>(null);
  const isEmpty = field.text.trim() === '' && !hasFiles;

  const send = () => {
    if (!isEmpty && !isSending) field.onSend();
  };
  const throwAway = () => {
    spoken?.onThrowAway();
    button.current?.focus(); // the pressed one goes
  };

  function action(): Action {
    if (spoken?.box) return spoken.action;
    if (onStop) return { does: 'stop', onClick: onStop };
    if (spoken && isEmpty && !isSending) return spoken.action;
    const keepKeyboard = (event: MouseEvent) => event.preventDefault(); // it goes when the field loses the focus
    const isIdle = isEmpty && !isSending;
    return { does: 'send', disabled: isIdle, busy: isSending, onMouseDown: keepKeyboard, onClick: send };
  }
  // One button for everything, so that the keyboard keeps its place from the microphone to the sending.
  const { onClick, ...does } = action();
  const act = <ComposerButton ref={button} look={look} {...does} onClick={firstPress(onClick)} />;
  const isInside = look === 'assistant';
  return (
    <div className="space-y-2">
      {above}
      <div className="flex items-end gap-2">
        {spoken?.box ? (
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
        {spoken?.box ?? (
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
