/*
 * Tells the seafarer what happens to a paper and holds the upload back until a box is ticked. The
 * type of the paper selects the wording of the title, introduction and consent sentence, while
 * isTypedByHand selects the purpose that speaks of the AI provider. The tick is the one piece of
 * state, and both ways out, confirming and closing, clear it before they call the parent. What
 * follows a confirmation is decided by the parent, in usePaperUpload's startUpload.
 */
import { Check } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import { Sheet } from '@/components/ui/overlays/Sheet';
import { DOCUMENT_TITLES, type DocumentTypeId } from '@/utils/documents/documentTypes';

/** Special categories of personal data: the law asks for explicit consent. */
const SENSITIVE_DOC_TYPES: readonly DocumentTypeId[] = ['health_report', 'criminal_record'];

/** Each paper as its owner calls it, for the sentence that is ticked. */
const OWN_PAPER: Record<DocumentTypeId, string> = {
  seaman_book: 'Gemi adamı cüzdanımın',
  passport: 'Pasaportumun',
  health_report: 'Sağlık raporumun',
  vaccine_card: 'Aşı kartımın',
  yellow_fever: 'Sarı humma sertifikamın',
  stcw_survival: 'Denizde kişisel can kurtarma belgemin',
  first_aid: 'İlk yardım belgemin',
  stcw_fire: 'Yangın önleme belgemin',
  stcw_pssr: 'Kişisel emniyet ve sosyal sorumluluk belgemin',
  stcw_pscrb: 'PSCRB belgemin',
  visa_usa: 'ABD vizemin',
  visa_schengen: 'Schengen vizemin',
  visa_other: 'Vizemin',
  flag_endorsement: 'Bayrak devleti onayımın',
  coc: 'Yeterlilik belgemin',
  criminal_record: 'Adli sicil kaydımın',
  sea_service: 'Deniz hizmet belgemin',
};

/**
 * The second half of a sentence, so it cannot stand alone: each introduction below puts the name
 * of its paper in front.
 */
const SPECIAL =
  'KVKK kapsamında "özel nitelikli kişisel veri" sayılıyor. Bu yüzden yüklemeden önce ayrıca onayını istiyoruz.';
/**
 * The keys are optional. A type without an entry gives undefined, and the modal falls back to
 * INTRODUCTION. The templates are filled when the module loads, which is why SPECIAL has to be
 * declared above.
 */
const INTRODUCTIONS: { [typeId in DocumentTypeId]?: string } = {
  criminal_record: `Adli sicil kaydın ${SPECIAL}`,
  health_report: `Sağlık raporun ${SPECIAL}`,
};
/**
 * Used for the papers that have no introduction of their own, such as a passport or a visa.
 */
const INTRODUCTION =
  'Bu belgeyi yüklemeden önce nasıl işlendiğini ve kimin görebileceğini bilmeni istiyoruz.';

/**
 * A function because the second purpose depends on how the dates are obtained: true promises that
 * the paper is not sent to an AI, false names the provider that reads it. sendFile skips the
 * reading by the same isTypedByHand rule, so text and behaviour must change together. Each line is
 * also its own React key and has to be unique.
 */
const purposesOf = (isTypedByHand: boolean) => [
  'Ekibimizin belgeyi kontrol edip doğrulaması',
  isTypedByHand
    ? 'Geçerlilik/düzenlenme tarihinin kaydedilmesi (bu belge yapay zekâya gönderilmez)'
    : 'Geçerlilik tarihinin okunup süresi dolmadan seni uyarabilmemiz — bu adımda belge yalnızca tarih okumak için yapay zekâ servis sağlayıcımıza (Google Gemini) iletilir',
  'Sen onayladıktan sonra, başvurduğun şirkete güvenli şekilde gösterilmesi',
  'Yasal saklama ve denetim yükümlülüklerimiz',
];
/**
 * These lines are the same for every type of paper. They are promises about access that is
 * enforced elsewhere, so a change to who can open a paper has to be carried over here. Each line
 * serves as its React key too.
 */
const WHO_SEES_IT = [
  'Profilinde, ilanlarda veya arama sonuçlarında görünmez.',
  'Başvurduğun şirket belgeni ancak sen görüşme talebini onayladıktan sonra görebilir.',
  'Seni mürettebatına ekleyen şirket ve belgeni doğrulayan Keldo ekibi de görebilir.',
  'Açılırken kalıcı bağlantı verilmez; her seferinde birkaç dakika içinde geçersizleşen, kısa ömürlü güvenli bağlantı üretilir.',
  'Bir belgeyi sohbette kendin gönderirsen, o şirket gönderdiğin belgeyi görebilir.',
];

type DocumentConsentModalProps = {
  open: boolean;
  /**
   * Indexes OWN_PAPER and DOCUMENT_TITLES, both of which must know the type for the sentence and
   * the heading to be complete.
   */
  typeId: DocumentTypeId;
  /** No AI model reads its dates. */
  isTypedByHand: boolean;
  /**
   * Runs after the tick has been cleared, and can be reached solely through the button that the
   * tick enables.
   */
  onConfirm: () => void;
  /**
   * Serves the cancel button as well as the sheet's own way of closing.
   */
  onClose: () => void;
};

/** Before every upload: what happens to the paper, and who sees it. */
export function DocumentConsentModal({
  open,
  typeId,
  isTypedByHand,
  onConfirm,
  onClose,
}: DocumentConsentModalProps) {
  // UploadDialogs can keep this component mounted while it is closed, so the tick would outlive
  // the dialog if nobody reset it.
  const [isTicked, setTicked] = useState(false);
  // Changes just the title and the line beside it. The introduction comes from INTRODUCTIONS, so
  // another sensitive type needs an entry in both places.
  const isSensitive = SENSITIVE_DOC_TYPES.includes(typeId);
  // Closing withdraws the tick, so opening the dialog again starts from an empty box and a
  // disabled button.
  const close = () => {
    setTicked(false);
    onClose();
  };
  // Consent is given for one paper at a time. Clearing the tick here keeps it from counting for
  // the next paper, or for the same one when a scan leads back to this dialog.
  const confirm = () => {
    setTicked(false);
    onConfirm();
  };
  // Called twice, once in the footer and once at the end of the text, with classes that show one
  // and hide the other depending on the room. Both boxes read and set the same isTicked, so a
  // switch of layout keeps the tick.
  const tick = (className: string) => (
    <CheckBox checked={isTicked} onChange={setTicked} className={className}>
      {`${OWN_PAPER[typeId]} yukarıdaki amaçlarla işlenmesine, saklanmasına ve belirtilen koşullarla paylaşılmasına `}
      <b>açık rıza veriyorum</b>.
    </CheckBox>
  );
  return (
    <Sheet
      open={open}
      onClose={close}
      title={isSensitive ? 'Özel Nitelikli Veri' : 'Belge Yükleme Onayı'}
      detail={isSensitive ? 'Açık Rıza Beyanı' : 'Bilgilendirme ve Onay'}
      footer={
        // In sight from the start: without the tick nothing goes on. Large text needs the room, and has it at the end.
        <div className="flex flex-wrap gap-3">
          {tick('w-full cramped:hidden')}
          <Button size="lg" tone="plain" className="px-5 cramped:grow" onClick={close}>
            Vazgeç
          </Button>
          <Button size="lg" className="grow px-4" disabled={!isTicked} onClick={confirm}>
            Onayla ve Devam Et
          </Button>
        </div>
      }
    >
      <div className="text-[15px]/[22px]">
        <h3 className="font-bold text-body">{`${DOCUMENT_TITLES[typeId]} Yükleme Onayı`}</h3>
        <p className="mt-1.5 text-ink-sub">{INTRODUCTIONS[typeId] ?? INTRODUCTION}</p>

        <h4 className="mt-5 font-semibold">Belgen şu amaçlarla işlenir:</h4>
        <ul className="mt-2 list-disc space-y-1.5 pl-5 text-ink-sub marker:text-ink-muted">
          {purposesOf(isTypedByHand).map((purpose) => (
            <li key={purpose}>{purpose}</li>
          ))}
        </ul>

        <section className="mt-5 rounded-2xl bg-blue-50 p-4 dark:bg-blue-500/12">
          <h4 className="font-semibold">Belgeni kim görebilir?</h4>
          <ul className="mt-2.5 space-y-2 text-ink-sub text-sm">
            {WHO_SEES_IT.map((line) => (
              <li key={line} className="flex gap-2.5">
                <Check aria-hidden className="mt-0.5 size-4 shrink-0 text-ok" strokeWidth={3} />
                {line}
              </li>
            ))}
          </ul>
        </section>

        <p className="mt-5 text-ink-sub text-section font-normal">
          {/* In a tab of its own: leaving the screen would end the upload. */}
          <a href="/kvkk" target="_blank" rel="noopener">
            Bu onay Keldo Kullanım Şartları ve{' '}
            <b className="text-blue-700 underline underline-offset-2 dark:text-blue-300">
              KVKK Aydınlatma Metni
            </b>{' '}
            kapsamındadır. Rızanı geri çekmek veya belgenin silinmesini istemek için aydınlatma metnindeki
            iletişim kanalını kullanabilirsin.
          </a>
        </p>
        {tick('mt-5 hidden cramped:block')}
      </div>
    </Sheet>
  );
}
