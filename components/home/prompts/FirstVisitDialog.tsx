/*
 * Asks a new seafarer one of two questions, picked by `prompt`, in a window that only its own
 * buttons close. The Google question hands over through `onNext`, which lets the owner change
 * `prompt` while the window stays open, or end the prompts. The availability question is the last
 * step: it stores its answer, closes the window and reports the choice. Both questions are laid
 * out by `Question`, and neither keeps an answer in component state: it goes to the device or to
 * the caller.
 */
import { Dialog } from '@base-ui/react/dialog';
import { Anchor } from 'lucide-react';
import { type ReactNode, useCallback } from 'react';
import { GoogleLogo } from '@/components/account/signIn/GoogleLogo';
import { useGoogleLink } from '@/components/account/useGoogleLink';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { useBusy } from '@/components/core/useBusy';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { DialogFrame } from '@/components/ui/overlays/DialogFrame';
import type { OverlayProps } from '@/components/ui/overlays/useOverlay';
import { type FirstVisitPrompt, rememberAnswer } from './useFirstVisitPrompts';

export type FirstVisitDialogProps = OverlayProps & {
  prompt: FirstVisitPrompt;
  /** The first question has its answer. */
  onNext: () => void;
  onAvailability: (isAvailable: boolean) => void;
};

export default function FirstVisitDialog({
  prompt,
  onNext,
  onAvailability,
  ...overlay
}: FirstVisitDialogProps) {
  // One flag picks both the ground and the question, so the dark look and the white text come with
  // the Google question alone.
  const isGoogle = prompt === 'google-link';
  return (
    <DialogFrame
      open={overlay.open}
      onClose={() => {}} // only its buttons close it
      insist
      backdrop="bg-black/65"
      className={`max-h-full max-w-[384px] overflow-y-auto rounded-3xl p-6 text-center ${isGoogle ? 'dark bg-slate-900! text-white' : ''}`}
    >
      <div lang="tr" className="flex flex-col items-center">
        {isGoogle ? (
          <GoogleLinkQuestion onNext={onNext} />
        ) : (
          <AvailabilityQuestion
            onAnswer={(isAvailable) => {
              // Stored first, so the question counts as answered on this device even if the change
              // of the account fails later. The report comes last and nothing here waits for it:
              // the window is closed before the backend has to answer. In `HomePrompts` a "true"
              // for an account whose `availableForWork` is undefined changes nothing, because
              // undefined already stands for available.
              rememberAnswer('availability');
              overlay.onClose();
              onAvailability(isAvailable);
            }}
          />
        )}
      </div>
    </DialogFrame>
  );
}

/**
 * Both buttons give an answer, true or false; there is no third way out that would leave the
 * question open.
 */
function AvailabilityQuestion({ onAnswer }: { onAnswer: (isAvailable: boolean) => void }) {
  return (
    <Question
      sign={<IconTile icon={Anchor} tone="ok" size="lg" round />}
      title="Müsaitlik Butonu"
      text={
        <>
          <p>
            Katılmaya Hazır durumdayken pozisyonunuza uygun acil iş ilanlarından anında bildirim alırsınız.
          </p>
          <p className="mt-3">Eğer şu an gemideyseniz veya iş aramıyorsanız bu seçeneği kapatabilirsiniz.</p>
        </>
      }
    >
      <Button size="lg" tone="done" className="w-full hover:bg-emerald-800" onClick={() => onAnswer(true)}>
        Anladım, Müsaitim
      </Button>
      <Button size="lg" tone="quiet" className="w-full" onClick={() => onAnswer(false)}>
        Şu An Gemideyim (Kapat)
      </Button>
    </Question>
  );
}

function GoogleLinkQuestion({ onNext }: { onNext: () => void }) {
  const { showAlert } = useAlert();
  const { busy, run } = useBusy();
  // `onNext` waits for the promise of the alert, so the next question does not come up together
  // with the success message. Nothing is written to the device here, unlike in `skip`.
  const onSuccess = useCallback(() => {
    void showAlert({
      type: 'success',
      title: 'Başarılı',
      message: 'Google hesabınız başarıyla bağlandı!',
    }).then(onNext);
  }, [showAlert, onNext]);
  // A failed link leaves the question where it is: `onNext` is not called, so the seafarer can try
  // again or skip.
  const onError = useCallback(
    (message: string) => void showAlert({ type: 'error', title: 'Hata', message }),
    [showAlert],
  );
  const { linkGoogle } = useGoogleLink({ onSuccess, onError });
  // Skipping is remembered, or the same question would come back on the next visit. `onNext` then
  // shows the availability question if that one is still open.
  const skip = () => {
    rememberAnswer('google-link');
    onNext();
  };
  return (
    <Question
      sign={
        <span aria-hidden className="grid size-16 place-items-center rounded-full bg-white/10 text-[28px]">
          🔗
        </span>
      }
      title="Google Hesabını Bağla"
      text="Hesabını güvende tutmak ve hızlı giriş yapmak için Google hesabını bağlamak ister misin?"
    >
      <Button
        size="lg"
        busy={busy}
        className="w-full bg-white! text-slate-900! shadow-none!"
        onClick={() => run(async () => void (await linkGoogle()))}
      >
        {!busy && <GoogleLogo />}
        Google Hesabımı Bağla
      </Button>
      <Button size="lg" tone="quiet" className="w-full" onClick={skip}>
        Bunu Geç
      </Button>
    </Question>
  );
}

type QuestionProps = { sign: ReactNode; title: string; text: ReactNode; children: ReactNode };

/**
 * The description is rendered as a `div` because `text` may hold paragraphs, and a `p` inside the
 * default `p` is not valid HTML. Title and description are parts of a Base UI dialog and need one
 * around them, here `DialogFrame`.
 */
const Question = ({ sign, title, text, children }: QuestionProps) => (
  <>
    {sign}
    <Dialog.Title className="mt-5 text-balance text-h3">{title}</Dialog.Title>
    <Dialog.Description render={<div />} className="mt-2 text-[15px]/[22px] text-balance text-ink-sub">
      {text}
    </Dialog.Description>
    <div className="mt-6 w-full space-y-2">{children}</div>
  </>
);
