import { FileSpreadsheet, Pencil } from 'lucide-react';
import { useMemo } from 'react';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { Avatar } from '@/components/ui/Avatar';
import { Badge } from '@/components/ui/Badge';
import { EmptyState } from '@/components/ui/EmptyState';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { IconButton } from '@/components/ui/IconButton';
import { LongList } from '@/components/ui/lists/LongList';
import { RenewalFailed } from '@/components/ui/lists/RenewalFailed';
import { Notice } from '@/components/ui/Notice';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { tx } from '@/i18n/tx';
import { missingOf } from '@/services/crew/import/reviewRow';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { shipKey, unknownShips } from '@/utils/crew/import/sheetShips';
import { isRank } from '@/utils/ranks/ranks';

type ImportPreviewProps = OverlayProps & {
  people: readonly CrewFields[];
  /** Headers of columns that nobody reads. */
  unread: readonly string[];
  /** Somebody in it was corrected by hand. */
  isCorrected: boolean;
  /** Of the person at this place. */
  onEdit: (at: number) => void;
  onContinue: () => void;
};

/** What was read from the spreadsheet, to be corrected before anything happens with it. */
export function ImportPreview({
  people,
  unread,
  isCorrected,
  onEdit,
  onContinue,
  ...overlay
}: ImportPreviewProps) {
  // Before both are there, every ship and every person would pass for a new one.
  const lists = [useCompanyShips(), useCompanyCrew()] as const;
  const missing = lists.find(({ status }) => status !== 'ready');
  const ships = missing ? undefined : lists[0].items;
  const unknown = useMemo(() => new Set(ships && unknownShips(people, ships).map(shipKey)), [people, ships]);
  const importDataSayisi = people.length;
  const undated = people.filter(({ vessel, joinDate }) => vessel.trim() && !joinDate).length;
  return (
    <FormSheet
      {...overlay}
      width={760}
      title={tx('İçe Aktarma Önizleme')}
      detail={tx('{importDataSayisi} personel aktarılmaya hazır', { importDataSayisi })}
      busy={missing?.status === 'loading'}
      disabled={missing !== undefined}
      submitText={tx('Devam Et > Eşleştir ({importDataSayisi})', { importDataSayisi })}
      onSubmit={(event) => {
        event.preventDefault();
        onContinue();
      }}
    >
      {missing?.status === 'failed' && <RenewalFailed onRetry={missing.reload} />}
      <p data-filled={isCorrected || undefined} className="mb-3 flex flex-wrap gap-2">
        <Badge>{tx('{importDataSayisi} Kayıt', { importDataSayisi })}</Badge>
        {unknown.size > 0 && <Badge tone="orange">⚠ {tx('Bilinmeyen gemi var')}</Badge>}
      </p>
      {unread.length > 0 && (
        <Notice tone="warn" className="mb-3">
          {tx('Tanınmayan sütunlar aktarılmayacak: {sutunlar}', { sutunlar: unread.join(', ') })}
        </Notice>
      )}
      {undated > 0 && (
        <Notice tone="warn" className="mb-3">
          {tx(
            "{undated} kişinin göreve başlama tarihi yok; yeni olanlar gemisine atanmadan 'İzinde' kaydedilecek.",
            { undated },
          )}
        </Notice>
      )}
      {people.length === 0 && (
        <EmptyState
          icon={FileSpreadsheet}
          title={tx('Dosyada aktarılacak kimse bulunamadı.')}
          description={tx('Sütun başlıkları şablondakiyle aynı olmalı; her satırda ad ve rütbe bulunmalı.')}
        />
      )}
      <LongList as="ol" item="li" items={people} height={126}>
        {(person, at) => (
          <PreviewRow
            key={at}
            person={person}
            number={at + 1}
            hasUnknownShip={unknown.has(shipKey(person.vessel))}
            onEdit={() => onEdit(at)}
          />
        )}
      </LongList>
    </FormSheet>
  );
}

type PreviewRowProps = {
  person: CrewFields;
  number: number;
  hasUnknownShip: boolean;
  onEdit: () => void;
};

/** A line of the sheet: contact first, dates below. Only one that needs a hand gets a frame. */
function PreviewRow({ person, number, hasUnknownShip, onEdit }: PreviewRowProps) {
  const { name, rank, phone, email, vessel, joinDate, contractMonths, passportExp, seamanBookExp } = person;
  const months = contractMonths && tx('{contractMonths} Ay', { contractMonths });
  const missing = missingOf(person).map((label) => tx(label));
  const hasOddRank = rank !== '' && !isRank(rank);
  const isOdd = hasUnknownShip || hasOddRank || missing.length > 0;
  return (
    <div className={isOdd ? '-mx-3 py-1.5' : number > 1 ? 'border-line border-t' : ''}>
      <div className={`py-4 ${isOdd ? 'rounded-2xl border border-orange-500 px-3' : ''}`}>
        <div className="flex items-start gap-3">
          <Avatar quiet name={name} size={44} />
          <div className="min-w-0 flex-1">
            <p className="wrap-anywhere line-clamp-2 font-semibold text-[15px]/5.5">{name || '—'}</p>
            <p className="wrap-anywhere line-clamp-2 text-[13px]/4.5 text-ink-sub">
              {hasOddRank ? <Detail isOdd sign="⚠" text={rank} /> : tx(rank) || '—'}
            </p>
          </div>
          <span className="pt-0.5 text-[13px]/5 text-ink-sub tabular-nums">#{number}</span>
          <IconButton
            icon={Pencil}
            size="sm"
            tone="soft"
            className="touch"
            label={tx('{name}: düzenle', { name })}
            onClick={onEdit}
          />
        </div>
        <div className="mt-2 text-[13px]/6 md:pl-14">
          {missing.length > 0 && (
            <p className="font-semibold text-orange-900 dark:text-orange-200">
              {tx('Eksik: {eksikler}', { eksikler: missing.join(', ') })}
            </p>
          )}
          <p className="flex flex-wrap gap-x-4">
            <Detail sign="📞" text={phone} />
            <Detail sign="✉️" text={email} />
            <Detail sign={hasUnknownShip ? '⚠' : '🚢'} text={vessel} isOdd={hasUnknownShip} />
          </p>
          <p className="flex flex-wrap gap-x-4">
            <Detail sign="📅" text={joinDate} />
            <Detail sign="⏱" text={months} />
            <Detail sign="🛂" text={passportExp} />
            <Detail sign="📖" text={seamanBookExp} />
          </p>
        </div>
      </div>
    </div>
  );
}

const ODD =
  '-ml-2 rounded-lg bg-orange-100 px-2 font-semibold text-orange-900 dark:bg-orange-500/20 dark:text-orange-200';

const Detail = ({ sign, text, isOdd }: { sign: string; text: string; isOdd?: boolean }) =>
  text && (
    <span className={`max-w-full truncate tabular-nums ${isOdd ? ODD : ''}`}>
      {sign} {text}
    </span>
  );
