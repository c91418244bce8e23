import type { Rank } from '@/utils/ranks/ranks';
import type { Application } from './application';

/** Three questions for each rank that a company can choose a written interview for. */
export const INTERVIEW_QUESTIONS: { readonly [rank in Rank]?: readonly [string, string, string] } = {
  'Kaptan (Master)': [
    'Ağır havada seyrederken gemiyi nasıl idare edersiniz? Rota, sürat ve barınma kararlarını hangi bilgilere dayanarak ve hangi sırayla alırsınız?',
    'Köprüüstüne yangın ihbarı geldi. İlk beş dakikada hangi emirleri verir, kimlerle haberleşirsiniz?',
    'Tersane veya liman otoriteleriyle iletişimi ISM Kodu çerçevesinde nasıl yürütürsünüz? Yaşadığınız bir örneği anlatın.',
  ],
  '2. Kaptan (Chief Officer)': [
    'Bir yükleme (istif) planı hazırlarken en kritik gördüğünüz etkenler nelerdir? Hangi kontrolleri mutlaka yaparsınız?',
    'Yükleme sırasında geminin GM değerinin negatife düştüğünü fark ettiniz. Durumu nasıl anlar ve nasıl düzeltirsiniz?',
    'Trim hesabında hangi araçları kullanıyorsunuz? Balast işlemlerinde MARPOL gerekliliklerini nasıl karşılıyorsunuz?',
  ],
  '3. Kaptan (2nd Officer)': [
    'ECDIS üzerinde güvenli geçiş koridorunu nasıl oluşturur, rotadan sapma (cross-track) sınırlarını neye göre belirlersiniz?',
    'GMDSS A2 deniz sahasında tehlike çağrısı yapmanız gerekiyor. Hangi cihazları, hangi sırayla kullanırsınız?',
    'Görüş giderek kötüleşiyor. COLREG kurallarına göre vardiyada hangi önlemleri alırsınız?',
  ],
  '4. Kaptan (3rd Officer)': [
    'Vardiya zabitisiniz ve denize adam düştü. İlk yapacaklarınızı ve Williamson dönüşünü adım adım anlatın.',
    'Can sallarının bakım ve kontrollerini nasıl yaparsınız? SOLAS hangi aralıkları ve kayıtları ister?',
    'Köprüüstünde yangın alarmı çaldı. Köprüüstü kaynak yönetimi (BRM) ilkelerine göre görevleri nasıl paylaştırırsınız?',
  ],
  'Baş Mühendis (Chief Engineer)': [
    'Ana makinenin planlı bakımını nasıl düzenlersiniz? Sefer programıyla çakışan bir işi nasıl yönettiğinizi anlatın.',
    'Liman devleti denetiminden hemen önce balast suyu arıtma sistemi arızalandı. Hangi adımları atarsınız?',
    'SOx yıkayıcı (scrubber) ve EGR sistemlerinin MARPOL Ek VI uyumunu nasıl sağlar, hangi kayıtları tutarsınız?',
  ],
  '2. Mühendis (2nd Engineer)': [
    'İki zamanlı bir ana makinede süpürme portlarının temizliğini nasıl planlar ve hangi emniyet önlemlerini alırsınız?',
    'Seperatörden çıkan slaç (sludge) için Yağ Kayıt Defterine hangi kayıtları, nasıl işlersiniz?',
    'Makine dairesinde su girişi tespit edildi. Sintine ve balast pompalarını nasıl devreye alırsınız?',
  ],
  '3. Mühendis (3rd Engineer)': [
    'İki jeneratörü paralele alırken frekans, gerilim ve faz açısını nasıl eşitlersiniz? Adım adım anlatın.',
    'Seyirde ana güç kesildi ve acil durum jeneratörüne geçilmesi gerekiyor. Nasıl bir yol izlersiniz?',
    'Soğutma suyu pompasında kavitasyon olduğunu nasıl anlar, nedenini nasıl bulur ve giderirsiniz?',
  ],
  '4. Mühendis (4th Engineer)': [
    'Yakıt transfer pompası devre dışı kaldı. Taşma ve yangın riskini nasıl kontrol altında tutarsınız?',
    'Yakıt seperatörü (purifier) servis dışı. Makinenin beslenmesini nasıl sürdürür, arızayı nasıl ararsınız?',
    'Makine jurnaline hangi parametreleri kaydedersiniz? Normalden sapan bir değeri kime, nasıl bildirirsiniz?',
  ],
  'Elektrik Zabiti (ETO)': [
    'Otomasyon sisteminde aynı anda birçok alarm geldi. Alarmları nasıl önceliklendirirsiniz?',
    'GMDSS cihazlarının haftalık testlerini nasıl yapar ve jurnale nasıl işlersiniz?',
    'Kapalı soğutma devresindeki bir sensörü geçici olarak baypas etmeniz gerekiyor. Riski nasıl yönetirsiniz?',
  ],
  'Güverte Lostromosu (Bosun)': [
    'Demirleme öncesinde güverte ekibini nasıl düzenler, emniyet toplantısında neleri anlatırsınız?',
    'Boya programında öncelikleri neye göre belirlersiniz? Yüzey hazırlığında nelere dikkat edersiniz?',
    'Yükün bağlanması (lashing) ve emniyete alınmasında hangi kontrolleri yaparsınız? Ağır hava öncesinde ne değişir?',
  ],
  'Usta Gemici (Able Seaman)': [
    'Gözcülük yaparken hangi durumları vardiya zabitine hemen bildirirsiniz? Örnekler verin.',
    'Demir vardiyasında emniyet için nelere dikkat eder, demirin taradığını nasıl anlarsınız?',
    'Halatların bakımını ve saklanmasını nasıl yaparsınız? Bir halatı ne zaman kullanım dışı bırakırsınız?',
  ],
};

const GENERIC = [
  'Gemide emniyet kültürü sizin için ne ifade ediyor? Tehlikeli bir durumu nasıl fark edip önlediğinizi anlatın.',
  'Son geminizde karşılaştığınız en zor teknik sorun neydi ve nasıl çözdünüz?',
  'Çok uluslu bir mürettebatla çalışırken iletişimi nasıl sağlıyorsunuz? Bir örnek verin.',
] as const;

/** The company's own questions, else the set of the rank that it chose, else the general one. */
export function questionsOf({
  customQuestions,
  interviewTemplate = '',
}: Pick<Application, 'customQuestions' | 'interviewTemplate'>): readonly string[] {
  if (Array.isArray(customQuestions) && customQuestions.length)
    return customQuestions.filter((question) => typeof question === 'string' && question.trim());
  return Object.hasOwn(INTERVIEW_QUESTIONS, interviewTemplate)
    ? (INTERVIEW_QUESTIONS[interviewTemplate as Rank] ?? GENERIC)
    : GENERIC;
}

export const answerKey = (position: number) => `q_${position}`;

const SHORTEST = 10;
export const LONGEST = 600;
export const isAnswered = (answer = '') =>
  answer.trim().length >= SHORTEST && answer.trim().length <= LONGEST;
/** While typing: a little more than the least that can be sent. */
export const looksAnswered = (answer = '') => answer.length > SHORTEST;
