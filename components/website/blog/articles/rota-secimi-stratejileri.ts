/*
 * Holds the article on comparing sea routes by what is left to the seafarer, as a list of typed
 * blocks. It is the module behind the 'rota-secimi-stratejileri' entry of BLOG_ARTICLES, whose
 * load function imports it when the article is asked for. The text first defines a profitable
 * route, then sets routes side by side in a table, adds risk and detours, and turns the idea into
 * a formula with an example. It closes with the shipowner's view. The figures are plain prose:
 * nothing here calculates them, so they have to be kept right by hand.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * The method and its example must change together: yearly income, less own costs, divided by the
 * days away from home. Job A pays 8 × 5.000 = 40.000 dollars over 240 days, about 167 a day; job B
 * pays 6 × 6.000 = 36.000 over 180 days, exactly 200 a day. Both count a month as 30 days and
 * leave costs out. The closing sentence, that A earns more while B pays better for the time, holds
 * only with these numbers. Strings with an apostrophe, as in "Kızıldeniz'deki", stand in double
 * quotes so that it needs no escape.
 */
export default [
  {
    type: 'hero',
    title: 'En Karlı Rotalar: Denizciler İçin Rota Seçimi Stratejileri',
    subtitle:
      'Yüksek ücretli rota her zaman en çok kazandıran rota değildir. Kontrat süresini, risk primini, yol masrafını ve dinlenme günlerini aynı hesaba koyup size kalanı bulmanın yolunu anlatıyoruz.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/two-routes.svg',
    imageCaption: 'Haritadaki en kısa çizgi, cüzdandaki en iyi çizgi olmayabilir.',
  },
  {
    type: 'section',
    title: 'Kârlı rota ne demek?',
    content:
      'Denizci için kârlı rota; yıl sonunda elde kalan parayı, harcanan zamanı ve alınan riski en iyi dengeleyen rotadır. Yalnızca aylık ücreti karşılaştırmak yanıltır: dokuz ay gemide kalınan bir iş ile dört aylık bir rotasyonun takvimi, masrafı ve yorgunluğu aynı değildir.',
  },
  {
    type: 'section',
    title: 'Rotaları yan yana koyun',
    content:
      'Aşağıdaki tablo genel eğilimleri gösterir; her firma, gemi ve sözleşme farklıdır. Size gelen teklifi bu başlıklarla karşılaştırın ve boş kalan hücreleri firmaya sorun.',
  },
  {
    type: 'table',
    title: 'Rotaların genel özellikleri',
    tableData: {
      headers: ['Rota', 'Güçlü yanı', 'Zor yanı'],
      rows: [
        ['Kabotaj', 'Eve yakınlık', 'Sık liman, bölünen uyku'],
        ['Karadeniz, Akdeniz', 'Kısa seferler', 'Yoğun trafik ve evrak'],
        ['Kuzey Avrupa', 'Düzenli hatlar', 'Sert hava, sık manevra'],
        ['Okyanus aşırı', 'Kesintisiz deniz hizmeti', 'Uzun ayrılık'],
        ['Açık deniz desteği', 'Düzenli rotasyon', 'Ek eğitim, sert hava'],
      ],
    },
  },
  {
    type: 'subsection',
    title: 'Risk primi',
    content:
      "Savaş riski taşıyan bölgelerde prim, ek sigorta ve sefere katılmayı reddetme hakkı sözleşmenize bağlıdır. Karadeniz, Kızıldeniz ve Aden Körfezi'nde durum hızla değişebilir; katılmadan önce güncel bölge listesini ve alınan güvenlik önlemlerini sorun.",
  },
  {
    type: 'subsection',
    title: 'Rota değişirse',
    content:
      "Kızıldeniz'deki saldırılar nedeniyle 2023 sonundan itibaren birçok gemi Süveyş yerine Ümit Burnu'nu dolaştı. Böyle bir değişiklik sefere günler, hatta haftalar ekler. Kontratın bitiş ve ayrılış şartlarının gecikmede nasıl işlediğini önceden okuyun.",
  },
  {
    type: 'section',
    title: 'Kendi hesabınızı yapın',
    content:
      'Yöntem basit: yıllık toplam geliri yazın, kendi ödediğiniz masrafları çıkarın ve sonucu evden uzak geçen gün sayısına bölün. Çıkan rakam iki teklifi, aylık ücretten daha dürüst karşılaştırır.',
  },
  {
    type: 'subsection',
    title: 'Kısa bir örnek',
    content:
      'A işi yılda 8 ay boyunca ayda 5.000 dolar öder: 240 günde 40.000 dolar, gün başına yaklaşık 167 dolar. B işi 6 ay boyunca ayda 6.000 dolar öder: 180 günde 36.000 dolar, gün başına 200 dolar. A daha çok kazandırır, B zamanınızın karşılığını daha iyi verir.',
  },
  {
    type: 'list',
    items: [
      'Gelir: Ücreti, izin parasını ve kesinleşmiş primleri toplayın.',
      'Gider: Kendi ödediğiniz yolu, vizeyi, eğitimi ve sigortayı çıkarın.',
      'Gün: Gemideki günlere yolculuk ve bekleme günlerini ekleyin.',
      'Boşluk: İki kontrat arasında ücretsiz geçecek ayları hesaba katın.',
      'Kur: Gelirinizle gideriniz farklı para birimindeyse pay bırakın.',
    ],
  },
  {
    type: 'section',
    title: 'Armatörün gözünden kârlılık',
    content:
      'Armatörün kârı; navlun, yakıt, liman ücreti, kanal geçişi, bekleme ve dönüş yükü birlikte hesaplanınca ortaya çıkar. Bunu bilen bir zabit, hız emrinin veya ani rota değişikliğinin nedenini anlar; yakıt tasarrufu konuşulurken de masada sözü olur.',
  },
  {
    type: 'list',
    items: [
      'Dönüş yükü: Boş gidilen her mil, dolu seferin kazancından yer.',
      'Bekleme: Demirde geçen bir gün, denizde kazanılan hızı siler.',
      'Yakıt: Küçük bir hız artışı bile tüketimi belirgin biçimde yükseltir.',
      'Hava: Birkaç saatlik sapma, hasardan ve gecikmeden ucuza gelebilir.',
    ],
  },
] satisfies ArticleBlock[];
