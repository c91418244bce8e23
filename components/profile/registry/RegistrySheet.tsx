/*
 * Leads through the registry query in one sheet: the form, a waiting view, a spinner while the CV
 * is made, or an error with a way back. The step comes from useRegistryForCv, which also raises
 * the name and rank questions drawn as dialogs beside the sheet. The hook is called here and not
 * in the form, so numbers, query and question outlast both the form and a closed sheet. When a
 * query ends in a question or an error, onReturn asks the parent to open the sheet again.
 */
import { Anchor, RotateCcw, TriangleAlert } from 'lucide-react';
import { useId, useState } from 'react';
import { Button } from '@/components/ui/Button';
import { PageSheet } from '@/components/ui/overlays/PageSheet';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { Spinner } from '@/components/ui/Spinner';
import { WaveFoot } from '@/components/ui/WaveFoot';
import type { Profile } from '@/services/account/accountDocument';
import type { Cv } from '@/services/cv/cv';
import { NameMismatchDialog } from './NameMismatchDialog';
import { RankMismatchDialog } from './RankMismatchDialog';
import { RegistryForm } from './RegistryForm';
import { useRegistryForCv } from './useRegistryForCv';

const NAVY_BAND = 'bg-linear-to-br from-[#0b1d3a] to-indigo-700';

/**
 * The parent holds open, and has to keep this component mounted while the sheet is closed, or the
 * state of a running query is lost.
 */
export type RegistrySheetProps = OverlayProps & {
  account: Profile;
  jobId: string | undefined;
  missingFields: readonly string[] | undefined;
  /** The registry's record is stored, and the CV is written from it. */
  onCv: (cv: Cv) => void;
  /**
   * The way out for someone without a wallet, offered in the form and after an error.
   */
  onEditProfile: () => void;
  /** Shows the sheet again, if it was closed during the query. */
  onReturn: () => void;
};

/** Asks for the two numbers with which the state registry answers. */
export default function RegistrySheet({
  open,
  onClose,
  account,
  jobId,
  missingFields,
  onCv,
  onEditProfile,
  onReturn,
}: RegistrySheetProps) {
  // onReturn is called for failures and questions even when the sheet is already open, so it must
  // do no harm then.
  const road = useRegistryForCv({ account, jobId, onCv, onNews: onReturn });
  const { step, question, isAsking, stopAsking, problem } = road;
  // The button stands in the footer, outside the form element; this id lets it submit the form all
  // the same.
  const formId = useId();

  // The last seen value of open, compared during render to catch the moment it changes. React
  // repeats the render at once with the new state, so an old error is not shown first, as it could
  // be with an effect.
  const [wasOpen, setWasOpen] = useState(open);
  if (open !== wasOpen) {
    setWasOpen(open);
    // Closing in the error step, for example, puts the step back to the form for the next opening.
    // While fetching, the step is left alone, so that reopening shows the query still under way.
    // The typed numbers stay in either case.
    if (!open && step !== 'fetching') road.startAnew();
  }

  // The question stays set after isAsking turns false, so the dialogs remain mounted with open
  // false and keep their content while they close. A question is about either name or rank, so at
  // most one of them is open, and both can share the same problem text.
  return (
    <>
      <PageSheet
        open={open}
        onClose={onClose}
        noClose
        label="CV'ni Güçlendir"
        band={NAVY_BAND}
        head={<Head />}
        footer={
          (step === 'form' || step === 'error') && (
            <>
              {step === 'form' && (
                <Button
                  type="submit"
                  form={formId}
                  size="lg"
                  icon={Anchor}
                  busy={road.busy}
                  className="w-full bg-linear-to-r from-[#0b1d3a] to-indigo-700 shadow-none! hover:brightness-115"
                >
                  Belgeleri Çek & CV Oluştur
                </Button>
              )}
              <Button tone="quiet" onClick={onEditProfile} className="mt-2 w-full whitespace-normal!">
                Cüzdanım yok — profilimi düzenleyeyim
              </Button>
            </>
          )
        }
      >
        {step === 'form' && <RegistryForm id={formId} road={road} missingFields={missingFields} />}
        {step === 'fetching' && <Fetching />}
        {step === 'success' && (
          <div className="grid min-h-60 place-items-center text-indigo-700 dark:text-indigo-300">
            <Spinner label="CV oluşturuluyor" className="size-9" />
          </div>
        )}
        {step === 'error' && <Failed problem={problem?.text} onRetry={road.startAnew} />}
      </PageSheet>
      {question && (
        <>
          <NameMismatchDialog
            open={isAsking && question.about === 'name'}
            onClose={stopAsking}
            account={account}
            record={question.record}
            onCorrected={road.goOn}
            onProblem={road.tell}
            problem={problem?.text}
          />
          <RankMismatchDialog
            open={isAsking && question.about === 'rank'}
            onClose={stopAsking}
            ownRank={road.ownRank}
            officialRank={question.officialRank}
            onAccept={road.acceptOfficialRank}
            onKeep={road.goOn}
            problem={problem?.text}
          />
        </>
      )}
    </>
  );
}

/**
 * The lang attribute matters for the capitals made by CSS: under Turkish rules "Sistemi" becomes
 * "SİSTEMİ", with dotted capitals.
 */
const Head = () => (
  <>
    <WaveFoot className="h-16" />
    <p lang="tr" className="font-bold text-[11px]/4 text-indigo-200 uppercase tracking-[.14em]">
      ⚓ Gemiadamı Sistemi
    </p>
    <h2 className="mt-2 font-extrabold text-h2">CV'ni Güçlendir</h2>
    <p className="mt-2 max-w-110 text-indigo-100 text-sm">
      TC Kimlik ve Gemiadamı Cüzdan numaranı gir — tüm belgelerini otomatik çekerek profesyonel CV
      oluşturalım.
    </p>
  </>
);

/**
 * Fixed texts, not progress: the rows all spin for as long as the step lasts. Each text is also
 * the key of its row.
 */
const FETCHED = [
  '🌐 Gemiadamı API bağlantısı...',
  '📋 Cüzdan bilgileri alınıyor...',
  '🏅 STCW sertifikaları taranıyor...',
  '💾 Belgelerim güncelleniyor...',
];

/**
 * Heading and sentence alone are in the status region, so a screen reader is not given the whole
 * list as an announcement.
 */
const Fetching = () => (
  <div className="flex flex-col items-center py-6 text-center">
    <span className="grid size-20 place-items-center rounded-full bg-indigo-50 text-indigo-700 dark:bg-indigo-500/15 dark:text-indigo-300">
      <Spinner className="size-9" />
    </span>
    <div role="status">
      <h3 className="mt-5 text-h3">Belgeler Çekiliyor...</h3>
      <p className="mt-2 text-ink-sub text-sm">
        Gemiadamı Sistemi'ne bağlanılıyor,
        <br />
        STCW belgeleriniz ve cüzdan bilgileriniz alınıyor.
      </p>
    </div>
    <ul className="mt-7 w-full max-w-90 divide-y divide-line text-left text-sm">
      {FETCHED.map((line) => (
        <li key={line} className="flex min-h-12 items-center justify-between gap-3 py-2">
          {line}
          <Spinner className="size-4 text-indigo-600 dark:text-indigo-300" />
        </li>
      ))}
    </ul>
  </div>
);

/**
 * Retrying sends no query by itself. It returns to the form, where the numbers still stand and can
 * be corrected before they are sent again.
 */
const Failed = ({ problem, onRetry }: { problem: string | undefined; onRetry: () => void }) => (
  <div className="flex flex-col items-center py-8 text-center">
    <span className="grid size-20 place-items-center rounded-full bg-danger-soft text-danger">
      <TriangleAlert aria-hidden className="size-10" />
    </span>
    <div role="alert">
      <h3 className="mt-5 text-danger text-h3">Bağlantı Başarısız</h3>
      <p className="wrap-break-word mt-2 text-balance text-ink-sub text-sm">{problem}</p>
    </div>
    <Button tone="plain" icon={RotateCcw} onClick={onRetry} className="mt-6">
      Tekrar Dene
    </Button>
  </div>
);
