/*
 * Holds an article on the shipping trends of 2026 as an ordered array of content blocks, with no
 * logic of its own. The text moves from emission rules through a dated table to autonomous ships
 * and digital ports. Subsections and lists belong to the section above them by position alone, so
 * moving a section means moving its followers too. If the array is passed to articleHead, the
 * first section also supplies the page description.
 */
import type { ArticleBlock } from '@/components/website/blog/ArticleBlock';

/**
 * satisfies checks each literal against ArticleBlock but keeps the inferred type, so a misspelt
 * block type fails at compile time. Table cells match the headers by position, three to a row, and
 * the rows run in date order. The opening section puts the covered emissions at 40, 70 and then
 * 100 percent for 2024, 2025 and 2026; cut to 160 characters as a description, it breaks off
 * inside the second "yüzde", before the 70. The paragraph on the postponed IMO decision speaks as
 * of publication day, so its wording ages with the article.
 */
export default [
  {
    type: 'hero',
    title: 'Denizcilik Sektöründe 2026 Trendleri',
    subtitle:
      "Yakıt değişiyor, köprüüstü dijitalleşiyor, liman evrakı ekrana taşınıyor. 2026'nın gündemini kuralların takvimiyle birlikte okuduk ve denizcinin işine dokunan kısmı ayıkladık.",
  },
  {
    type: 'image',
    imageUrl: '/assets/images/blog/wind-ship.svg',
    imageCaption: 'Rüzgâr geri dönüyor: bu kez bezle değil, dönen silindirlerle.',
  },
  {
    type: 'section',
    title: 'Yeşil dönüşüm hesaba girdi',
    content:
      "Avrupa Birliği limanlarına uğrayan büyük gemiler, kapsama giren 2026 emisyonlarının tamamı için karbon izni teslim edecek; oran 2024 için yüzde 40, 2025 için yüzde 70'ti. FuelEU Maritime da 1 Ocak 2025'ten beri gemide kullanılan enerjinin sera gazı yoğunluğunu sınırlıyor.",
  },
  {
    type: 'subsection',
    title: 'Gemide ne değişir?',
    content:
      'Hız, trim, tekne temizliği ve yardımcı makine yükü artık günlük raporun konusudur. Metanol, amonyak, LNG veya akü kullanan gemilerde yakıt alma, havalandırma ve yangın planı da değişir; bu gemiler özel eğitim almış mürettebat ister.',
  },
  {
    type: 'subsection',
    title: 'Kararı bekleyen kural',
    content:
      "IMO'nun net sıfır çerçevesinin kabulü Ekim 2025'te bir yıl ertelendi. Yani küresel bir karbon fiyatı, bu yazının yayımlandığı gün henüz kesinleşmiş değil. Firmalar Avrupa kurallarına uyarken IMO takvimini de izliyor.",
  },
  {
    type: 'table',
    title: 'Kuralların takvimi',
    tableData: {
      headers: ['Yürürlük', 'Konu', 'Gemideki etkisi'],
      rows: [
        ['1 Mayıs 2025', 'Akdeniz kükürt kontrol alanı', 'En çok %0,10 kükürtlü yakıt'],
        ['26 Haziran 2025', 'Hong Kong Sözleşmesi', 'Tehlikeli madde envanteri'],
        ['1 Ocak 2026', 'Şiddet ve tacizi önleme', 'Temel eğitime eklendi'],
        ['1 Ocak 2026', 'Kayıp konteyner bildirimi', 'Kaptan gecikmeden bildirir'],
      ],
    },
  },
  {
    type: 'section',
    title: 'Otonom gemi, farklı mürettebat',
    content:
      "IMO, otonom yük gemileri için bağlayıcı olmayan bir kodu 2026'da kabul etmeyi planlıyor; zorunlu kurallar sonraya bırakıldı. Yakın gelecekte boş gemilerden çok, uzaktan izlenen makineler, karar desteği veren köprüüstü sistemleri ve karadaki kontrol merkezleri göreceğiz.",
  },
  {
    type: 'list',
    items: [
      'Veri okuma: Tek bir alarmın arkasındaki eğilimi görebilmek.',
      'Siber dikkat: Taşınabilir bellekleri ve bakım bağlantılarını kurala göre kullanmak.',
      'Yeni yakıtlar: Basınç, aşırı soğuk ve zehirlilik risklerini tanımak.',
      'İngilizce: Karadaki teknik ekiple kısa ve açık konuşmak.',
    ],
  },
  {
    type: 'section',
    title: 'Dijital liman',
    content:
      "Gemi, yük ve mürettebat bilgilerinin limana tek bir elektronik pencereden verilmesi, FAL Sözleşmesi'ne taraf ülkelerde 1 Ocak 2024'ten beri zorunlu. Bu, kâğıdı azaltır ama hatayı affetmez: mürettebat listesindeki tek yanlış harf, limanda uzun bir düzeltmeye dönüşebilir.",
  },
  {
    type: 'list',
    items: [
      'Sertifika: Hedeflediğiniz gemi IGF Kodu eğitimi istiyor mu, şimdiden bakın.',
      'Kayıt: Belgelerinizin okunaklı dijital kopyalarını hazır tutun.',
      "Deneyim: Enerji verimliliği çalışmalarınızı CV'nize somut sonuçlarıyla yazın.",
      'Haber: Kural değişikliğini kulaktan değil, yayımlanan metinden izleyin.',
    ],
  },
] satisfies ArticleBlock[];
