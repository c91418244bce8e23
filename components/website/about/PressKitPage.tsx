/*
 * Renders the public press kit at "/basin-kiti" from constants, with no state, hooks or requests.
 * The head data and the two lists are built once when the module loads, and the component then
 * maps them into cards inside the shared page frame. The legal and corporate wording comes from
 * `operator`, so the press text and the closing notice are edited there, while the rest of the
 * copy lives in the markup below.
 */
import { Building2, Download, Mail, Newspaper, Palette, Type } from 'lucide-react';
import { appIconAsset } from '@/components/ui/appIconAsset';
import { BulletList } from '@/components/website/frame/BulletList';
import { ClosingLine } from '@/components/website/frame/ClosingLine';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageHead, siteWord } from '@/components/website/frame/pageHead';
import { SectionCard } from '@/components/website/frame/SectionCard';
import { operator } from '@/components/website/operator';
import { Link } from '@/router';

/**
 * Evaluated at module load, `siteWord()` included, so each render passes the same object to
 * `PublicPage`. A value that changes while the app runs would not be picked up here.
 */
const HEAD = pageHead({
  path: '/basin-kiti',
  title: 'Basın Kiti – Keldo Kariyer | Denizcilik Kariyer Platformu',
  description:
    'Keldo Kariyer basın kiti. Logo, marka renkleri, kurumsal bilgi ve basın materyallerine bu sayfadan ulaşabilirsiniz.',
  keywords: ['keldo kariyer basın kiti', 'press kit', `${siteWord()} marka`, 'denizcilik kariyer logo'],
  robots: 'index, follow',
  preview: {
    title: 'Basın Kiti – Keldo Kariyer',
    description: 'Keldo Kariyer logo, marka renkleri ve kurumsal basın materyalleri.',
  },
});

/**
 * Each `hex` is used twice: as the swatch's background and as the text printed under it. `name` is
 * the React key and must stay unique. `EDGELESS` is matched by exact string, so '#ffffff' gets a
 * border but '#FFFFFF' or '#fff' would not; when black or white is respelled here, respell it
 * there too.
 */
const BRAND_COLORS = [
  { name: 'Navy', hex: '#000000' },
  { name: 'Blue', hex: '#3b82f6' },
  { name: 'Orange', hex: '#f97316' },
  { name: 'Green', hex: '#22c55e' },
  { name: 'White', hex: '#ffffff' },
];
/** On this page's ground these two have no edge of their own. */
const EDGELESS = ['#000000', '#ffffff'];

/**
 * Display text only: editing a line changes what the page says about the fonts, not which fonts
 * are loaded.
 */
const TYPEFACES = [
  'Birincil Yazı Tipi: Inter (Web & Mobil)',
  'Yedek Yazı Tipi: System Default Font',
  'Başlıklar: Bold / Black (900)',
  'Gövde Metni: Regular (400)',
];

/**
 * The icon has an empty `alt` because the caption right below already names it, and a screen
 * reader would otherwise announce it twice. The quotation marks around `operator.pressText` are
 * literal characters of the page, so the text itself must not bring its own pair. Contact goes
 * through the in-app `Link` to "/iletisim", which keeps an address out of this page.
 */
export const PressKitPage = () => (
  <PublicPage name="Basın Kiti" head={HEAD}>
    <Intro icon={Newspaper} color="#3b82f6" heading="Basın Kiti">
      Keldo'nun logosunu, marka renklerini, kurumsal bilgilerini ve basın materyallerini bu sayfada
      bulabilirsiniz.
    </Intro>

    <SectionCard icon={Download} color="#3b82f6" heading="Logo & Marka">
      <p>
        Aşağıdaki logoyu basın ve medya çalışmalarınızda kullanabilirsiniz. Lütfen oranlarını değiştirmeyin ve
        logoyu uygun bir zemin üzerine yerleştirin.
      </p>
      <figure className="flex flex-col items-center gap-3 rounded-2xl border border-white/8 bg-white/3 px-4 py-8">
        <img
          src={appIconAsset.uri}
          alt=""
          width={100}
          height={100}
          className="size-25 rounded-[20px] object-contain"
        />
        <figcaption className="text-[13px] text-slate-400">Keldo Kariyer — Uygulama İkonu</figcaption>
      </figure>
    </SectionCard>

    <SectionCard icon={Palette} color="#a855f7" heading="Marka Renkleri">
      <p>Keldo Kariyer'in resmi marka renk paleti aşağıdadır.</p>
      <ul className="flex flex-wrap gap-3 pt-1">
        {BRAND_COLORS.map(({ name, hex }) => (
          <li key={name} className="flex w-[3rem] flex-col items-center">
            <span
              className={`mb-2 size-12 rounded-full ${EDGELESS.includes(hex) ? 'border border-white/20' : ''}`}
              style={{ backgroundColor: hex }}
            />
            <span lang="en" className="font-semibold text-[12px] text-slate-400 leading-4">
              {name}
            </span>
            <span className="text-[11px] text-slate-400 leading-4">{hex}</span>
          </li>
        ))}
      </ul>
    </SectionCard>

    <SectionCard icon={Type} color="#f97316" heading="Tipografi">
      <p>Platformumuzda aşağıdaki yazı tipleri kullanılmaktadır:</p>
      <BulletList items={TYPEFACES} />
    </SectionCard>

    <SectionCard icon={Building2} color="#22c55e" heading="Kurumsal Bilgi">
      <p>Aşağıdaki metin, basın bültenlerinde ve haberlerde kullanılmak üzere hazırlanmıştır:</p>
      <blockquote className="rounded-xl border-[#22c55e] border-l-[3px] bg-white/4 px-4 py-3 italic">
        "{operator.pressText}"
      </blockquote>
    </SectionCard>

    <SectionCard icon={Mail} color="#3b82f6" heading="Basın İletişim" highlighted>
      <p>Basın ve medya sorularınız için bizimle iletişim sayfamız üzerinden ulaşabilirsiniz:</p>
      <Link
        href="/iletisim"
        className="press flex min-h-12 w-fit items-center gap-2.5 rounded-xl bg-white/8 px-5 font-semibold text-white hover:bg-white/14"
      >
        <Mail size={18} aria-hidden />
        İletişim Sayfasına Git
      </Link>
      <p className="text-[13px] text-slate-400 leading-5">
        Basın temsilcilerimiz en kısa sürede dönüş yapacaktır.
      </p>
    </SectionCard>
    <ClosingLine>{operator.rightsNotice}</ClosingLine>
  </PublicPage>
);
