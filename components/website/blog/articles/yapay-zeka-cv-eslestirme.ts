/*
 * Explains to readers how CVs are matched with job postings, as typed blocks that the
 * 'yapay-zeka-cv-eslestirme' entry of BLOG_ARTICLES imports when needed. The text follows a
 * document from reading through rank comparison to the score, then shows where each piece of
 * information comes from and who decides. It only describes the matching: no code here runs it or
 * takes its rules from it, so a change in how scores are built has to be carried into this prose
 * by hand.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * Some numbers in the prose count other blocks. The step numbers '1.' to '3.' are typed into the
 * subsection titles, so a new step in the middle means renumbering those after it, and 'beş küçük
 * alışkanlık' announces the list right below, which has five items. The check with satisfies
 * compares each block with ArticleBlock at compile time, so a misspelt type or a missing field
 * shows up here and not first in the component that draws it.
 */
export default [
  {
    type: 'hero',
    title: 'Yapay Zeka ile CV Eşleştirme Nasıl Çalışır?',
    subtitle:
      "Bir ilan size neden yüksek, bir başkası neden düşük uyumla görünür? Keldo'nun belgelerinizi nasıl okuduğunu, puanı nasıl kurduğunu ve son sözün neden insanda kaldığını açıkça anlatıyoruz.",
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/star-ship.svg',
    imageCaption: 'Dağınık noktalar doğru çizgilerle birleşince ortaya bir gemi çıkar.',
  },
  {
    type: 'section',
    title: 'Belgeden puana giden yol',
    content:
      "Eşleştirme, CV'nizdeki parlak cümlelere değil, karşılaştırılabilir bilgilere bakar: rütbeniz, belgeleriniz, bunların süresi ve çalıştığınız gemiler. Yapay zekanın ilk işi, bu bilgileri yüklediğiniz dosyalardan çıkarıp düzenli alanlara yerleştirmektir.",
  },
  {
    type: 'subsection',
    title: '1. Belgeyi okuma',
    content:
      'Bir sertifika yüklediğinizde sistem metni okur ve bitiş tarihini arar. Işığın yansıdığı veya kenarı kesilmiş fotoğraflarda yanılabilir; okunan tarihi belgenin aslıyla karşılaştırmanız bu yüzden önemlidir.',
  },
  {
    type: 'subsection',
    title: '2. Rütbeyi karşılaştırma',
    content:
      '“2. Kaptan” ile “Chief Officer” aynı görevi anlatır; sistem bu adları ortak bir rütbe listesinde buluşturur. Sonra yeterliğinizin hangi görevleri kapsadığına bakar: bir kaptana zabit ilanları da uyar, vardiya zabitine kaptan ilanı önerilmez.',
  },
  {
    type: 'subsection',
    title: '3. Uyum puanını kurma',
    content:
      'Puanın temeli, rütbenizin ilandaki göreve yakınlığıdır. Cüzdan, pasaport ve sağlık raporu gibi temel belgelerin eksikliği de başvurunuza yansır. Çıkan yüzde bir sıralama aracıdır; işe alınma ihtimali değildir.',
  },
  {
    type: 'table',
    title: 'Sistem neye bakar?',
    tableData: {
      headers: ['Bilgi', 'Kaynağı', 'Sizin payınız'],
      rows: [
        ['Rütbe', 'Profiliniz', 'Listeden seçin'],
        ['Belge süresi', 'Yüklenen dosya', 'Net fotoğraf çekin'],
        ['Gemi tipi', 'Hizmet kaydı', 'Her gemiyi ekleyin'],
        ['Müsaitlik', 'Durumunuz', 'Karaya çıkınca açın'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Karar kimde?',
    content:
      'Yapay zeka ilanları ve adayları sıralar; kimseyi işe almaz. İlanı onaylayan, başvuruyu değerlendiren ve teklifi veren insandır. Bir sonucu yanlış buluyorsanız iletişim sayfamızdan yeniden incelenmesini isteyebilirsiniz. Daha isabetli eşleşmeler içinse beş küçük alışkanlık yeter.',
  },
  {
    type: 'list',
    items: [
      'Doğru ad: Rütbenizi listeden seçin, kendi kısaltmanızı yazmayın.',
      'Net belge: Sayfanın dört köşesi ve bitiş tarihi okunsun.',
      'Eksiksiz hizmet: Kısa kontratları da tarihleriyle ekleyin.',
      'İkinci bakış: Sistemin okuduğu tarihleri kendiniz de kontrol edin.',
      'Düzenli bakım: Her kontrat dönüşünde profilinize on dakika ayırın.',
    ],
  },
] satisfies ArticleBlock[];
