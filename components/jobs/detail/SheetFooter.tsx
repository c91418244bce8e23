import { Check, CircleCheck } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { CheckBox } from '@/components/ui/fields/CheckBox';
import type { useApplying } from './useApplying';

type SheetFooterProps = Omit<ReturnType<typeof useApplying>, 'eleman'>;

export const SheetFooter = ({ consent, setConsent, applied, busy, apply }: SheetFooterProps) => (
  <footer className="shrink-0 border-line border-t bg-card px-5 pt-4 pb-[max(20px,env(safe-area-inset-bottom))]">
    <div className="mx-auto max-w-3xl">
      {applied ? (
        <p className="flex min-h-14 items-center justify-center gap-2.5 rounded-2xl bg-emerald-700 font-semibold text-body text-white">
          <CircleCheck aria-hidden className="size-5" />
          Başvuru İletildi
        </p>
      ) : (
        <>
          <CheckBox checked={consent} onChange={setConsent}>
            Profil bilgilerimin (CV, sertifikalar, belgeler dahil) bu şirketle paylaşılmasına izin veriyorum.
          </CheckBox>
          <Button
            size="lg"
            icon={Check}
            busy={busy}
            disabled={!consent}
            onClick={apply}
            className="mt-3.5 w-full"
          >
            Başvuruyu Tamamla
          </Button>
        </>
      )}
    </div>
  </footer>
);
