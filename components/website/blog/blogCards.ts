/*
 * Builds the cards of the blog's list by joining a teaser, which has the icon and the description,
 * with the facts of the same article in BLOG_ARTICLES. The join runs once, when the module loads,
 * and calls no load function, so the list doesn't pull in the article texts. Titles, tags and
 * dates thus have a single source, and only the reading time can be set for a card alone.
 */
import { BookOpen, Brain, FileText, Globe, type LucideIcon, Ship, TrendingUp, Users } from 'lucide-react';
import { type ArticleSlug, BLOG_ARTICLES } from './blogArticles';

/**
 * Typing slug as ArticleSlug means that the lookup below can't miss: a typo or a removed article
 * fails to compile. Leave read out unless the card should show another reading time than the
 * article's entry.
 */
type Teaser = { slug: ArticleSlug; icon: LucideIcon; desc: string; read?: string };

/**
 * The order here is the order of the cards, and the tests compare it with the keys of
 * BLOG_ARTICLES. The type doesn't ask for every article, so one added there without a teaser
 * compiles and is caught by that test.
 */
const TEASERS: readonly Teaser[] = [
  {
    slug: 'gemi-adami-bulma-sorunlari',
    icon: TrendingUp,
    desc: "Doğru gemi adamını bulmak ve STCW belgelerini güncel tutmak neden bu kadar zor? Keldo'nun yapay zeka destekli eşleştirmesi ne çözüyor? Ayrıntılı inceleme ve öneriler.",
  },
  {
    slug: 'uzak-yol-kaptan-maaslari',
    icon: TrendingUp,
    desc: 'Kaptan maaşlarına ayrıntılı bir bakış: gemi tipine ve rotaya göre farklar, primler, yan haklar ve bir teklifi okumanın yolu.',
  },
  {
    slug: 'gemiadamı-sertifika-rehberi',
    icon: FileText,
    desc: 'STCW sertifikaları, gemiadamı cüzdanı ve sağlık raporu: hangi belge gerekir, nasıl alınır, ne zaman yenilenir? Adım adım anlattık.',
  },
  {
    slug: 'yapay-zeka-cv-eslestirme',
    icon: Brain,
    desc: "Keldo'nun yapay zekası belgelerinizi nasıl inceler, uyum puanını nasıl kurar? Eşleştirmenin içine bir bakış.",
  },
  {
    slug: 'denizcilik-sektorunde-2026-trendleri',
    icon: TrendingUp,
    desc: 'Yeşil dönüşüm, otonom gemiler ve dijital liman yönetimi: sektörü biçimlendiren gelişmeler ve gemideki karşılıkları.',
  },
  {
    slug: 'ilk-seferine-cikmadan-once',
    icon: BookOpen,
    desc: 'Yeni mezunlar ve denize ilk kez çıkacaklar için hazırlık listesi, pratik öneriler ve gemide öğrenilmiş dersler.',
  },
  {
    slug: 'denizcilikte-egitim-trendleri',
    icon: Brain,
    read: '6 dk okuma',
    desc: 'Sanal gerçeklik, artırılmış gerçeklik ve gelişmiş simülatörler denizcilik eğitiminde giderek daha çok yer tutuyor. Ne işe yarıyorlar?',
  },
  {
    slug: 'kariyer-planlama-rehberi',
    icon: TrendingUp,
    desc: 'Hedef belirlemekten deniz hizmetine, eğitimden birikime: denizcilik kariyerinizi beş yıllık bir takvime dökmenin adımları.',
  },
  {
    slug: 'sosyal-guvenlik-avantajlari',
    icon: Users,
    desc: 'Denizcilerin sigortası, emeklilik şartları, sağlık güvencesi ve izin hakları: yürürlükteki kurallar ve uygulamada dikkat edilecekler.',
  },
  {
    slug: 'rota-secimi-stratejileri',
    icon: Globe,
    desc: 'Hangi rota gerçekten kazandırır? Masrafları, riski ve zamanı hesaba katarak rotaları karşılaştırmanın ekonomik ve pratik yolu.',
  },
  {
    slug: 'gemide-saglik-ve-guvenlik',
    icon: Ship,
    desc: 'Gemide acil durumlar, ilk yardım, yangınla mücadele ve kapalı mahal kuralları: ilk dakikada ne yapmalı, nelerden kaçınmalı?',
  },
];

/** The cards of the blog's list, in display order. */
export const BLOG_CARDS = TEASERS.map(({ slug, icon, desc, read }) => {
  const { title, tag, tagColor, date, readTime } = BLOG_ARTICLES[slug];
  // A teaser's own read wins over readTime: the card for 'denizcilikte-egitim-trendleri' says '6
  // dk okuma' while its entry says '12 dk okuma'. With no read, as for 'kariyer-planlama-rehberi',
  // the entry's '7 dk okuma' is used.
  return { slug, icon, desc, title, tag, tagColor, date, read: read ?? readTime };
});
