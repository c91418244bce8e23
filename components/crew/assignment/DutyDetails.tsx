/*
 * Shows the fields of a new assignment: the first day, the length in months and the expiry dates
 * of the papers. It holds no values itself; the inputs are bound through `field`, which
 * useAssignment gets from useForm. The papers to be marked come in separately as `doubtful`.
 */
import type { useForm } from '@/components/core/useForm';
import { CrewFormField } from '@/components/crew/form/CrewFormField';
import { type PaperDate, PaperDates } from '@/components/crew/form/PaperDates';
import { Caption } from '@/components/ui/Caption';
import { DateField } from '@/components/ui/fields/DateField';
import { tx, txk } from '@/i18n/tx';
import type { CrewExpiryField } from '@/utils/crew/crewRecord';
import type { DutyFields } from './proposedDuty';

/**
 * Pairs each label with the field it edits, in the order handed to PaperDates. The starting values
 * are not taken from this table: `dutyOf` fills them from CREW_DOC_ROWS, so a paper listed only
 * here would begin without a value.
 */
const PAPERS: readonly PaperDate[] = [
  [txk('Pasaport Son Tarih'), 'passportExp'],
  [txk('Gemi Adamı Cüzdanı'), 'seamanBookExp'],
  [txk('Sağlık Raporu'), 'medicalExp'],
  [txk('STCW Genel (Tüm)'), 'stcwExp'],
  [txk('PSCR Sertifikası'), 'stcwPSCRExp'],
  [txk('Kişisel Emniyet ve Sosyal Sorumluluk'), 'stcwPSSRExp'],
  [txk('Denizde Hayatta Kalma'), 'stcwSurvivalExp'],
  [txk('Yangınla Mücadele'), 'stcwFireExp'],
  [txk('İlk Yardım Sertifikası'), 'stcwFirstAidExp'],
  [txk('Vize Geçerlilik'), 'visaExp'],
  [txk('Endorsement'), 'endorsementExp'],
  [txk('Aşı Kartı'), 'vaccinationExp'],
  [txk('Sarı Humma'), 'yellowFeverExp'],
];

/**
 * Derived from useForm over DutyFields, so a change to the hook's binding shows up here as a type
 * error instead of drifting apart.
 */
type DutyDetailsProps = Pick<ReturnType<typeof useForm<DutyFields>>, 'form' | 'field'> & {
  /**
   * Empty until the user is asked about missing or expired papers and decides not to go on; then
   * it names the papers in question.
   */
  doubtful: readonly CrewExpiryField[];
};

/** When the duty begins, how long it lasts, and the papers for it. */
export const DutyDetails = ({ form, field, doubtful }: DutyDetailsProps) => (
  <div className="space-y-7">
    <section ref={form}>
      <h3 className="mb-3 font-bold text-[15px]/5">{tx('Atama Detayları')}</h3>
      <div className="grid grid-cols-2 cramped:grid-cols-1 items-start gap-4">
        <DateField
          icon={undefined}
          label={<Caption>{tx('Göreve Başlama Tarihi *')}</Caption>}
          {...field('joinDate')}
        />
        <CrewFormField
          label={tx('Kontrat Süresi (Ay) *')}
          inputMode="numeric"
          placeholder="6"
          {...field('contractMonths')}
        />
      </div>
    </section>
    <PaperDates
      rows
      title={
        <>
          <span className="lg:hidden">{tx('Belge & Sertifika Tarihleri')}</span>
          <span className="max-lg:hidden">{tx('Belge & Sertifika Bilgileri')}</span>
        </>
      }
      papers={PAPERS}
      field={(name) => {
        // A paper may have no value at all, so an empty string takes its place: PaperDates then
        // gets a string for each field, as a controlled input needs.
        const { value = '', ...bound } = field(name);
        return { value, ...bound };
      }}
      doubtful={doubtful}
    />
  </div>
);
