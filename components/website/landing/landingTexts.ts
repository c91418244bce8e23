/*
 * Holds the wording of the landing page as two flat tables with the same keys, one per language,
 * and exports them side by side. The Turkish table is the source: the key type is derived from it,
 * and the English table is checked against that type. A new text therefore starts in Turkish and
 * must be given in English before the code compiles. The prefix of a key tells its section, and
 * the numbers are only parts of names: step25 stands between step2 and step3, and the faq keys
 * begin at 2. Both tables are built when the module loads, and the Turkish rights notice is read
 * from the operator's details at that moment.
 */
import { operator } from '@/components/website/operator';

/**
 * Every text of the landing page that its own switch turns between Turkish and English. The translation tables of the
 * interface know nothing of them.
 */
const tr = {
  nav_how: 'Nasıl Çalışır?',
  nav_features: 'Özellikler',
  nav_reviews: 'Yorumlar',
  nav_blog: 'Blog',
  nav_login: 'Giriş Yap',
  nav_start: 'Hemen Başla',

  hero_badge: 'Denizciliğin Geleceği Burada',
  hero_title1: 'Kariyerine',
  hero_title2: 'Keldo ile',
  hero_title3: 'Yelken Aç.',
  hero_desc:
    'Global armatörlerle nitelikli denizcileri buluşturan, yapay zeka destekli yeni nesil kariyer platformu.',
  hero_cta1: 'İlanları İncele',
  hero_cta2: 'Firma Girişi',
  hero_cta_sub: 'Profilini oluşturman yalnızca 2 dakika sürer.',
  hero_download_win: 'Windows için İndir',

  stat_jobs: 'Aktif İlan',
  stat_jobs_num: 'Her Gün Artıyor',
  stat_seafarers: 'Kayıtlı Denizci',
  stat_seafarers_num: 'Her Gün Artıyor',
  stat_companies: 'Kayıtlı Firma',
  stat_companies_num: 'Her Gün Artıyor',
  stat_daily: 'Günlük Yeni İlan',

  how_title: 'Nasıl Çalışır?',
  how_desc:
    'Kariyerine başlamak için karmaşık işlemlere gerek yok. Keldo ile hedefine birkaç adımda ulaşırsın.',
  step1_title: 'Profilini Oluştur',
  step1_desc: 'Kayıt ol, denizcilik sertifikalarını ve deneyimlerini yükle.',
  step2_title: 'İlanlara Başvur',
  step2_desc: 'Sana göre süzülmüş ilanlara göz at, şartları karşılaştır, tek tıkla başvur.',
  step25_title: 'AI Eşleştirmesi',
  step25_desc: 'Yapay zeka sertifikalarını inceler, sana en uygun ilanları önerir.',
  step3_title: 'Anlaşmayı Yap',
  step3_desc: 'Firmayla görüş, şartlarda anlaş ve yeni seferine',
  step3_keldo: 'Keldo',

  why_title: 'Neden Keldo?',
  why_desc: 'Eski usul mürettebat aramayı unut. Teknolojiyi denize indirdik.',
  feat1_title: 'Global Erişim',
  feat1_desc:
    "Singapur'dan Panama'ya, dünyanın dört bir yanındaki armatörlere tek tıkla ulaş (şimdilik Türkiye).",
  feat2_title: 'Doğrulanmış İlanlar',
  feat2_desc: 'Her firmayı ve her ilanı ekibimiz tek tek, elle doğrular. Sahte ilan devri kapandı.',
  feat3_title: 'Akıllı Kariyer',
  feat3_desc: 'Yapay zeka, sertifikalarına ve deneyimine en uygun işi bulup önüne getirir.',
  feat4_title: 'Belge Süre Takibi',
  feat4_desc:
    'Sertifika ve belgelerinin bitiş tarihini sistem izler, süre dolmadan seni uyarır. Armatörler başvurunda belgelerinin güncel durumunu görür.',
  feat5_title: 'Günlük Denizcilik Brifingi',
  feat5_desc:
    'Her sabah departmanına özel hazırlanan yapay zeka haber özeti. Sektördeki hiçbir gelişmeyi kaçırma.',
  feat6_title: 'AI Mülakat Pratiği',
  feat6_desc:
    'Gerçekçi mülakat senaryolarıyla çalış, yapay zekadan anında geri bildirim al, görüşmeye güvenle gir.',

  why_companies_title: 'Armatörler İçin de Tasarlandı',
  why_companies_desc: 'Filo yönetimi ve mürettebat takibi yapay zeka ile artık çok kolay.',
  feat7_title: 'AI ile Anlık Profil Doldur',
  feat7_desc:
    'Şirketinizin web sitesi bağlantısını yapıştırın, yapay zeka firma profilinizi saniyeler içinde doldursun.',
  feat8_title: "PDF'den Otomatik Gemi Kaydı",
  feat8_desc:
    'Ships Particulars belgesini yükleyin. Yapay zeka IMO numarasını, tonajı ve teknik verileri çıkarıp gemiyi filonuza eklesin. Birden çok gemi aynı anda.',
  feat9_title: 'Mürettebat Raporları',
  feat9_desc: 'Her geminin mürettebat listesi, belge durumları ve kontrat süreleri tek ekranda.',
  feat10_title: 'Akıllı Aday Sıralama',
  feat10_desc:
    'Binlerce başvuru arasından belgeleri tam, sefere hazır ve pozisyona en uygun adaylar tek tıkla en üste gelir.',
  feat11_title: 'Keldo AI Komuta Köprüsü',
  feat11_desc:
    'Panelinizdeki Keldo AI ile günlük dilde konuşun: ilan açın, filoyu analiz edin, kritik personeli bulun, adayları sıralayın. Hepsi tek sohbette.',
  feat12_title: 'Otomatik Belge Senkronizasyonu',
  feat12_desc:
    'Pasaport, STCW sertifikası, sağlık raporu ve vize tarihleri denizcinin doğrulanmış profilinden kendiliğinden gelir. Elle giriş yok.',
  feat13_title: 'Filo Sağlık Skoru',
  feat13_desc:
    '0 ile 100 arasında canlı "Sistem Sağlığı" skoru. Süresi dolacak belge ve kontratlar için 30 ve 90 günlük erken uyarı listeleri.',
  feat14_title: 'Rütbeye Özel AI Mülakat Soruları',
  feat14_desc:
    'Kaptandan dördüncü mühendise her rütbe için hazır STCW/ISM/MARPOL teknik soru setleri. Adaylara tek tıkla gönderin.',
  feat15_title: 'Acil İlan Sistemi',
  feat15_desc:
    "Açık pozisyonlarınızı 'Acil' olarak işaretleyin, sefere hazır binlerce denizciye saniyeler içinde ulaşın.",
  feat16_title: 'Anlık Push Bildirimleri',
  feat16_desc: 'Acil ilanlarınız, eşleşen tüm doğrulanmış adayların telefonuna anında bildirim olarak düşer.',

  ai_title: 'Yapay Zeka Eşleştirmesi',
  ai_desc: 'Sertifikalarınızı yükleyin, yapay zeka size en uygun ilanları bulsun.',
  ai_step1: 'Sertifikalarınızı Yükleyin',
  ai_step2: 'AI Analiz Etsin',
  ai_step3: 'Önerilen İlanlar',
  ai_match: 'eşleşme',
  ai_apply: 'Başvur',

  reviews_title: "Kaptan Köşkü'nden Sesler",
  success_title: 'Başarı Hikayesi',
  success_badge: 'Ayın Kaptanı',
  success_name: 'Kapt. Orhan T.',
  success_text:
    "20 yıldır denizdeyim ve iş aramak her seferinde stresliydi. Keldo'da profilimi oluşturdum, yapay zeka bana uyan 5 ilan önerdi. 48 saat içinde iki firmadan teklif aldım. Artık kariyerim için endişelenmiyorum.",

  blog_title: 'Denizcilik Kariyer Blogu',
  blog_desc: 'Sektördeki son gelişmeleri ve kariyer ipuçlarını keşfet.',
  blog1_title: 'Uzak Yol Kaptanı Maaşları 2025',
  blog1_desc: 'Güncel piyasa verileriyle kaptan maaşlarının ayrıntılı analizi.',
  blog2_title: 'Gemi Adamı Sertifikaları Rehberi',
  blog2_desc: 'Hangi sertifikalar gerekli, nasıl alınır? Hepsi bu rehberde.',
  blog3_title: 'Denizcilikte Yapay Zeka',
  blog3_desc: 'Yapay zekanın denizcilik sektöründe başlattığı değişim.',
  blog_read: 'Devamını Oku →',

  cta_title: 'Rotanı Çizmeye Hazır Mısın?',
  cta_desc: 'Binlerce denizcinin arasına katıl, kariyer basamaklarını hızla tırman.',
  cta_btn: 'Hemen Üye Ol',
  cta_sub: '2 dakikada kayıt · Binlerce iş ilanı',

  footer_company: 'Şirket',
  footer_about: 'Hakkımızda',
  footer_blog: 'Blog',
  footer_help: 'Yardım',
  footer_services: 'Hizmetler',
  footer_seafarers: 'Denizciler İçin',
  footer_companies: 'Firmalar İçin',
  footer_ai: 'AI Eşleştirme',
  footer_certs: 'Sertifika Yönetimi',
  footer_legal: 'Yasal',
  footer_privacy: 'Gizlilik Politikası',
  footer_terms: 'Kullanım Şartları',
  footer_kvkk: 'KVKK Aydınlatma',
  footer_cookie: 'Çerez Politikası',
  footer_contact: 'İletişim',
  footer_rights: operator.rightsNotice,

  chat_title: 'Keldo Yardım',
  chat_welcome: 'Merhaba! Size nasıl yardımcı olabilirim?',
  faq2_q: 'Sertifikalarımı nasıl yüklerim?',
  faq2_a:
    'Profilinize giriş yapın → "Sertifikalar" bölümüne gidin → "Sertifika Ekle" düğmesine basın → belgenizi yükleyin. Yapay zeka bilgileri kendisi okur.',
  faq3_q: 'Kişisel verilerim güvende mi?',
  faq3_a:
    'Evet. Verileriniz şifrelenir, KVKK ve GDPR ile uyumlu bir altyapıda korunur. Ayrıntılar Gizlilik Politikamızda.',
  faq4_q: 'Nasıl iş bulabilirim?',
  faq4_a:
    'Profilinizi tamamlayın, sertifikalarınızı yükleyin. Yapay zeka size en uygun ilanları önerir, siz tek tıkla başvurursunuz.',
  faq5_q: 'Belgelerimin süresi dolunca haberim olur mu?',
  faq5_a:
    'Evet. Keldo; STCW sertifikalarınızın, gemi adamı sağlık raporunuzun ve diğer belgelerinizin bitiş tarihlerini izler, süre dolmadan anlık bildirim gönderir. Yapay zeka asistanı da sohbette hatırlatır.',
};

/**
 * The union of all key names in the Turkish table, taken from the object itself so that it needs
 * no upkeep. A component that types its keys with it gets a compile error for a misspelt or
 * removed key. Renaming a key in the Turkish table therefore shows up at once in the English one
 * and wherever this type is used. The values are plain strings to the type system, so rewording a
 * text never affects a type.
 */
export type LandingTextKey = keyof typeof tr;

/**
 * The annotation demands exactly the Turkish keys: leaving one out is a type error, and so is
 * adding one that Turkish lacks. It does not compare the wording, so a changed Turkish text has to
 * be carried over by hand. Some texts are pieces that are read together and are cut differently in
 * each language: the hero title is "Kariyerine / Keldo ile / Yelken Aç." there and "Set Sail on /
 * Your Career / Today." here. Likewise step3_desc breaks off after "set sail with" and step3_keldo
 * supplies the name, so such groups must be translated as a whole.
 */
const en: Record<LandingTextKey, string> = {
  nav_how: 'How It Works',
  nav_features: 'Features',
  nav_reviews: 'Reviews',
  nav_blog: 'Blog',
  nav_login: 'Login',
  nav_start: 'Get Started',

  hero_badge: 'The Future of Seafaring Careers',
  hero_title1: 'Set Sail on',
  hero_title2: 'Your Career',
  hero_title3: 'Today.',
  hero_desc:
    'The next-generation, AI-supported career platform that brings shipowners around the world and qualified seafarers together.',
  hero_cta1: 'Browse Jobs',
  hero_cta2: 'Company Login',
  hero_cta_sub: 'It takes just 2 minutes to create your profile.',
  hero_download_win: 'Download for Windows',

  stat_jobs: 'Active Jobs',
  stat_jobs_num: 'Growing Daily',
  stat_seafarers: 'Registered Seafarers',
  stat_seafarers_num: 'Growing Daily',
  stat_companies: 'Registered Companies',
  stat_companies_num: 'Growing Daily',
  stat_daily: 'Daily New Jobs',

  how_title: 'How It Works?',
  how_desc: 'No complicated procedures. With Keldo you reach your goal in a few steps.',
  step1_title: 'Create Profile',
  step1_desc: 'Sign up and upload your maritime certificates and your experience.',
  step2_title: 'Apply to Jobs',
  step2_desc: 'Browse the jobs filtered for you, compare the terms and apply with one click.',
  step25_title: 'AI Matching',
  step25_desc: 'The AI analyses your certificates and recommends the jobs that match you best.',
  step3_title: 'Close the Deal',
  step3_desc: 'Interview with the company, agree on the terms and set sail with',
  step3_keldo: 'Keldo',

  why_title: 'Why Keldo?',
  why_desc: 'Forget old-fashioned crew hiring. We have launched technology to sea.',
  feat1_title: 'Global Reach',
  feat1_desc: 'From Singapore to Panama, connect with shipowners all over the world in one click.',
  feat2_title: 'Verified Jobs',
  feat2_desc: 'Our team verifies every company and every job by hand. No more fake posts.',
  feat3_title: 'Smart Career',
  feat3_desc: 'The AI finds the job that best fits your certificates and experience and brings it to you.',
  feat4_title: 'Document Expiry Tracking',
  feat4_desc:
    'The system tracks the expiry dates of your certificates and documents and warns you ahead of time. Shipowners see their current state on your applications.',
  feat5_title: 'Daily Maritime Briefing',
  feat5_desc:
    'Every morning, an AI news summary made for your department. Never miss a development in the sector.',
  feat6_title: 'AI Interview Practice',
  feat6_desc:
    'Practise on realistic interview scenarios, get instant AI feedback and walk into the interview with confidence.',

  why_companies_title: 'Built for Shipowners Too',
  why_companies_desc: 'Fleet management and crew tracking, made easy with AI.',
  feat7_title: 'Instant AI Profile Fill',
  feat7_desc:
    "Paste the link to your company's website and the AI fills in your company profile within seconds.",
  feat8_title: 'Auto Vessel Registration from PDF',
  feat8_desc:
    'Upload a Ships Particulars document. The AI extracts the IMO number, tonnage and technical data and adds the vessel to your fleet. Several vessels at once.',
  feat9_title: 'Crew Reports',
  feat9_desc: 'The crew list, document states and contract periods of every vessel on one screen.',
  feat10_title: 'Smart Candidate Ranking',
  feat10_desc:
    'Among thousands of applications, one click brings the candidates with complete documents, ready to sail and best suited to the position, to the top.',
  feat11_title: 'Keldo AI Command Bridge',
  feat11_desc:
    'Talk to Keldo AI on your dashboard in plain language: create posts, analyse the fleet, find critical crew, rank candidates. All in one chat.',
  feat12_title: 'Automatic Document Sync',
  feat12_desc:
    "Passport, STCW certificate, health report and visa dates come straight from the seafarer's verified profile. No manual entry.",
  feat13_title: 'Fleet Health Score',
  feat13_desc:
    'A live fleet health score from 0 to 100, with early-warning lists at 30 and 90 days for expiring documents and contracts.',
  feat14_title: 'Rank-Specific AI Interview Bank',
  feat14_desc:
    'Ready STCW/ISM/MARPOL technical question sets for every rank from master to fourth engineer. Send them to candidates with one click.',
  feat15_title: 'Urgent Job System',
  feat15_desc:
    "Mark your open positions as 'Urgent' and reach thousands of ready-to-sail seafarers in seconds.",
  feat16_title: 'Instant Push Notifications',
  feat16_desc: 'Your urgent posts go straight to the phones of all matching verified candidates.',

  ai_title: 'AI Matching Engine',
  ai_desc: 'Upload your certificates and let the AI find the best jobs for you.',
  ai_step1: 'Upload Certificates',
  ai_step2: 'AI Analyzes',
  ai_step3: 'Recommended Jobs',
  ai_match: 'match',
  ai_apply: 'Apply',

  reviews_title: 'Voices from the Bridge',
  success_title: 'Success Story',
  success_badge: 'Captain of the Month',
  success_name: 'Capt. Orhan T.',
  success_text:
    'I have been at sea for 20 years, and looking for a job was always stressful. On Keldo I made my profile and the AI proposed 5 matching jobs. Within 48 hours two companies had made me an offer. I no longer worry about my career.',

  blog_title: 'Maritime Career Blog',
  blog_desc: 'Discover the latest developments in the sector and tips for your career.',
  blog1_title: 'Master Mariner Salaries 2025',
  blog1_desc: "A detailed analysis of captains' salaries with current market data.",
  blog2_title: "Seafarer's Certificate Guide",
  blog2_desc: 'Which certificates do you need, and how do you get them? All in this guide.',
  blog3_title: 'AI in the Maritime Industry',
  blog3_desc: 'The change that AI is bringing to the maritime sector.',
  blog_read: 'Read More →',

  cta_title: 'Ready to Chart Your Course?',
  cta_desc: 'Join thousands of seafarers and climb the career ladder fast.',
  cta_btn: 'Join Now',
  cta_sub: 'Sign up in 2 minutes · Thousands of jobs',

  footer_company: 'Company',
  footer_about: 'About Us',
  footer_blog: 'Blog',
  footer_help: 'Help',
  footer_services: 'Services',
  footer_seafarers: 'For Seafarers',
  footer_companies: 'For Companies',
  footer_ai: 'AI Matching',
  footer_certs: 'Certificate Management',
  footer_legal: 'Legal',
  footer_privacy: 'Privacy Policy',
  footer_terms: 'Terms of Use',
  footer_kvkk: 'KVKK Notice',
  footer_cookie: 'Cookie Policy',
  footer_contact: 'Contact',
  footer_rights: '© 2026 Keldo Kariyer. All rights reserved.',

  chat_title: 'Keldo Help',
  chat_welcome: 'Hello! How can I help you?',
  faq2_q: 'How do I upload certificates?',
  faq2_a:
    'Sign in to your profile → go to the "Certificates" section → press "Add Certificate" → upload your document. The AI reads the data by itself.',
  faq3_q: 'Is my data safe?',
  faq3_a:
    'Yes. Your data is encrypted and protected on infrastructure that complies with KVKK and GDPR. You will find the details in our Privacy Policy.',
  faq4_q: 'How can I find a job?',
  faq4_a:
    'Complete your profile and upload your certificates. The AI recommends the best jobs for you, and you apply with one click.',
  faq5_q: 'Will I be notified when my documents expire?',
  faq5_a:
    'Yes. Keldo tracks the expiry dates of your STCW certificates, your seafarer health report and your other documents and sends you a push notification before they expire. The AI assistant reminds you in the chat as well.',
};

/**
 * The outer keys are the language codes, so a text is found by language first and key second. Both
 * tables have a string under every LandingTextKey, so such a lookup needs no fallback. The objects
 * are shared by every importer and are not frozen: treat them as read-only, since a write would
 * change the text everywhere. When editing the Turkish side, mind a difference the English "you"
 * hides: feat1 to feat6 address the seafarer informally, while the company features from feat7 on
 * and the help answers use the formal form.
 */
export const LANDING_TEXTS = { tr, en };
