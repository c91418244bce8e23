/*
 * Lays out a crew record as one sheet: person, notices for a new member, duty, then the expiry
 * dates. It stores nothing and checks nothing itself. Each input is bound by `field`, which comes
 * with the caller's `form`, and the sheet's submit runs `onSave` through `submit`. `isEditing`
 * switches the wording and colours and also decides whether the notices and `children` appear at
 * all. The expiry part is driven by the `PAPERS` table, whose entries reach `field` by their
 * record names.
 */
import { Info, Pencil, Save, UserPlus, UserX } from 'lucide-react';
import type { ReactNode } from 'react';
import type { useForm } from '@/components/core/useForm';
import { Caption } from '@/components/ui/Caption';
import { DateField } from '@/components/ui/fields/DateField';
import { FormSheet } from '@/components/ui/fields/FormSheet';
import { Notice } from '@/components/ui/Notice';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { SAMPLE_TEXTS } from '@/i18n/sampleTexts';
import { tx, txk } from '@/i18n/tx';
import type { CrewExpiryField, CrewFields } from '@/utils/crew/crewRecord';
import { CrewFormField } from './CrewFormField';
import { CrewPhoneField } from './CrewPhoneField';
import { type PaperDate, PaperDates } from './PaperDates';
import { RankPicker } from './RankPicker';
import { ShipPicker } from './ShipPicker';

/**
 * `bar` is a whole Tailwind class, because Tailwind finds classes by scanning the source text and
 * would miss one put together at run time. `columns` counts for wide screens only.
 */
type PaperGroup = { title: string; bar: string; columns: 2 | 3; papers: readonly PaperDate[] };

/**
 * This table is built once, when the module loads, so it holds the Turkish keys and leaves
 * translation to rendering: `title` goes through `tx` below, the labels in `PaperDates`. A new
 * document needs only a pair here, provided its name is a `CrewExpiryField`. Within a group a name
 * may stand once, since `PaperDates` uses it as the React key.
 */
const PAPERS: readonly PaperGroup[] = [
  {
    title: txk('Temel Belgeler'),
    bar: 'bg-blue-600',
    columns: 3,
    papers: [
      [txk('Pasaport Son Tarih'), 'passportExp'],
      [txk('Gemi Adamı Cüzdanı'), 'seamanBookExp'],
      [txk('Sağlık Raporu'), 'medicalExp'],
    ],
  },
  {
    title: txk('STCW Sertifikaları'),
    bar: 'bg-purple-600',
    columns: 2,
    papers: [
      [txk('STCW Genel'), 'stcwExp'],
      [txk('PSCR (Kişisel Güvenlik)'), 'stcwPSCRExp'],
      [txk('Kişisel Emniyet ve Sosyal Sorumluluk'), 'stcwPSSRExp'],
      [txk('Denizde Hayatta Kalma'), 'stcwSurvivalExp'],
      [txk('Yangınla Mücadele'), 'stcwFireExp'],
      [txk('İlk Yardım'), 'stcwFirstAidExp'],
    ],
  },
  {
    title: txk('Diğer Belgeler'),
    bar: 'bg-orange-500',
    columns: 2,
    papers: [
      [txk('Vize'), 'visaExp'],
      [txk('Endorsement'), 'endorsementExp'],
      [txk('Aşı Kartı'), 'vaccinationExp'],
      [txk('Sarı Humma'), 'yellowFeverExp'],
    ],
  },
];

type CrewMemberModalProps = OverlayProps & {
  /** An existing record; else somebody new. */
  isEditing?: boolean;
  /** The caller's `useForm` over the record: it holds the values and marks what is wrong. */
  form: Pick<ReturnType<typeof useForm<CrewFields>>, 'field' | 'submit'>;
  /**
   * Handed to the form's `submit`, not called directly. In `CrewForm` it is the hook's `save`,
   * which does its own checks and may leave the sheet open.
   */
  onSave: () => Promise<void>;
  /**
   * While this is true the sheet is held and busy, and the button's text says that it is saving,
   * for a new member as for an existing one.
   */
  saving: boolean;
  /**
   * `CrewForm` sets it for a new member until the box among the `children` is ticked. An edit has
   * no such box on show, so it must not be made to wait for one.
   */
  disabled?: boolean;
  /** The account that was offered is somebody else's. */
  isMatchRejected?: boolean;
  /** Dates that a question has just named as missing or over. */
  doubtful?: readonly CrewExpiryField[];
  /** What the company has to know and confirm before it adds somebody. */
  children?: ReactNode;
};

/** One crew record as a form: of the crew register, of its import, and for a hired applicant. */
export function CrewMemberModal({
  open,
  onClose,
  isEditing = false,
  form: { field, submit },
  onSave,
  saving,
  disabled,
  isMatchRejected,
  doubtful,
  children,
}: CrewMemberModalProps) {
  // The bound props are spread last, so whatever `field` returns wins over a prop of the same name
  // written before it. In the duty row each child spans three rows of a subgrid, which keeps
  // labels, inputs and error notes level across the columns. A wrapper around one of these fields
  // would become the grid child in its place and break that alignment.
  return (
    <FormSheet
      open={open}
      onClose={onClose}
      held={saving}
      width={672}
      icon={isEditing ? Pencil : UserPlus}
      tone={isEditing ? 'accent' : 'ok'}
      title={isEditing ? tx('Personel Düzenle') : tx('Yeni Personel Ekle')}
      submitText={saving ? tx('Kaydediliyor...') : isEditing ? tx('Güncelle') : tx('Ekle')}
      submitIcon={Save}
      submitTone={isEditing ? 'accent' : 'done'}
      busy={saving}
      disabled={disabled}
      onSubmit={submit(onSave)}
    >
      <div className="grid grid-cols-[minmax(0,1fr)] gap-4 md:grid-cols-2">
        <CrewFormField label={tx('Ad Soyad *')} placeholder={tx(SAMPLE_TEXTS.crewName)} {...field('name')} />
        <RankPicker {...field('rank')} />
        <CrewPhoneField label={tx('Telefon *')} {...field('phone')} />
        <CrewFormField
          label={tx('E-posta *')}
          type="email"
          placeholder={tx(SAMPLE_TEXTS.crewEmail)}
          {...field('email')}
        />
      </div>
      {!isEditing && (
        <div className="mt-4 space-y-3">
          {isMatchRejected && (
            <Notice icon={UserX} tone="warn" title={tx('Eşleşme Reddedildi')}>
              {tx(
                'Mevcut Keldo hesabı reddedildi. Kaydet butonuna bastığınızda bu bilgilerle yeni bir Keldo hesabı oluşturulacak ve geçici şifre e-posta ile gönderilecek.',
              )}
            </Notice>
          )}
          <Notice icon={Info} title={tx('İletişim Bilgileri Bilgilendirmesi')}>
            {tx(
              'Lütfen gerçek bir telefon numarası ve e-posta adresi giriniz. Belgelerin takip edilebilmesi için sisteme kaydedilen personele giriş bilgileri gönderilecektir. Personel bu bilgiler ile Keldo üzerinden belgelerini ve sürecini takip edebilir.',
            )}
          </Notice>
          {children}
        </div>
      )}
      {/* Labels, fields and notes have a row each: in English the last label takes two lines. */}
      <div className="mt-7 grid grid-cols-2 gap-x-4 border-line border-t pt-6 *:row-span-3 *:grid *:grid-cols-[minmax(0,1fr)] *:grid-rows-subgrid md:grid-cols-[minmax(0,1fr)_140px_112px] [&>div>label]:self-end">
        <ShipPicker className="col-span-2 max-md:mb-4 md:col-span-1" {...field('vessel')} />
        <DateField
          icon={undefined}
          label={<Caption>{tx('Göreve Başlama')}</Caption>}
          {...field('joinDate')}
        />
        <CrewFormField
          label={tx('Kontrat (Ay)')}
          inputMode="numeric"
          placeholder="6"
          {...field('contractMonths')}
        />
      </div>
      <div className="mt-7 space-y-7 border-line border-t pt-6">
        {PAPERS.map(({ title, ...group }) => (
          <PaperDates key={title} {...group} title={tx(title)} field={field} doubtful={doubtful} />
        ))}
      </div>
    </FormSheet>
  );
}
