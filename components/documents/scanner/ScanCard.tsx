/*
 * Shows a finished scan and asks whether to accept, repeat or drop it. The result becomes rows of
 * label and value that depend on the mode, and rows without a value fall away. An error changes
 * icon and colours and takes the place of the rows, but the three buttons stay, so a failed
 * reading can be confirmed too.
 */
import { CircleAlert, CircleCheck } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import type { Scan } from '@/services/documents/readPassport';
import type { ScanResult } from '@/utils/documents/scanResult';

const LONGEST_TEXT = 100;

/**
 * A text of 150 characters becomes its first 100 and three dots; one of exactly 100 stays whole.
 */
const beginningOf = (text = '') => (text.length > LONGEST_TEXT ? `${text.slice(0, LONGEST_TEXT)}...` : text);

/**
 * The optional third item is a CSS class for the value.
 */
type Row = [label: string, value: string | undefined, colour?: string];

function rowsOf({ mode, tcNo, fullName, ...result }: ScanResult): Row[] {
  if (mode === 'photo')
    return [
      ['Ad Soyad', fullName],
      ['Pasaport No', result.documentNumber],
      ['Geçerlilik Bitiş', result.expiryDate, 'text-ok'],
      ['Veriliş Tarihi', result.issueDate],
    ];
  // A code that gave neither number nor name is shown by its raw text. The dash stands in for an
  // empty one, which would otherwise be filtered out and leave the card without rows.
  if (!tcNo && !fullName) return [['QR İçeriği (Ham)', beginningOf(result.rawValue) || '—']];
  return [
    ['TC Kimlik No', tcNo],
    ['Ad Soyad', fullName],
  ];
}

function headingOf({ result, error }: Scan) {
  // Decided before the error is looked at, so a QR scan has this heading in either case.
  if (result.mode === 'qr') return 'QR Kodu Okundu';
  return error ? 'Analiz Tamamlanamadı' : 'MRZ Tespit Edildi';
}

type ScanCardProps = { scan: Scan; onConfirm: () => void; onAgain: () => void; onCancel: () => void };

/** What was read, for the holder to confirm. */
export function ScanCard({ scan, onConfirm, onAgain, onCancel }: ScanCardProps) {
  const { result, error } = scan;
  const rows = rowsOf(result).filter(([, value]) => value);
  // `as const` keeps each triple a tuple; as a plain array its items would share one mixed type,
  // and `Icon` could not be rendered as a component.
  const [Icon, frame, colour] = error
    ? ([CircleAlert, 'border-red-500', 'text-danger'] as const)
    : ([CircleCheck, 'border-emerald-500', 'text-ok'] as const);
  return (
    <div className="mx-auto flex min-h-full w-full max-w-[440px] flex-col justify-center p-5">
      <section role="status" className={`rounded-card border-2 bg-card p-6 text-ink ${frame}`}>
        <Icon aria-hidden strokeWidth={1.75} className={`mx-auto size-14 ${colour}`} />
        <h2 className="mt-3 text-center text-h3">{headingOf(scan)}</h2>
        {error && <p className="mt-3 text-pretty text-center text-danger">{error}</p>}
        {!error && rows.length > 0 && (
          <dl className="mt-5 divide-y divide-line border-line border-t">
            {rows.map(([label, value, colour = '']) => (
              <div key={label} className="py-3 last:pb-0">
                <dt className="text-caption text-ink-sub">{label}</dt>
                <dd className={`mt-0.5 break-words font-semibold text-body tabular-nums ${colour}`}>
                  {value}
                </dd>
              </div>
            ))}
          </dl>
        )}
      </section>
      <p className="mt-4 text-center text-ink-sub text-sm">Bilgiler profil bilgilerinizle eşleştirilecek.</p>
      <div className="mt-6 flex flex-col gap-3">
        <Button size="lg" onClick={onConfirm}>
          Onayla ve Devam Et
        </Button>
        <Button size="lg" tone="plain" onClick={onAgain}>
          Yeniden Tara
        </Button>
        <Button size="lg" tone="quiet" onClick={onCancel}>
          İptal
        </Button>
      </div>
    </div>
  );
}
