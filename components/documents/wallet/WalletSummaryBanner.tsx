/*
 * Sums up the wallet in a short list of counts. countWallet supplies a number for each kind, LINES
 * gives the reported kinds their wording and icon, and VALIDITY_LOOKS adds the colours that the
 * cards use too. Kinds with nothing to count are left out.
 */
import { Bell, CalendarDays, TriangleAlert } from 'lucide-react';
import { Card } from '@/components/ui/Card';
import type { Icon } from '@/components/ui/theme/tones';
import type { DocumentEntries } from '@/utils/documents/documentEntry';
import type { RegistryRecord } from '@/utils/documents/registryExpiryFor';
import type { Validity } from '@/utils/documents/validity';
import { countWallet } from '@/utils/documents/walletCard';
import { VALIDITY_LOOKS } from '../validityLooks';

type Line = { period: Validity | 'missing'; text: string; icon: Icon };

/**
 * Shown in this order, from missing and expired down to the longest time left. valid and no_date
 * have no line, so papers of these kinds are not mentioned.
 */
const LINES: readonly Line[] = [
  { period: 'missing', text: 'belge henüz yüklenmedi', icon: Bell },
  { period: 'expired', text: 'belgenin süresi doldu — acil yenileme gerekli!', icon: TriangleAlert },
  { period: 'expiring_3m', text: 'belge 3 ay içinde bitiyor', icon: TriangleAlert },
  { period: 'expiring_6m', text: 'belge 6 ay içinde bitiyor', icon: TriangleAlert },
  { period: 'expiring_9m', text: 'belge 9 ay içinde bitiyor', icon: CalendarDays },
];

type WalletSummaryBannerProps = { documents?: DocumentEntries | null; registry?: RegistryRecord | null };

/** What is missing and what runs out, in as many lines as there are kinds. */
export function WalletSummaryBanner({ documents, registry }: WalletSummaryBannerProps) {
  const counts = countWallet(documents, registry);
  // A count of 0 is falsy: with 2 missing, 0 expired and 1 expiring_3m, two lines remain.
  const lines = LINES.filter(({ period }) => counts[period]);
  // Without this an empty card would be drawn when there is nothing to report.
  if (lines.length === 0) return null;
  return (
    <Card as="section" padding="tight">
      <ul className="grid gap-1 md:max-lg:grid-cols-2">
        {lines.map(({ period, text, icon: Glyph }) => (
          <li key={period} className="flex min-h-9 items-center gap-3 text-sm">
            <span
              className={`grid size-8 shrink-0 place-items-center rounded-lg ${VALIDITY_LOOKS[period].icon}`}
            >
              <Glyph aria-hidden className="size-4" />
            </span>
            <span>
              <b className="tabular-nums">{counts[period]}</b> {text}
            </span>
          </li>
        ))}
      </ul>
    </Card>
  );
}
