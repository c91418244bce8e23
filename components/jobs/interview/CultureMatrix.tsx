/*
 * Lists those working conditions of a ship for which the company's matrix has an entry, each with
 * a yes or no badge. The order and the wording come from the fixed table, the values from the
 * matrix. The company sees the bare list; the seafarer also gets an introduction and, while the
 * interview is current, a closing line.
 */
import { Badge } from '@/components/ui/Badge';
import { Card } from '@/components/ui/Card';
import { tx, txk } from '@/i18n/tx';
import type { CulturalMatrix } from '@/services/applications/application';

/**
 * Key in the matrix, label, description. The constant type keeps the keys literal, so that they
 * can index the matrix; the texts are translated when drawn.
 */
const CONDITIONS = [
  ['dryShip', txk('Alkolsüz (Dry) Gemi'), txk('Gemide alkol yasak')],
  ['mixedCrew', txk('Karma Milliyet Yapısı'), txk('Farklı uluslardan personel')],
  ['longContract', txk('Uzun Kontrat (+6 ay)'), txk('Uzun süreli sözleşme esnekliği')],
  ['nightShift', txk('Gece Vardiyası'), txk('Sürekli gece vardiyası vardır')],
  ['remoteRoutes', txk('Uzak Rotalar'), txk('Limana nadiren uğranır (açık deniz)')],
] as const;

type CultureMatrixProps = {
  matrix: CulturalMatrix;
  /** The company reads along: what speaks to the seafarer is left out. */
  isReview: boolean;
  /** The interview is what the application stands at. */
  isCurrent: boolean;
};

/** The ship's working conditions, as the company has marked them. */
export function CultureMatrix({ matrix, isReview, isCurrent }: CultureMatrixProps) {
  // An entry that is false is still listed, as "Yok"; only a key that is absent drops its row. A
  // matrix of { dryShip: true, nightShift: false } gives two rows.
  return (
    <Card>
      <h2 className="text-h4">{tx('Kültürel Uyum Matrisi')}</h2>
      {!isReview && (
        <p className="mt-1 text-ink-sub text-sm">
          {tx('Bu geminin çalışma koşullarına uygunluğunuz kontrol edildi:')}
        </p>
      )}
      <ul className="mt-4 space-y-3">
        {CONDITIONS.filter(([key]) => key in matrix).map(([key, label, description]) => (
          <li key={key} className="flex items-center gap-3">
            <div className="min-w-0 flex-1">
              <p className="font-semibold text-sm">{tx(label)}</p>
              <p className="text-caption text-ink-sub">{tx(description)}</p>
            </div>
            <Badge tone={matrix[key] ? 'ok' : 'neutral'}>{tx(matrix[key] ? '✅ Evet' : '⬜ Yok')}</Badge>
          </li>
        ))}
      </ul>
      {!isReview && isCurrent && (
        <p className="mt-4 rounded-xl bg-ok-soft px-3.5 py-2.5 font-semibold text-ok text-section">
          {tx('🟢 Matris Eşleşmesi Sağlandı — Görüşme Aşamasındasınız')}
        </p>
      )}
    </Card>
  );
}
