/*
 * Offers to fetch papers from the state registry before one is uploaded by hand. The main button
 * leaves for the activation screen, while both refusals call onDecline, with which the upload goes
 * on.
 */
import { Check, ShieldCheck } from 'lucide-react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { Sheet } from '@/components/ui/overlays/Sheet';

/**
 * Each line is its own React key, so the texts must differ.
 */
const GAINS = [
  'Belge tarihleri otomatik dolar',
  'STCW sertifikaları otomatik eklenir',
  'Profiliniz "Doğrulanmış" rozeti alır',
  'Şirketler sizi daha kolay bulur',
];

/**
 * Declining and closing are different answers. In UploadDialogs onDecline reopens the consent
 * dialog in direct mode, where the registry is not offered a second time, whereas onClose ends the
 * upload.
 */
type RegistryPromptModalProps = { open: boolean; onDecline: () => void; onClose: () => void };

/** Offers the state registry before a paper is uploaded by hand that stands there anyway. */
export const RegistryPromptModal = ({ open, onDecline, onClose }: RegistryPromptModalProps) => (
  <Sheet
    open={open}
    onClose={onClose}
    width={480}
    title="Profil Doğrulama"
    action={
      <Button tone="quiet" size="sm" onClick={onDecline}>
        İstemiyorum
      </Button>
    }
    footer={
      <div className="grid gap-2.5">
        <Button size="lg" href="/activation">
          Doğrula ve Getir
        </Button>
        <Button size="lg" tone="plain" onClick={onDecline}>
          Manuel olarak yükle
        </Button>
      </div>
    }
  >
    <IconTile icon={ShieldCheck} tone="ok" size="lg" round className="mx-auto mt-2" />
    <p className="mt-5 text-[15px]/[22px] text-ink-sub">
      TC Kimlik No ve Gemiadamı Cüzdan No ile kimliğinizi doğrularsanız,{' '}
      <b className="text-ink">Gemi Adamı Cüzdanı</b>, <b className="text-ink">STCW sertifikaları</b> ve tüm
      belge bilgileriniz otomatik olarak getirilir.
    </p>
    <ul className="mt-5 space-y-3">
      {GAINS.map((gain) => (
        <li key={gain} className="flex gap-3 font-medium text-[15px]/[22px]">
          <Check aria-hidden className="mt-0.5 size-4.5 shrink-0 text-ok" strokeWidth={3} />
          {gain}
        </li>
      ))}
    </ul>
  </Sheet>
);
