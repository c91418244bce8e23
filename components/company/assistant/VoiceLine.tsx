import { Trash2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { COMPOSER_LOOKS } from '@/components/conversation/composer/looks';
import { IconButton } from '@/components/ui/IconButton';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import { playTime } from '@/utils/text/playTime';

type VoiceLineProps = {
  /** Recorded so far; null once the recording becomes text. */
  seconds: number | null;
  onCancel: () => void;
  /** The button at the end. */
  children: ReactNode;
};

/** In the field's place while a command is spoken: as high as that, so that nothing jumps. */
export const VoiceLine = ({ seconds, onCancel, children }: VoiceLineProps) => (
  <div className={`flex items-center ${COMPOSER_LOOKS.command.box}`}>
    {seconds !== null && (
      <IconButton
        icon={Trash2}
        label={tx('Ses kaydını iptal et')}
        tone="danger"
        round
        className="ml-2"
        onClick={onCancel}
      />
    )}
    <p role="status" className="flex min-w-0 flex-1 items-center gap-2.5 px-4 text-body tabular-nums">
      {seconds === null ? (
        <Spinner className="size-4" />
      ) : (
        <i className="size-2.5 shrink-0 animate-pulse rounded-full bg-red-600" />
      )}
      {seconds === null ? tx('Metne çevriliyor...') : tx('Kaydediliyor {sure}', { sure: playTime(seconds) })}
    </p>
    {children}
  </div>
);
