import type { DictionaryRow } from './dictionary';

/** Why the server refuses a company something. */
export const REFUSALS: readonly DictionaryRow[] = [
  // Account and permission
  ['Bu işlem için giriş yapmalısınız.', 'Please sign in first.', 'ჯერ უნდა შეხვიდეთ ანგარიშში.'],
  ['Hesabınız askıya alınmıştır.', 'Your account has been suspended.', 'თქვენი ანგარიში შეჩერებულია.'],
  ['Bu işlem için yetkiniz yok.', 'You do not have permission to do this.', 'ამ მოქმედების უფლება არ გაქვთ.'],
  [
    'Şirketiniz onaylandığında kullanabilirsiniz.',
    'You can use this once your company has been approved.',
    'ამის გამოყენებას შეძლებთ კომპანიის დამტკიცების შემდეგ.',
  ],
  [
    'Bu kişi şirketinizin alt kullanıcısı değil.',
    'This person is not on the staff of your company.',
    'ეს ადამიანი თქვენი კომპანიის თანამშრომელი არ არის.',
  ],
  [
    'Kısa sürede çok fazla sıfırlama bağlantısı istendi. Lütfen bir süre sonra tekrar deneyin.',
    'Too many password links were requested in a short time. Please try again later.',
    'მცირე დროში ძალიან ბევრი ბმული მოითხოვეს. სცადეთ მოგვიანებით.',
  ],
  [
    'Kısa sürede çok fazla doğrulama bağlantısı istediniz. Lütfen bir süre sonra tekrar deneyin.',
    'You have requested too many confirmation links in a short time. Please try again later.',
    'მცირე დროში ძალიან ბევრი დადასტურების ბმული მოითხოვეთ. სცადეთ მოგვიანებით.',
  ],
  [
    'Hesabınızda e-posta adresi yok.',
    'Your account has no e-mail address.',
    'თქვენს ანგარიშს ელფოსტა არ აქვს.',
  ],
  [
    'Personel hesaplarını şirketin yöneticisi siler.',
    'Staff accounts are deleted by the company’s administrator.',
    'თანამშრომლების ანგარიშებს კომპანიის ადმინისტრატორი შლის.',
  ],
  [
    'Bu hesabın yarım kalmış bir kaydı yok.',
    'This account has no unfinished registration.',
    'ამ ანგარიშს დაუსრულებელი რეგისტრაცია არ აქვს.',
  ],
  [
    'Hesabınızı silmek için yeniden giriş yapmalısınız.',
    'Please sign in again to delete your account.',
    'ანგარიშის წასაშლელად ხელახლა უნდა შეხვიდეთ.',
  ],

  // Crew accounts
  ['Personelin adı eksik.', 'The crew member’s name is missing.', 'ეკიპაჟის წევრის სახელი აკლია.'],
  [
    'Bu ad kullanılamaz. Lütfen personelin adını kontrol edin.',
    'This name cannot be used. Please check the crew member’s name.',
    'ამ სახელის გამოყენება შეუძლებელია. გთხოვთ, გადაამოწმოთ ეკიპაჟის წევრის სახელი.',
  ],
  [
    'Geçici şifre 6 ile 64 karakter arasında olmalı, boşluk veya bağlantı içermemelidir.',
    'The temporary password must have 6 to 64 characters, without blanks or links.',
    'დროებითი პაროლი უნდა შეიცავდეს 6-დან 64-მდე სიმბოლოს, ჰარებისა და ბმულების გარეშე.',
  ],
  [
    'Bu işlem için önce e-posta adresinizi doğrulamalısınız.',
    'Please confirm your email address first.',
    'ჯერ დაადასტურეთ თქვენი ელ-ფოსტა.',
  ],
  [
    'Bu e-posta adresiyle hesap açılamaz.',
    'No account can be opened with this email address.',
    'ამ ელ-ფოსტით ანგარიშის გახსნა შეუძლებელია.',
  ],
  [
    'Bu e-posta adresi bir şirket hesabına ait. Personelin kendi adresini girin.',
    'This e-mail address belongs to a company account. Please enter the crew member’s own address.',
    'ეს ელფოსტა კომპანიის ანგარიშს ეკუთვნის. მიუთითეთ ეკიპაჟის წევრის საკუთარი მისამართი.',
  ],
  [
    'Bu e-posta adresiyle başlanmış bir kayıt henüz tamamlanmamış.',
    'A registration with this e-mail address has been started but not finished.',
    'ამ ელფოსტით დაწყებული რეგისტრაცია ჯერ არ დასრულებულა.',
  ],
  [
    'Yalnızca kendi şirketiniz için hesap açabilirsiniz.',
    'You can open accounts for your own company only.',
    'ანგარიშის გახსნა მხოლოდ საკუთარი კომპანიისთვის შეგიძლიათ.',
  ],
  [
    'Bugün çok fazla Keldo hesabı açtınız. Lütfen yarın tekrar deneyin.',
    'You have opened too many Keldo accounts today. Please try again tomorrow.',
    'დღეს ძალიან ბევრი Keldo ანგარიში გახსენით. სცადეთ ხვალ.',
  ],
  [
    'Bugün çok fazla kişi için Keldo hesabı aradınız. Lütfen yarın tekrar deneyin.',
    'You have looked up too many Keldo accounts today. Please try again tomorrow.',
    'დღეს ძალიან ბევრი Keldo ანგარიში მოძებნეთ. სცადეთ ხვალ.',
  ],
  [
    '{name} personel olarak eklendi ve bu e-posta adresinin mevcut Keldo hesabına bağlandı.',
    '{name} is now in your crew and linked to the Keldo account that this e-mail address already had.',
    'ეკიპაჟს დაემატა და ამ ელფოსტის არსებულ Keldo ანგარიშს დაუკავშირდა: {name}.',
  ],
  [
    '{name} için hesap oluşturuldu ve personel olarak eklendi. E-posta sunucusu bağlı olmadığı için giriş bilgileri giden kutusunda bekliyor.',
    'An account was created for {name}, who is now in your crew. No mail server is connected, so the sign-in details wait in the outbox.',
    'შეიქმნა ანგარიში და ეკიპაჟს დაემატა: {name}. საფოსტო სერვერი მიერთებული არ არის, ამიტომ შესვლის მონაცემები გასაგზავნ წერილებში ელოდება.',
  ],

  // Invitations and search
  [
    'Aday veya ilan bilgisi hatalı.',
    'The candidate or the job post is not valid.',
    'კანდიდატის ან ვაკანსიის მონაცემები არასწორია.',
  ],
  [
    'Bu ilan artık yayında değil. Lütfen başka bir ilan seçin.',
    'This job post is no longer open. Please choose another one.',
    'ეს ვაკანსია აღარ არის გამოქვეყნებული. აირჩიეთ სხვა.',
  ],
  [
    "Bu aday artık Keldo'da değil.",
    'This candidate is no longer on Keldo.',
    'ეს კანდიდატი Keldo-ზე აღარ არის.',
  ],
  [
    'Aday bu ilan için davetinizi kabul etmedi. Başka bir ilan seçebilirsiniz.',
    'The candidate has declined your invitation for this job post. You can choose another one.',
    'კანდიდატმა ამ ვაკანსიაზე თქვენი მოწვევა უარყო. შეგიძლიათ აირჩიოთ სხვა.',
  ],
  [
    'Bu adayla bu ilan için süren bir görüşmeniz var.',
    'You are already in touch with this candidate about this job post.',
    'ამ კანდიდატთან ამ ვაკანსიაზე უკვე გაქვთ მიმდინარე გასაუბრება.',
  ],
  ['Aramak için bir pozisyon seçin.', 'Choose a position to search for.', 'აირჩიეთ საძიებო თანამდებობა.'],

  // Assistants
  ['Soru eksik.', 'The question is missing.', 'კითხვა აკლია.'],
  ['Sohbet bulunamadı.', 'Conversation not found.', 'საუბარი ვერ მოიძებნა.'],
  ['Pozisyon seçilmedi.', 'No position has been chosen.', 'თანამდებობა არჩეული არ არის.'],
  [
    'Pozisyon, gemi adı veya gemi tipi seçilmedi.',
    'Position, ship’s name or ship type has not been chosen.',
    'თანამდებობა, გემის სახელი ან ტიპი არჩეული არ არის.',
  ],
  [
    'Şirketinizin bugünkü ilan hazırlama hakkı doldu.',
    'Your company has used up today’s prepared job posts.',
    'თქვენმა კომპანიამ ვაკანსიების მომზადების დღევანდელი ლიმიტი ამოწურა.',
  ],
  [
    'Şirketinizin bugünkü ilan yazdırma hakkı doldu.',
    'Your company has used up today’s written job posts.',
    'თქვენმა კომპანიამ ვაკანსიების დაწერის დღევანდელი ლიმიტი ამოწურა.',
  ],
  [
    'Şirketinizin bugünkü AI ile doldurma hakkı doldu.',
    'Your company has used up today’s AI fill-ins.',
    'თქვენმა კომპანიამ AI-ით შევსების დღევანდელი ლიმიტი ამოწურა.',
  ],
  [
    'Şirketinizin bugünkü belge okutma hakkı doldu. Lütfen yarın tekrar deneyin veya manuel girin.',
    "Your company has used up today's document readings. Please try again tomorrow or enter the details by hand.",
    'თქვენმა კომპანიამ დღეს დოკუმენტების წაკითხვის ლიმიტი ამოწურა. სცადეთ ხვალ ან შეიყვანეთ მონაცემები ხელით.',
  ],
  [
    'Şirketinizin bugünkü rapor hakkı doldu. Lütfen yarın tekrar deneyin.',
    'Your company has used up today’s reports. Please try again tomorrow.',
    'თქვენმა კომპანიამ ანგარიშების დღევანდელი ლიმიტი ამოწურა. სცადეთ ხვალ.',
  ],
  [
    'Bu saatlik sesli komut hakkınız doldu.',
    'You have used up this hour’s voice commands.',
    'ამ საათის ხმოვანი ბრძანებების ლიმიტი ამოწურეთ.',
  ],
  ['Ses kaydı eksik.', 'The recording is missing.', 'ხმის ჩანაწერი აკლია.'],
  ['Ses kaydı çok uzun.', 'The recording is too long.', 'ხმის ჩანაწერი ძალიან გრძელია.'],
  [
    'Bu kurulumda ses çözümleme modeli bağlı değil.',
    'No speech recognition is connected to this installation.',
    'ამ ინსტალაციაზე ხმის ამოცნობა მიერთებული არ არის.',
  ],
  [
    'Yapay zekâ modeli şu an yanıt vermiyor.',
    'The AI model is not answering right now.',
    'AI მოდელი ამჟამად არ პასუხობს.',
  ],
  [
    'Bu kurulumda yapay zekâ modeli bağlı değil.',
    'No AI model is connected to this installation.',
    'ამ ინსტალაციაზე AI მოდელი მიერთებული არ არის.',
  ],

  // Files, web pages, messages
  ['Mesaj bulunamadı.', 'Message not found.', 'მესიჯი ვერ მოიძებნა.'],
  ['Dosya bulunamadı.', 'File not found.', 'ფაილი ვერ მოიძებნა.'],
  ['Dosya okunamadı.', 'The file could not be read.', 'ფაილის წაკითხვა ვერ მოხერხდა.'],
  ['Dosya boş veya geçersiz.', 'The file is empty or not valid.', 'ფაილი ცარიელია ან არასწორია.'],
  [
    'Dosya türü boş veya geçersiz.',
    'The file type is missing or not valid.',
    'ფაილის ტიპი არ არის მითითებული ან არასწორია.',
  ],
  ['Belge işlenemedi.', 'The document could not be processed.', 'დოკუმენტის დამუშავება ვერ მოხერხდა.'],
  [
    'Bu belgeyi açma yetkiniz yok.',
    'You do not have permission to open this document.',
    'ამ დოკუმენტის გახსნის უფლება არ გაქვთ.',
  ],
  ['Bu sohbete erişiminiz yok.', 'You have no access to this chat.', 'ამ ჩატზე წვდომა არ გაქვთ.'],
  ['Web sitesine erişilemedi', 'The website could not be reached', 'ვებსაიტთან დაკავშირება ვერ მოხერხდა'],
  ['Okunacak bir metin yok.', 'There is no text to read.', 'წასაკითხი ტექსტი არ არის.'],
  [
    'Çok fazla kod aldınız. Lütfen bir saat sonra tekrar deneyin.',
    'You have requested too many codes. Please try again in an hour.',
    'ძალიან ბევრი კოდი მოითხოვეთ. სცადეთ ერთ საათში.',
  ],
  [
    'WhatsApp hattımız henüz hazır değil.',
    'Our WhatsApp number is not ready yet.',
    'ჩვენი WhatsApp ნომერი ჯერ მზად არ არის.',
  ],
];
