/*
 * Tries out the notification bell, the banner and the two update dialogs with sample data. The
 * banner provider wraps the whole page, so a button in one panel can raise a banner that is
 * rendered outside that panel. The bells work on a local copy of the sample list, and the dialogs
 * hang on a single state value.
 */
import { useState } from 'react';
import { InAppNotificationBanner } from '@/components/core/notifications/InAppNotificationBanner';
import { NotificationBannerProvider } from '@/components/core/notifications/NotificationBannerProvider';
import { NotificationBell } from '@/components/core/notifications/NotificationBell';
import { useNotificationBanner } from '@/components/core/notifications/useNotificationBanner';
import ReloadDialog from '@/components/frame/updates/ReloadDialog';
import StoreUpdateDialog from '@/components/frame/updates/StoreUpdateDialog';
import { Button } from '@/components/ui/Button';
import { showNotice } from '@/components/ui/notices';
import type { NotificationDocument } from '@/services/notifications/notificationDocument';
import { fillWording, NOTIFICATION_BODIES, NOTIFICATION_TITLES } from '@/utils/notificationWordings';
import { Sample } from './Sample';

/**
 * useNotificationBanner is called in Banners, not here, because a context hook reads from
 * providers above its caller, and this component is itself the one that renders the provider.
 */
export function KitNotifications() {
  return (
    <NotificationBannerProvider>
      <div className="grid gap-8 lg:grid-cols-2">
        <Bells />
        <Banners />
        <Updates />
      </div>
      <InAppNotificationBanner />
    </NotificationBannerProvider>
  );
}

/**
 * Gives a time as seconds and nanoseconds, counted back from the moment of the call: 12 minutes
 * gives now minus 720 seconds. The seconds keep their fraction.
 */
const minutesAgo = (minutes: number) => ({ seconds: Date.now() / 1000 - minutes * 60, nanoseconds: 0 });
/**
 * The times are worked out once, when the module loads, so the entries age while the page stays
 * open. The ages run from 0 minutes through 190 (3 h 10 min) and 1500 (25 h) to 30,000 (nearly 21
 * days). The records differ in shape on purpose of variety: text sits in body or message, the name
 * in one of several fields, and the read mark in read or isRead.
 */
const NEWS: NotificationDocument[] = [
  {
    id: '1',
    type: 'new_application',
    title: fillWording(NOTIFICATION_TITLES.newApplications, { n: 3 }),
    body: '2. Kaptan (2), Yağcı (1)',
    createdAt: minutesAgo(0),
  },
  {
    id: '2',
    type: 'candidate_accepted',
    title: NOTIFICATION_TITLES.requestAccepted,
    body: fillWording(NOTIFICATION_BODIES.requestAccepted, { kisi: 'Aday' }),
    candidateName: 'Selin Aydoğan',
    createdAt: minutesAgo(12),
  },
  {
    id: '3',
    type: 'new_message',
    title: 'Yeni mesaj',
    message: 'Merhaba, katılış tarihi için 4 Ocak uygun mu?',
    senderName: 'Kaan Fener',
    createdAt: minutesAgo(190),
  },
  {
    id: '4',
    type: 'document_expiry',
    title: NOTIFICATION_TITLES.documentExpiring,
    body: fillWording(NOTIFICATION_BODIES.documentExpiring, {
      kisi: 'Murat Çelikkol',
      belge: 'Sağlık Raporu',
      gun: 18,
    }),
    createdAt: minutesAgo(1500),
    read: true,
  },
  {
    id: '5',
    type: 'application_withdrawn',
    title: 'Başvuru geri çekildi',
    body: 'Aday başvurusunu geri çekti.',
    data: { name: 'Deniz Poyraz' },
    createdAt: minutesAgo(4000),
    isRead: true,
  },
  {
    id: '6',
    type: 'friend_request',
    title: 'Arkadaşlık isteği',
    body: 'Selin Aydoğan seninle arkadaş olmak istiyor.',
    createdAt: minutesAgo(30_000),
    read: true,
  },
];

function Bells() {
  const [news, setNews] = useState(NEWS);
  // Matches by object identity, so the caller must hand back the very objects it got from the
  // list; a copy with the same id would stay unread. Matched entries are replaced by new objects,
  // the others are kept.
  const markRead = (read: readonly NotificationDocument[]) =>
    setNews(news.map((one) => (read.includes(one) ? { ...one, read: true } : one)));
  // The id follows the length: six entries give '7', then '8'. It stays unique because entries are
  // never removed. The new id and time come after the spread, or those of the first sample would
  // win.
  const add = () =>
    setNews([{ ...NEWS[0]!, id: String(news.length + 1), createdAt: minutesAgo(0) }, ...news]);
  return (
    <Sample title="Şirket bildirimleri" note="dolu, boş, yükleniyor">
      <NotificationBell list={{ items: news, status: 'ready' }} markRead={markRead} />
      <NotificationBell list={{ items: [], status: 'ready' }} markRead={markRead} />
      <NotificationBell list={{ items: [], status: 'loading' }} markRead={markRead} />
      <Button size="sm" tone="soft" onClick={add}>
        Yeni başvuru
      </Button>
    </Sample>
  );
}

/**
 * The key is both the type passed to the banner and the text of its button. The texts run from one
 * short line to two sentences, to show how the banner copes with length.
 */
const BANNERS: Record<string, [title: string, body: string]> = {
  match: ['Sana uygun bir ilan var', '2. Kaptan · M/V Mavi Ufuk · 4.800 USD'],
  document_view: ['Profilin görüntülendi', 'Poyraz Kapısı Tanker İşletmeciliği özgeçmişini inceledi.'],
  offer_sent: [
    'Teklif geldi',
    'Turkuaz Pusula Denizcilik sana 4 aylık bir sözleşme öneriyor. Yanıtını 3 gün içinde bekliyor.',
  ],
  document_expiry: ['Belge süresi yaklaşıyor', 'Sağlık raporunun bitmesine 18 gün kaldı.'],
  info: ['Yeni mesaj', 'Selin: Yarın görüşelim mi?'],
};

function Banners() {
  const { showBanner } = useNotificationBanner();
  return (
    <Sample title="Üstten gelen bildirim">
      {Object.entries(BANNERS).map(([type, [title, body]]) => (
        <Button
          key={type}
          size="sm"
          tone="plain"
          onClick={() => showBanner({ title, body, type, onPress: () => showNotice(title) })}
        >
          {type}
        </Button>
      ))}
    </Sample>
  );
}

function Updates() {
  // One value instead of two flags, so both dialogs can't be open together. Each is mounted only
  // while its name is stored, so it starts afresh on every opening.
  const [open, setOpen] = useState<'store' | 'reload' | null>(null);
  const close = () => setOpen(null);
  return (
    <Sample title="Güncellemeler">
      <Button size="sm" tone="plain" onClick={() => setOpen('store')}>
        Mağazadaki sürüm
      </Button>
      <Button size="sm" tone="plain" onClick={() => setOpen('reload')}>
        İndirilen sürüm
      </Button>
      {open === 'store' && <StoreUpdateDialog update={{ isForced: false }} onClose={close} />}
      {open === 'reload' && <ReloadDialog onClose={close} />}
    </Sample>
  );
}
