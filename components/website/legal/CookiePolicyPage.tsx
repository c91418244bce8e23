/*
 * Draws the public cookie policy as a static page, with no state and no requests of its own. The
 * head data and the list of cookie kinds are built once, when the module loads, and the page
 * component then lays them out inside the shared public frame. The kinds go through a map into
 * small boxes in the second card, while the other cards hold their text directly.
 */
import { ChartColumn, Cookie, Settings, ToggleRight } from 'lucide-react';
import { accent } from '@/components/website/frame/accent';
import { ClosingLine } from '@/components/website/frame/ClosingLine';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';

/**
 * "noindex, follow" asks search engines to leave the page out of their results but still to follow
 * its links. The path has to stay equal to the route that shows the page.
 */
const HEAD = pageHead({
  path: '/cerez-politikasi',
  title: 'Çerez Politikası | Keldo Kariyer',
  description:
    'Keldo Kariyer platformu çerez politikası. Zorunlu, işlevsel ve analitik çerezlerin kullanımı hakkında detaylı bilgilendirme.',
  robots: 'noindex, follow',
});

/**
 * The name doubles as the React key in the map below, so two kinds must not share one. The colour
 * is a plain hex value because it reaches the box as an inline style: Tailwind generates classes
 * from source text and cannot make one from a value known at run time.
 */
const KINDS = [
  {
    name: 'Zorunlu Çerezler',
    color: '#22c55e',
    text: 'Platformun çalışması için gereklidir. Oturumunuzu açar, hesabınızı korur ve temel işlevleri sağlar.',
  },
  {
    name: 'İşlevsel Çerezler',
    color: '#3b82f6',
    text: 'Dil seçiminizi ve kişisel ayarlarınızı bir sonraki ziyaretinize kadar hatırlar.',
  },
  {
    name: 'Analitik Çerezler',
    color: '#a855f7',
    text: 'Platformun nasıl kullanıldığını gösteren istatistikler için kullanılır. Kimse kişisel olarak tanımlanmaz.',
  },
];

/**
 * Each box gets its own accent through its style, and the h3 inside reads it back as --accent;
 * without that style the heading would take the accent of whatever encloses it. The third card
 * repeats what KINDS says about analytics cookies not identifying anybody, so the two have to
 * change together. The closing date is typed by hand.
 */
export const CookiePolicyPage = () => (
  <PublicPage name="Çerez Politikası" head={HEAD}>
    <Intro icon={Cookie} color="#f97316" heading="Çerez Politikası">
      Keldo, size daha iyi bir deneyim sunmak için çerezler kullanır. Bu politika, çerezleri nasıl
      kullandığımızı açıklar.
    </Intro>
    <SectionCard icon={Settings} color="#3b82f6" heading="1. Çerez Nedir?">
      <p>
        Çerezler, tarayıcınızın cihazınıza yerleştirdiği küçük metin dosyalarıdır. Oturum bilgilerinizi
        hatırlamaya, tercihlerinizi saklamaya ve platformun düzgün çalışmasına yararlar.
      </p>
    </SectionCard>
    <SectionCard icon={ChartColumn} color="#f97316" heading="2. Kullandığımız Çerez Türleri">
      {KINDS.map(({ name, color, text }) => (
        <div
          key={name}
          className="rounded-xl border border-white/6 bg-white/3 px-4 py-3"
          style={accent(color)}
        >
          <h3 className="font-bold text-(--accent) text-[15px]">{name}</h3>
          <p className="text-slate-400 text-sm">{text}</p>
        </div>
      ))}
    </SectionCard>
    <SectionCard icon={ToggleRight} color="#22c55e" heading="3. Çerez Yönetimi">
      <p>
        Çerezleri tarayıcınızın ayarlarından istediğiniz zaman silebilir veya engelleyebilirsiniz. Zorunlu
        çerezleri engellerseniz bazı özellikler çalışmayabilir. Analitik çerezler platformu geliştirmemize
        yardımcı olur; kişisel kimlik tespiti için kullanılmaz.
      </p>
    </SectionCard>
    <ClosingLine>Son Güncelleme: 28 Şubat 2026</ClosingLine>
  </PublicPage>
);
