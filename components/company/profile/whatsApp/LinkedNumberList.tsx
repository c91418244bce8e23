/*
 * Lists the linked phones, each with a button that removes it. It keeps no state: the list, the
 * phone being removed and the action itself come from `useLinkedNumbers`, and `LoadState` is given
 * what to show for a failed read, a wait and an empty list.
 */
import { Trash2 } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Spinner } from '@/components/ui/Spinner';
import { dateInFigures } from '@/i18n/tarihMetni';
import { tx } from '@/i18n/tx';
import type { useLinkedNumbers } from './useLinkedNumbers';

/**
 * Derived from what the hook returns, so a change there surfaces here as a type error, and the
 * card can spread the hook's whole result into the list.
 */
type LinkedNumberListProps = Pick<ReturnType<typeof useLinkedNumbers>, 'links' | 'leaving' | 'unlink'>;

/**
 * The phone number serves as key and as identity: `leaving` is compared with it, so only the
 * button of the phone being removed turns busy and the others can still be pressed. A link without
 * a stored time is shown without its date line.
 */
export const LinkedNumberList = ({ links, leaving, unlink }: LinkedNumberListProps) => (
  <>
    <h3 className="mt-4 mb-1 text-section">{tx('Bağlı Numaralar')}</h3>
    <LoadState
      list={links}
      failure={tx('Bağlı numaralar okunamadı.')}
      skeleton={<Spinner className="my-2 size-4" />}
      empty={<p className="py-2 text-ink-sub text-sm">{tx('Henüz bağlı numara yok.')}</p>}
    >
      <ul className="divide-y divide-line">
        {links.items.map(({ phone, linkedAtMs }) => (
          <li key={phone} className="flex items-center gap-3 py-2">
            <p className="wrap-anywhere min-w-0 flex-1 font-semibold text-sm tabular-nums">
              {phone}
              {linkedAtMs && (
                <span className="block font-normal text-caption text-ink-sub">
                  {tx('{v1} tarihinde bağlandı', {
                    v1: dateInFigures(new Date(linkedAtMs)),
                  })}
                </span>
              )}
            </p>
            <Button
              size="sm"
              tone="quiet"
              icon={Trash2}
              busy={leaving === phone}
              disabled={leaving === phone}
              aria-label={`${tx('Kaldır')}: ${phone}`}
              onClick={() => unlink(phone)}
              className="text-danger!"
            >
              {tx('Kaldır')}
            </Button>
          </li>
        ))}
      </ul>
    </LoadState>
  </>
);
