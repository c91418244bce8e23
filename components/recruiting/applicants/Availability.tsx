/*
 * Shows whether a person is free to join, from a flag that may be unset, either as a dot with
 * wording from the caller or as a badge with fixed texts.
 */
import { Badge } from '@/components/ui/Badge';
import { tx } from '@/i18n/tx';
import type { AccountDocument } from '@/services/account/accountDocument';

/**
 * `ready` is the text for true, `aboard` the one for false.
 */
type AvailabilityProps = { account: AccountDocument; ready: string; aboard: string };

/** Whether somebody could come on board. Who never said shows nothing. */
export function Availability({ account, ready, aboard }: AvailabilityProps) {
  const { availableForWork } = account;
  // Tests the type rather than the truth of the value, because false is an answer too and gets the
  // grey dot.
  if (typeof availableForWork !== 'boolean') return null;
  return (
    <span className="flex shrink-0 items-center gap-1.5">
      <i className={`size-1.5 shrink-0 rounded-full ${availableForWork ? 'bg-ok' : 'bg-ink-muted'}`} />
      {availableForWork ? ready : aboard}
    </span>
  );
}

/** The same where it stands by itself. */
export const AvailabilityBadge = ({ isReady }: { isReady: boolean | null | undefined }) =>
  typeof isReady === 'boolean' && (
    <Badge tone={isReady ? 'ok' : 'neutral'} dot>
      {isReady ? tx('Katılmaya Hazır') : tx('Şu An Gemide')}
    </Badge>
  );
