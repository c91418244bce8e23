/*
 * Catalogue of the blog: one entry per article with its short facts and a function that imports
 * its text. The list of cards needs only the facts, while an article page also calls load, so the
 * long texts stay out of the first download. The keys double as the last part of the address:
 * articlePath turns a slug into a path, and findArticle turns a slug back into an entry. Their
 * order is set by hand, not by date, and the tests hold the cards to it.
 */
import type { ArticleBlock } from './ArticleBlock';

export type BlogArticle = {
  title: string;
  tag: string;
  /**
   * Belongs to the article and not to the tag: 'Kariyer' is '#ec4899' in one entry and '#f59e0b'
   * in another.
   */
  tagColor: string;
  /** As shown: "14 Mart 2026". */
  date: string;
  readTime: string;
  /**
   * Fixed text such as '1.2K', not a counter; nothing here raises it.
   */
  views: string;
  /** The text is a module of its own, so that a list of articles stays light. */
  load: () => Promise<{ default: readonly ArticleBlock[] }>;
};

export const AUTHOR = 'Keldo Ekibi';

/** Slug -> article, in display order. */
export const BLOG_ARTICLES = {
  'gemi-adami-bulma-sorunlari': {
    title: 'Gemi Adamı Bulma Sorunları ve STCW Belgesi Zorlukları: Keldo ile Çözüm',
    tag: 'Sektör Çözümü',
    tagColor: '#ef4444',
    date: '14 Mart 2026',
    readTime: '8 dk okuma',
    views: '1.2K',
    // The path is a literal so that the bundler can see the target and give it a chunk of its own.
    // A path put together from the slug would lose that, and the type check of the module with it.
    load: () => import('./articles/gemi-adami-bulma-sorunlari'),
  },
  'uzak-yol-kaptan-maaslari': {
    title: 'Uzak Yol Kaptanı Maaşları 2025',
    tag: 'Maaş Analizi',
    tagColor: '#3b82f6',
    date: '28 Şubat 2026',
    readTime: '5 dk okuma',
    views: '856',
    load: () => import('./articles/uzak-yol-kaptan-maaslari'),
  },
  'gemiadamı-sertifika-rehberi': {
    title: 'Gemiadamı Sertifika Rehberi',
    tag: 'Rehber',
    tagColor: '#f97316',
    date: '25 Şubat 2026',
    readTime: '8 dk okuma',
    views: '2.1K',
    // Slug and file name differ here: the slug has the dotless 'ı' of 'gemiadamı', the file a
    // plain 'i'. The plain spelling is no slug, so as an address it shows the default article.
    load: () => import('./articles/gemiadami-sertifika-rehberi'),
  },
  'yapay-zeka-cv-eslestirme': {
    title: 'Yapay Zeka ile CV Eşleştirme Nasıl Çalışır?',
    tag: 'Teknoloji',
    tagColor: '#a855f7',
    date: '20 Şubat 2026',
    readTime: '6 dk okuma',
    views: '1.8K',
    load: () => import('./articles/yapay-zeka-cv-eslestirme'),
  },
  'denizcilik-sektorunde-2026-trendleri': {
    title: 'Denizcilik Sektöründe 2026 Trendleri',
    tag: 'Sektör',
    tagColor: '#22c55e',
    date: '15 Şubat 2026',
    readTime: '7 dk okuma',
    views: '3.2K',
    load: () => import('./articles/denizcilik-sektorunde-2026-trendleri'),
  },
  'ilk-seferine-cikmadan-once': {
    title: 'İlk Seferine Çıkmadan Önce Bilmen Gerekenler',
    tag: 'Kariyer',
    tagColor: '#ec4899',
    date: '10 Şubat 2026',
    readTime: '4 dk okuma',
    views: '4.5K',
    load: () => import('./articles/ilk-seferine-cikmadan-once'),
  },
  'denizcilikte-egitim-trendleri': {
    title: 'Denizcilikte Eğitim Trendleri 2026: Sanal Gerçeklik ve Simülasyonlar',
    tag: 'Eğitim',
    tagColor: '#10b981',
    date: '12 Mart 2026',
    readTime: '12 dk okuma',
    views: '2.8K',
    load: () => import('./articles/denizcilikte-egitim-trendleri'),
  },
  'kariyer-planlama-rehberi': {
    title: 'Denizcilik Kariyerinde İleriye Bakış: 5 Yıllık Plan Nasıl Yapılır?',
    tag: 'Kariyer',
    tagColor: '#f59e0b',
    date: '8 Mart 2026',
    readTime: '7 dk okuma',
    views: '3.1K',
    load: () => import('./articles/kariyer-planlama-rehberi'),
  },
  'sosyal-guvenlik-avantajlari': {
    title: 'Denizcilerin Sosyal Güvenlik ve Emeklilik Avantajları',
    tag: 'Hukuk',
    tagColor: '#8b5cf6',
    date: '5 Mart 2026',
    readTime: '5 dk okuma',
    views: '1.9K',
    load: () => import('./articles/sosyal-guvenlik-avantajlari'),
  },
  'rota-secimi-stratejileri': {
    title: 'En Karlı Rotalar: Denizciler İçin Rota Seçimi Stratejileri',
    tag: 'Strateji',
    tagColor: '#06b6d4',
    date: '2 Mart 2026',
    readTime: '8 dk okuma',
    views: '2.4K',
    load: () => import('./articles/rota-secimi-stratejileri'),
  },
  'gemide-saglik-ve-guvenlik': {
    title: 'Gemide Sağlık ve Güvenlik: Acil Durum Protokolleri',
    tag: 'Sağlık',
    tagColor: '#ef4444',
    date: '28 Şubat 2026',
    readTime: '6 dk okuma',
    views: '3.7K',
    load: () => import('./articles/gemide-saglik-ve-guvenlik'),
  },
} satisfies Record<string, BlogArticle>;

/**
 * The exact union of the slugs. It exists because the table is checked with satisfies; an
 * annotation as Record<string, BlogArticle> would widen the keys to string.
 */
export type ArticleSlug = keyof typeof BLOG_ARTICLES;
/**
 * Serves findArticle twice: for a missing slug and for an unknown one. The annotation makes the
 * compiler refuse a slug that has left the table.
 */
export const DEFAULT_SLUG: ArticleSlug = 'gemi-adami-bulma-sorunlari';

/** A slug that names no article shows the default one. */
export const findArticle = (slug = DEFAULT_SLUG as string): BlogArticle =>
  BLOG_ARTICLES[Object.hasOwn(BLOG_ARTICLES, slug) ? (slug as ArticleSlug) : DEFAULT_SLUG];

/**
 * Encoding keeps any slug within one path segment: 'gemiadamı-sertifika-rehberi' becomes
 * '/blog/gemiadam%C4%B1-sertifika-rehberi', and a slash becomes '%2F'. Pass the raw slug, since an
 * encoded one would have its '%' encoded again.
 */
export const articlePath = (slug: string) => `/blog/${encodeURIComponent(slug)}`;
