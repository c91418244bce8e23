/*
 * Supplies the crew-management wording in three languages, from document names and spreadsheet
 * import to vessel assignment, contract expiry, rotation and relief candidates. Each row puts the
 * Turkish text first, then English, then Georgian, so a cell's position alone tells its language.
 * The table is plain data: it does no lookup and fills in no values, and names in braces stay in
 * the text as placeholders. Two rows take their Turkish cell from SAMPLE_TEXTS, so a change to
 * those constants reaches this table without an edit, while the English and Georgian samples
 * beside them are literals and stay as they are.
 */
import type { DictionaryRow } from '@/i18n/dictionary';
import { SAMPLE_TEXTS } from '@/i18n/sampleTexts';

/**
 * Keep placeholder names identical across a row, though their order may change: the
 * "{filteredCrewSayisi} / {processedCrewSayisi}" row reverses them in Georgian. English uses a
 * one/other pair where the noun changes with the count, so for days = 1 the forms give "1 day" and
 * for days = 3 "3 days"; Turkish and Georgian keep one string because their noun stays singular
 * after a number. Limits such as 10 MB, 5,000 people, 120 months or 60 days are literal text, so
 * changing one means editing all three cells. The readonly type blocks changes at compile time
 * only; the array is not frozen.
 */
export const PERSONEL: readonly DictionaryRow[] = [
  ['PSCRB', 'PSCRB', 'PSCRB'],
  ['PSCR', 'PSCR', 'PSCR'],

  // Document names
  ['Temel Hayatta Kalma', 'Basic Survival', 'გადარჩენის საფუძვლები'],
  ['Hayatta Kalma', 'Survival', 'გადარჩენა'],
  ['Denizde Hayatta Kalma', 'Survival at Sea', 'ზღვაზე გადარჩენა'],
  ['Yangın', 'Fire Fighting', 'ხანძარსაწინააღმდეგო'],
  ['Yangınla Mücadele', 'Fire Fighting', 'ხანძართან ბრძოლა'],
  ['Vize', 'Visa', 'ვიზა'],
  ['Onay Belgesi', 'Endorsement', 'ინდოსამენტი'],
  ['Endorsement', 'Endorsement', 'ინდოსამენტი'],
  ['Cüzdan', "Seaman's Book", 'წიგნაკი'],
  ['Sağlık', 'Medical', 'სამედიცინო'],
  ['Temel Belgeler', 'Basic Documents', 'ძირითადი დოკუმენტები'],
  ['Pasaport Son Tarih', 'Passport Expiry', 'პასპორტის ვადა'],
  ['PSCR (Kişisel Güvenlik)', 'PSCR (Personal Safety)', 'PSCR (პირადი უსაფრთხოება)'],
  ['Diğer Belgeler', 'Other Documents', 'სხვა დოკუმენტები'],
  ['STCW Genel (Tüm)', 'STCW General (All)', 'STCW ზოგადი (ყველა)'],
  ['PSCR Sertifikası', 'PSCR Certificate', 'PSCR სერტიფიკატი'],
  ['İlk Yardım Sertifikası', 'First Aid Certificate', 'პირველადი დახმარების სერტიფიკატი'],
  ['Vize Geçerlilik', 'Visa Expiry', 'ვიზის ვადა'],
  ['Eklenmemiş', 'Not added', 'დამატებული არ არის'],
  ['Doğrulandı', 'Verified', 'დადასტურებულია'],
  ['Eksik veya süresi geçmiş', 'Missing or expired', 'აკლია ან ვადაგასულია'],
  ['{v1} gün geçmiş', { one: '{v1} day overdue', other: '{v1} days overdue' }, '{v1} დღით ვადაგასული'],
  ['{days} gün', { one: '{days} day', other: '{days} days' }, '{days} დღე'],
  ['Gemiadamı', 'Seafarer registry', 'მეზღვაურთა რეესტრი'],

  // Saving a crew member
  ['Ad ve Rütbe zorunludur.', 'Name and rank are required.', 'სახელი და თანამდებობა სავალდებულოა.'],
  [
    'Personel hesabı oluşturabilmek için KVKK kapsamında personelin bilgilendirildiğini onaylamanız gerekmektedir.',
    'To create a crew account, you must confirm that the crew member has been informed about the processing of their personal data (KVKK).',
    'ეკიპაჟის წევრის ანგარიშის შესაქმნელად უნდა დაადასტუროთ, რომ ის ინფორმირებულია პერსონალური მონაცემების დამუშავების შესახებ (KVKK).',
  ],
  [
    'Gemiye atama yapabilmek için Katılış Tarihi ve Kontrat Süresi girmelisiniz.',
    'To assign a vessel, you must enter the sign-on date and contract length.',
    'გემზე დასანიშნად უნდა მიუთითოთ გემზე ასვლის თარიღი და კონტრაქტის ხანგრძლივობა.',
  ],
  [
    'Şu belgeler eksik veya süresi geçmiş: {issueLabels}. Yine de kaydetmek istiyor musunuz?',
    'These documents are missing or expired: {issueLabels}. Do you still want to save?',
    'ეს დოკუმენტები აკლია ან ვადაგასულია: {issueLabels}. მაინც გსურთ შენახვა?',
  ],
  [
    'Şu belgeler eksik veya süresi geçmiş: {issueLabels}. Yine de atamak istiyor musunuz?',
    'These documents are missing or expired: {issueLabels}. Do you still want to assign?',
    'ეს დოკუმენტები აკლია ან ვადაგასულია: {issueLabels}. მაინც გსურთ დანიშვნა?',
  ],
  ['Yine de Kaydet', 'Save Anyway', 'მაინც შენახვა'],
  ['Yine de Ata', 'Assign Anyway', 'მაინც დანიშვნა'],
  [
    'Telefon (+ ülke kodu ile, Örn: +90) ve E-posta zorunludur.',
    'Phone (with country code, e.g. +995) and email are required.',
    'ტელეფონი (ქვეყნის კოდით, მაგ. +995) და ელ-ფოსტა სავალდებულოა.',
  ],
  [
    'Geçerli bir e-posta adresi giriniz (@ işareti zorunludur).',
    'Enter a valid email address (it must contain @).',
    'შეიყვანეთ ელ-ფოსტის სწორი მისამართი (@ ნიშანი სავალდებულოა).',
  ],
  ['Hatalı Bilgi', 'Invalid Information', 'არასწორი ინფორმაცია'],
  ['Personel güncellendi ✅', 'Crew member updated ✅', 'ეკიპაჟის წევრის მონაცემები განახლდა ✅'],
  [
    '{name} için hesap oluşturuldu ve personel olarak eklendi.',
    'An account was created for {name}, who is now in your crew.',
    'შეიქმნა ანგარიში და ეკიპაჟს დაემატა: {name}.',
  ],

  // Matching imported crew with accounts
  ['Eşleştirme hatası: {hata}', 'Matching error: {hata}', 'შედარების შეცდომა: {hata}'],
  ['Bilinmeyen bir hata oluştu.', 'An unknown error occurred.', 'მოხდა უცნობი შეცდომა.'],
  [
    '{undecidedSayisi} kişi için henüz karar verilmedi ({names}).\n"Tümünü Onayla" adı veya e-postası uyan hesapları onaylar; diğerleri için ayrı seçim yapabilirsiniz.\n\nKarar verilmeyenler yeni hesap olarak oluşturulacak. Devam etmek istiyor musunuz?',
    'No decision has been made yet for {undecidedSayisi} of the people ({names}).\n"Confirm All" confirms accounts whose name or email address fits; choose for each of the others.\n\nNew accounts will be created for those left undecided. Do you want to continue?',
    'გადაწყვეტილება ჯერ მიღებული არ არის: {undecidedSayisi} პირი ({names}).\n„ყველას დადასტურება“ ადასტურებს ანგარიშებს, რომელთა სახელი ან ელ-ფოსტა ემთხვევა; დანარჩენებისთვის აირჩიეთ ცალ-ცალკე.\n\nდანარჩენებისთვის ახალი ანგარიშები შეიქმნება. გსურთ გაგრძელება?',
  ],
  ['Karar Bekleyen Kişiler', 'People Awaiting a Decision', 'გადაწყვეტილების მოლოდინში'],
  [
    '{undecidedSayisi} eşleşmiş kişi için karar verilmedi. Devam ederse yeni hesap açılacak.',
    'Matched people without a decision: {undecidedSayisi}. If you continue, new accounts will be created.',
    'დამთხვეული პირები გადაწყვეტილების გარეშე: {undecidedSayisi}. თუ გააგრძელებთ, ახალი ანგარიშები შეიქმნება.',
  ],
  ['Devam Et', 'Continue', 'გაგრძელება'],
  ['Geri Dön', 'Go Back', 'უკან დაბრუნება'],
  ['Geri', 'Back', 'უკან'],

  // Reading the spreadsheet
  [
    'Dosya boş veya okunamadı.',
    'The file is empty or could not be read.',
    'ფაილი ცარიელია ან მისი წაკითხვა ვერ მოხერხდა.',
  ],
  ['Excel dosyası okunamadı.', 'The Excel file could not be read.', 'Excel ფაილის წაკითხვა ვერ მოხერხდა.'],
  ['Excel dosyası okunuyor', 'Reading the Excel file', 'მიმდინარეობს Excel ფაილის წაკითხვა'],
  [
    'Dosya parola korumalı. Parolasını kaldırıp yeniden deneyin.',
    'The file is protected by a password. Remove it and try again.',
    'ფაილი პაროლით არის დაცული. მოხსენით პაროლი და სცადეთ ხელახლა.',
  ],
  [
    'Dosya çok büyük: en çok 10 MB ve 5.000 kişi aktarılabilir.',
    'The file is too large: at most 10 MB and 5,000 people can be imported.',
    'ფაილი ძალიან დიდია: შესაძლებელია მაქსიმუმ 10 მბ და 5 000 პირის იმპორტი.',
  ],
  [
    'Dosyanın okunması çok uzun sürdü. Yalnızca personel listesini içeren bir dosya deneyin.',
    'Reading the file took too long. Try one that holds only the crew list.',
    'ფაილის წაკითხვას ძალიან დიდი დრო დასჭირდა. სცადეთ ფაილი, რომელშიც მხოლოდ ეკიპაჟის სიაა.',
  ],
  [
    'Dosyada aktarılacak kimse bulunamadı.',
    'There is nobody in the file to import.',
    'ფაილში იმპორტისთვის არავინ მოიძებნა.',
  ],
  [
    'Sütun başlıkları şablondakiyle aynı olmalı; her satırda ad ve rütbe bulunmalı.',
    'The column headers must be those of the template, and every row needs a name and a rank.',
    'სვეტების სათაურები უნდა ემთხვეოდეს შაბლონისას, ხოლო ყოველ სტრიქონში უნდა იყოს სახელი და თანამდებობა.',
  ],
  ['{name}: düzenle', '{name}: edit', '{name}: რედაქტირება'],
  [
    'Personel listenizde kayıtlı, yalnızca yeni bilgiler alınacak',
    'In your crew list; only newer details will be taken over',
    'უკვე არის ეკიპაჟის სიაში; დაემატება მხოლოდ ახალი მონაცემები',
  ],
  [
    '{renewedCount} kişi personel listenizde zaten vardı; bilgileri güncellendi.',
    'Already in your crew list, now brought up to date: {renewedCount}.',
    'ეკიპაჟის სიაში უკვე იყო და განახლდა: {renewedCount}.',
  ],
  [
    '{unchangedCount} kişi personel listenizde zaten vardı; değişen bir bilgi yok.',
    'Already in your crew list, with nothing new: {unchangedCount}.',
    'ეკიპაჟის სიაში უკვე იყო და არაფერი შეცვლილა: {unchangedCount}.',
  ],
  [
    'Gemisi veya telefonu personel listenizdeki gibi kalanlar: {names}',
    'Ship or phone number left as in your crew list: {names}',
    'გემი ან ტელეფონი დარჩა ისე, როგორც ეკიპაჟის სიაშია: {names}',
  ],
  [
    'Keldo hesabı oluşturulamadan eklenenler: {names}',
    'Added, but no Keldo account could be created: {names}',
    'დაემატა, მაგრამ Keldo-ს ანგარიში ვერ შეიქმნა: {names}',
  ],
  [
    'Önce bu Excel şablonunu indirin. İçini doldurup sisteme aktarabilirsiniz.',
    'First download this Excel template. Fill it in and import it.',
    'ჯერ ჩამოტვირთეთ Excel-ის ეს შაბლონი. შეავსეთ და შემდეგ ატვირთეთ.',
  ],
  [
    'Şablonu doldurup kaydettikten sonra buradan yükleyin. Toplu personel eklemede çok hızlıdır.',
    'Fill in and save the template, then upload it here. This is the fastest way to add many crew members.',
    'შეავსეთ და შეინახეთ შაბლონი, შემდეგ ატვირთეთ აქ. ეს ბევრი წევრის დამატების ყველაზე სწრაფი გზაა.',
  ],
  ['Excel Aktar', 'Import Excel', 'Excel-ის იმპორტი'],

  // Import preview
  ['İçe Aktarma Önizleme', 'Import Preview', 'იმპორტის გადახედვა'],
  [
    '{importDataSayisi} personel aktarılmaya hazır',
    {
      one: '{importDataSayisi} crew member ready to import',
      other: '{importDataSayisi} crew members ready to import',
    },
    'იმპორტისთვის მზადაა ეკიპაჟის {importDataSayisi} წევრი',
  ],
  [
    '{importDataSayisi} Kayıt',
    { one: '{importDataSayisi} Record', other: '{importDataSayisi} Records' },
    '{importDataSayisi} ჩანაწერი',
  ],
  ['Bilinmeyen gemi var', 'Unknown vessel found', 'არის უცნობი გემი'],
  [
    'Tanınmayan sütunlar aktarılmayacak: {sutunlar}',
    'Unknown columns will not be imported: {sutunlar}',
    'უცნობი სვეტების იმპორტი არ მოხდება: {sutunlar}',
  ],
  [
    "{undated} kişinin göreve başlama tarihi yok; yeni olanlar gemisine atanmadan 'İzinde' kaydedilecek.",
    "Sign-on date missing: {undated}. Those who are new will be recorded as 'On Leave', without their vessel.",
    'გემზე ასვლის თარიღი აკლია: {undated}. ახლები ჩაიწერებიან როგორც „შვებულებაში“, გემის გარეშე.',
  ],
  ['Takvimde böyle bir gün yok.', 'There is no such day in the calendar.', 'ასეთი დღე კალენდარში არ არის.'],
  [
    'Ay sayısını tam sayı olarak yazın (en çok 120).',
    'Enter a whole number of months, 120 at most.',
    'ჩაწერეთ თვეების მთელი რიცხვი, არაუმეტეს 120.',
  ],
  ['Personel Silindi', 'Crew Member Deleted', 'ეკიპაჟის წევრი წაიშალა'],
  [
    '{name} bu sırada personel listenizden silindi.',
    '{name} has meanwhile been deleted from your crew list.',
    '{name} ამასობაში წაიშალა თქვენი ეკიპაჟის სიიდან.',
  ],
  [
    '{name} bu sırada {shipName} gemisine atandı.',
    '{name} has meanwhile been assigned to {shipName}.',
    '{name} ამასობაში დაინიშნა გემზე {shipName}.',
  ],
  [
    '{name} bu sırada izne çıkarıldı.',
    '{name} has meanwhile been signed off on leave.',
    '{name} ამასობაში გავიდა შვებულებაში.',
  ],
  ['Eksik: {eksikler}', 'Missing: {eksikler}', 'აკლია: {eksikler}'],
  [
    '{contractMonths} Ay',
    { one: '{contractMonths} Month', other: '{contractMonths} Months' },
    '{contractMonths} თვე',
  ],
  [
    'Devam Et > Eşleştir ({importDataSayisi})',
    'Continue > Match ({importDataSayisi})',
    'გაგრძელება > შედარება ({importDataSayisi})',
  ],
  ['Keldo Hesapları Kontrol Ediliyor', 'Checking Keldo Accounts', 'მოწმდება Keldo-ს ანგარიშები'],
  [
    'Her personel için e-posta ve telefon ile mevcut Keldo hesapları aranıyor…',
    'Searching for existing Keldo accounts by email and phone for each crew member…',
    'ეკიპაჟის თითოეული წევრისთვის იძებნება Keldo-ს არსებული ანგარიში ელ-ფოსტითა და ტელეფონით…',
  ],
  ['Personel Eşleştirme', 'Crew Matching', 'ეკიპაჟის შედარება'],
  [
    '{listeSayisi} kişi inceleniyor',
    { one: 'Reviewing {listeSayisi} person', other: 'Reviewing {listeSayisi} people' },
    'მოწმდება {listeSayisi} პირი',
  ],
  ['Tümünü Onayla', 'Confirm All', 'ყველას დადასტურება'],
  [
    '🔗 Mevcut Keldo Hesabı Bulundu ({listeSayisi} kişi)',
    '🔗 Existing Keldo Accounts Found ({listeSayisi})',
    '🔗 ნაპოვნია Keldo-ს არსებული ანგარიში ({listeSayisi} პირი)',
  ],
  ['Excel:', 'Excel:', 'Excel:'],
  ['{v1} ile eşleşti', 'Matched with {v1}', 'დაემთხვა: {v1}'],
  ['KELDO', 'KELDO', 'KELDO'],

  // Row with a matching account
  [
    '✏️ Crew Kaydında Kullanılacak Bilgiler',
    '✏️ Details to Use in the Crew Record',
    '✏️ ეკიპაჟის ჩანაწერში გამოსაყენებელი ინფორმაცია',
  ],
  ['AD SOYAD', 'FULL NAME', 'სახელი და გვარი'],
  ['RÜTBE', 'RANK', 'თანამდებობა'],
  ['GEMİ (opsiyonel)', 'VESSEL (optional)', 'გემი (არასავალდებულო)'],
  ['Atanmış gemi adı', 'Name of assigned vessel', 'დანიშნული გემის სახელი'],
  ['Onayla ve Ekle', 'Confirm and Add', 'დადასტურება და დამატება'],
  ['Bu Değil', 'Not This Person', 'ეს პირი არ არის'],
  ['⚠️ Ne yapmak istersiniz?', '⚠️ What would you like to do?', '⚠️ რისი გაკეთება გსურთ?'],
  [
    'Yeni hesap oluşturulursa geçici şifre {sifre} e-posta ile gönderilecek.',
    'If a new account is created, the temporary password {sifre} will be sent by email.',
    'ახალი ანგარიშის შექმნისას დროებითი პაროლი {sifre} ელ-ფოსტით გაიგზავნება.',
  ],
  ['Yeni Hesap Oluştur', 'Create New Account', 'ახალი ანგარიშის შექმნა'],
  ['Bu Satırı Atla', 'Skip This Row', 'ამ სტრიქონის გამოტოვება'],
  ['↩ Geri Al', '↩ Undo', '↩ დაბრუნება'],

  // Rows that become new accounts
  [
    '🆕 Yeni Keldo Hesabı Oluşturulacak ({listeSayisi} kişi)',
    '🆕 New Keldo Accounts to Be Created ({listeSayisi})',
    '🆕 შეიქმნება Keldo-ს ახალი ანგარიში ({listeSayisi} პირი)',
  ],
  ['YENİ', 'NEW', 'ახალი'],
  ['Şifre:', 'Password:', 'პაროლი:'],
  ['(geçici)', '(temporary)', '(დროებითი)'],
  ['✕ Bu Kişiyi Atla', '✕ Skip This Person', '✕ ამ პირის გამოტოვება'],
  [
    '✕ {listeSayisi} geçersiz satır atlanacak (Ad, Rütbe, Telefon veya E-posta eksik)',
    {
      one: '✕ {listeSayisi} invalid row will be skipped (missing name, rank, phone or email)',
      other: '✕ {listeSayisi} invalid rows will be skipped (missing name, rank, phone or email)',
    },
    '✕ გამოტოვდება {listeSayisi} არასწორი სტრიქონი (აკლია სახელი, თანამდებობა, ტელეფონი ან ელ-ფოსტა)',
  ],
  ['Kaydet ({listeSayisi})', 'Save ({listeSayisi})', 'შენახვა ({listeSayisi})'],

  // Import summary and progress
  ['İçe Aktırma Tamamlandı', 'Import Complete', 'იმპორტი დასრულდა'],
  [
    'Excel verileriniz başarıyla işlendi',
    'Your Excel data has been processed',
    'თქვენი Excel-ის მონაცემები დამუშავდა',
  ],
  ['Eklenen Toplam Personel', 'Total Crew Added', 'სულ დაემატა ეკიპაჟს'],
  [
    '{createdAccountCount} kişi için yeni Keldo hesabı oluşturuldu ve şifreleri mail olarak gönderildi.',
    'New Keldo accounts created, with passwords sent by email: {createdAccountCount}.',
    'შეიქმნა Keldo-ს {createdAccountCount} ახალი ანგარიში, პაროლები გაიგზავნა ელ-ფოსტით.',
  ],
  [
    '{linkedAccountCount} kişi mevcut Keldo hesaplarıyla otomatik eşleştirildi.',
    'Matched automatically with existing Keldo accounts: {linkedAccountCount}.',
    'Keldo-ს არსებულ ანგარიშებს ავტომატურად დაუკავშირდა {linkedAccountCount} პირი.',
  ],
  [
    "{onLeaveCount} personel gemi kaydı olmadığı için 'İzinde' olarak işaretlendi. {v1}",
    "Marked as 'On Leave' because no vessel was given: {onLeaveCount}. {v1}",
    'გემის მითითების გარეშე მოინიშნა როგორც „შვებულებაში“: {onLeaveCount}. {v1}',
  ],
  [
    '({contractIssueCount} tanesinin kontrat süresi eksikti)',
    '(contract length missing: {contractIssueCount})',
    '(კონტრაქტის ხანგრძლივობა აკლდა: {contractIssueCount})',
  ],
  [
    '{invalidCount} satır atlandı (Ad, Rütbe, Telefon veya E-posta eksiği).',
    {
      one: '{invalidCount} row was skipped (missing name, rank, phone or email).',
      other: '{invalidCount} rows were skipped (missing name, rank, phone or email).',
    },
    'გამოტოვდა {invalidCount} სტრიქონი (აკლდა სახელი, თანამდებობა, ტელეფონი ან ელ-ფოსტა).',
  ],
  ['Harika, Kapat', 'Great, Close', 'შესანიშნავია, დახურვა'],
  ['Excel İşleniyor', 'Processing Excel', 'მუშავდება Excel'],
  [
    'Personeller sisteme ekleniyor, arka planda e-posta gönderimleri ve mevcut hesap eşleştirmeleri yapılıyor. İşlem boyutuna göre birkaç saniye sürebilir...',
    'Your crew is being added while emails are sent and existing accounts are matched in the background. This may take a few seconds depending on the size...',
    'ეკიპაჟის წევრები ემატება სისტემას, პარალელურად იგზავნება წერილები და მოწმდება არსებული ანგარიშები. მოცულობის მიხედვით ამას შეიძლება რამდენიმე წამი დასჭირდეს...',
  ],

  // Unknown vessels
  ['Bilinmeyen Gemi Tespit Edildi', 'Unknown Vessel Found', 'აღმოჩენილია უცნობი გემი'],
  [
    'Excel dosyasında kayıtlı olmayan bir gemi adı bulundu:',
    'The Excel file contains a vessel name that is not registered:',
    'Excel ფაილში არის გემის სახელი, რომელიც რეგისტრირებული არ არის:',
  ],
  ['+{v1} bilinmeyen gemi daha var', '+{v1} more unknown vessels', '+{v1} სხვა უცნობი გემი'],
  [
    'Bu gemiye atanmış {listeSayisi} personel var.',
    {
      one: '{listeSayisi} crew member is assigned to this vessel.',
      other: '{listeSayisi} crew members are assigned to this vessel.',
    },
    'ამ გემზე დანიშნულია ეკიპაჟის {listeSayisi} წევრი.',
  ],
  [
    'Bu gemiyi filonuza eklemek ister misiniz?',
    'Would you like to add this vessel to your fleet?',
    'გსურთ ამ გემის თქვენს ფლოტში დამატება?',
  ],
  ['Evet, Gemiyi Oluştur', 'Yes, Create the Vessel', 'დიახ, გემის შექმნა'],
  ['Hayır, Mevcut Gemi Seç', 'No, Choose an Existing Vessel', 'არა, არსებული გემის არჩევა'],
  ['Atama Yapma (Boş Bırak)', 'Do Not Assign (Leave Blank)', 'დანიშვნის გარეშე (ცარიელი)'],
  ['Mevcut Gemi Seçin', 'Choose an Existing Vessel', 'აირჩიეთ არსებული გემი'],
  [
    '"{currentUnknownShip}" yerine aşağıdaki gemilerden birini seçin',
    'Choose one of the vessels below instead of "{currentUnknownShip}"',
    '„{currentUnknownShip}“-ის ნაცვლად აირჩიეთ ერთ-ერთი გემი',
  ],
  ['{listeSayisi} personel mevcut', '{listeSayisi} crew on board', 'ეკიპაჟის {listeSayisi} წევრი'],

  // Vessel form of the import
  ['Gemi Bilgilerini Doldurun', 'Fill In the Vessel Details', 'შეავსეთ გემის მონაცემები'],
  [
    'Ships Particulars belgesini (PDF veya görsel) yükleyerek otomatik doldurun veya manuel olarak bilgileri girin.',
    "Upload the Ship's Particulars (PDF or image) to fill in the form automatically, or enter the details manually.",
    "ატვირთეთ Ship's Particulars (PDF ან სურათი) ავტომატური შევსებისთვის ან შეიყვანეთ მონაცემები ხელით.",
  ],
  ['PDF / Görsel Yükle', 'Upload PDF / Image', 'PDF-ის / სურათის ატვირთვა'],
  [
    'Manuel modasınız. Bilgileri isteğe bağlı olarak doldurunuz. Sadece Gemi Adı zorunludur.',
    'You are in manual mode. Fill in what you like; only the vessel name is required.',
    'ჩართულია ხელით შეყვანა. შეავსეთ სურვილისამებრ; სავალდებულოა მხოლოდ გემის სახელი.',
  ],
  ['1. Genel Bilgiler', '1. General Information', '1. ზოგადი ინფორმაცია'],
  ['IMO No', 'IMO No', 'IMO №'],
  ['2. Boyutlar', '2. Dimensions', '2. ზომები'],
  ['Atla (Sonra Doldur)', 'Skip (Fill In Later)', 'გამოტოვება (მოგვიანებით შევსება)'],
  ['GEMİYİ KAYDET', 'SAVE VESSEL', 'გემის შენახვა'],
  ['SEÇİLİ', 'SELECTED', 'არჩეული'],
  ['Gemi Adı zorunludur.', 'The vessel name is required.', 'გემის სახელი სავალდებულოა.'],
  ['"{name}" gemisi başarıyla oluşturuldu.', 'The vessel "{name}" was created.', 'გემი „{name}“ შეიქმნა.'],
  [
    '"{currentUnknownShip}" gemisi başarıyla oluşturuldu.',
    'The vessel "{currentUnknownShip}" was created.',
    'გემი „{currentUnknownShip}“ შეიქმნა.',
  ],
  [
    '"{currentUnknownShip}" gemisi oluşturuldu. Detayları sonra ekleyebilirsiniz.',
    'The vessel "{currentUnknownShip}" was created. You can add the details later.',
    'გემი „{currentUnknownShip}“ შეიქმნა. დეტალების დამატება მოგვიანებით შეგიძლიათ.',
  ],
  [
    'Gemi oluşturulurken hata: {hata}',
    'Error creating the vessel: {hata}',
    'შეცდომა გემის შექმნისას: {hata}',
  ],

  // Deleting a crew member
  [
    '"{name}" personelini silmek istediğinize emin misiniz?',
    'Are you sure you want to delete the crew member "{name}"?',
    'ნამდვილად გსურთ ეკიპაჟის წევრის „{name}“ წაშლა?',
  ],
  [
    '"{name}" personelini silmek istediğinize emin misiniz? Bu işlem geri alınamaz.',
    'Are you sure you want to delete the crew member "{name}"? This action cannot be undone.',
    'ნამდვილად გსურთ ეკიპაჟის წევრის „{name}“ წაშლა? ამ მოქმედების გაუქმება შეუძლებელია.',
  ],
  ['Personeli Sil', 'Delete Crew Member', 'ეკიპაჟის წევრის წაშლა'],

  // Signing on
  [
    'Önce filo yöneticisinden gemi ekleyin.',
    'Add a vessel in fleet management first.',
    'ჯერ დაამატეთ გემი ფლოტის მართვაში.',
  ],
  [
    'Atama için Katılış Tarihi ve Kontrat Süresi zorunludur.',
    'The sign-on date and contract length are required for an assignment.',
    'დასანიშნად სავალდებულოა გემზე ასვლის თარიღი და კონტრაქტის ხანგრძლივობა.',
  ],
  ['Atama başarılı.', 'Assignment complete.', 'დანიშვნა შესრულდა.'],
  [
    '{name} isimli personel {shipName} gemisine atandı.',
    '{name} was assigned to {shipName}.',
    '{name} დაინიშნა გემზე {shipName}.',
  ],
  ['Pozisyon Dolu', 'Position Filled', 'თანამდებობა დაკავებულია'],
  [
    '{shipName} gemisinde şu an {existingCrewSayisi} adet {rank} var. (Limit: {limit}). Devam etmek için birini çıkarmalısınız.',
    '{shipName} currently has {existingCrewSayisi} × {rank} (limit: {limit}). You must sign one off to continue.',
    'გემზე {shipName} ამჟამად არის {existingCrewSayisi} × {rank}. (ლიმიტი: {limit}). გასაგრძელებლად ერთ-ერთი უნდა ჩამოიყვანოთ.',
  ],
  [
    '{message}\n\n{name} isimli personeli gemiden indirip yerine atamak ister misiniz?',
    '{message}\n\nWould you like to sign off {name} and assign the new crew member instead?',
    '{message}\n\nგსურთ გემიდან ჩამოიყვანოთ {name} და მის ნაცვლად ახალი წევრი დანიშნოთ?',
  ],
  [
    '{shipName} gemisinde zaten bir {rank} ({name}) var. Değiştirmek istiyor musunuz?',
    '{name} already holds the position of {rank} on {shipName}. Do you want to replace them?',
    'გემზე {shipName} უკვე არის {rank} ({name}). გსურთ შეცვლა?',
  ],
  ['Değiştir', 'Replace', 'შეცვლა'],
  ['{name} izne çıkarıldı.', '{name} was signed off on leave.', '{name} გავიდა შვებულებაში.'],

  // End of contract
  [
    'Belirttiğiniz göreve başlama tarihi ve kontrat süresine göre, "{name}" isimli personelin kontrat süresi dolmuş görünmektedir.\n\nBu nedenle personel sistem tarafından otomatik olarak \'İzinde\' (Gemi atanmamış) statüsüne alınmıştır. Eğer bu personel aktif olarak gemide ise lütfen göreve başlama tarihini veya kontrat süresini güncelleyiniz.',
    'According to the sign-on date and contract length you entered, the contract of "{name}" has ended.\n\nThe system has therefore moved this crew member to \'On Leave\' (no vessel assigned). If they are still on board, please update the sign-on date or the contract length.',
    'თქვენ მიერ მითითებული გემზე ასვლის თარიღისა და კონტრაქტის ხანგრძლივობის მიხედვით, „{name}“-ის კონტრაქტის ვადა ამოწურულია.\n\nამიტომ სისტემამ ეკიპაჟის ეს წევრი ავტომატურად გადაიყვანა სტატუსში „შვებულებაში“ (გემი დანიშნული არ არის). თუ ის კვლავ გემზეა, გთხოვთ, განაახლოთ გემზე ასვლის თარიღი ან კონტრაქტის ხანგრძლივობა.',
  ],
  ['Kontrat Süresi Aşımı', 'Contract Overrun', 'კონტრაქტის ვადის გადაცილება'],
  ['Gemi Atama / İndirme', 'Sign On / Sign Off', 'გემზე დანიშვნა / ჩამოსვლა'],

  // Sign-on and sign-off dialog
  ['Atama Detayları', 'Assignment Details', 'დანიშვნის დეტალები'],
  ['Göreve Başlama Tarihi *', 'Sign-On Date *', 'გემზე ასვლის თარიღი *'],
  ['Göreve Başlama', 'Sign-On', 'გემზე ასვლა'],
  ['Kontrat Süresi (Ay) *', 'Contract Length (Months) *', 'კონტრაქტის ხანგრძლივობა (თვე) *'],
  ['Kontrat (Ay)', 'Contract (Months)', 'კონტრაქტი (თვე)'],
  [
    'Belge & Sertifika Bilgileri',
    'Document & Certificate Details',
    'დოკუმენტებისა და სერტიფიკატების მონაცემები',
  ],
  ['Belge & Sertifika Tarihleri', 'Document & Certificate Dates', 'დოკუმენტებისა და სერტიფიკატების თარიღები'],
  ['Mevcut Görev', 'Current Assignment', 'მიმდინარე დანიშვნა'],
  ['Gemiden İndir', 'Sign Off', 'გემიდან ჩამოყვანა'],
  ['Atanacak Gemi Seçin', 'Select a Vessel to Assign', 'აირჩიეთ გემი დასანიშნად'],
  [
    '{shipsSayisi} Gemi',
    { one: '{shipsSayisi} Vessel', other: '{shipsSayisi} Vessels' },
    '{shipsSayisi} გემი',
  ],
  ['Gemi bulunamadı.', 'No vessels found.', 'გემი ვერ მოიძებნა.'],
  ['Gemiye Ata', 'Assign to Vessel', 'გემზე დანიშვნა'],
  ['Aktif Görevde', 'On Assignment', 'სამსახურშია'],

  // Crew list
  ['Personel verileri yükleniyor...', 'Loading crew data...', 'იტვირთება ეკიპაჟის მონაცემები...'],
  ['Rotasyon', 'Rotation', 'როტაცია'],
  ['Görünüm', 'View', 'ხედი'],
  ['Filtreler', 'Filters', 'ფილტრები'],
  ['Toplam', 'Total', 'სულ'],
  ['Otonom AI Yönlendirmesi', 'Autonomous AI Guidance', 'ავტონომიური AI-ს მინიშნება'],
  [
    'Personel operasyonlarınızı kolayca yönetmek için sağ taraftaki turuncu butonlarda işleminizi yapabilirsiniz.',
    'Use the orange buttons on the right to manage your crew operations with ease.',
    'ეკიპაჟის მარტივად სამართავად გამოიყენეთ ნარინჯისფერი ღილაკები მარჯვნივ.',
  ],
  ['Personel Listesi', 'Crew List', 'ეკიპაჟის სია'],
  ['Personel yönetimi ve takip', 'Crew management and tracking', 'ეკიპაჟის მართვა და აღრიცხვა'],
  [
    'Tekli personel eklemek için buraya dokunun. Ad, iletişim ve belge tarihlerini girebilirsiniz.',
    'Tap here to add one crew member. You can enter the name, contact details and document dates.',
    'შეეხეთ აქ ეკიპაჟის ერთი წევრის დასამატებლად. შეგიძლიათ მიუთითოთ სახელი, საკონტაქტო ინფორმაცია და დოკუმენტების თარიღები.',
  ],
  ['Personel Ekle', 'Add Crew Member', 'წევრის დამატება'],
  [
    'İsim, rütbe veya gemi ile ara...',
    'Search by name, rank or vessel...',
    'სახელით, თანამდებობით ან გემით ძიება...',
  ],
  ['Rütbeye Göre Filtrele', 'Filter by Rank', 'თანამდებობით გაფილტვრა'],
  ['Gemiye Göre Filtrele', 'Filter by Vessel', 'გემით გაფილტვრა'],
  ['Tüm Gemiler', 'All Vessels', 'ყველა გემი'],
  ['Belge Durumu', 'Document Status', 'დოკუმენტების სტატუსი'],
  ['🔴 Süresi Geçmiş', '🔴 Expired', '🔴 ვადაგასული'],
  ['🟡 60 Gün İçinde', '🟡 Within 60 Days', '🟡 60 დღეში'],
  ['🟢 Geçerli', '🟢 Valid', '🟢 მოქმედი'],
  ['Süresi Geçmiş', 'Expired', 'ვადაგასული'],
  ['60 Gün İçinde', 'Within 60 Days', '60 დღეში'],
  ['Belgeler Geçerli', 'Documents Valid', 'დოკუმენტები მოქმედია'],
  ['Sırala', 'Sort', 'დალაგება'],
  ['Ada Göre', 'By Name', 'სახელით'],
  ['Rütbeye', 'By Rank', 'თანამდებობით'],
  ['Kontrat %', 'Contract %', 'კონტრაქტი %'],
  ['Tüm Filtreleri Temizle', 'Clear All Filters', 'ყველა ფილტრის გასუფთავება'],
  [
    '{filteredCrewSayisi} / {processedCrewSayisi} personel gösteriliyor',
    'Showing {filteredCrewSayisi} of {processedCrewSayisi} crew',
    'ნაჩვენებია {processedCrewSayisi}-დან {filteredCrewSayisi}',
  ],
  [
    'Filtreleri değiştirin veya yeni personel ekleyin.',
    'Change the filters or add a new crew member.',
    'შეცვალეთ ფილტრები ან დაამატეთ ეკიპაჟის ახალი წევრი.',
  ],

  // Crew card
  ['Atanmamış', 'Unassigned', 'დაუნიშნავი'],
  ['İZİNDE', 'ON LEAVE', 'შვებულებაში'],
  [
    '{uploadedCount} Belge Yüklendi',
    { one: '{uploadedCount} Document Uploaded', other: '{uploadedCount} Documents Uploaded' },
    'ატვირთულია {uploadedCount} დოკუმენტი',
  ],
  ['Kritik Belgeler', 'Critical Documents', 'კრიტიკული დოკუმენტები'],
  ['Yaklaşan Belgeler', 'Documents Expiring Soon', 'მალე იწურება ვადა'],
  ['🔴 {name} (Süresi Doldu!)', '🔴 {name} (Expired!)', '🔴 {name} (ვადა ამოიწურა!)'],
  [
    '⚠️ {name} ({v1} gün kaldı)',
    { one: '⚠️ {name} ({v1} day left)', other: '⚠️ {name} ({v1} days left)' },
    '⚠️ {name} (დარჩა {v1} დღე)',
  ],
  ['Relyef Bul', 'Find Relief', 'შემცვლელის პოვნა'],
  ['Daha Fazla Personel Yükle ({v1} kalan)', 'Load More Crew ({v1} left)', 'მეტის ჩატვირთვა (დარჩა {v1})'],
  ['{n}g', '{n}d', '{n} დღე'],
  ['BELGE‖rozet', 'DOC', 'დოკ.'],

  // Rotation
  ['DOLDU', 'EXPIRED', 'ვადაგასული'],
  [
    '{expiringThisMonthSayisi} kontrat 30 gün içinde bitiyor',
    {
      one: '{expiringThisMonthSayisi} contract ends within 30 days',
      other: '{expiringThisMonthSayisi} contracts end within 30 days',
    },
    '{expiringThisMonthSayisi} კონტრაქტი 30 დღეში სრულდება',
  ],
  ['Henüz personel eklenmedi', 'No crew added yet', 'ეკიპაჟი ჯერ დამატებული არ არის'],
  [
    '{crewSayisi} personel',
    { one: '{crewSayisi} crew member', other: '{crewSayisi} crew members' },
    'ეკიპაჟის {crewSayisi} წევრი',
  ],
  ['{criticalCount} kritik', '{criticalCount} critical', '{criticalCount} კრიტიკული'],
  ['İzinde / Görev Bekliyor', 'On Leave / Awaiting Assignment', 'შვებულებაში / დანიშვნის მოლოდინში'],
  [
    '{ashoreSayisi} personel',
    { one: '{ashoreSayisi} crew member', other: '{ashoreSayisi} crew members' },
    'ეკიპაჟის {ashoreSayisi} წევრი',
  ],

  // Crew form
  ['Personel Düzenle', 'Edit Crew Member', 'ეკიპაჟის წევრის რედაქტირება'],
  ['Yeni Personel Ekle', 'Add New Crew Member', 'ეკიპაჟის ახალი წევრის დამატება'],
  [SAMPLE_TEXTS.crewName, 'James Carter', 'ლევან მაისურაძე'],
  ['Rütbe *', 'Rank *', 'თანამდებობა *'],
  ['Rütbe Seçiniz', 'Select Rank', 'აირჩიეთ თანამდებობა'],
  ['Telefon *', 'Phone *', 'ტელეფონი *'],
  ['Telefon', 'Phone', 'ტელეფონი'],
  ['+90 5xx xxx xx xx', '+[country code] phone number', '+995 5XX XX XX XX'],
  [SAMPLE_TEXTS.crewEmail, 'james.carter@example.com', 'levan.maisuradze@example.com'],
  ['Eşleşme Reddedildi', 'Match Rejected', 'დამთხვევა უარყოფილია'],
  [
    'Mevcut Keldo hesabı reddedildi. Kaydet butonuna bastığınızda bu bilgilerle yeni bir Keldo hesabı oluşturulacak ve geçici şifre e-posta ile gönderilecek.',
    'The existing Keldo account was rejected. When you press Save, a new Keldo account will be created with these details and the temporary password will be sent by email.',
    'Keldo-ს არსებული ანგარიში უარყოფილია. შენახვის ღილაკზე დაჭერისას ამ მონაცემებით შეიქმნება Keldo-ს ახალი ანგარიში, დროებითი პაროლი კი ელ-ფოსტით გაიგზავნება.',
  ],
  ['İletişim Bilgileri Bilgilendirmesi', 'About Contact Details', 'საკონტაქტო ინფორმაციის შესახებ'],
  [
    'Lütfen gerçek bir telefon numarası ve e-posta adresi giriniz. Belgelerin takip edilebilmesi için sisteme kaydedilen personele giriş bilgileri gönderilecektir. Personel bu bilgiler ile Keldo üzerinden belgelerini ve sürecini takip edebilir.',
    'Please enter a real phone number and email address. The crew member will receive sign-in details so that documents can be tracked, and can follow their own documents and process on Keldo.',
    'გთხოვთ, მიუთითოთ ტელეფონის ნამდვილი ნომერი და ელ-ფოსტა. დოკუმენტების აღრიცხვისთვის ეკიპაჟის წევრს გაეგზავნება შესვლის მონაცემები, რომლითაც Keldo-ში თავის დოკუმენტებსა და პროცესს მიადევნებს თვალს.',
  ],
  ['Yasal Uyarı', 'Legal Notice', 'სამართლებრივი შენიშვნა'],
  [
    'Gemiye atama yapmadan önce personelinizin STCW, MLC ve sağlık belgelerinin geçerli olduğundan emin olun. Belge kontrolü denizcilik mevzuatı kapsamında yasal zorunluluktur.',
    'Before assigning crew to a vessel, make sure that their STCW, MLC and medical documents are valid. Checking documents is a legal obligation under maritime law.',
    'გემზე დანიშვნამდე დარწმუნდით, რომ ეკიპაჟის წევრის STCW, MLC და სამედიცინო დოკუმენტები მოქმედია. დოკუმენტების შემოწმება საზღვაო კანონმდებლობით სავალდებულოა.',
  ],
  [
    'Personelim, Keldo platformunda hesabının oluşturulacağı ve kişisel verilerinin işleneceği konusunda bilgilendirilmiştir. KVKK kapsamında aydınlatma yükümlülüğünü yerine getirdiğimi onaylıyorum.',
    'My crew member has been informed that an account will be created on Keldo and that their personal data will be processed. I confirm that I have fulfilled my duty to inform under KVKK.',
    'ჩემი ეკიპაჟის წევრი ინფორმირებულია, რომ Keldo-ში მისი ანგარიში შეიქმნება და მისი პერსონალური მონაცემები დამუშავდება. ვადასტურებ, რომ KVKK-ით გათვალისწინებული ინფორმირების ვალდებულება შევასრულე.',
  ],
  ['Gemi Seçiniz', 'Select Vessel', 'აირჩიეთ გემი'],
  ['GG.AA.YYYY', 'DD.MM.YYYY', 'დდ.თთ.წწწწ'],

  // Confirming the person to add
  ['Rütbe Uyuşmazlığı', 'Rank Mismatch', 'თანამდებობა არ ემთხვევა'],
  [
    "Siz {secilen} seçtiniz ancak {kisi} Keldo'da {kayitli} olarak kayıtlı.",
    'You selected {secilen}, but {kisi} is registered on Keldo as {kayitli}.',
    'თქვენ აირჩიეთ {secilen}, მაგრამ {kisi} Keldo-ში რეგისტრირებულია როგორც {kayitli}.',
  ],
  ['bu kişi', 'this person', 'ეს პირი'],
  [
    "Onaylarsanız Keldo'daki rütbesiyle ({v1}) eklenecektir.",
    'If you confirm, they will be added with their rank on Keldo ({v1}).',
    'თუ დაადასტურებთ, დაემატება Keldo-ში მითითებული თანამდებობით ({v1}).',
  ],
  [
    'Eklemek istediğiniz kişi bu mu?',
    'Is this the person you want to add?',
    'ეს ის პირია, ვისი დამატებაც გსურთ?',
  ],
  ['Hayır', 'No', 'არა'],
  ['Evet, Ekle', 'Yes, Add', 'დიახ, დამატება'],
  [
    "İsterseniz eklediğiniz personel, e-posta adresine gelen şifre ile mobil uygulamaya giriş yaparak belgelerini doğrulayıp tarihlerini doldurabilir veya siz manuel olarak 'Düzenle' kısmından tarih girebilirsiniz.",
    "The crew member can sign in to the mobile app with the password sent by email, verify the documents and fill in the dates, or you can enter the dates yourself under 'Edit'.",
    'სურვილისამებრ, ეკიპაჟის წევრს შეუძლია ელ-ფოსტით მიღებული პაროლით შევიდეს მობილურ აპლიკაციაში, დაადასტუროს დოკუმენტები და შეავსოს თარიღები, ან თქვენ თვითონ მიუთითოთ თარიღები განყოფილებაში „რედაქტირება“.',
  ],

  // Relief candidates
  ['Akıllı Relyef Adayları', 'Smart Relief Candidates', 'შემცვლელი კანდიდატების ჭკვიანი შერჩევა'],
  ['Aday Profili', 'Candidate Profile', 'კანდიდატის პროფილი'],
  [
    'Aday henüz profil detayı eklememiş.',
    'The candidate has not added profile details yet.',
    'კანდიდატს პროფილის დეტალები ჯერ არ დაუმატებია.',
  ],
  ['Uygun adaylar aranıyor...', 'Searching for suitable candidates...', 'იძებნება შესაფერისი კანდიდატები...'],
  ['Uygun aday bulunamadı.', 'No suitable candidates found.', 'შესაფერისი კანდიდატი ვერ მოიძებნა.'],
  [
    'Bu pozisyon için sistemde henüz kayıtlı uygun bir denizci yok.',
    'There is no suitable seafarer registered for this position yet.',
    'ამ თანამდებობისთვის სისტემაში შესაფერისი მეზღვაური ჯერ არ არის.',
  ],
  [
    'Bulunan Adaylar ({reliefCandidatesSayisi})',
    'Candidates Found ({reliefCandidatesSayisi})',
    'ნაპოვნი კანდიდატები ({reliefCandidatesSayisi})',
  ],
  ['Sadece Belgeleri Tam', 'Complete Documents Only', 'მხოლოდ სრული დოკუმენტებით'],
  ['YEDEK', 'STANDBY', 'რეზერვი'],
  ['Deneyim:', 'Experience:', 'გამოცდილება:'],
  ['Belgeli', 'Has Documents', 'დოკუმენტებით'],
  ['Profili Gör', 'View Profile', 'პროფილის ნახვა'],
  ['Mesajlaş', 'Message', 'მიწერა'],

  // Documents and chat of a crew member
  ['Belge açılamadı.', 'The document could not be opened.', 'დოკუმენტი ვერ გაიხსნა.'],
  [
    'Belgeye erişim yetkiniz yok veya belge bulunamadı.',
    'You do not have access to the document, or it was not found.',
    'დოკუმენტზე წვდომა არ გაქვთ ან ის ვერ მოიძებნა.',
  ],
  [
    'Bu personelin Keldo hesabı bulunmamaktadır (veya henüz eşleştirilmemiştir).',
    'This crew member has no Keldo account (or it has not been matched yet).',
    'ეკიპაჟის ამ წევრს Keldo-ს ანგარიში არ აქვს (ან ჯერ დაკავშირებული არ არის).',
  ],
  [
    'Bu e-posta adresi, reddettiğiniz Keldo hesabına ait.',
    'This e-mail address belongs to the Keldo account that you rejected.',
    'ეს ელფოსტის მისამართი ეკუთვნის Keldo-ს ანგარიშს, რომელიც თქვენ უარყავით.',
  ],
  ['Hesap Bulunamadı', 'Account Not Found', 'ანგარიში ვერ მოიძებნა'],
  ['Şirket ID bulunamadı', 'Company ID not found', 'კომპანიის ID ვერ მოიძებნა'],
  [
    'Sohbet başlatılırken bir hata oluştu.',
    'An error occurred while starting the chat.',
    'ჩატის დაწყებისას მოხდა შეცდომა.',
  ],
  ['Bağlanıyor...', 'Connecting...', 'მიმდინარეობს დაკავშირება...'],
  ["Keldo'dan Mesaj At", 'Message via Keldo', 'მიწერა Keldo-თი'],
  ['Relyef Ata', 'Assign Relief', 'შემცვლელის დანიშვნა'],
];
