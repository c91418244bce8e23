import { ListChecks } from 'lucide-react';
import { useCompanyCrew } from '@/components/core/CompanyDataProvider';
import { Button } from '@/components/ui/Button';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { LongList } from '@/components/ui/lists/LongList';
import { Notice } from '@/components/ui/Notice';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { memberInRegister } from '@/services/crew/import/registerMatch';
import {
  approveAll,
  changeRow,
  isAccepted,
  missingOf,
  type ReviewRow,
} from '@/services/crew/import/reviewRow';
import { MatchedCard } from './MatchedCard';
import { NewCard } from './NewCard';

type ImportReviewProps = OverlayProps & {
  rows: readonly ReviewRow[];
  onChange: (rows: ReviewRow[]) => void;
  onSave: () => void;
};

/** Who has an account already, who gets one, and who is left out. */
export function ImportReview({ rows, onChange, onSave, ...overlay }: ImportReviewProps) {
  const { items: crew } = useCompanyCrew();
  const placed = rows.map((row, at) => ({ row, at }));
  const matched = placed.filter(({ row }) => row.matchStatus === 'matched');
  const fresh = placed.filter(({ row }) => row.matchStatus === 'new');
  const invalid = rows.filter(({ matchStatus }) => matchStatus === 'invalid');
  const cardOf = ({ row, at }: (typeof placed)[number]) => ({
    row,
    isInRegister: Boolean(memberInRegister(row.excelData, crew, accountOf(row))),
    onChange: (part: Partial<ReviewRow>) => onChange(changeRow(rows, at, part)),
  });
  return (
    <FormSheet
      {...overlay}
      width={760}
      title={tx('Personel Eşleştirme')}
      detail={tx('{listeSayisi} kişi inceleniyor', { listeSayisi: rows.length - invalid.length })}
      cancelText={tx('Geri')}
      submitText={tx('Kaydet ({listeSayisi})', { listeSayisi: rows.filter(isAccepted).length })}
      onSubmit={(event) => {
        event.preventDefault();
        onSave();
      }}
    >
      <Button tone="soft" icon={ListChecks} className="w-full" onClick={() => onChange(approveAll(rows))}>
        {tx('Tümünü Onayla')}
      </Button>
      {matched.length > 0 && (
        <>
          <h3 className={HEADING}>
            {tx('🔗 Mevcut Keldo Hesabı Bulundu ({listeSayisi} kişi)', { listeSayisi: matched.length })}
          </h3>
          <LongList as="ul" item="li" items={matched} height={150}>
            {(place) => <MatchedCard key={place.at} {...cardOf(place)} />}
          </LongList>
        </>
      )}
      {fresh.length > 0 && (
        <>
          <h3 className={HEADING}>
            {tx('🆕 Yeni Keldo Hesabı Oluşturulacak ({listeSayisi} kişi)', { listeSayisi: fresh.length })}
          </h3>
          <LongList as="ul" item="li" items={fresh} height={170}>
            {(place) => <NewCard key={place.at} {...cardOf(place)} />}
          </LongList>
        </>
      )}
      {invalid.length > 0 && (
        <Notice tone="danger" className="mt-4">
          <span className="font-medium text-danger">
            {tx('✕ {listeSayisi} geçersiz satır atlanacak (Ad, Rütbe, Telefon veya E-posta eksik)', {
              listeSayisi: invalid.length,
            })}
          </span>
          <ul className="mt-1.5 space-y-0.5">
            {invalid.map(({ excelData }, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list, in which names repeat
              <li key={at} className="wrap-anywhere">
                {excelData.name}:{' '}
                {missingOf(excelData)
                  .map((label) => tx(label))
                  .join(', ')}
              </li>
            ))}
          </ul>
        </Notice>
      )}
    </FormSheet>
  );
}

/** The one that is the person's, by what is known until now. */
const accountOf = ({ matchedUser, decision, isCertain }: ReviewRow) =>
  decision === 'approved_match' || (decision === null && isCertain) ? matchedUser?.uid : undefined;

const HEADING = 'mt-6 mb-3 font-bold text-[15px]/5';
