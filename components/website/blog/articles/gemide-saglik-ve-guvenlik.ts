/*
 * Supplies emergency guidance for ships as content blocks: what to do in the first minute, how to
 * muster, how to approach fires and enclosed spaces, and how to give first aid. The order follows
 * the advice itself, with raising the alarm placed ahead of any intervention in both the first
 * section and the table. Since the text gives instructions that people may act on, its figures and
 * negations carry the meaning and need the same care as code. The subsections on fire, enclosed
 * spaces and heart massage depend on the section before them for their context.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * The last table column is headed as a warning, and its cells are all phrased as prohibitions, so
 * a positive wording there would reverse the advice. In the first four rows the middle column
 * names the call for help before any other step. Figures that belong together must change
 * together, such as 100–120 compressions a minute, 5–6 centimetres deep, with 2 breaths after each
 * 30. The first section says that the ship's own plan and the captain's orders come first, but a
 * description cut at 160 characters ends at "müdahale", before that sentence, so the reservation
 * does not reach search results through articleHead.
 */
export default [
  {
    type: 'hero',
    title: 'Gemide Sağlık ve Güvenlik: Acil Durum Protokolleri',
    subtitle:
      'Alarm çaldığında okumaya zaman yoktur. Yangında, kapalı mahalde ve tıbbi acillerde ilk dakikalarda yapılacakları şimdi okuyun, gemide kendi rol cetvelinizle karşılaştırın.',
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/lifeboat.svg',
    imageCaption: 'En iyi can filikası, hiç kullanılmasa da her hafta kontrol edilendir.',
  },
  {
    type: 'section',
    title: 'Önce haber verin, sonra müdahale edin',
    content:
      'Tek başına kahramanlık, bir kazazedeyi ikiye çıkarabilir. Önce alarm verin ve yerinizi söyleyin; sonra eğitiminizin ve donanımınızın izin verdiği kadar müdahale edin. Bu yazı genel bilgi verir: geminizin acil durum planı ve kaptanın emri her zaman önce gelir.',
  },
  {
    type: 'table',
    title: 'İlk dakika',
    tableData: {
      headers: ['Durum', 'Hemen', 'Sakın'],
      rows: [
        ['Yangın', 'Alarm verin, kapıyı kapatın', 'Yalnız girmeyin'],
        ['Denize adam düştü', 'Bağırın, can simidi atın', 'Gözünüzü ayırmayın'],
        ['Kapalı mahalde baygın kişi', 'Alarm verin, dışarıda kalın', 'Peşinden girmeyin'],
        ['Su alma', 'Köprüüstüne bildirin', 'Su geçirmez kapıyı açmayın'],
        ['Gemiyi terk', 'Yeleği giyin, toplanın', 'Emir almadan atlamayın'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Alarm ve toplanma',
    content:
      'Genel acil durum işareti, yedi veya daha fazla kısa düdüğü izleyen bir uzun düdüktür. Duyduğunuzda sıcak tutan giysilerinizi ve can yeleğinizi alıp rol cetvelindeki yerinize gidin. Eksik kişiyi bulmanın en hızlı yolu, düzgün yapılan sayımdır.',
  },
  {
    type: 'list',
    items: [
      'Katıldığınız gün: Rol cetvelinde kendi görevinizi ve toplanma yerinizi okuyun.',
      'Her kamarada: Can yeleğini ve kaçış yolunu karanlıkta da bulabilin.',
      'Her ay: Yangın ve gemiyi terk talimlerine gerçekmiş gibi katılın.',
      'İki ayda bir: Kapalı mahale giriş ve kurtarma talimini yapın.',
    ],
  },
  {
    type: 'section',
    title: 'Yangın ve kapalı mahal',
    content:
      'İkisinde de asıl düşman havadır. Duman birkaç nefeste bilinci kapatabilir; oksijeni azalmış bir tank ise hiçbir koku vermeden öldürebilir. Kurtarmaya donanımsız koşanlar çoğu zaman ikinci kazazede olur.',
  },
  {
    type: 'subsection',
    title: 'Küçük bir yangında',
    content:
      'Alarmdan sonra, arkanızda açık bir kaçış yolu varsa doğru söndürücüyü alevin tabanına tutun. Elektrik yangınında enerjiyi kestirin, yanan yağa su dökmeyin. Söndürücü bittiği hâlde yangın sürüyorsa çıkın ve kapıyı kapatın.',
  },
  {
    type: 'subsection',
    title: 'Kapalı mahale girişte',
    content:
      'Havalandırma, gaz ölçümü, izin belgesi, kapıda gözcü ve hazır kurtarma donanımı olmadan girilmez. Normal havada oksijen yaklaşık yüzde 21 oranındadır; sapma tehlike işaretidir. Ölçüm, içeride çalışıldığı sürece devam eder.',
  },
  {
    type: 'list',
    items: [
      'İzin: Belge bu mahal ve bu saat için mi imzalanmış?',
      'Hava: Üst, orta ve alt seviyede ölçüm yapıldı mı?',
      'Gözcü: Kapıdaki kişi yerinden ayrılmayacağını biliyor mu?',
      'Kurtarma: Solunum cihazı ve kurtarma halatı elinizin altında mı?',
    ],
  },
  {
    type: 'section',
    title: 'Tıbbi acil durumda',
    content:
      "Gemide doktor olmayabilir, ama yalnız değilsiniz: kaptan telsizle veya telefonla tıbbi danışma alabilir. Türkiye'de bu hizmeti Hudut ve Sahiller'in Tele Sağlık Merkezi verir. Aramadan önce hastanın yaşını, şikâyetini, nabzını, solunumunu ve aldığı ilaçları yazın.",
  },
  {
    type: 'subsection',
    title: 'Kalp masajı',
    content:
      'Kişi tepki vermiyor ve normal solumuyorsa yardım ve defibrilatör isteyin. Göğsün ortasına dakikada 100–120 kez, 5–6 santimetre bastırın; eğitimliyseniz her 30 basıdan sonra 2 nefes verin. Yardım gelene veya kişi normal solumaya başlayana kadar sürdürün.',
  },
  {
    type: 'list',
    items: [
      'Kanama: Temiz bir bezle doğrudan ve kesintisiz bastırın.',
      'Yanık: En az 20 dakika serin, akan suyla soğutun; buz veya merhem koymayın.',
      'Hipotermi: Kişiyi yatay taşıyın, ıslak giysiyi çıkarın, önce gövdeyi ve yavaşça ısıtın.',
      'Yüksekten düşme: Yakında başka tehlike yoksa kişiyi yerinden oynatmayın.',
      'Zehirlenme: Kusturmayın; ürünün güvenlik bilgi formunu bulun ve danışın.',
    ],
  },
] satisfies ArticleBlock[];
