import { NoticeHost } from '@/components/ui/NoticeHost';
import { Stack, useHead } from '@/router';
import { AlertDialogHost } from './AlertDialogHost';
import { AlertProvider } from './AlertProvider';
import { AuthProvider } from './AuthProvider';

export function RootLayout() {
  useHead(DEFAULT_HEAD);
  return (
    <AuthProvider>
      <AlertProvider>
        <div className="screens h-full bg-canvas text-ink">
          <Stack modals={['job/[id]', 'verification']} />
        </div>
        <AlertDialogHost />
        <NoticeHost />
      </AlertProvider>
    </AuthProvider>
  );
}

const DEFAULT_HEAD = {
  level: 0,
  title: 'Denizcilik Kariyer ve Filo Yönetim Platformu - Keldo Videvida',
  meta: {
    description:
      "Keldo - Yapay zeka destekli denizcilik kariyer ve filo yönetim platformu. Kaptan, mühendis ve gemi adamı ilanlarına hemen ulaşın rotanızı Keldo'da çizin.",
    keywords:
      'denizci iş ilanları, kaptan iş ilanı, gemici, denizcilik firmaları, stcw, gemiadamı, keldo platform',
    author: 'Keldo',
    robots: 'index, follow',
    'og:title': 'Keldo | Denizcilik Kariyer ve Filo Yönetim Platformu',
    'og:description':
      'Keldo ile denizcilik sektöründe yapay zeka destekli iş bulma ve personel eşleştirme deneyimini yaşayın.',
    'og:type': 'website',
    'twitter:card': 'summary_large_image',
    'twitter:title': 'Keldo | Denizcilik Kariyer Platformu',
    'twitter:description':
      'Denizcilik kariyerinize hız katın. Gemi adamı ilanları ve filo yönetimi bir arada.',
  },
};
