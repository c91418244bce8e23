/*
 * Draws the landing page for seafarers: an introduction, a list of features, a quotation with five
 * stars and a button that leads to registration. It is static; the head data and the features are
 * built once at module load and passed to the shared frame components. Colours travel as hex
 * values, either as a prop or through accent(), which the classes then read as --accent.
 */
import { Anchor, Bell, Brain, FileCheck, Globe, Search, Shield, Star } from 'lucide-react';
import { accent } from '@/components/website/frame/accent';
import { CallToAction } from '@/components/website/frame/CallToAction';
import { FeatureList } from '@/components/website/frame/FeatureList';
import { Intro } from '@/components/website/frame/Intro';
import { PublicPage } from '@/components/website/frame/PublicPage';
import { pageBreadcrumbs, pageHead, siteAddress } from '@/components/website/frame/pageHead';

/**
 * Unlike the legal pages here, this one asks outright to be indexed and adds keywords, a preview
 * and structured data. The preview has its own shorter title and description, so a new page title
 * does not reach it by itself. The path appears twice, once for the head and once inside the
 * breadcrumbs, where siteAddress is applied to it; both must name the same route.
 */
const HEAD = pageHead({
  path: '/denizciler',
  title: 'Gemi Adamı İş İlanları – Kaptan, Zabit, Mühendis | Keldo Kariyer',
  description:
    'Denizcilik kariyerini Keldo ile zirveye taşı. Yapay zeka eşleştirmesi, dijital sertifika yönetimi ve her gün artan yeni ilanlar. Kaptan, güverte zabiti, makine mühendisi pozisyonları.',
  keywords: [
    'gemi adamı iş ilanları',
    'denizci iş bulma',
    'kaptan iş',
    'zabit iş ilanı',
    'makine mühendisi denizcilik',
    'seafarer jobs Turkey',
    'denizcilik kariyer',
  ],
  robots: 'index, follow',
  preview: {
    title: 'Gemi Adamları İçin İş İlanları – Keldo Kariyer',
    description:
      'Her gün yeni denizcilik iş ilanları. Kaptan, mühendis, zabit pozisyonları için hemen başvur.',
  },
  jsonLd: pageBreadcrumbs('Denizciler İçin', siteAddress('/denizciler')),
});

/**
 * Shared by the introduction and the button, so that the page opens and closes in one colour.
 */
const BLUE = '#3b82f6';
/**
 * Colours the quotation. FEATURES writes its own hex values, so changing this or BLUE leaves the
 * feature list as it is.
 */
const ORANGE = '#f97316';

/**
 * Shown in this order. Each icon is the component itself, not an element, so FeatureList can
 * choose how to render it.
 */
const FEATURES = [
  {
    icon: Search,
    color: '#3b82f6',
    title: 'Akıllı İş Arama',
    desc: 'Gemi tipine, pozisyona, ücret aralığına ve rotaya göre filtrele. Beğendiğin ilana tek dokunuşla başvur.',
  },
  {
    icon: Brain,
    color: '#a855f7',
    title: 'AI Eşleştirme',
    desc: 'Yapay zeka sertifikalarını analiz eder ve sana en uygun ilanları yüksek doğrulukla önerir.',
  },
  {
    icon: FileCheck,
    color: '#22c55e',
    title: 'Dijital Sertifika Yönetimi',
    desc: 'Bütün denizcilik belgelerini dijital ortamda sakla, geçerlilik tarihlerini tek ekrandan takip et.',
  },
  {
    icon: Bell,
    color: '#f97316',
    title: 'Anlık Bildirimler',
    desc: 'Yeni ilanlar, yaklaşan sertifika tarihleri ve firma davetleri anında telefonuna gelir.',
  },
  {
    icon: Shield,
    color: '#ec4899',
    title: 'Doğrulanmış İlanlar',
    desc: 'Her firmayı platform yöneticileri doğrular. Sahte ilanlara karşı sıkı bir denetim vardır.',
  },
  {
    icon: Globe,
    color: '#06b6d4',
    title: 'Global Fırsatlar',
    desc: "Singapur'dan Panama'ya, Hamburg'a kadar pek çok ülkenin armatörüyle doğrudan iletişime geç.",
  },
];

/**
 * One accent on the figure colours its border at 15%, its background at 5%, the stars and the
 * caption, so changing the ORANGE argument recolours them together. The stars are filled with
 * currentColor, which they inherit from the row around them. That row is a single image with a
 * label for screen readers, and the stars are hidden from them, so the rating is read once and not
 * five times. If the number of stars changes, the label has to change too. The button opens the
 * login page with mode=register in its query.
 */
export const SeafarersPage = () => (
  <PublicPage name="Denizciler İçin" head={HEAD}>
    <Intro icon={Anchor} color={BLUE} heading="Kariyerine Keldo ile Başla">
      Profilini oluştur, yapay zeka eşleştirmesini kullan, dünyanın her yerindeki fırsatlara başvur:
      denizcilik kariyerini tek yerden yönet.
    </Intro>

    <FeatureList features={FEATURES} />

    <figure
      className="mt-3 rounded-[20px] border border-(--accent)/15 bg-(--accent)/5 p-5 md:p-6"
      style={accent(ORANGE)}
    >
      <div role="img" aria-label="5 üzerinden 5 yıldız" className="flex gap-1 text-(--accent)">
        {[1, 2, 3, 4, 5].map((star) => (
          <Star key={star} size={18} fill="currentColor" aria-hidden />
        ))}
      </div>
      <blockquote className="mt-3 text-pretty text-[15px] text-slate-300 italic leading-6">
        "Profilimi tamamladıktan dört gün sonra kontratımı imzaladım. Yapay zekanın önerdiği ilanlar
        belgelerime ve aradığım gemi tipine birebir uyuyordu."
      </blockquote>
      <figcaption className="mt-3 font-bold text-(--accent) text-[14px]">
        — Kpt. Emre K., Uzakyol Kaptanı
      </figcaption>
    </figure>

    <div className="mt-5">
      <CallToAction color={BLUE} label="Ücretsiz Profil Oluştur" href="/login?mode=register" />
    </div>
    <p className="mt-3 text-center text-[12px] text-slate-500">Sadece 2 dakikada ücretsiz kayıt ol</p>
  </PublicPage>
);
