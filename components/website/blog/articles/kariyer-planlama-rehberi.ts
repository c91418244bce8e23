/*
 * Holds the text of the five-year career plan article as an array of typed blocks, with no logic
 * of its own. The load function of the 'kariyer-planlama-rehberi' entry in BLOG_ARTICLES imports
 * it on demand, so the module isn't evaluated until the article is asked for. Read from top to
 * bottom, the blocks make one argument: start from the goal, count the sea service, see a sample
 * plan, choose a ship type, take stock and prepare for delays. The import is type-only and
 * vanishes at run time, so the module brings in nothing but its text.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * The array is flat, so order carries the structure: 'Güverte' and 'Makine' belong to the section
 * on sea service only because they follow it. The tests want a hero and then an image at the
 * start, and as many cells in a table row as there are headers; here the four headers meet five
 * rows of four, such as '1. yıl' to 'Acil durum hesabı'. The types can't count cells, so a new
 * column needs a cell in each row. The hero title is a second copy of the one in BLOG_ARTICLES,
 * and no code ties the two together.
 */
export default [
  {
    type: 'hero',
    title: 'Denizcilik Kariyerinde İleriye Bakış: 5 Yıllık Plan Nasıl Yapılır?',
    subtitle:
      'Kariyer, bir sonraki kontratı beklerken kendiliğinden kurulmaz. Hedef rütbenizden geriye doğru sayarak deniz hizmetini, eğitimi ve birikimi aynı takvime yerleştirmenin yolunu gösteriyoruz.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/five-buoys.svg',
    imageCaption: 'Beş şamandıra, bir fener: uzun yol işaret işaret alınır.',
  },
  {
    type: 'section',
    title: 'Hedeften geriye doğru planlayın',
    content:
      '“Beş yıl sonra kaptan olmak istiyorum” bir dilektir; gereken deniz hizmetini, sınavı ve gemi tipini tarihleriyle yazdığınızda plana dönüşür. Önce hedef görevi seçin, sonra o göreve giden en uzun adımı bulun. Çoğu zaman bu, deniz hizmeti süresidir.',
  },
  {
    type: 'section',
    title: 'Terfi için gereken deniz hizmeti',
    content:
      'STCW süreleri alt sınırdır; ulusal mevzuat ve firmalar daha fazlasını isteyebilir. Hizmetin hangi görevde ve hangi büyüklükteki gemide geçtiği de önemlidir. Hesabı, belgeyi verecek idarenin güncel şartlarıyla yapın.',
  },
  {
    type: 'subsection',
    title: 'Güverte',
    content:
      'Vardiya zabitliğinden birinci zabitliğe geçiş en az 12 ay zabit hizmeti ister. 3000 GT ve üzeri gemide kaptanlık için süre en az 36 aydır; bunun en az 12 ayı birinci zabitlikte geçmişse 24 aya inebilir.',
  },
  {
    type: 'subsection',
    title: 'Makine',
    content:
      'Makine zabitliğinden ikinci mühendisliğe geçiş için en az 12 ay hizmet aranır. 3000 kW ve üzeri makinede başmühendislik için genel süre en az 36 aydır; ikinci mühendis olarak geçen hizmetin bunu kısaltıp kısaltmadığını idareye sorun.',
  },
  {
    type: 'table',
    title: 'Bir vardiya zabiti için örnek plan',
    tableData: {
      headers: ['Yıl', 'Görev', 'Eğitim', 'Birikim'],
      rows: [
        ['1. yıl', 'Vardiyada güven kazanmak', 'Gemi tipine özgü kurs', 'Acil durum hesabı'],
        ['2. yıl', 'Aynı tipte ikinci kontrat', 'Yük işlemleri', 'Üç aylık gider'],
        ['3. yıl', 'Birinci zabit yeterliği', 'Yönetim düzeyi dersleri', 'Sınav bütçesi'],
        ['4. yıl', 'Birinci zabitlik', 'Liderlik ve denetim', 'Altı aylık gider'],
        ['5. yıl', 'Kaptan adaylığı', 'Manevra eğitimi', 'Uzun vadeli birikim'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Gemi tipini bilerek seçin',
    content:
      'Bir gemi tipinde derinleşmek sizi o alanda aranır kılar, tip değiştirmek esneklik kazandırır. İlk yıllarda farklı gemileri görmek, sonra birinde kalmak dengeli bir yoldur. Terfi beklediğiniz yıl tip değiştirmek ise süreci uzatabilir.',
  },
  {
    type: 'subsection',
    title: 'Karaya geçiş de plandır',
    content:
      'Enspektörlük, acentelik, liman operasyonu, kılavuzluk ve eğitimcilik farklı yeterlik ve deneyim ister. Bir gün karaya geçmek istiyorsanız denetim, raporlama ve bütçe işlerine daha gemideyken gönüllü olun.',
  },
  {
    type: 'list',
    items: [
      'Hizmet: Bu yıl kaç gün, hangi görevde çalıştım?',
      'Belge: Önümüzdeki on sekiz ayda hangilerinin süresi doluyor?',
      'Beceri: Amirim hangi işi gözü arkada kalmadan bana bırakıyor?',
      'Para: Gemide olmadığım kaç ayı karşılayabilirim?',
      'Hayat: Bu tempo ailem ve sağlığım için sürdürülebilir mi?',
    ],
  },
  {
    type: 'section',
    title: 'Plan bozulduğunda',
    content:
      'Gecikmiş bir katılış veya verilemeyen bir sınav bütün planı çöpe atmaz. En uzun adımı yeniden bulun, tarihleri kaydırın ve boş kalan ayları bitirebileceğiniz bir eğitimle doldurun.',
  },
  {
    type: 'list',
    items: [
      'Yedek gemi: İkinci bir firmayla ilişkinizi canlı tutun.',
      'Yedek tarih: Bir sonraki sınav dönemini baştan not edin.',
      'Yedek para: Eğitim bütçesini günlük harcamadan ayırın.',
      'Yedek göz: Planınızı deneyimli bir kaptana veya başmühendise okutun.',
    ],
  },
] satisfies ArticleBlock[];
