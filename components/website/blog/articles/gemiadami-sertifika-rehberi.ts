/*
 * Provides a guide to seafarers' certificates as static content blocks, ordered from the reasons
 * for the documents to their renewal. Sections set out a rule in prose and the list after them
 * breaks it into labelled points, so the wording of the two has to agree. A table in the middle
 * gathers the validity periods, which the closing advice on renewal builds on. The array is
 * created once on import and shared by its importers, so it should be treated as read-only;
 * articleHead accepts such content as a readonly array.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * Some prose states counts or an order that the next list must keep. Basic training is said to
 * have four parts, and four items follow; the application is described as health, then training,
 * then the document, and the list runs from the medical report to checking the finished document.
 * The start date of 1 January 2026 for the harassment topic also stands in the table of the 2026
 * trends article, so a correction belongs in both. Strings holding an apostrophe before a Turkish
 * suffix are double-quoted to avoid escapes. The description cut at 160 characters keeps the whole
 * first sentence and five letters of "Uluslararası".
 */
export default [
  {
    type: 'hero',
    title: 'Gemiadamı Sertifika Rehberi',
    subtitle:
      'Hangi belge zorunlu, hangisi gemi tipine bağlı, hangisi ne zaman yenilenir? İlk belgesini alacaklar ve süresi yaklaşanlar için kısa, sırası belli bir yol haritası hazırladık.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/certificate-sails.svg',
    imageCaption: 'Belgeler yelken gibidir: biri eksikse tekne yol almaz.',
  },
  {
    type: 'section',
    title: 'Neden bu kadar çok belge var?',
    content:
      "Gemide çalışmak için tek bir diploma yetmez: kimliğinizi, sağlığınızı, temel emniyet eğitiminizi ve görevinize uygun yeterliğinizi ayrı belgeler gösterir. Uluslararası çerçeveyi STCW Sözleşmesi çizer; Türkiye'de gemiadamı belgelerini Ulaştırma ve Altyapı Bakanlığı verir.",
  },
  {
    type: 'list',
    items: [
      'Kimlik: Gemiadamı cüzdanı ve pasaport.',
      'Sağlık: Yetkili bir merkezden alınmış gemiadamı sağlık raporu ve gereken aşılar.',
      'Yeterlik: Kaptan, zabit, makinist ya da tayfa olarak görev yapma hakkınız.',
      'Eğitim: Temel emniyet ile göreve ve gemi tipine göre ek sertifikalar.',
    ],
  },
  {
    type: 'section',
    title: 'Temel emniyet eğitimi',
    content:
      "Gemide emniyet veya kirlenmeyi önleme görevi olan herkes, görev almadan önce temel eğitimi tamamlar. Eğitim dört bölümden oluşur. Sosyal sorumluluk bölümü 1 Ocak 2026'dan beri, cinsel taciz dâhil şiddet ve tacizi önleme konusunu da kapsar.",
  },
  {
    type: 'list',
    items: [
      'Denizde kişisel can kurtarma: Can yeleği, can salı ve suda hayatta kalma.',
      'Yangın önleme ve yangınla mücadele: Yangın türleri, söndürücüler ve solunum cihazı.',
      'Temel ilk yardım: Sağlık desteği gelene kadar yapılacak ilk müdahale.',
      'Kişisel emniyet ve sosyal sorumluluk: Gemi düzeni, iletişim ve çalışma emniyeti.',
    ],
  },
  {
    type: 'section',
    title: 'Göreve ve gemiye göre ek belgeler',
    content:
      'Temel eğitim kapıyı açar, gerisini göreviniz belirler. Aynı rütbedeki iki denizciden biri tankerde, öteki yolcu gemisinde çalışıyorsa dosyaları da farklı olur. İlandaki kısaltmaları tek tek kontrol edin.',
  },
  {
    type: 'subsection',
    title: 'Tanker, gaz ve yeni yakıtlar',
    content:
      'Petrol, kimyasal ve sıvılaştırılmış gaz tankerlerinde yük işlemleriyle ilgili görevler temel veya ileri tanker eğitimi ister. Doğal gaz gibi düşük parlama noktalı yakıt kullanan gemilerde ayrıca IGF Kodu eğitimi aranır.',
  },
  {
    type: 'subsection',
    title: 'Köprüüstü ve güvenlik',
    content:
      'Köprüüstü vardiyası tutan zabitlerden telsiz (GMDSS) yeterliği, elektronik haritayla seyreden gemilerde ECDIS eğitimi istenir. Bütün personel güvenlik farkındalığı eğitimi alır; güvenlik görevi verilenlerin eğitimi daha kapsamlıdır.',
  },
  {
    type: 'table',
    title: 'Belgeler ne kadar geçerli?',
    tableData: {
      headers: ['Belge', 'Süre', 'Dikkat'],
      rows: [
        ['Yeterlik belgesi', 'En çok 5 yıl', 'Deniz hizmeti aranır'],
        ['Can kurtarma, yangın', '5 yılda bir', 'Beceri yeniden gösterilir'],
        ['Sağlık raporu', 'En çok 2 yıl', '18 yaş altında 1 yıl'],
        ['Sarı humma aşısı', 'Ömür boyu', 'Kartın aslını taşıyın'],
        ['Pasaport, cüzdan', 'Üzerinde yazar', 'Kontratı aşmalı'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Belge adım adım nasıl alınır?',
    content:
      'İstenen evrak değişebildiği için son listeyi liman başkanlığından veya Bakanlığın gemiadamı sisteminden kontrol edin. Genel sıra çoğu aday için aynıdır: önce sağlık, sonra eğitim, en son belge.',
  },
  {
    type: 'list',
    items: [
      'Sağlık: Eğitime para ödemeden önce denize elverişli olduğunuzu raporla görün.',
      'Eğitim: Kursun Bakanlıkça yetkilendirildiğini kayıttan önce doğrulayın.',
      'Sınav: Göreviniz için gerekiyorsa yeterlik sınavına başvurun.',
      'Başvuru: Evrakı tamamlayın ve belge başvurunuzu yapın.',
      'Kontrol: Adınızı, doğum tarihinizi ve yeterlik sınırlarını belgeyi alırken okuyun.',
    ],
  },
  {
    type: 'section',
    title: 'Süre bitmeden ne yapmalı?',
    content:
      "Denizde belge yenilemek, karada yenilemekten çok daha zordur; takvimi kontrata çıkmadan önce kurun. Keldo'ya yüklediğiniz belgelerin bitiş tarihleri izlenir, süre dolmaya yaklaşınca bildirim alırsınız.",
  },
  {
    type: 'list',
    items: [
      'Altı ay kala: Kurs ve sınav tarihlerine bakın.',
      'Üç ay kala: Hizmet belgelerinizi toplayın ve başvurunuzu yapın.',
      'Katılıştan önce: Her belgenin kontratın sonuna yetip yetmediğini kontrol edin.',
      'Her zaman: Asılları gemiye götürün, taramaları ayrı bir yerde saklayın.',
    ],
  },
] satisfies ArticleBlock[];
