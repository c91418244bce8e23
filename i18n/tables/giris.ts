/*
 * Holds the interface texts for signing in, registering, resetting a password, consenting to
 * cookies and terms, and verifying a company, each in Turkish, English and Georgian. Each row is
 * one message, and the position in the row decides the language: Turkish first, English second,
 * Georgian third. The table is plain data with no logic, and the import is type-only, so it leaves
 * nothing behind at run time. Names in braces are slots for values or for other phrases, and some
 * short rows are worded to fit inside longer ones. Rows are grouped by the step of the flow in
 * which their text belongs.
 */
import type { DictionaryRow } from '@/i18n/dictionary';

/**
 * Keep each slot name spelled the same in all three columns; its place may move, as {eposta} does.
 * Slot phrases carry grammar: "Çerez Politikamızı" has the case ending that the {link} sentence
 * needs, so it stands apart from "Çerez Politikası" though both read "Cookie Policy" in English.
 * Likewise "an {yetkili}" needs an English phrase starting with a vowel sound, such as "authorized
 * representative". The "‖giriş" tail makes that Turkish string differ from plain "Personel" and
 * appears in neither translation. The 6-character password minimum is written out in every column,
 * while the file size arrives through {LARGEST_MB}, so a new minimum means editing three strings.
 */
export const GIRIS: readonly DictionaryRow[] = [
  [
    "{sartlar}'nı okudum ve kabul ediyorum.",
    'I have read and accept the {sartlar}.',
    'გავეცანი და ვეთანხმები: {sartlar}.',
  ],
  ['Kullanım Şartları', 'Terms of Use', 'გამოყენების პირობები'],
  [
    "Kişisel verilerinizin nasıl işlendiği {kvkk}, {gizlilik} ve {cerez}'nda açıklanmıştır.",
    'How your personal data is processed is explained in the {kvkk}, the {gizlilik} and the {cerez}.',
    'თქვენი პერსონალური მონაცემების დამუშავების წესი აღწერილია დოკუმენტებში: {kvkk}, {gizlilik} და {cerez}.',
  ],
  ['KVKK Aydınlatma Metni', 'KVKK Privacy Notice', 'KVKK კონფიდენციალურობის შეტყობინება'],

  // Consents and account type
  ['Gizlilik Politikası', 'Privacy Policy', 'კონფიდენციალურობის პოლიტიკა'],
  ['Çerez Politikası', 'Cookie Policy', 'ქუქი-ფაილების პოლიტიკა'],
  [
    'İsteğe bağlı: Uygulamayı geliştirebilmemiz için kullanım istatistiklerimin (Google Analytics) toplanmasına izin veriyorum.',
    'Optional: I allow my usage statistics to be collected (Google Analytics) to help improve the app.',
    'არასავალდებულო: ვეთანხმები ჩემი გამოყენების სტატისტიკის შეგროვებას (Google Analytics) აპლიკაციის გასაუმჯობესებლად.',
  ],
  [
    'Bu şirket adına kayıt yapmaya ve işlem yapmaya {yetkili} olduğumu beyan ederim. Şirket bilgilerinin doğru ve güncel olduğunu, yanlış bilgi verilmesi durumunda sorumluluğun bana ait olduğunu kabul ediyorum.',
    'I declare that I am an {yetkili} entitled to register and act on behalf of this company. I confirm that the company information is accurate and up to date, and I accept responsibility for any incorrect information provided.',
    'ვაცხადებ, რომ ვარ ამ კომპანიის {yetkili}, რომელსაც აქვს უფლება მისი სახელით გაიაროს რეგისტრაცია და განახორციელოს მოქმედებები. ვადასტურებ, რომ კომპანიის ინფორმაცია ზუსტი და აქტუალურია, ხოლო არასწორი ინფორმაციის მიწოდებაზე პასუხისმგებლობა ჩემზეა.',
  ],
  ['yetkili temsilci', 'authorized representative', 'უფლებამოსილი წარმომადგენელი'],
  ['Personel‖giriş', 'Seafarer', 'მეზღვაური'],
  [
    'Bu web sitesi deneyiminizi geliştirmek ve trafik analizi yapmak için çerezler kullanır. Daha fazla bilgi için {link} inceleyebilirsiniz.',
    'This website uses cookies to improve your experience and analyse traffic. For more information, see our {link}.',
    'ეს ვებგვერდი იყენებს ქუქი-ფაილებს გამოცდილების გასაუმჯობესებლად და ტრაფიკის ანალიზისთვის. დამატებითი ინფორმაციისთვის იხილეთ {link}.',
  ],
  ['Çerez Politikamızı', 'Cookie Policy', 'ქუქი-ფაილების პოლიტიკა'],

  // Cookie banner
  ['Kabul Et', 'Accept', 'თანხმობა'],

  // Google sign-in and account state
  [
    'Google ile başladığınız kayıt yarım kaldı. Tamamlamak için yeniden Google ile devam edin.',
    'The registration you began with Google is not finished. Continue with Google again to complete it.',
    'Google-ით დაწყებული რეგისტრაცია დაუსრულებელია. დასასრულებლად კვლავ გააგრძელეთ Google-ით.',
  ],
  [
    'Kaydınız yarım kaldı. Tamamlamak için aynı e-posta ve şifreyle yeniden kayıt olun.',
    'Your registration was not finished. Register again with the same e-mail and password to complete it.',
    'თქვენი რეგისტრაცია დაუსრულებელია. დასასრულებლად ხელახლა დარეგისტრირდით იმავე ელფოსტითა და პაროლით.',
  ],
  [
    'Hesabınız ve verileriniz silindi.',
    'Your account and your data have been deleted.',
    'თქვენი ანგარიში და მონაცემები წაიშალა.',
  ],
  ['Google Girişi Devre Dışı', 'Google Sign-In Disabled', 'Google-ით შესვლა გამორთულია'],
  [
    'Bu hesap Google ile bağlantılandırılmamış. Lütfen email ve şifrenizle giriş yapın. Profilinizden Google hesabınızı bağlayabilirsiniz.',
    'This account is not linked to Google. Please sign in with your email and password. You can link your Google account from your profile.',
    'ეს ანგარიში Google-თან დაკავშირებული არ არის. გთხოვთ, შეხვიდეთ ელ-ფოსტითა და პაროლით. Google-ის ანგარიშის დაკავშირება პროფილიდან შეგიძლიათ.',
  ],
  ['Google Girişi Kullanılamaz', 'Google Sign-In Unavailable', 'Google-ით შესვლა მიუწვდომელია'],
  [
    'Şirket hesapları Google ile giriş yapamaz. Lütfen e-posta ve şifrenizle giriş yapın.',
    'Company accounts cannot sign in with Google. Please sign in with your email and password.',
    'კომპანიის ანგარიშით Google-ის მეშვეობით შესვლა შეუძლებელია. გთხოვთ, შეხვიდეთ ელ-ფოსტითა და პაროლით.',
  ],
  ['Google ile Devam Et', 'Continue with Google', 'Google-ით გაგრძელება'],
  ['Google ile Kayıt Ol', 'Sign Up with Google', 'Google-ით რეგისტრაცია'],
  ['hızlı kayıt', 'quick sign-up', 'სწრაფი რეგისტრაცია'],
  ['veya aşağıdaki formu doldur', 'or fill in the form below', 'ან შეავსეთ ქვემოთ მოცემული ფორმა'],
  [
    'Google Play Hizmetleri güncel değil veya yok.',
    'Google Play Services is missing or out of date.',
    'Google Play Services არ არის ან მოძველებულია.',
  ],
  [
    'Google Girişi Yapılandırılamadı',
    'Google Sign-In Is Not Configured',
    'Google-ით შესვლა გამართული არ არის',
  ],
  [
    'Play Store doğrulama anahtarı (SHA-1) eşleşmedi. Lütfen Play Console SHA-1 anahtarının Firebase Console’a eklendiğinden emin olun.',
    'The Play Store signing key (SHA-1) does not match. Please make sure that the SHA-1 key from the Play Console has been added to the Firebase Console.',
    'Play Store-ის დამადასტურებელი გასაღები (SHA-1) არ ემთხვევა. გთხოვთ, დარწმუნდეთ, რომ Play Console-ის SHA-1 გასაღები Firebase Console-შია დამატებული.',
  ],
  ['Google Hesabı Bağlı', 'Google Account Already Linked', 'Google-ის ანგარიში დაკავშირებულია'],
  [
    'Bu Google hesabı başka bir kullanıcıyla zaten bağlı.',
    'This Google account is already linked to another user.',
    'Google-ის ეს ანგარიში უკვე სხვა მომხმარებელთანაა დაკავშირებული.',
  ],
  ['Hesap Zaten Var', 'Account Already Exists', 'ანგარიში უკვე არსებობს'],
  [
    'Bu e-posta adresi e-posta/şifre ile kayıtlı. Lütfen şifrenizle giriş yapın, ardından profilden Google hesabınızı bağlayabilirsiniz.',
    'This email address is registered with a password. Please sign in with your password, then link your Google account from your profile.',
    'ეს ელ-ფოსტა პაროლითაა რეგისტრირებული. გთხოვთ, შეხვიდეთ პაროლით, შემდეგ კი Google-ის ანგარიში პროფილიდან დააკავშიროთ.',
  ],
  ['Google Giriş Hatası', 'Google Sign-In Error', 'Google-ით შესვლის შეცდომა'],
  ['E-posta Eksik', 'Email Missing', 'ელ-ფოსტა აკლია'],
  [
    'Google hesabınızdan e-posta adresi alınamadı.',
    'No email address was received from your Google account.',
    'Google-ის ანგარიშიდან ელ-ფოსტის მისამართი ვერ მივიღეთ.',
  ],
  [
    'Bu bilgilerle hesap açılamıyor. Lütfen iletişim sayfamızdan destek ekibimize yazın.',
    'No account can be opened with these details. Please write to our support team on the contact page.',
    'ამ მონაცემებით ანგარიშის გახსნა შეუძლებელია. გთხოვთ, მისწეროთ მხარდაჭერას საკონტაქტო გვერდიდან.',
  ],
  ['Erişim Engellendi', 'Access Blocked', 'წვდომა დაბლოკილია'],
  [
    'Hesabınız sistem yöneticileri tarafından askıya alınmıştır.',
    'Your account has been suspended by the system administrators.',
    'თქვენი ანგარიში შეჩერებულია სისტემის ადმინისტრატორების მიერ.',
  ],
  [
    'Kullanıcı verisi alınamadı.',
    'User data could not be retrieved.',
    'მომხმარებლის მონაცემები ვერ მივიღეთ.',
  ],

  // Checks and results
  [
    'Lütfen giriş bilgilerinizi giriniz.',
    'Please enter your sign-in details.',
    'გთხოვთ, შეიყვანოთ შესვლის მონაცემები.',
  ],
  ['E-posta Gerekli', 'Email Required', 'საჭიროა ელ-ფოსტა'],
  [
    'E-posta adresi alanı boş bırakılamaz.',
    'The email address cannot be left blank.',
    'ელ-ფოსტის ველი ცარიელი ვერ დარჩება.',
  ],
  ['Şifre alanı boş bırakılamaz.', 'The password cannot be left blank.', 'პაროლის ველი ცარიელი ვერ დარჩება.'],
  [
    'Ad ve soyad alanları zorunludur.',
    'First name and last name are required.',
    'სახელი და გვარი სავალდებულოა.',
  ],
  ['Geçersiz Ad', 'Invalid Name', 'არასწორი სახელი'],
  ['Telefon Gerekli', 'Phone Required', 'საჭიროა ტელეფონი'],
  [
    'Geçerli bir telefon numarası giriniz.',
    'Enter a valid phone number.',
    'შეიყვანეთ ტელეფონის სწორი ნომერი.',
  ],
  [
    'Lütfen geçerli bir telefon numarası giriniz.',
    'Please enter a valid phone number.',
    'გთხოვთ, შეიყვანოთ ტელეფონის სწორი ნომერი.',
  ],
  ['Pozisyon Gerekli', 'Position Required', 'საჭიროა თანამდებობა'],
  [
    'Lütfen çalışmak istediğiniz pozisyonu seçiniz.',
    'Please select the position you want to work in.',
    'გთხოვთ, აირჩიოთ თანამდებობა, რომელზეც მუშაობა გსურთ.',
  ],
  ['Geçersiz E-posta', 'Invalid Email', 'არასწორი ელ-ფოსტა'],
  [
    'Lütfen geçerli bir e-posta adresi giriniz.',
    'Please enter a valid email address.',
    'გთხოვთ, შეიყვანოთ ელ-ფოსტის სწორი მისამართი.',
  ],
  ['E-postanızı Kontrol Edin', 'Check Your Email Address', 'შეამოწმეთ ელ-ფოსტა'],
  ['Düzelt ve devam et', 'Correct and continue', 'გასწორება და გაგრძელება'],
  ['Böyle kalsın', 'Keep as it is', 'დარჩეს ასე'],
  ['Şifre Kısa', 'Password Too Short', 'პაროლი მოკლეა'],
  [
    'Şifre en az 6 karakter olmalıdır.',
    'The password must be at least 6 characters long.',
    'პაროლი უნდა შეიცავდეს მინიმუმ 6 სიმბოლოს.',
  ],
  ['Koşullar', 'Terms', 'პირობები'],
  [
    "Devam etmek için Kullanım Şartları'nı kabul etmeniz gerekmektedir.",
    'You must accept the Terms of Use to continue.',
    'გასაგრძელებლად უნდა დაეთანხმოთ გამოყენების პირობებს.',
  ],
  ['Yetki Beyanı', 'Declaration of Authority', 'უფლებამოსილების დადასტურება'],
  [
    'Devam etmek için şirket adına kayıt yapmaya yetkili olduğunuzu onaylamanız gerekmektedir.',
    'To continue, you must confirm that you are authorised to register on behalf of the company.',
    'გასაგრძელებლად უნდა დაადასტუროთ, რომ გაქვთ კომპანიის სახელით რეგისტრაციის უფლება.',
  ],
  ['E-posta Doğrulaması Gerekli', 'Email Verification Required', 'საჭიროა ელ-ფოსტის დადასტურება'],
  [
    'Giriş yapabilmek için e-posta adresinizi doğrulamanız gerekiyor. Doğrulama bağlantısını e-postanıza yeniden gönderdik. Lütfen gelen kutunuzu (ve spam klasörünü) kontrol edin.',
    'You need to verify your email address before you can sign in. We have sent the verification link to your email again. Please check your inbox (and your spam folder).',
    'შესასვლელად საჭიროა ელ-ფოსტის დადასტურება. დადასტურების ბმული ხელახლა გამოგიგზავნეთ. გთხოვთ, შეამოწმოთ შემოსული წერილები (და სპამის საქაღალდე).',
  ],
  ['E-postanı Doğrula', 'Verify Your Email', 'დაადასტურეთ ელ-ფოსტა'],
  [
    'Hesabınız açıldı, ancak doğrulama e-postası gönderilemedi. Giriş yapmayı deneyin; bağlantıyı yeniden göndeririz.',
    'Your account is open, but the confirmation e-mail could not be sent. Try to sign in; we will send the link again.',
    'თქვენი ანგარიში გაიხსნა, მაგრამ დადასტურების წერილი ვერ გაიგზავნა. სცადეთ შესვლა; ბმულს ხელახლა გამოგიგზავნით.',
  ],
  [
    'Kayıt başarılı! Hesabınızı etkinleştirmek için e-posta adresinize gönderdiğimiz doğrulama bağlantısına tıklayın, ardından giriş yapın. ⚓️',
    'Registration successful! To activate your account, click the verification link we sent to your email address, then sign in. ⚓️',
    'რეგისტრაცია წარმატებით დასრულდა! ანგარიშის გასააქტიურებლად დააჭირეთ ელ-ფოსტაზე გამოგზავნილ დადასტურების ბმულს, შემდეგ კი შედით სისტემაში. ⚓️',
  ],
  ['Giriş Hatası', 'Sign-In Error', 'შესვლის შეცდომა'],
  ['Ad Soyad Gerekli', 'Full Name Required', 'საჭიროა სახელი და გვარი'],
  [
    'Lütfen adınızı ve soyadınızı giriniz.',
    'Please enter your first and last name.',
    'გთხოვთ, შეიყვანოთ სახელი და გვარი.',
  ],
  [
    'Kayıt başarılı! Hoş geldiniz. ⚓️',
    'Registration successful! Welcome aboard. ⚓️',
    'რეგისტრაცია წარმატებით დასრულდა! კეთილი იყოს თქვენი მობრძანება. ⚓️',
  ],
  ['Kayıt Hatası', 'Registration Error', 'რეგისტრაციის შეცდომა'],

  // Password reset
  [
    'Lütfen şifre sıfırlama için e-posta adresinizi girin.',
    'Please enter your email address to reset your password.',
    'გთხოვთ, პაროლის აღსადგენად შეიყვანოთ ელ-ფოსტა.',
  ],
  ['Link Gönderildi', 'Link Sent', 'ბმული გაიგზავნა'],
  ['Link Gönderildi!', 'Link Sent!', 'ბმული გაიგზავნა!'],
  [
    'Şifre sıfırlama linki e-posta adresinize gönderildi. Lütfen gelen kutunuzu kontrol edin.',
    'A password reset link has been sent to your email address. Please check your inbox.',
    'პაროლის აღდგენის ბმული გაიგზავნა თქვენს ელ-ფოსტაზე. გთხოვთ, შეამოწმოთ შემოსული წერილები.',
  ],
  [
    'Şifre sıfırlama linki\n{eposta}\nadresine gönderildi.',
    'A password reset link has been sent to\n{eposta}',
    'პაროლის აღდგენის ბმული გაიგზავნა მისამართზე:\n{eposta}',
  ],
  ['Sıfırlama Hatası', 'Reset Error', 'აღდგენის შეცდომა'],
  ['Giriş ekranına dön', 'Back to sign-in', 'შესვლის გვერდზე დაბრუნება'],
  ['Şifre Sıfırlama', 'Password Reset', 'პაროლის აღდგენა'],
  ['E-posta adresinize link göndereceğiz', 'We will email you a link', 'ბმულს ელ-ფოსტაზე გამოგიგზავნით'],
  ['E-posta adresiniz', 'Your email address', 'თქვენი ელ-ფოსტა'],
  ['Sıfırlama Linki Gönder', 'Send Reset Link', 'აღდგენის ბმულის გაგზავნა'],

  // Sign-in screen
  ['Profilini Tamamla ⚓️', 'Complete Your Profile ⚓️', 'შეავსეთ პროფილი ⚓️'],
  [
    'Google ile kaydoluyorsunuz. Lütfen aşağıdaki bilgileri eksiksiz doldurun.',
    'You are signing up with Google. Please fill in all the details below.',
    'თქვენ Google-ით რეგისტრირდებით. გთხოვთ, სრულად შეავსოთ ქვემოთ მოცემული ინფორმაცია.',
  ],
  ['Ad', 'First Name', 'სახელი'],
  ['Soyad', 'Last Name', 'გვარი'],
  ['5XX XXX XX XX', '5XX XXX XX XX', '5XX XXX XX XX'],
  ['Pozisyon Seçin', 'Select Position', 'აირჩიეთ თანამდებობა'],
  ['Kaydı Tamamla', 'Complete Registration', 'რეგისტრაციის დასრულება'],
  ['Devam et >', 'Continue >', 'გაგრძელება >'],
  ['KELDO PORT', 'KELDO PORT', 'KELDO PORT'],
  ['Denizciliğin Yeni Rotası', 'A New Course for Maritime Careers', 'საზღვაო კარიერის ახალი კურსი'],
  ['Kişisel Bilgiler', 'Personal Information', 'პირადი ინფორმაცია'],
  ['Hesap Bilgileri', 'Account Information', 'ანგარიშის ინფორმაცია'],
  ['Şifre', 'Password', 'პაროლი'],
  ['Şifremi Unuttum?', 'Forgot Password?', 'დაგავიწყდათ პაროლი?'],
  ['Giriş yapılıyor...', 'Signing in...', 'მიმდინარეობს შესვლა...'],

  // Leaving before the company is verified
  [
    'Güvenlik nedeniyle hesabınız hemen silinemiyor. Lütfen çıkış yapıp tekrar giriş yapın, ardından iptal edin.',
    'For security reasons your account cannot be deleted right away. Please sign out, sign in again and then cancel.',
    'უსაფრთხოების მიზნით თქვენი ანგარიში ახლავე ვერ წაიშლება. გთხოვთ, გახვიდეთ, ხელახლა შეხვიდეთ და შემდეგ გააუქმოთ.',
  ],
  ['Güvenlik Kontrolü', 'Security Check', 'უსაფრთხოების შემოწმება'],
  [
    'Hesabınızı silmek için yeniden giriş yapmanız gerekiyor. Lütfen çıkış yapıp tekrar deneyin.',
    'You need to sign in again to delete your account. Please sign out and try again.',
    'ანგარიშის წასაშლელად ხელახლა შესვლაა საჭირო. გთხოვთ, გახვიდეთ და სცადოთ ხელახლა.',
  ],
  [
    'Hesap silinirken bir hata oluştu. Lütfen tekrar deneyin.',
    'An error occurred while deleting the account. Please try again.',
    'ანგარიშის წაშლისას მოხდა შეცდომა. გთხოვთ, სცადოთ ხელახლა.',
  ],
  [
    'Kayıt işlemini tamamlamadan çıkış yaparsanız, oluşturduğunuz şirket hesabı bilgileri tamamen silinecektir. Onaylıyor musunuz?',
    'If you sign out before completing the registration, the company account you created will be deleted entirely. Do you want to continue?',
    'თუ რეგისტრაციის დასრულებამდე გახვალთ, თქვენ მიერ შექმნილი კომპანიის ანგარიშის მონაცემები სრულად წაიშლება. გსურთ გაგრძელება?',
  ],
  ['Kayıt İptali', 'Cancel Registration', 'რეგისტრაციის გაუქმება'],
  ['İptal Et ve Sil', 'Cancel and Delete', 'გაუქმება და წაშლა'],
  [
    'Belirtilen süre içinde belgenizi yüklemediğiniz için kayıt işleminiz iptal edilmiştir.',
    'Your registration was cancelled because you did not upload your document within the given time.',
    'რეგისტრაცია გაუქმდა, რადგან დოკუმენტი მითითებულ ვადაში არ ატვირთეთ.',
  ],
  ['Süre Doldu', 'Time Expired', 'დრო ამოიწურა'],
  [
    'Kayıt işlemini tamamlamadan sayfadan ayrılırsanız şirket hesabınız silinecektir. Ayrılmak istediğinize emin misiniz?',
    'If you leave the page before completing the registration, your company account will be deleted. Are you sure you want to leave?',
    'თუ გვერდს რეგისტრაციის დასრულებამდე დატოვებთ, კომპანიის ანგარიში წაიშლება. ნამდვილად გსურთ გასვლა?',
  ],
  ['Ayrıl ve Hesabı Sil', 'Leave and Delete Account', 'გასვლა და ანგარიშის წაშლა'],
  [
    'Kayıt işlemini tamamlamadan ayrılmak üzeresiniz. Kayıt tamamlanmayacaktır!',
    'You are about to leave before completing the registration. It will not be completed!',
    'თქვენ გვერდს რეგისტრაციის დასრულებამდე ტოვებთ. რეგისტრაცია არ დასრულდება!',
  ],
  [
    'İnternet bağlantınız koptuğu için güvenlik amaçlı kayıt işleminiz iptal ediliyor. Lütfen internet bağlantınızı kontrol edip tekrar deneyin.',
    'Your internet connection was lost, so your registration is being cancelled for security reasons. Please check your internet connection and try again.',
    'ინტერნეტთან კავშირი გაწყდა, ამიტომ უსაფრთხოების მიზნით რეგისტრაცია უქმდება. გთხოვთ, შეამოწმოთ ინტერნეტთან კავშირი და სცადოთ ხელახლა.',
  ],
  ['Panele yönlendiriliyorsunuz...', 'Taking you to the dashboard...', 'გადადიხართ პანელზე...'],

  // Upload of the company's documents
  ['Belge seçilemedi.', 'The document could not be selected.', 'დოკუმენტის არჩევა ვერ მოხერხდა.'],
  ['Eksik Belge', 'Missing Document', 'დოკუმენტი აკლია'],
  [
    'Bu dosya bir belge değil, kaydedilmiş bir web sayfası. Belgeyi yeniden indirip tekrar seçin.',
    'This file is a saved web page, not a document. Download the document again and choose it once more.',
    'ეს ფაილი შენახული ვებგვერდია და არა დოკუმენტი. ჩამოტვირთეთ დოკუმენტი ხელახლა და აირჩიეთ ის.',
  ],
  [
    'Bu dosya bozuk ya da PDF veya JPG değil. Lütfen başka bir dosya seçin.',
    'This file is damaged, or it is not a PDF or JPG. Please choose another file.',
    'ეს ფაილი დაზიანებულია ან არ არის PDF ან JPG. გთხოვთ, აირჩიოთ სხვა ფაილი.',
  ],
  [
    'Bu dosya çok büyük: en fazla {LARGEST_MB} MB olabilir.',
    'This file is too large: it may have at most {LARGEST_MB} MB.',
    'ეს ფაილი ძალიან დიდია: დასაშვებია არაუმეტეს {LARGEST_MB} MB.',
  ],
  [
    'Lütfen Vergi Levhasını yükleyin. Bu belge zorunludur.',
    'Please upload your tax registration certificate or company registry extract. This document is required.',
    'გთხოვთ, ატვირთოთ საგადასახადო რეგისტრაციის მოწმობა ან სამეწარმეო რეესტრის ამონაწერი. ეს დოკუმენტი სავალდებულოა.',
  ],
  [
    'Belgeleriniz başarıyla yüklendi. Onay süreci başlamıştır.',
    'Your documents have been uploaded. The approval process has started.',
    'თქვენი დოკუმენტები აიტვირთა. დადასტურების პროცესი დაიწყო.',
  ],
  [
    'Belgeler yüklenirken bir sorun oluştu.',
    'There was a problem uploading the documents.',
    'დოკუმენტების ატვირთვისას პრობლემა წარმოიშვა.',
  ],
  [
    'Lütfen test amacınızı kısaca açıklayın.',
    'Please briefly explain the purpose of your test.',
    'გთხოვთ, მოკლედ აღწეროთ ტესტირების მიზანი.',
  ],
  [
    'Test talebiniz başarıyla alındı.',
    'Your test request has been received.',
    'თქვენი ტესტირების მოთხოვნა მიღებულია.',
  ],
  [
    'Talebiniz iletilirken bir sorun oluştu.',
    'There was a problem sending your request.',
    'მოთხოვნის გაგზავნისას პრობლემა წარმოიშვა.',
  ],

  // Company verification
  ['Onay Bekleniyor', 'Awaiting Approval', 'დადასტურების მოლოდინში'],
  [
    'Belgeleriniz yönetici ekibimiz tarafından incelenmektedir. Şirket hesabınız "Seçilmiş" olarak onaylandığında uygulamaya tam erişim sağlayabileceksiniz.',
    'Your documents are being reviewed by our team. Once your company account is approved, you will have full access to the app.',
    'თქვენს დოკუმენტებს ჩვენი გუნდი განიხილავს. კომპანიის ანგარიშის დადასტურების შემდეგ აპლიკაციაზე სრული წვდომა გექნებათ.',
  ],
  [
    'Şirketinizin hesabı şu anda onaylı değil. Onaylandığında şirket paneliniz kendiliğinden açılır.',
    "Your company's account is not approved at the moment. As soon as it is, your company dashboard opens by itself.",
    'თქვენი კომპანიის ანგარიში ამჟამად დადასტურებული არ არის. დადასტურების შემდეგ კომპანიის პანელი თავისით გაიხსნება.',
  ],
  [
    'İnceleme süreci genellikle 1-2 iş günü sürmektedir. Lütfen daha sonra tekrar deneyin.',
    'The review usually takes 1-2 business days. Please check back later.',
    'განხილვას, როგორც წესი, 1-2 სამუშაო დღე სჭირდება. გთხოვთ, სცადოთ მოგვიანებით.',
  ],
  ['Şirket Doğrulaması', 'Company Verification', 'კომპანიის ვერიფიკაცია'],
  [
    'Keldo ekosistemine katılmak ve denizcilik operasyonlarınızı yönetmek için şirketinizin yasal belgelerini yükleyerek doğrulanması gerekmektedir.',
    'To join the Keldo ecosystem and manage your maritime operations, your company must be verified by uploading its legal documents.',
    'Keldo-ს ეკოსისტემაში გასაწევრიანებლად და საზღვაო ოპერაციების სამართავად საჭიროა კომპანიის ვერიფიკაცია იურიდიული დოკუმენტების ატვირთვით.',
  ],
  ['Belgeleriniz İade Edildi', 'Your Documents Were Returned', 'თქვენი დოკუმენტები დაბრუნდა'],
  [
    'Yönetici Notu: {rejectionNote}',
    "Reviewer's note: {rejectionNote}",
    'ადმინისტრატორის შენიშვნა: {rejectionNote}',
  ],
  [
    'Lütfen belirtilen sorunu çözerek belgelerinizi yeniden yükleyin.',
    'Please fix the issue described and upload your documents again.',
    'გთხოვთ, აღმოფხვრათ მითითებული პრობლემა და ხელახლა ატვირთოთ დოკუმენტები.',
  ],
  ['Vergi Levhası', 'Tax Certificate / Company Registration', 'საგადასახადო მოწმობა / რეესტრის ამონაწერი'],
  ['Zorunlu (PDF / JPG)', 'Required (PDF / JPG)', 'სავალდებულო (PDF / JPG)'],
  [
    'Şirket unvanı ve VKN (Vergi Kimlik Numarası) bilgilerinin net şekilde okunduğundan emin olun.',
    'Make sure the company name and tax or company registration number are clearly legible.',
    'დარწმუნდით, რომ კომპანიის სახელწოდება და საიდენტიფიკაციო კოდი მკაფიოდ იკითხება.',
  ],
  ['Yeniden Seç', 'Choose Again', 'ხელახლა არჩევა'],
  ['Dosya Yüklemek İçin Dokunun', 'Tap to Upload a File', 'შეეხეთ ფაილის ასატვირთად'],
  [
    'Faaliyet Belgesi / Sicil Gazetesi',
    'Certificate of Activity / Trade Registry Extract',
    'საქმიანობის მოწმობა / რეესტრის ამონაწერი',
  ],
  ['Opsiyonel (PDF / JPG)', 'Optional (PDF / JPG)', 'არასავალდებულო (PDF / JPG)'],
  [
    'Kuruluş amacının denizcilik faaliyetleri olduğunu gösterir ticaret sicil gazetesi veya güncel faaliyet belgesi onay sürecinizi hızlandırır.',
    'A trade registry extract showing that the company was founded for maritime business, or a current certificate of activity, speeds up your approval.',
    'რეესტრის ამონაწერი, რომელიც ადასტურებს კომპანიის საზღვაო საქმიანობას, ან საქმიანობის მოქმედი მოწმობა დააჩქარებს დადასტურების პროცესს.',
  ],
  ['Onaya Gönder', 'Submit for Approval', 'დასადასტურებლად გაგზავნა'],

  // Test request
  ['Test Talebiniz Alındı', 'Test Request Received', 'ტესტირების მოთხოვნა მიღებულია'],
  [
    'Talebiniz admin ekibimize iletildi. Ortalama 2 iş günü içinde incelenerek size geri dönüş yapılacaktır.',
    'Your request has been passed to our admin team. It will be reviewed within about 2 business days and we will get back to you.',
    'თქვენი მოთხოვნა გადაეცა ადმინისტრატორთა გუნდს. მას დაახლოებით 2 სამუშაო დღეში განვიხილავთ და გიპასუხებთ.',
  ],
  ['Test Etmek İstiyorum', 'I Want to Try It First', 'ჯერ ტესტირება მსურს'],
  ['Kayıt İşlemini İptal Et', 'Cancel Registration', 'რეგისტრაციის გაუქმება'],
  ['Test Talebi', 'Test Request', 'ტესტირების მოთხოვნა'],
  [
    'Platformu test amaçlı kullanmak istediğinizi belirtmek için lütfen kısa bir açıklama veya not yazın (Örn: Demo amacıyla hesap oluşturuyorum).',
    'Please write a short note to tell us that you want to use the platform for testing (e.g. I am creating an account for a demo).',
    'გთხოვთ, მოკლედ დაწეროთ, რომ პლატფორმის გამოყენება ტესტირებისთვის გსურთ (მაგ.: ანგარიშს დემონსტრაციისთვის ვქმნი).',
  ],
  ['Not', 'Note', 'შენიშვნა'],
  ['Test talebi notunuz...', 'Your note...', 'შენიშვნა ტესტირების მოთხოვნაზე...'],
  ['Talebi İlet', 'Send Request', 'მოთხოვნის გაგზავნა'],
];
