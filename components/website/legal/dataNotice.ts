/** The lists of the information notice on personal data: topic and text of each item. */

export const PROCESSED_DATA = [
  [
    'Kimlik',
    'ad ve soyad. T.C. kimlik numaranız yalnızca Bakanlık sorgusu için kullanılır ve düz metin olarak saklanmaz (bkz. Bölüm 4).',
  ],
  ['İletişim', 'e-posta adresi, telefon numarası.'],
  [
    'Mesleki bilgiler',
    'rütbe veya pozisyon, deniz hizmeti ve iş deneyimi, eğitim, yeterlilikler ve STCW sertifikaları, gemiadamı cüzdanı bilgileri, belgelerin geçerlilik tarihleri.',
  ],
  [
    'Belgeler ve dosyalar',
    "yüklediğiniz pasaport, gemiadamı cüzdanı, sertifika ve CV dosyaları ile CV'nizden çıkarılan bilgiler.",
  ],
  [
    'Özel nitelikli kişisel veriler',
    'sağlık raporu ve adli sicil kaydı; yalnızca belge yükleme ekranında ayrıca açık rıza verirseniz.',
  ],
  ['Profil fotoğrafı', 'hesabınıza eklediğiniz fotoğraf.'],
  ['Yapay zeka asistanı', 'asistana yazdığınız mesajlar ve sohbet geçmişiniz.'],
  [
    'Kullanım',
    'son giriş zamanı, kullanılan platform, görüntülenen ilanlar ve size bildirim gönderebilmemiz için cihazınızın bildirim kimliği.',
  ],
  ['İşlem güvenliği', 'IP adresi, günlük (log) kayıtları, çerez verileri.'],
] as const;

/**
 * Whole sentences without a topic, for the BulletList in section 3, so this is a plain array of
 * strings and not of pairs. The items are infinitives without a full stop because the card's
 * heading, "the purposes of processing", introduces them; a new one should have the same form. The
 * second item promises that the candidate pool leaves out contact details. The transfer row of
 * REGISTRY_QUERY and the privacy page say the same, so the three must agree.
 */
export const PURPOSES = [
  'İş ilanlarını profilinizle eşleştirmek ve kariyer önerileri sunmak',
  'Firmaların sizi mülakata davet edebilmesi için profilinizi, iletişim bilgileriniz olmadan, firmaların aday havuzunda göstermek',
  'Yapay zeka destekli sertifika analizi ve uygunluk değerlendirmesi yapmak',
  'Firmalar ile denizciler arasında iletişim köprüsü kurmak',
  'Platform güvenliğini sağlamak ve kullanıcıları doğrulamak',
  'Yasal yükümlülükleri yerine getirmek',
  'Bildirim ve hatırlatma hizmetleri vermek',
];

/**
 * Rows for section 4. "as const" keeps each row a tuple of exactly two strings; without it
 * TypeScript would infer string[][], and a row with a missing text would pass unnoticed. The
 * identity number is also spoken of in PROCESSED_DATA and TRANSFERS_ABROAD, so a change in its
 * handling touches all three. A keyed digest serves the check described here because the same
 * number and key give the same result, which can be compared without keeping the number. The
 * transfer row cites section 5 by number.
 */
export const REGISTRY_QUERY = [
  [
    'Veri kaynağı',
    "Ulaştırma ve Altyapı Bakanlığı'nın gemiadamı doğrulama hizmeti. Veriler sizden değil, dolaylı yoldan elde edilir.",
  ],
  [
    'Saklanan veriler',
    "yeterliliklerin ve sertifikaların adları ile tarihleri, gemiadamı cüzdanının numarası ve tarihleri, uyruk, cinsiyet ve kayıtlı olunan liman. Ad ve soyad, doğum tarihi ve yeri ile baba adı Bakanlık'tan yalnızca birkaç harfi görünecek biçimde maskeli gelir ve maskeli saklanır.",
  ],
  [
    'Hiçbir zaman saklanmayan veriler',
    'belgelerin fotoğraf veya PDF olarak kendisi ve Bakanlık kaydındaki fotoğraf.',
  ],
  [
    'T.C. kimlik numarası',
    'veritabanında DÜZ METİN OLARAK SAKLANMAZ. Hesabın aynı kimliğe bağlı kaldığını doğrulamak için yalnızca anahtarlı özeti (HMAC) tutulur.',
  ],
  [
    'Hukuki sebep',
    'KVKK madde 5/1 uyarınca açık rızanız. Rızanızı geri aldığınızda bu veriler profilinizden silinir.',
  ],
  [
    'Amaç',
    'sertifika geçerliliğini izlemek, süresi dolmadan hatırlatmak ve iş eşleştirmesinin doğru olmasını sağlamak.',
  ],
  [
    'Aktarım',
    "başvurduğunuz, sizi mülakata davet eden veya sizi mürettebatına ekleyen işverenle paylaşılır; firmaların aday havuzunda iletişim bilgileriniz olmadan görünür. CV oluşturma özelliğini veya asistanı kullandığınızda Bölüm 5'te açıklanan yapay zeka sağlayıcıları tarafından işlenir.",
  ],
  [
    'Saklama süresi',
    'hesabınız etkin olduğu sürece. Hesabınız silindiğinde veya rızanızı geri aldığınızda silinir.',
  ],
  [
    'Güvenlik',
    'sorgu yalnızca kendi hesabınız için yapılabilir. Dönen kimlik hesaptaki adla uyuşmazsa veriler işlenmez.',
  ],
] as const;

/**
 * Rows for section 5, which the privacy page cites for its account of AI processing and model
 * training. The row on objection points to section 7, where the eighth entry of RIGHTS states the
 * same right, so neither should be dropped or renumbered alone. The texts begin in lower case,
 * unless the first word is a name or an abbreviation, because they read on from their topic, and
 * they end with a full stop.
 */
export const AI_PROCESSING = [
  [
    'İşlenen veriler',
    'asistana yazdığınız mesajlar, yüklenen belgelerden çıkarılan metin ve profilinizdeki rütbe, yeterlilikler, sertifika geçerliliği ve deneyim.',
  ],
  [
    'Amaç',
    'sorunuzu yanıtlamak, belgelerin son geçerlilik tarihlerini okumak, uygun ilanları sıralamak ve başvuruları işveren için değerlendirmek.',
  ],
  [
    'Model eğitimi',
    'kullandığımız yapay zeka sağlayıcılarının bir kısmı, gönderilen verilerle modellerini eğitmez. Diğerlerinde bu kullanımı sağlayıcının kendi koşulları belirler.',
  ],
  [
    'OTOMATİK DEĞERLENDİRME',
    'ilan–aday uyum puanı ve adayların sıralaması otomatik olarak üretilir. Bu puan bir ÖN DEĞERLENDİRMEDİR. İşe alım kararını işveren verir; karar hiçbir zaman yalnızca otomatik sistem tarafından alınmaz.',
  ],
  [
    'İtiraz hakkı',
    'KVKK madde 11 uyarınca, aleyhinize çıkan otomatik bir sonuca itiraz edebilir ve bir insanın değerlendirmesini isteyebilirsiniz (bkz. Bölüm 7).',
  ],
  [
    'Doğruluk uyarısı',
    'yapay zeka çıktıları hata içerebilir. Sertifika geçerliliği, mevzuat ve ücret gibi kritik bilgileri resmî kaynaklardan doğrulayınız.',
  ],
  [
    'Sohbet geçmişi',
    'asistanla konuşmalarınız hesabınızla birlikte saklanır ve hesabınızla birlikte silinir.',
  ],
] as const;

/**
 * Two sorts of rows share this list. The first seven name a service or its data and then who
 * receives it and, for most, where; the last three explain how to learn the providers' names, what
 * is sent and what happens when consent is withdrawn. A new recipient therefore belongs before the
 * row on names. That row sends readers to the contact channel at the end of the page, so it
 * depends on DataNoticePage closing with its contact block.
 */
export const TRANSFERS_ABROAD = [
  [
    'Bulut altyapısı ve veritabanı (profil, başvurular, belge kayıtları)',
    'bulut sağlayıcısı, Avrupa Birliği.',
  ],
  [
    "Oturum açma ve yüklenen dosyalar (belgeler, fotoğraflar, CV'ler)",
    'bulut sağlayıcısı, Amerika Birleşik Devletleri.',
  ],
  ['Sunucu işlemleri', 'bulut sağlayıcısı, çoğunlukla Avrupa Birliği, kısmen Amerika Birleşik Devletleri.'],
  [
    'Yapay zeka özellikleri (asistan, CV oluşturma, belge okuma, eşleştirme)',
    'yapay zeka sağlayıcıları, Amerika Birleşik Devletleri, Çin ve Singapur.',
  ],
  ['Asistanın güncel bilgi araması', 'internet arama sağlayıcısı, yurt dışı.'],
  ['E-posta ve bildirim gönderimi', 'e-posta ve bildirim sağlayıcıları, Amerika Birleşik Devletleri.'],
  ['Kullanım istatistikleri', 'Google Analytics, yalnızca izin verirseniz.'],
  [
    'Sağlayıcıların adları',
    'KVKK madde 11 uyarınca, bu sayfanın sonundaki başvuru kanalından sorabilirsiniz.',
  ],
  [
    'Aktarılan veriler',
    'yalnızca işlemin gerektirdiği içerik; örneğin asistana yazdığınız mesaj veya belgeden çıkarılan metin. T.C. kimlik numaranız yapay zeka sağlayıcılarına HİÇBİR ZAMAN AKTARILMAZ.',
  ],
  [
    'Rızanın geri alınması',
    'yapay zeka özellikleri kullanılamaz hâle gelir. Hesabınızın diğer işlevleri çalışmaya devam eder.',
  ],
] as const;

/**
 * Plain strings for the BulletList in section 7. They complete the sentence above the list, "you
 * have the following rights", so each is a verbal noun such as "öğrenme" or "isteme" and carries
 * no full stop. That sentence names article 11 of the law as their source, so entries should not
 * be added or reworded as if they were ordinary page copy. The objection to automated results is
 * the one to which AI_PROCESSING refers.
 */
export const RIGHTS = [
  'Kişisel verilerinizin işlenip işlenmediğini öğrenme',
  'Kişisel verileriniz işlenmişse buna ilişkin bilgi isteme',
  'Kişisel verilerinizin işlenme amacını ve amacına uygun kullanılıp kullanılmadığını öğrenme',
  'Kişisel verilerinizin yurt içinde veya yurt dışında aktarıldığı üçüncü kişileri bilme',
  'Kişisel verileriniz eksik veya yanlış işlenmişse düzeltilmesini isteme',
  "KVKK'nın 7. maddesindeki koşullar çerçevesinde kişisel verilerinizin silinmesini veya yok edilmesini isteme",
  'Düzeltme, silme ve yok etme işlemlerinin, verilerinizin aktarıldığı üçüncü kişilere bildirilmesini isteme',
  'İşlenen verilerin yalnızca otomatik sistemlerle analiz edilmesi sonucunda aleyhinize bir sonuç çıkmasına itiraz etme',
  'Kişisel verilerinizin kanuna aykırı işlenmesi nedeniyle zarara uğrarsanız zararın giderilmesini isteme',
];
