/*
 * Lays out, as an ordered array of blocks, why suitable crew are hard to find and how expired
 * certificates can be foreseen. It first treats the problem, then the STCW renewal and flag
 * endorsement rules, then compares traditional search with the platform, and finally gives
 * separate advice to companies and to seafarers. Each of those two audiences has a section
 * followed directly by its own list; the lists carry no title, so swapping them would give
 * companies the advice meant for crew. The platform's features are described both in a section and
 * in the table after it, and a change to one has to be carried into the other.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * The company list is a countdown whose order is its meaning: 90, 60, 45, 30 and 7 days before
 * joining. The certificate check at 45 days measures against the contract's last day, because a
 * certificate valid on joining day can still expire on board, as the first list warns. Table rows
 * hold three cells in header order: step, traditional way, platform way. The hero title is
 * separate from the article record's title, and articleHead reads the latter, so editing one
 * leaves the other unchanged. As a description, the first section stops at 160 characters inside
 * "olmalıdır", and the 120-character JSON-LD version ends at "katılış".
 */
export default [
  {
    type: 'hero',
    title: 'Gemi Adamı Bulma Sorunları ve STCW Belgesi Zorlukları: Keldo ile Çözüm',
    subtitle:
      'Kalkışa üç gün var, ikinci kaptan gelmiyor, yedeğin belgesi geçen ay bitmiş. Bu yazı, doğru denizciyi bulmanın neden zorlaştığını ve belge sorununun nasıl önceden görüleceğini anlatıyor.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/missing-crew.svg',
    imageCaption: 'Gemi hazır, yük hazır; bir kişilik boşluk bütün seferi bekletir.',
  },
  {
    type: 'section',
    title: 'Gemi adamı bulmak neden zor?',
    content:
      'Aranan kişinin doğru rütbede olması yetmez: o gemi tipinde çalışmış, belgeleri kontratın sonuna kadar geçerli ve katılış limanına zamanında varabilecek biri olmalıdır. Her şart listeyi biraz daha kısaltır. Telefon rehberi ve eski CV dosyalarıyla yürütülen aramada bu elemeyi bir insan tek tek yapar.',
  },
  {
    type: 'list',
    items: [
      'Güncellik: Dosyadaki CV, denizcinin bugün gemide mi evde mi olduğunu söylemez.',
      'Belge süresi: Katılış günü geçerli olan bir sertifika, kontrat bitmeden dolabilir.',
      'Deneyim: Rütbe aynı olsa da tanker, konteyner ve dökme yük ayrı alışkanlıklar ister.',
      'Zaman: Vize, sağlık raporu ve uçuş hazırlığı son dakika değişikliğine pek izin vermez.',
    ],
  },
  {
    type: 'section',
    title: 'STCW belgelerinde takılınan yerler',
    content:
      'STCW, denizcilerin eğitim, belgelendirme ve vardiya standartlarını belirleyen uluslararası sözleşmedir. Sorun çoğu zaman belgenin hiç olmaması değil, yenileme gününün kaçmasıdır. Eksik veya süresi dolmuş bir belge, liman devleti denetiminde geminin alıkonulmasına kadar gidebilir.',
  },
  {
    type: 'subsection',
    title: 'Yenileme zinciri',
    content:
      'Yeterlik belgesi en geç beş yılda bir yenilenir ve bunun için yeterli deniz hizmeti ya da eşdeğeri aranır. Can kurtarma ve yangınla mücadelede de becerinin korunduğu beş yılda bir gösterilir. Birinin gecikmesi ötekileri de bekletebilir.',
  },
  {
    type: 'subsection',
    title: 'Bayrak devletinin onayı',
    content:
      'Yeterlik belgesini veren ülke ile geminin bayrağı farklıysa bayrak devletinin de tanıma onayı gerekir. STCW, başvurunun yapıldığını gösteren belgeyle en çok üç ay çalışılmasına izin verir; işlemi bu yüzden katılıştan önce başlatın.',
  },
  {
    type: 'section',
    title: 'Eski yöntemin görünmeyen bedeli',
    content:
      'Boş kalan bir görev yeri, geminin asgari emniyetli personel sayısını tutturmasını engelleyebilir; o zaman gemi kalkamaz. Daha sık görülen bedel ise sessizdir: yorgun ekip, uzayan kontratlar, aceleyle alınan ve ilk limanda ayrılan personel.',
  },
  {
    type: 'section',
    title: 'Keldo bu işi nasıl kolaylaştırır?',
    content:
      "Keldo'da denizci belgelerini bir kez yükler; yapay zeka bitiş tarihlerini okur ve profili ilanlarla karşılaştırır. Firma, başvuruları uyum puanı ve belge durumuyla birlikte görür. Son kararı yine insanlar verir: platform sıralar, siz seçersiniz.",
  },
  {
    type: 'table',
    title: 'Geleneksel arama ve Keldo',
    tableData: {
      headers: ['Adım', 'Geleneksel', 'Keldo ile'],
      rows: [
        ['Aday bulma', 'Rehber, e-posta, tanıdık', 'İlan ve aday havuzu'],
        ['Belge kontrolü', 'Dosyaları tek tek açma', 'Durum listede görünür'],
        ['Süre takibi', 'Elle tutulan tablo', 'Süre dolmadan uyarı'],
        ['Görüşme', 'Telefon trafiği', 'Mesaj ve randevu'],
        ['Ekip listesi', 'Ayrı ayrı dosyalar', 'Gemi gemi tek ekran'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Firmalar için kısa yol haritası',
    content:
      'Acil aramaların çoğu, kontrat bitişleri birkaç ay önceden görüldüğünde acil olmaktan çıkar. Aşağıdaki düzen küçük bir personel dairesinde de işler; tek şartı, listenin her hafta aynı gün güncellenmesidir.',
  },
  {
    type: 'list',
    items: [
      'Doksan gün kala: Kontratı bitecekleri listeleyin ve devam edip etmeyeceklerini sorun.',
      'Altmış gün kala: İlanı açın; gemi tipini, rotayı, süreyi ve ücreti açıkça yazın.',
      'Kırk beş gün kala: Belgeleri kontratın son gününe göre kontrol edin.',
      'Otuz gün kala: Vize, sağlık raporu ve bayrak onayı işlemlerini tamamlayın.',
      'Yedi gün kala: Uçuşu, karşılamayı ve devir teslim süresini teyit edin.',
    ],
  },
  {
    type: 'section',
    title: 'Denizciler için: bulunabilir olmak',
    content:
      'İyi bir denizci, çoğu zaman yalnızca profili eksik olduğu için gözden kaçar. Rütbenizi, çalıştığınız gemi tiplerini ve katılabileceğiniz tarihi güncel tutun; firma sizi aradığında ilk bunları soracaktır.',
  },
  {
    type: 'list',
    items: [
      'Belgeler: Yenilenen sertifikayı elinize geçtiği gün yükleyin.',
      'Müsaitlik: Karaya çıktığınızda durumunuzu değiştirin.',
      'Hizmet kaydı: Her kontrattan sonra geminin adını, tipini ve tarihleri ekleyin.',
      'Ücret tuzağı: İş bulma karşılığında sizden para isteyene ödeme yapmayın, durumu bildirin.',
    ],
  },
] satisfies ArticleBlock[];
