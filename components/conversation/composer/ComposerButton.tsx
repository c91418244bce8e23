import { ArrowUp, Mic, SendHorizontal, Square } from 'lucide-react';
import { Pressable, type PressableProps } from '@/components/ui/Pressable';
import { Spinner } from '@/components/ui/Spinner';
import { tx, txk } from '@/i18n/tx';
import { COMPOSER_LOOKS, type ComposerLook } from './looks';

export type ComposerButtonProps = Omit<PressableProps, 'children'> & {
  does: 'send' | 'record' | 'stop';
  look?: ComposerLook;
};

const LABELS = { send: txk('Gönder'), record: txk('Ses kaydet'), stop: txk('Durdur') };
const ICON = 'absolute size-5 transition duration-150 ease-in-out';
/** The microphone leaves in the first half of the change, the arrow comes in its last part. */
const AWAY = { record: '-rotate-80 scale-60 opacity-0 duration-75', send: 'rotate-80 scale-60 opacity-0' };

/** The one round button of a composer. */
export function ComposerButton({
  does,
  look = 'floating',
  busy,
  disabled,
  className = '',
  ...rest
}: ComposerButtonProps) {
  const color =
    does === 'stop'
      ? 'bg-red-600 text-white hover:bg-red-700'
      : disabled
        ? 'bg-surface-hover text-ink-muted'
        : look === 'command'
          ? 'bg-accent text-white hover:bg-accent-hover dark:text-neutral-950'
          : 'bg-blue-600 text-white hover:bg-blue-700';
  const Send = look === 'assistant' || look === 'command' ? ArrowUp : SendHorizontal;
  return (
    <Pressable
      aria-label={tx(LABELS[does])}
      busy={busy}
      disabled={disabled}
      className={`touch press relative grid shrink-0 place-items-center rounded-full ${does === 'send' ? 'active:scale-[.84]' : ''} ${COMPOSER_LOOKS[look].button} ${color} ${className}`}
      {...rest}
    >
      {busy ? (
        <Spinner />
      ) : does === 'stop' ? (
        <Square aria-hidden className="size-4 fill-current" />
      ) : (
        <>
          <Mic aria-hidden className={`${ICON} ${does === 'record' ? '' : AWAY.record}`} />
          <Send aria-hidden className={`${ICON} ${does === 'send' ? 'delay-60' : AWAY.send}`} />
        </>
      )}
    </Pressable>
  );
}
