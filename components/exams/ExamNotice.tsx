/*
 * Shows the dialog with fixed points of information that has to be accepted before an exam goes
 * on. It holds no state: the caller decides through `open` whether it shows and learns the outcome
 * through two callbacks. The quiet button and the dialog's own way of closing share one callback,
 * so dismissing it in whatever way counts as a refusal.
 */
import { BookOpenCheck, Building2, CirclePause, GraduationCap, Info } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { Dialog } from '@/components/ui/overlays/Dialog';
import type { Icon } from '@/components/ui/theme/tones';

/**
 * The texts are nodes rather than strings because parts of them are bold. The order here is the
 * order on screen.
 */
const POINTS: readonly { icon: Icon; text: ReactNode }[] = [
  {
    icon: GraduationCap,
    text: (
      <>
        Bu testler <b>Gemiadamı Yeterlilik Sınavlarına (GYS)</b> hazırlık amacıyla oluşturulmuştur.
      </>
    ),
  },
  {
    icon: BookOpenCheck,
    text: (
      <>
        Sorular, <b>güncel denizcilik müfredatı</b> ve <b>öğrenci sınav notları</b> temel alınarak özenle
        hazırlanmıştır.
      </>
    ),
  },
  {
    icon: Building2,
    text: (
      <>
        Sonuçlarınız profilinizde şirketlere gösterilmez, sadece <b>kendi gelişiminizi</b> takip etmeniz
        içindir.
      </>
    ),
  },
  {
    icon: CirclePause,
    text: (
      <>
        İstediğiniz zaman testi durdurup daha sonra <b>kaldığınız yerden devam edebilirsiniz.</b>
      </>
    ),
  },
];

/**
 * Neither callback closes the dialog by itself. The caller has to turn `open` false after both.
 */
type ExamNoticeProps = { open: boolean; onClose: () => void; onAccept: () => void };

/** Stands before every start. */
export const ExamNotice = ({ open, onClose, onAccept }: ExamNoticeProps) => (
  <Dialog
    open={open}
    onClose={onClose}
    title={
      <span className="flex items-center gap-2.5">
        <Info aria-hidden className="size-6 shrink-0 text-blue-600 dark:text-blue-400" /> Önemli Bilgilendirme
      </span>
    }
    footer={
      <div className="grid gap-1.5">
        <Button size="lg" onClick={onAccept}>
          Okudum, Onaylıyorum
        </Button>
        <Button tone="quiet" onClick={onClose}>
          Vazgeç
        </Button>
      </div>
    }
  >
    <ul className="space-y-4">
      {POINTS.map(({ icon, text }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: four fixed points
        <li key={at} className="flex gap-3.5 text-[15px]/5.5">
          <IconTile icon={icon} tone="neutral" size="sm" />
          <span className="pt-1">{text}</span>
        </li>
      ))}
    </ul>
  </Dialog>
);
