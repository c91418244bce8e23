import { useState } from 'react';
import { useCompanyCrew, useCompanyShips } from '@/components/core/CompanyDataProvider';
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useAuthData } from '@/components/core/useAuth';
import type { useBusy } from '@/components/core/useBusy';
import type { CrewFormProps } from '@/components/crew/crewWindows';
import { onDemand } from '@/components/ui/onDemand';
import { tx } from '@/i18n/tx';
import { commitCrewImport, type ImportSummary as Summary } from '@/services/crew/import/commitCrewImport';
import { findAccounts } from '@/services/crew/import/findAccounts';
import { isUndecided, type ReviewRow, reviewRows } from '@/services/crew/import/reviewRow';
import { failureText } from '@/services/logging/failureText';
import { askInBox, tellInBox } from '@/services/messageBox';
import { changedFields } from '@/utils/changedFields';
import type { CrewFields } from '@/utils/crew/crewRecord';
import { unknownShips } from '@/utils/crew/import/sheetShips';
import { ImportPreview } from './ImportPreview';
import { ImportReview } from './ImportReview';
import { ImportSummary } from './ImportSummary';
import { ShipQuestions } from './ShipQuestions';
import { Working } from './Working';

const CrewForm = onDemand<CrewFormProps>(() => import('@/components/crew/form/CrewForm'));

type ImportStepsProps = {
  start: readonly CrewFields[];
  unread: readonly string[];
  saving: ReturnType<typeof useBusy>;
  onClose: () => void;
};

/** Preview, unknown ships, accounts, summary: one window at a time. Nothing is stored before the last step but ships. */
export function ImportSteps({ start, unread, saving, onClose }: ImportStepsProps) {
  const companyUid = useCompanyUid();
  const { userData } = useAuthData();
  const { items: ships } = useCompanyShips();
  const { items: crew } = useCompanyCrew();
  const [step, setStep] = useState<'preview' | 'correction' | 'ships' | 'matching' | 'review' | 'saving'>(
    'preview',
  );
  const [people, setPeople] = useState(start);
  const [edited, setEdited] = useState(0);
  const [corrected, setCorrected] = useState<Readonly<Record<number, ReviewRow['corrected']>>>({});
  const [newShips, setNewShips] = useState<readonly string[]>([]);
  const [rows, setRows] = useState<ReviewRow[]>([]);
  const [progress, setProgress] = useState(0);
  const [summary, setSummary] = useState<Summary>();

  const correct = (at: number) => {
    setEdited(at);
    setStep('correction');
  };

  const keep = (person: CrewFields) => {
    const fields = Object.keys(changedFields(person, people[edited]!)) as (keyof CrewFields)[];
    setPeople(people.with(edited, person));
    setCorrected({ ...corrected, [edited]: [...(corrected[edited] ?? []), ...fields] });
  };

  const goBack = () => setStep('preview');

  const match = async (settled: readonly CrewFields[]) => {
    setPeople(settled); // whoever comes back is not asked about the same ships again
    setStep('matching');
    try {
      setRows(reviewRows(settled, await findAccounts(settled), crew, corrected));
      setStep('review');
    } catch (error) {
      tellInBox(tx('Eşleştirme hatası: {hata}', { hata: failureText(error) }));
      goBack();
    }
  };

  const goOn = () => {
    const unknown = unknownShips(people, ships);
    setNewShips(unknown);
    if (unknown.length) setStep('ships');
    else void match(people);
  };

  const save = () =>
    saving.run(async () => {
      const undecided = rows.filter(isUndecided).map(({ excelData }) => excelData.name);
      const names = undecided.join(', ');
      if (undecided.length && !askInBox(tx(UNDECIDED, { undecidedSayisi: undecided.length, names }))) return;
      setProgress(0);
      setStep('saving');
      try {
        const company = { companyUid, companyName: userData?.companyName ?? '', fleet: ships, crew };
        setSummary(await commitCrewImport(rows, company, setProgress));
      } catch (error) {
        tellInBox(tx('Hata: {mesaj}', { mesaj: failureText(error) }));
        setStep('review'); // another try goes on where this one ended: who is stored already is known
      }
    });

  return (
    <>
      <ImportPreview
        open={step === 'preview'}
        onClose={onClose}
        people={people}
        unread={unread}
        isCorrected={people !== start}
        onEdit={correct}
        onContinue={goOn}
      />
      <CrewForm open={step === 'correction'} onClose={goBack} start={people[edited]} onKeep={keep} />
      {step === 'ships' && <ShipQuestions people={people} names={newShips} onDone={match} />}
      <Working
        open={step === 'matching'}
        title={tx('Keldo Hesapları Kontrol Ediliyor')}
        text={tx('Her personel için e-posta ve telefon ile mevcut Keldo hesapları aranıyor…')}
      />
      <ImportReview open={step === 'review'} onClose={goBack} rows={rows} onChange={setRows} onSave={save} />
      <Working
        open={step === 'saving' && !summary}
        title={tx('Excel İşleniyor')}
        progress={progress}
        text={tx(
          'Personeller sisteme ekleniyor, arka planda e-posta gönderimleri ve mevcut hesap eşleştirmeleri yapılıyor. İşlem boyutuna göre birkaç saniye sürebilir...',
        )}
      />
      {summary && <ImportSummary open onClose={onClose} summary={summary} />}
    </>
  );
}

const UNDECIDED =
  '{undecidedSayisi} kişi için henüz karar verilmedi ({names}).\n"Tümünü Onayla" adı veya e-postası uyan hesapları onaylar; diğerleri için ayrı seçim yapabilirsiniz.\n\nKarar verilmeyenler yeni hesap olarak oluşturulacak. Devam etmek istiyor musunuz?';
