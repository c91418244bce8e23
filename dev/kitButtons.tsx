/*
 * Lays out the type scale and the buttons by size, tone and state, so that differences show side
 * by side. Nearly everything is fixed markup: busy and disabled samples are set by props and stay
 * that way. One large button is live and runs through its busy state when pressed. The figures in
 * the type samples and in the notes are plain text, not read from the styles, so a change of scale
 * has to be repeated here by hand.
 */
import { Bell, Check, ChevronRight, Pencil, Plus, Share2, Sparkles, Trash2, X } from 'lucide-react';
import { useState } from 'react';
import { Button } from '@/components/ui/Button';
import { Count } from '@/components/ui/Count';
import { IconButton } from '@/components/ui/IconButton';
import { Spinner } from '@/components/ui/Spinner';
import { Sample } from './Sample';

/**
 * Icon buttons show no words, so what they mean is carried by label. Where a Count sits in the
 * corner, the label tells the same news: the 4 is written in both places and has to change in
 * both, while the Count without a value goes with a label that names no number.
 */
export function KitButtons() {
  // Belongs to the first large button alone; the busy button beside it is fixed, so both looks can
  // be compared at any moment.
  const [busy, setBusy] = useState(false);
  // Stands in for a request: nothing is sent, and the same button can be tried again after it
  // returns to rest.
  const send = () => {
    setBusy(true);
    // Two seconds leave time to see the busy look. Without this timer the button would stay busy
    // until the page is loaded again.
    setTimeout(() => setBusy(false), 2000);
  };
  return (
    <div className="space-y-8">
      <Sample title="Yazı" className="flex flex-wrap items-end gap-x-6 gap-y-2">
        <span className="text-display">Açık deniz</span>
        <span className="text-h1">h1 36</span>
        <span className="text-h2">h2 28</span>
        <span className="text-h3">h3 22</span>
        <span className="text-h4">h4 18</span>
        <span className="text-body">body 16</span>
        <span className="text-sm">sm 14</span>
        <span className="text-caption">12</span>
      </Sample>
      <Sample title="Düğmeler" note="56 · 44 · 36">
        <Button size="lg" busy={busy} onClick={send}>
          Hemen Başvur
        </Button>
        <Button size="lg" busy>
          Gönderiliyor...
        </Button>
        <Button size="lg" tone="done" icon={Check}>
          Başvuru İletildi
        </Button>
        <Button size="lg" disabled>
          Hemen Başvur
        </Button>
      </Sample>
      <Sample title="Türler">
        <Button>Kaydet</Button>
        <Button tone="soft" iconAfter={ChevronRight} href="/kit">
          Detayları Gör
        </Button>
        <Button tone="plain">Vazgeç</Button>
        <Button tone="accent" icon={Sparkles}>
          Akıllı Sırala
        </Button>
        <Button tone="orange" icon={Plus}>
          Yeni İlan
        </Button>
        <Button tone="danger">Reddet</Button>
        <Button tone="quiet" icon={Pencil}>
          Düzenle
        </Button>
      </Sample>
      <Sample title="Küçük, meşgul, kapalı">
        <Button size="sm">Kaydet</Button>
        <Button size="sm" tone="soft">
          Tümünü Gör
        </Button>
        <Button size="sm" tone="plain" icon={Pencil}>
          Düzenle
        </Button>
        <Button size="sm" tone="quiet">
          Temizle
        </Button>
        <Button size="sm" busy>
          Kaydet
        </Button>
        <Button tone="plain" busy>
          Vazgeç
        </Button>
        <Button tone="accent" icon={Sparkles} busy>
          Akıllı Sırala
        </Button>
        <Button tone="soft" disabled>
          Detayları Gör
        </Button>
      </Sample>
      <Sample title="Simge düğmeleri">
        <IconButton icon={Bell} label="Bildirimler, 4 yeni" tone="plain">
          <Count value={4} corner />
        </IconButton>
        <IconButton icon={Bell} label="Bildirimler, yeni var" tone="plain" round>
          <Count corner />
        </IconButton>
        <IconButton icon={Share2} label="Paylaş" tone="plain" />
        <IconButton icon={X} label="Kapat" tone="soft" round />
        <IconButton icon={Pencil} label="Düzenle" />
        <IconButton icon={Trash2} label="Sil" tone="danger" />
        <IconButton icon={Share2} label="Paylaş" tone="plain" size="sm" />
        <IconButton icon={Share2} label="Paylaş" tone="plain" busy />
        <IconButton icon={Share2} label="Paylaş" tone="plain" disabled />
        <Spinner label="Yükleniyor" className="size-5 text-ink-sub" />
      </Sample>
    </div>
  );
}
