/*
 * Holds the help centre's questions and answers and derives from them the FAQ block for search
 * engines. `FAQ_PAGE` is computed once when the module loads, so an edit to a question reaches the
 * page and the structured data together. Since `FaqAccordion` uses `q` as its key, the questions
 * must be distinct, while their order may be changed freely.
 */
import { VOCABULARY } from '@/utils/structuredData';

/** The questions of the help centre, in display order; search engines get the same list. */
export const HELP_FAQ = [
  {
    q: 'Sertifikalarımı nasıl yüklerim?',
    a: 'Profilinize giriş yapın → "Sertifikalar" bölümüne gidin → "Sertifika Ekle" butonuna basın → belgenizi yükleyin. Yapay zeka belgedeki bilgileri kendiliğinden tanır.',
  },
  {
    q: 'AI eşleştirme nasıl çalışır?',
    a: 'Yapay zeka sertifikalarınızı, deneyiminizi ve pozisyon tercihlerinizi analiz eder, güncel ilanlarla karşılaştırır. En iyi eşleşmeleri uyum yüzdesiyle birlikte önünüze getirir.',
  },
  {
    q: 'Profilimi firmalar görebilir mi?',
    a: 'Firmalar mesleki profilinizi aday havuzunda iletişim bilgileriniz olmadan görür. İletişim bilgileriniz ancak başvurduğunuz veya size davet gönderen firmaya açılır.',
  },
  {
    q: 'Bir sorun yaşarsam ne yapmalıyım?',
    a: 'İletişim sayfamızdan destek ekibimize yazabilirsiniz. Sık sorulan konularda ana sayfadaki yardım penceresinden anında yanıt alırsınız.',
  },
  {
    q: 'Firma hesabı nasıl doğrulanır?',
    a: 'Kayıttan sonra firmaları yönetici ekibimiz doğrular. Ticaret sicil kaydı ve faaliyet belgesi gibi gerekli şirket belgeleri yüklendikten sonra doğrulama en geç 48 saat içinde tamamlanır.',
  },
  {
    q: 'Verilerim güvende mi?',
    a: 'Bütün verileriniz KVKK ve GDPR uyumlu bir altyapıda şifrelenmiş olarak saklanır. Ayrıntıları Gizlilik Politikası sayfamızda bulabilirsiniz.',
  },
];

/**
 * Maps each `q` to a Question's `name` and each `a` to the `text` of its accepted answer, the
 * nesting schema.org expects of an FAQPage. The six entries above give six in `mainEntity`, in the
 * same order.
 */
export const FAQ_PAGE = {
  '@context': VOCABULARY,
  '@type': 'FAQPage',
  mainEntity: HELP_FAQ.map(({ q, a }) => ({
    '@type': 'Question',
    name: q,
    acceptedAnswer: { '@type': 'Answer', text: a },
  })),
};
