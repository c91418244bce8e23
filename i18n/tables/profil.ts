/*
 * Supplies interface wording as plain data: each row gives a text first, then its English and its
 * Georgian counterpart, and apart from two sample rows the first cell is a Turkish literal.
 * Nothing here looks up, picks a language or fills in values; that is left to whoever imports the
 * array. The rows are built once, when the module loads, and the two sample rows read their first
 * cell from SAMPLE_TEXTS at that moment, so that module must be evaluated before this one. The row
 * type is a type-only import and leaves no trace at run time.
 */
import type { DictionaryRow } from '@/i18n/dictionary';
import { SAMPLE_TEXTS } from '@/i18n/sampleTexts';

/**
 * Cell order carries the meaning, so swapping two strings in a row still reads as valid text but
 * in the wrong language. A name in braces is spelled the same in all cells of its row, though its
 * position may move: '{v1} tarihinde bağlandı' becomes 'Linked on {v1}'. Where English needs a
 * plural, its cell is an object: for {days}, 1 fits one, "1 day ago", and 3 fits other, "3 days
 * ago", while the Turkish and Georgian cells keep a single form. The readonly type stops rows
 * being added or replaced at compile time only; it does not freeze the array.
 */
export const PROFIL: readonly DictionaryRow[] = [
  // Saving, exporting and deleting the company account
  ['Profil güncellendi ✅', 'Profile updated ✅', 'პროფილი განახლდა ✅'],
  [
    'Hesabınızı silmek için lütfen şifrenizi girin.',
    'Please enter your password to delete your account.',
    'ანგარიშის წასაშლელად, გთხოვთ, შეიყვანოთ პაროლი.',
  ],
  ['Hatalı Şifre', 'Wrong Password', 'არასწორი პაროლი'],
  [
    'Girdiğiniz şifre yanlış. Lütfen tekrar deneyin.',
    'The password you entered is wrong. Please try again.',
    'შეყვანილი პაროლი არასწორია. გთხოვთ, სცადოთ ხელახლა.',
  ],
  ['Güvenlik Uyarısı', 'Security Warning', 'უსაფრთხოების გაფრთხილება'],
  [
    'Hesabınızı silmek için yakın zamanda giriş yapmış olmanız gerekiyor. Lütfen çıkış yapıp tekrar giriş yaptıktan sonra deneyin.',
    'To delete your account, you must have signed in recently. Please sign out, sign in again and then retry.',
    'ანგარიშის წასაშლელად საჭიროა, რომ სისტემაში ახლახან იყოთ შესული. გთხოვთ, გახვიდეთ, ხელახლა შეხვიდეთ და შემდეგ სცადოთ.',
  ],
  ['Hesap silinemedi.', 'The account could not be deleted.', 'ანგარიში ვერ წაიშალა.'],
  ['Rapor Hazır', 'Report Ready', 'ანგარიში მზადაა'],
  [
    'Veri ihracı raporunuz başarıyla oluşturuldu.',
    'Your data export report has been created.',
    'თქვენი მონაცემების ექსპორტის ანგარიში შეიქმნა.',
  ],
  ['PDF Oluşturulamadı', 'Could Not Create PDF', 'PDF ვერ შეიქმნა'],
  [
    'Verileriniz indirilirken bir sorun oluştu. Lütfen tekrar deneyin.',
    'A problem occurred while downloading your data. Please try again.',
    'მონაცემების ჩამოტვირთვისას წარმოიშვა პრობლემა. გთხოვთ, სცადოთ ხელახლა.',
  ],
  ['Fotoğraf güncellendi.', 'Photo updated.', 'ფოტო განახლდა.'],
  [
    'Lütfen web sitesi URL\'si veya "Hakkımızda" metni giriniz.',
    'Please enter a website URL or an "About us" text.',
    'გთხოვთ, მიუთითოთ ვებგვერდის URL ან ტექსტი „ჩვენ შესახებ“.',
  ],

  // Filling the profile with AI
  [
    'Web sitesine erişilemedi. Lütfen aşağıdaki metin kutusuna "Hakkımızda" içeriğinizi yapıştırın.',
    'The website could not be reached. Please paste your "About us" content into the text box below.',
    'ვებგვერდზე წვდომა ვერ მოხერხდა. გთხოვთ, ჩასვათ „ჩვენ შესახებ“ გვერდის ტექსტი ქვემოთ მოცემულ ველში.',
  ],
  [
    'AI bilgi çıkaramadı. Lütfen metni elle yapıştırın.',
    'AI could not extract any information. Please paste the text manually.',
    'AI-მ ინფორმაციის ამოღება ვერ შეძლო. გთხოვთ, ჩასვათ ტექსტი ხელით.',
  ],
  [
    'AI analiz başarısız. Lütfen tekrar deneyin.',
    'AI analysis failed. Please try again.',
    'AI ანალიზი ვერ მოხერხდა. გთხოვთ, სცადოთ ხელახლა.',
  ],
  [
    'AI verileri forma uygulandı. Kontrol edip kaydedin.',
    'The AI data has been applied to the form. Check and save it.',
    'AI-ს მონაცემები გადავიდა ფორმაში. შეამოწმეთ და შეინახეთ.',
  ],

  // Company details
  ['Şirket Profili', 'Company Profile', 'კომპანიის პროფილი'],
  ['Denizcilik', 'Maritime', 'საზღვაო სფერო'],
  [
    'Şirket bilgilerinizi güncelledikten sonra buradan kaydedin.',
    'After updating your company details, save them here.',
    'კომპანიის მონაცემების განახლების შემდეგ შეინახეთ აქედან.',
  ],
  ['AI Doldur', 'Fill with AI', 'AI-ით შევსება'],
  ['Verilerimi İndir', 'Download My Data', 'ჩემი მონაცემები'],
  [
    'Çıkış yapmak istediğinize emin misiniz?',
    'Are you sure you want to sign out?',
    'ნამდვილად გსურთ გასვლა?',
  ],
  ['Çıkış', 'Sign Out', 'გასვლა'],
  ['Şirket Bilgileri', 'Company Details', 'კომპანიის მონაცემები'],
  ['Web Sitesi', 'Website', 'ვებგვერდი'],
  ['Sektör', 'Sector', 'სექტორი'],
  ['Kuruluş Yılı', 'Year Founded', 'დაარსების წელი'],
  ['Kuruluş', 'Founded', 'დაარსება'],
  ['Dil', 'Language', 'ენა'],
  [
    'Panelin dili. Adaylara giden bildirim ve mesajlar Türkçe kalır.',
    'The language of your dashboard. Notifications and messages sent to candidates stay in Turkish.',
    'პანელის ენა. კანდიდატებისთვის გაგზავნილი შეტყობინებები და მესიჯები თურქულად რჩება.',
  ],

  // Staff accounts
  ['Ad ve e-posta zorunludur.', 'Name and email are required.', 'სახელი და ელ-ფოსტა სავალდებულოა.'],
  ['Zayıf Şifre', 'Weak Password', 'სუსტი პაროლი'],
  [
    'Şifre en az 8 karakter olmalı, en az 1 büyük harf ve 1 rakam içermelidir.',
    'The password must be at least 8 characters long and contain at least 1 capital letter and 1 digit.',
    'პაროლი უნდა შეიცავდეს მინიმუმ 8 სიმბოლოს, მათ შორის მინიმუმ 1 დიდ ასოსა და 1 ციფრს.',
  ],
  [
    '{name} alt kullanıcı olarak eklendi.',
    '{name} was added as a sub-user.',
    '{name} დაემატა ქვემომხმარებლად.',
  ],
  [
    'Bu e-posta adresi zaten kullanımda.',
    'This email address is already in use.',
    'ელ-ფოსტის ეს მისამართი უკვე გამოიყენება.',
  ],
  ['Geçersiz e-posta adresi.', 'Invalid email address.', 'ელ-ფოსტის არასწორი მისამართი.'],
  ['{name} başarıyla silindi.', '{name} was deleted.', '{name} წაიშალა.'],
  [
    '"{name}" kullanıcısını silmek istediğinize emin misiniz?',
    'Are you sure you want to delete the user "{name}"?',
    'ნამდვილად გსურთ მომხმარებლის „{name}“ წაშლა?',
  ],
  ['Kullanıcıyı Sil', 'Delete User', 'მომხმარებლის წაშლა'],
  ['Alt Kullanıcılar', 'Sub-Users', 'ქვემომხმარებლები'],
  ['Alt kullanıcı yok', 'No sub-users', 'ქვემომხმარებლები არ არის'],
  ['Yetkiler', 'Permissions', 'უფლებები'],
  ['Modül Yetkileri', 'Module Permissions', 'მოდულების უფლებები'],
  ['Hesabı Sil', 'Delete Account', 'ანგარიშის წაშლა'],
  ['Alt Kullanıcı Ekle', 'Add Sub-User', 'ქვემომხმარებლის დამატება'],
  [SAMPLE_TEXTS.staffName, 'Emma Wilson', 'ნინო კაპანაძე'],
  [SAMPLE_TEXTS.staffEmail, 'emma.wilson@example.com', 'nino.kapanadze@example.com'],
  ['Şifre *', 'Password *', 'პაროლი *'],
  [
    'En az 8 karakter, 1 büyük harf, 1 rakam',
    'At least 8 characters, 1 capital letter, 1 digit',
    'მინიმუმ 8 სიმბოლო, 1 დიდი ასო, 1 ციფრი',
  ],
  ['Filo Yönetimi', 'Fleet Management', 'ფლოტის მართვა'],
  ['Personel Yönetimi', 'Crew Management', 'ეკიპაჟის მართვა'],
  ['İlan Yönetimi', 'Job Post Management', 'ვაკანსიების მართვა'],
  ['Yapay Zeka Asistanı', 'AI Assistant', 'AI ასისტენტი'],

  // AI fill window
  ['AI ile Profil Doldur', 'Fill Profile with AI', 'პროფილის შევსება AI-ით'],
  [
    'Şirket web sitenizin URL\'sini girin veya "Hakkımızda" sayfanızdaki metni yapıştırın. AI şirket bilgilerinizi otomatik olarak dolduracaktır.',
    'Enter the URL of your company website or paste the text of your "About us" page. AI will fill in your company details automatically.',
    'შეიყვანეთ კომპანიის ვებგვერდის URL ან ჩასვით „ჩვენ შესახებ“ გვერდის ტექსტი. AI კომპანიის მონაცემებს ავტომატურად შეავსებს.',
  ],
  ['Web Sitesi URL', 'Website URL', 'ვებგვერდის URL'],
  ['Hakkımızda Metni', 'About Us Text', 'ტექსტი „ჩვენ შესახებ“'],
  [
    'Şirketiniz hakkında bilgi yapıştırın...',
    'Paste information about your company...',
    'ჩასვით ინფორმაცია თქვენი კომპანიის შესახებ...',
  ],
  ['AI Analiz Et', 'Analyse with AI', 'AI-ით ანალიზი'],
  ['AI Sonuçları', 'AI Results', 'AI-ს შედეგები'],
  [
    'Aşağıdaki bilgiler profil formuna uygulanacaktır. Onaylamadan önce kontrol edin.',
    'The information below will be applied to the profile form. Check it before you confirm.',
    'ქვემოთ მოცემული ინფორმაცია გადავა პროფილის ფორმაში. შეამოწმეთ დადასტურებამდე.',
  ],
  ['Uygula', 'Apply', 'გამოყენება'],

  // Account deletion window
  ['Hesabı Kalıcı Olarak Sil', 'Delete Account Permanently', 'ანგარიშის სამუდამოდ წაშლა'],
  ['Bu işlem geri alınamaz', 'This action cannot be undone', 'ამ მოქმედების გაუქმება შეუძლებელია'],
  [
    'Hesabınızı sildiğinizde tüm verileriniz (profil, ilanlar, başvurular, personel, alt kullanıcılar, belgeler) kalıcı olarak silinir.',
    'When you delete your account, all your data (profile, job posts, applications, crew, sub-users, documents) is permanently deleted.',
    'ანგარიშის წაშლისას სამუდამოდ წაიშლება თქვენი ყველა მონაცემი (პროფილი, ვაკანსიები, განაცხადები, ეკიპაჟი, ქვემომხმარებლები, დოკუმენტები).',
  ],
  [
    'Onaylamak için lütfen şifrenizi girin:',
    'Please enter your password to confirm:',
    'დასადასტურებლად, გთხოვთ, შეიყვანოთ პაროლი:',
  ],
  ['Şifreniz', 'Your password', 'თქვენი პაროლი'],
  ['Hesabımı Sil', 'Delete My Account', 'ჩემი ანგარიშის წაშლა'],

  // Chess tournaments
  ['Satranç Turnuvaları', 'Chess Tournaments', 'ჭადრაკის ტურნირები'],
  ['Yeni Turnuva Kur', 'Set Up New Tournament', 'ახალი ტურნირის მოწყობა'],
  [
    'Henüz turnuva düzenlemediniz.\nGemi içi, filo, şirket geneli veya tüm şirketlere açık satranç turnuvası kurup personelinize ödül verebilirsiniz.',
    'You have not organised a tournament yet.\nYou can set up on-board, fleet-wide, company-wide or open chess tournaments and reward your crew.',
    'ტურნირი ჯერ არ მოგიწყვიათ.\nშეგიძლიათ მოაწყოთ ჭადრაკის ტურნირი გემზე, ფლოტში, კომპანიაში ან ყველასთვის ღია და დააჯილდოოთ ეკიპაჟი.',
  ],
  ['GEÇMİŞ', 'PAST', 'წარსული'],

  // WhatsApp link
  [
    'Bağlı numaralar okunamadı.',
    'The linked numbers could not be loaded.',
    'დაკავშირებული ნომრები ვერ ჩაიტვირთა.',
  ],
  [
    'Kod üretilemedi. Lütfen tekrar deneyin.',
    'The code could not be created. Please try again.',
    'კოდი ვერ შეიქმნა. გთხოვთ, სცადოთ ხელახლა.',
  ],
  ['Bağlantı kaldırılamadı.', 'The number could not be unlinked.', 'ნომრის მოხსნა ვერ მოხერხდა.'],
  ["WhatsApp'ı Bağla", 'Link WhatsApp', 'WhatsApp-ის დაკავშირება'],
  ['Yakında', 'Coming Soon', 'მალე'],
  [
    "Numaranızı bağlayın, Keldo AI'ya uygulamaya girmeden WhatsApp'tan soru sorun. Yazabilir veya sesli mesaj gönderebilirsiniz.",
    'Link your number and ask Keldo AI questions on WhatsApp without opening the app. You can write or send a voice message.',
    'დააკავშირეთ თქვენი ნომერი და დაუსვით კითხვები Keldo AI-ს WhatsApp-ით, აპლიკაციის გახსნის გარეშე. შეგიძლიათ მისწეროთ ან გაუგზავნოთ ხმოვანი მესიჯი.',
  ],
  [
    'WhatsApp hattımız hazırlanıyor. Aktif olduğunda buradan numaranızı bağlayıp Keldo AI ile WhatsApp üzerinden konuşabileceksiniz.',
    'Our WhatsApp line is being prepared. Once it is active, you can link your number here and talk to Keldo AI on WhatsApp.',
    'ჩვენი WhatsApp ხაზი მზადდება. გააქტიურების შემდეგ აქედან შეძლებთ ნომრის დაკავშირებას და Keldo AI-სთან საუბარს WhatsApp-ით.',
  ],
  [
    'Bağlanan telefonu elinde tutan herkes şirketinizin aday ve mürettebat bilgilerini görebilir. Ortak kullanılan bir hat bağlamayın.',
    "Anyone holding the linked phone can see your company's candidate and crew information. Do not link a shared line.",
    'ყველა, ვისაც ხელთ აქვს დაკავშირებული ტელეფონი, ხედავს თქვენი კომპანიის კანდიდატებისა და ეკიპაჟის მონაცემებს. ნუ დააკავშირებთ საერთო სარგებლობის ნომერს.',
  ],
  [
    "Bu kodu WhatsApp'tan Keldo numarasına gönderin",
    'Send this code to the Keldo number on WhatsApp',
    'გაგზავნეთ ეს კოდი WhatsApp-ით Keldo-ს ნომერზე',
  ],
  ['Geçerlilik süresi: {mmss}', 'Valid for: {mmss}', 'მოქმედებს: {mmss}'],
  ['Kod üretiliyor...', 'Creating code...', 'იქმნება კოდი...'],
  ['Bağlantı Kodu Al', 'Get Link Code', 'დაკავშირების კოდის მიღება'],
  ['Bağlı Numaralar', 'Linked Numbers', 'დაკავშირებული ნომრები'],
  ['Henüz bağlı numara yok.', 'No linked numbers yet.', 'დაკავშირებული ნომრები ჯერ არ არის.'],
  ['{v1} tarihinde bağlandı', 'Linked on {v1}', 'დაკავშირდა: {v1}'],
  ['Kaldır', 'Remove', 'მოხსნა'],

  // Notification bell
  ['Az önce', 'Just now', 'ახლახან'],
  ['{mins} dk önce', '{mins} min ago', '{mins} წთ წინ'],
  ['{hours} sa önce', '{hours} h ago', '{hours} სთ წინ'],
  ['{days} gün önce', { one: '{days} day ago', other: '{days} days ago' }, '{days} დღის წინ'],
  ['Bildirimler', 'Notifications', 'შეტყობინებები'],
  [
    '{unreadCount} yeni bildirim',
    { one: '{unreadCount} new notification', other: '{unreadCount} new notifications' },
    '{unreadCount} ახალი შეტყობინება',
  ],
  ['Tümünü oku', 'Mark all as read', 'ყველა წაკითხულია'],
  ['Henüz bildirim yok', 'No notifications yet', 'შეტყობინებები ჯერ არ არის'],
  [
    'Yeni başvurular, mesajlar ve güncellemeler burada görünecek.',
    'New applications, messages and updates will appear here.',
    'ახალი განაცხადები, მესიჯები და განახლებები აქ გამოჩნდება.',
  ],
  ['Aç', 'Open', 'გახსნა'],
  ['Panel', 'Dashboard', 'პანელი'],

  // Navigation
  ['Genel Bakış', 'Overview', 'მიმოხილვა'],
  ['Ana Sayfa', 'Home', 'მთავარი'],
  ['İş Arama', 'Job Search', 'სამუშაოს ძიება'],
  ['Özgeçmiş/Profil', 'CV / Profile', 'CV / პროფილი'],
  ['Kariyer', 'Career', 'კარიერა'],
  ['Kariyer & AI', 'Career & AI', 'კარიერა და AI'],
  ['Haberler', 'News', 'სიახლეები'],
  ['Profilim', 'My Profile', 'ჩემი პროფილი'],
  ['KURUMSAL', 'BUSINESS', 'ბიზნესი'],
  ['KARİYER', 'CAREER', 'კარიერა'],
  ['Navigasyon', 'Navigation', 'ნავიგაცია'],
  ['Filo Sağlığı', 'Fleet Health', 'ფლოტის მდგომარეობა'],
  ['Denizci Adayı', 'Seafarer Candidate', 'მეზღვაური კანდიდატი'],
  ['Atla', 'Skip', 'გამოტოვება'],

  // Quick suggestions for the company's pages
  [
    'Bu sayfaya grafik / trend gösterimi eklenebilir',
    'Charts / trends could be added to this page',
    'ამ გვერდზე შეიძლება დაემატოს გრაფიკები / ტრენდები',
  ],
  [
    'Bildirim özeti buraya entegre edilebilir',
    'A notification summary could be integrated here',
    'აქ შეიძლება დაემატოს შეტყობინებების შეჯამება',
  ],
  [
    'Hızlı eylem kısayolları eklenmeli',
    'Quick action shortcuts should be added',
    'უნდა დაემატოს სწრაფი მოქმედებების მალსახმობები',
  ],
  [
    'Görev atama özelliği buraya taşınabilir',
    'Task assignment could be moved here',
    'აქ შეიძლება გადმოვიდეს დავალებების განაწილება',
  ],
  [
    'Gemi belge takibi bu sayfaya eklenebilir',
    'Vessel document tracking could be added to this page',
    'ამ გვერდზე შეიძლება დაემატოს გემის დოკუმენტების აღრიცხვა',
  ],
  [
    'Filo haritası görünümü geliştirilebilir',
    'The fleet map view could be improved',
    'ფლოტის რუკის ხედი შეიძლება გაუმჯობესდეს',
  ],
  [
    'Bakım takvimi entegrasyonu faydalı olur',
    'A maintenance calendar would be useful',
    'სასარგებლო იქნება ტექნიკური მოვლის კალენდარი',
  ],
  [
    'Gemiler arası karşılaştırma tablosu eklenmeli',
    'A vessel comparison table should be added',
    'უნდა დაემატოს გემების შედარების ცხრილი',
  ],
  [
    'Personel sertifika uyarıları otomatikleştirilebilir',
    'Crew certificate warnings could be automated',
    'ეკიპაჟის სერტიფიკატების გაფრთხილებები შეიძლება ავტომატური გახდეს',
  ],
  [
    'Toplu SMS / bildirim gönderme eklenebilir',
    'Bulk SMS / notifications could be added',
    'შეიძლება დაემატოს SMS-ების / შეტყობინებების მასობრივი გაგზავნა',
  ],
  [
    'Personel performans notu alanı eklenmeli',
    'A crew performance note field should be added',
    'უნდა დაემატოს ეკიპაჟის მუშაობის შეფასების ველი',
  ],
  [
    'İzin takip modülü buraya entegre edilebilir',
    'A leave tracking module could be integrated here',
    'აქ შეიძლება დაემატოს შვებულებების აღრიცხვის მოდული',
  ],
  [
    'Başvuru filtresi geliştirilmeli',
    'The application filter should be improved',
    'განაცხადების ფილტრი უნდა გაუმჯობესდეს',
  ],
  [
    'İlan taslak kaydetme özelliği eklenebilir',
    'Job post drafts could be added',
    'შეიძლება დაემატოს ვაკანსიის მონახაზები',
  ],
  [
    'Otomatik aday eşleştirme önerileri faydalı olur',
    'Automatic candidate matching would be useful',
    'სასარგებლო იქნება კანდიდატების ავტომატური შერჩევა',
  ],
  [
    'İlan istatistikleri (görüntülenme / başvuru) gösterilebilir',
    'Job post statistics (views / applications) could be shown',
    'შეიძლება გამოჩნდეს ვაკანსიის სტატისტიკა (ნახვები / განაცხადები)',
  ],
  [
    'Şirket belgesi yükleme alanı eklenebilir',
    'An upload field for company documents could be added',
    'შეიძლება დაემატოს კომპანიის დოკუმენტების ატვირთვის ველი',
  ],
  [
    'Doğrulama rozeti süreci hızlandırılabilir',
    'The verification badge process could be faster',
    'დადასტურების ნიშნის მიღება შეიძლება დაჩქარდეს',
  ],
  [
    'Alt kullanıcı yetki yönetimi genişletilebilir',
    'Sub-user permission management could be extended',
    'ქვემომხმარებლების უფლებების მართვა შეიძლება გაფართოვდეს',
  ],
  [
    'Şirket tanıtım videosu alanı eklenebilir',
    'A company introduction video could be added',
    'შეიძლება დაემატოს კომპანიის საპრეზენტაციო ვიდეო',
  ],
  [
    'Mesaj şablonları (hızlı yanıt) eklenebilir',
    'Message templates (quick replies) could be added',
    'შეიძლება დაემატოს მესიჯების შაბლონები (სწრაფი პასუხი)',
  ],
  [
    'Aday arama / filtreleme geliştirilebilir',
    'Candidate search / filtering could be improved',
    'კანდიდატების ძიება / ფილტრი შეიძლება გაუმჯობესდეს',
  ],
  [
    'Okundu bilgisi daha belirgin olmalı',
    'Read receipts should be more visible',
    'წაკითხვის ნიშანი უფრო თვალსაჩინო უნდა იყოს',
  ],
  [
    'Toplu mesaj gönderme özelliği eklenmeli',
    'Bulk messaging should be added',
    'უნდა დაემატოს მესიჯების მასობრივი გაგზავნა',
  ],

  // Quick suggestions for the seafarer's pages
  [
    'Ana sayfa tasarımı daha sade olabilir',
    'The home page design could be simpler',
    'მთავარი გვერდის დიზაინი შეიძლება უფრო მარტივი იყოს',
  ],
  [
    'Hava durumu / deniz raporu eklenebilir',
    'Weather / sea reports could be added',
    'შეიძლება დაემატოს ამინდის / ზღვის პროგნოზი',
  ],
  [
    'Son ilanlar daha hızlı yüklenmeli',
    'The latest job posts should load faster',
    'ბოლო ვაკანსიები უფრო სწრაფად უნდა ჩაიტვირთოს',
  ],
  [
    'Kısayollar özelleştirilebilmeli',
    'Shortcuts should be customisable',
    'მალსახმობების მორგება შესაძლებელი უნდა იყოს',
  ],
  [
    'Gelişmiş filtreleme seçenekleri eklenmeli',
    'Advanced filter options should be added',
    'უნდა დაემატოს გაფართოებული ფილტრები',
  ],
  [
    'Benzer ilan önerileri daha doğru çalışmalı',
    'Similar job suggestions should be more accurate',
    'მსგავსი ვაკანსიების შემოთავაზებები უფრო ზუსტი უნდა იყოს',
  ],
  [
    'İlan kaydetme özelliği eklenebilir',
    'Saved job posts could be added',
    'შეიძლება დაემატოს შენახული ვაკანსიები',
  ],
  [
    'Başvuru durumu takibi kolaylaştırılabilir',
    'Tracking the application status could be easier',
    'განაცხადის სტატუსის თვალყურის დევნება შეიძლება გამარტივდეს',
  ],
  [
    'Mesaj bildirimleri bazen gecikiyor',
    'Message notifications are sometimes delayed',
    'მესიჯების შეტყობინებები ზოგჯერ იგვიანებს',
  ],
  ['Sesli mesaj gönderme eklenebilir', 'Voice messages could be added', 'შეიძლება დაემატოს ხმოვანი მესიჯები'],
  [
    'Şirket detayları mesaj içinden görülebilmeli',
    'Company details should be visible from the chat',
    'კომპანიის დეტალები მიმოწერიდანვე უნდა ჩანდეს',
  ],
  [
    'Dosya ve sertifika göndermek kolaylaştırılmalı',
    'Sending files and certificates should be easier',
    'ფაილებისა და სერტიფიკატების გაგზავნა უნდა გამარტივდეს',
  ],
  [
    'Sertifika yükleme aracı geliştirilebilir',
    'The certificate upload tool could be improved',
    'სერტიფიკატების ატვირთვის ინსტრუმენტი შეიძლება გაუმჯობესდეს',
  ],
  [
    'CV indir/PDF oluştur özelliği eklenmeli',
    'CV download / PDF creation should be added',
    'უნდა დაემატოს CV-ის ჩამოტვირთვა / PDF-ის შექმნა',
  ],
  [
    'Referanslar kısmı eklenebilmeli',
    'A references section should be added',
    'უნდა დაემატოს რეკომენდატორების განყოფილება',
  ],
  [
    'Eğitim bilgileri girişi kolaylaştırılmalı',
    'Entering education details should be easier',
    'განათლების მონაცემების შეყვანა უნდა გამარტივდეს',
  ],

  // Feedback widget
  ['Beklemede', 'Pending', 'მოლოდინში'],
  ['İnceleniyor', 'Under Review', 'განიხილება'],
  ['Çözüldü', 'Resolved', 'მოგვარებულია'],
  ['Öneri / Not', 'Suggestion / Note', 'შემოთავაზება / შენიშვნა'],
  ['{pageLabel} sayfası için', 'For the {pageLabel} page', 'გვერდისთვის: {pageLabel}'],
  ['✏️  Yaz', '✏️  Write', '✏️  დაწერა'],
  ['📋  Geçmiş ({pageNotesSayisi})', '📋  History ({pageNotesSayisi})', '📋  ისტორია ({pageNotesSayisi})'],
  ['Hızlı Öneriler', 'Quick Suggestions', 'სწრაფი შემოთავაზებები'],
  ['Öneri / Geliştirme Notu', 'Suggestion / Improvement Note', 'შემოთავაზება / გაუმჯობესების შენიშვნა'],
  [
    '{pageLabel} için bir öneri yaz...',
    'Write a suggestion for {pageLabel}...',
    'დაწერეთ შემოთავაზება გვერდისთვის: {pageLabel}...',
  ],
  [
    '{textSayisi} karakter',
    { one: '{textSayisi} character', other: '{textSayisi} characters' },
    '{textSayisi} სიმბოლო',
  ],
  ['Kaydedildi!', 'Saved!', 'შენახულია!'],
  ['Öneri Gönder', 'Send Suggestion', 'შემოთავაზების გაგზავნა'],
  [
    'Bu sayfa için henüz öneri yok.',
    'No suggestions for this page yet.',
    'ამ გვერდისთვის შემოთავაზებები ჯერ არ არის.',
  ],
  ['İlk öneriyi yaz', 'Write the first suggestion', 'პირველი შემოთავაზების დაწერა'],
  ['⚓ Keldo Destek Ekibi', '⚓ Keldo Support Team', '⚓ Keldo-ს მხარდაჭერის გუნდი'],

  // Restricted access
  ['Erişim Kısıtlandı', 'Access Restricted', 'წვდომა შეზღუდულია'],
  [
    '{modul} modülüne erişim yetkiniz bulunmuyor.',
    'You do not have access to the {modul} module.',
    'მოდულზე „{modul}“ წვდომა არ გაქვთ.',
  ],
  [
    'Lütfen yöneticinizden yetki talep ediniz.',
    'Please ask your administrator for access.',
    'გთხოვთ, მოითხოვოთ წვდომა ადმინისტრატორისგან.',
  ],
  ['Ana Sayfaya Dön', 'Back to Home', 'მთავარ გვერდზე დაბრუნება'],
];
