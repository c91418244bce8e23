/*
 * Lists the account's first papers that have ended or soon will, and links the whole card to the
 * document tracker. `getDocumentWarnings` decides what belongs here and in which order; the card
 * only cuts the list and counts the rest. Without warnings it renders nothing.
 */
import { ShieldAlert } from 'lucide-react';
import { useMemo } from 'react';
import { Card } from '@/components/ui/Card';
import { IconTile } from '@/components/ui/IconTile';
import type { Profile } from '@/services/account/accountDocument';
import { type DocumentWarning, getDocumentWarnings } from '@/utils/documents/documentWarnings';

/**
 * How many warnings get a row; the others are only counted.
 */
const LISTED = 2;

export type ExpiryCardProps = { account: Profile };

/** Papers that have ended or soon will, if there are any; leads to all of them. */
export default function ExpiryCard({ account }: ExpiryCardProps) {
  // The hook has to stand before the early return, since React needs the same hooks in each
  // render. It works the warnings out again when `account` is another object.
  const warnings = useMemo(() => getDocumentWarnings(account), [account]);
  if (warnings.length === 0) return null;
  // Five warnings give two rows and "+ 3"; a single one gives -1, so the line below is drawn only
  // above 0.
  const rest = warnings.length - LISTED;
  const title = 'Belgelerinizin Geçerlilik Süresi';
  return (
    <Card size="lg" href="/(app)/document-tracker" label={title} className="flex flex-col">
      <div className="flex gap-3.5">
        <IconTile icon={ShieldAlert} tone="danger" round />
        <div>
          <h2 className="font-bold text-body tracking-[-.2px]">{title}</h2>
          <p className="mt-0.5 text-ink-sub text-sm">
            {warnings.length} belgenizin süresi doldu veya dolmak üzere.
          </p>
        </div>
      </div>
      <ul className="mt-4 divide-y divide-line border-line border-t text-sm">
        {warnings.slice(0, LISTED).map((warning) => (
          <WarningRow key={warning.id} {...warning} />
        ))}
      </ul>
      {rest > 0 && (
        <p className="mt-auto border-line border-t pt-3 font-medium text-ink-sub text-section">
          + {rest} Belge Daha • Detayları Gör
        </p>
      )}
    </Card>
  );
}

function WarningRow({ title, status, daysRemaining }: DocumentWarning) {
  // A status other than "expired" gets the orange look and the days left. The words tell the two
  // apart as well, so the colour does not carry the meaning alone.
  const isExpired = status === 'expired';
  return (
    <li className="flex items-center gap-2 py-2.5">
      <i
        aria-hidden
        className={`size-2 shrink-0 rounded-full ${isExpired ? 'bg-red-500' : 'bg-orange-500'}`}
      />
      <span className="min-w-0 truncate font-medium tracking-[-.1px]">{title}</span>
      <b
        className={`ml-auto shrink-0 font-semibold ${isExpired ? 'text-red-600 dark:text-red-400' : 'text-orange-700 dark:text-orange-400'}`}
      >
        {isExpired ? 'Süresi Doldu' : `${daysRemaining} gün kaldı`}
      </b>
    </li>
  );
}
