/*
 * Holds the Turkish, English and Georgian texts for searching a pool of seafarers, inviting
 * candidates to interviews, fixing the interview details and showing a candidate's profile and CV.
 * Rows follow the same column order throughout, with Turkish first, English second and Georgian
 * third. Most entries are plain strings, but where an English sentence depends on a count, the
 * second column is an object with a "one" and an "other" form. The wording also tells users about
 * rules such as the 72-hour reply period and when contact details open, so it has to stay in step
 * with how those features behave.
 */
import type { DictionaryRow } from '@/i18n/dictionary';

/**
 * The count rows need two English forms because noun and verb both change: with {crit} at 1 the
 * text is "1 document expires within 90 days", with 3 it is "3 documents expire within 90 days".
 * Turkish and Georgian keep the noun singular after a number, so one string serves. Slots are
 * matched by name, not order: the invitation row has {v1} before {v2} in Turkish and the reverse
 * in English. Georgian endings are joined to slots by a hyphen, as in {aday}-ს, so keep them
 * attached. " · Müsait" includes its leading space and dot and is a separate row from "Müsait";
 * trimming it would make the two Turkish strings equal.
 */
export const HAVUZ: readonly DictionaryRow[] = [
  // Sent invitations
  ['Tarih yok', 'No date', 'თარიღი არ არის'],
  ['{date} · {days} gün', '{date} · {days} d', '{date} · {days} დღე'],
  ['Yanıt bekleniyor', 'Awaiting reply', 'პასუხის მოლოდინში'],
  ['Kabul etti', 'Accepted', 'დათანხმდა'],
  ['Görüşme kesinleşti', 'Interview confirmed', 'გასაუბრება დადასტურდა'],
  ['Mülakat sürecinde', 'In assessment', 'ინტერვიუს ეტაპზე'],
  ['Mülakat yanıtlandı', 'Assessment answered', 'ინტერვიუს უპასუხა'],
  ['Reddetti', 'Declined', 'უარი თქვა'],
  ['Süresi doldu', 'Expired', 'ვადა ამოიწურა'],
  ['Sınırlı / Kabotaj', 'Limited / Cabotage', 'შეზღუდული / კაბოტაჟი'],
  ['Zabitan', 'Officers', 'ოფიცრები'],

  // Rank groups
  ['Güverte Tayfa', 'Deck Ratings', 'გემბანის რიგითი ეკიპაჟი'],
  ['Makine Tayfa', 'Engine Ratings', 'სამანქანე რიგითი ეკიპაჟი'],
  ['Hizmet & Kamara', 'Catering & Service', 'კვება და მომსახურება'],
  ['Stajyerler', 'Cadets', 'კადეტები'],

  // Saving interview details
  ['Tarih formatı hatalı', 'Invalid date format', 'თარიღის არასწორი ფორმატი'],
  ['Örnek: 15.08.2026 14:00', 'Example: 15.08.2026 14:00', 'მაგალითი: 15.08.2026 14:00'],
  ['Geçmiş tarih', 'Past date', 'წარსული თარიღი'],
  [
    'Görüşme tarihi bugünden ileride olmalı.',
    'The interview date must be in the future.',
    'გასაუბრების თარიღი მომავალში უნდა იყოს.',
  ],
  ['Eksik bilgi', 'Missing information', 'არასრული ინფორმაცია'],
  [
    'Görüşme linki veya adres girin.',
    'Enter a meeting link or address.',
    'მიუთითეთ შეხვედრის ბმული ან მისამართი.',
  ],
  [
    'Görüşmeyi yapacak yetkiliyi yazın.',
    "Enter the interviewer's name.",
    'მიუთითეთ გასაუბრების ჩამტარებელი.',
  ],
  [
    '{candidateName} ile görüşme {v1} olarak kaydedildi. İletişim bilgileri iki tarafa da açıldı.',
    'The interview with {candidateName} was set for {v1}. Contact details are now visible to both sides.',
    'გასაუბრება {candidateName}-თან დაინიშნა: {v1}. საკონტაქტო ინფორმაცია ორივე მხარისთვის გაიხსნა.',
  ],
  ['Kaydedilemedi', 'Could not be saved', 'ვერ შეინახა'],
  [
    'Görüşme detayları yazılamadı.',
    'The interview details could not be saved.',
    'გასაუბრების დეტალები ვერ შეინახა.',
  ],

  // Searching and inviting
  ['Pozisyon seçin', 'Select a position', 'აირჩიეთ თანამდებობა'],
  [
    'Aramak için bir rütbe seçin veya pozisyon adı yazın.',
    'To search, select a rank or type a position.',
    'ძიებისთვის აირჩიეთ თანამდებობა ან დაწერეთ მისი დასახელება.',
  ],
  ['Arama başarısız', 'Search failed', 'ძიება ვერ მოხერხდა'],
  [
    'Aday havuzuna erişim yetkiniz yok.',
    'You do not have access to the talent pool.',
    'კანდიდატთა ბაზაზე წვდომა არ გაქვთ.',
  ],
  ['Havuz sorgulanamadı.', 'The pool could not be searched.', 'ბაზაში ძიება ვერ მოხერხდა.'],
  ['Daha fazla aday yüklenemedi', 'Could not load more candidates', 'მეტი კანდიდატი ვერ ჩაიტვირთა'],
  ['Lütfen tekrar deneyin.', 'Please try again.', 'გთხოვთ, სცადოთ ხელახლა.'],
  ['İlanlar yüklenemedi', 'Could not load job posts', 'ვაკანსიები ვერ ჩაიტვირთა'],
  [
    'Aktif ilanlarınız alınamadı.',
    'Your active job posts could not be retrieved.',
    'თქვენი აქტიური ვაკანსიების სია ვერ მივიღეთ.',
  ],
  ['Davet gönderildi', 'Invitation sent', 'მოწვევა გაიგზავნა'],
  [
    '{v1} adayına "{v2}" için görüşme daveti iletildi. 72 saat içinde yanıtlaması bekleniyor.',
    'An interview invitation for "{v2}" was sent to {v1}. A reply is expected within 72 hours.',
    '{v1}-ს გაეგზავნა მოწვევა გასაუბრებაზე ვაკანსიისთვის „{v2}“. პასუხი 72 საათში მოსალოდნელია.',
  ],
  ['Davet gönderilemedi', 'Could not send invitation', 'მოწვევა ვერ გაიგზავნა'],
  ['Bilinmeyen hata.', 'Unknown error.', 'უცნობი შეცდომა.'],
  [
    'Bu ekrana erişim yetkiniz bulunmuyor.',
    'You do not have access to this screen.',
    'ამ ეკრანზე წვდომა არ გაქვთ.',
  ],

  // Search screen
  [
    'İlanınıza başvurmamış denizcileri bulun, doğrudan görüşmeye davet edin.',
    'Find seafarers who have not applied to your job posts and invite them straight to an interview.',
    'იპოვეთ მეზღვაურები, რომლებსაც თქვენთან განაცხადი არ გაუგზავნიათ, და პირდაპირ მოიწვიეთ გასაუბრებაზე.',
  ],
  [
    '{awaitingDetailsSayisi} aday davetinizi kabul etti',
    {
      one: '{awaitingDetailsSayisi} candidate accepted your invitation',
      other: '{awaitingDetailsSayisi} candidates accepted your invitation',
    },
    'თქვენი მოწვევა მიიღო {awaitingDetailsSayisi} კანდიდატმა',
  ],
  [
    'Görüşmenin tarihini, yerini ve yetkilisini girin — kaydettiğinizde görüşme kesinleşir ve iletişim bilgileri iki tarafa da açılır.',
    'Enter the date, place and interviewer — once you save, the interview is confirmed and contact details open to both sides.',
    'მიუთითეთ გასაუბრების თარიღი, ადგილი და ჩამტარებელი — შენახვის შემდეგ გასაუბრება დადასტურდება და საკონტაქტო ინფორმაცია ორივე მხარისთვის გაიხსნება.',
  ],
  ['Görüşme detaylarını gir', 'Enter interview details', 'გასაუბრების დეტალების მითითება'],
  ['Gönderdiğim davetler', 'Sent invitations', 'გაგზავნილი მოწვევები'],
  ['veya pozisyon yazın…', 'or type a position…', 'ან დაწერეთ თანამდებობა…'],
  ['ARA', 'SEARCH', 'ძიება'],
  [
    'Yalnızca işe müsait adaylar',
    'Only candidates available for work',
    'მხოლოდ სამუშაოდ თავისუფალი კანდიდატები',
  ],
  [
    '{resultsSayisi}{v1} aday bulundu',
    { one: '{resultsSayisi}{v1} candidate found', other: '{resultsSayisi}{v1} candidates found' },
    'ნაპოვნია {resultsSayisi}{v1} კანდიდატი',
  ],
  [
    'Bu pozisyonda kayıtlı aday bulunamadı',
    'No candidates found for this position',
    'ამ თანამდებობაზე კანდიდატი ვერ მოიძებნა',
  ],
  ['Aramaya başlayın', 'Start searching', 'დაიწყეთ ძიება'],
  [
    'Farklı bir rütbe deneyin veya "yalnızca müsait" filtresini kapatın.',
    'Try a different rank or turn off the "available only" filter.',
    'სცადეთ სხვა თანამდებობა ან გამორთეთ ფილტრი „მხოლოდ თავისუფალი“.',
  ],
  [
    'Yukarıdan bir pozisyon seçin; havuzdaki denizcileri listeleyip görüşmeye davet edebilirsiniz.',
    'Select a position above to list the seafarers in the pool and invite them to an interview.',
    'აირჩიეთ თანამდებობა ზემოთ, ნახეთ ბაზაში არსებული მეზღვაურები და მოიწვიეთ გასაუბრებაზე.',
  ],
  [
    'Aday aramak ve davet etmek için bağlantı gerekiyor.',
    'Searching for candidates and inviting them needs a connection.',
    'კანდიდატების ძიებასა და მოწვევას ინტერნეტკავშირი სჭირდება.',
  ],

  // Result card
  ['İsimsiz Aday', 'Unnamed Candidate', 'უსახელო კანდიდატი'],
  [
    '{crit} belgesi 90 günden az',
    { one: '{crit} document expires within 90 days', other: '{crit} documents expire within 90 days' },
    '{crit} დოკუმენტის ვადა 90 დღეზე ნაკლებია',
  ],
  ['Belge süreleri geçerli', 'Documents valid', 'დოკუმენტები მოქმედია'],
  ['Görüşmeye davet et', 'Invite to interview', 'გასაუბრებაზე მოწვევა'],
  ['Daha fazla aday göster', 'Show more candidates', 'მეტი კანდიდატის ჩვენება'],
  [' · Müsait', ' · Available', ' · თავისუფალია'],
  ['Müsait', 'Available', 'თავისუფალია'],

  // Candidate profile
  ['Keldo Özgeçmişini Aç', 'Open Keldo CV', 'Keldo-ს CV-ის გახსნა'],
  ['Hedef: {goal}', 'Goal: {goal}', 'მიზანი: {goal}'],
  ['{availFrom} itibarıyla müsait', 'Available from {availFrom}', 'თავისუფალია {availFrom}-დან'],
  ['Eğitim', 'Training', 'სწავლება'],
  ['Yetenekler', 'Skills', 'უნარები'],
  ['Yabancı Dil', 'Foreign Languages', 'უცხო ენები'],
  ['İngilizce: {englishLevel}', 'English: {englishLevel}', 'ინგლისური: {englishLevel}'],
  ['UAB Yeterlilikleri', 'Ministry Competencies (Türkiye)', 'სამინისტროს კომპეტენციები (თურქეთი)'],
  ['Yeterlilik', 'Competency', 'კომპეტენცია'],
  ['Belge Süreleri', 'Document Validity', 'დოკუმენტების ვადები'],
  ['Eğitim sertifikası', 'Training certificate', 'სწავლების სერტიფიკატი'],
  [
    'Yalnızca geçerlilik süreleri gösterilir; belge dosyaları bu ekranda görüntülenmez.',
    'Only validity dates are shown; document files cannot be viewed on this screen.',
    'ნაჩვენებია მხოლოდ მოქმედების ვადები; დოკუმენტების ფაილები ამ ეკრანზე არ იხსნება.',
  ],
  ['Şirket Notları', 'Company Notes', 'კომპანიის ჩანაწერები'],
  [
    'Bu aday için kayıtlı not yok.',
    'No notes saved for this candidate.',
    'ამ კანდიდატზე შენახული შენიშვნა არ არის.',
  ],
  ['Sizin notunuz', 'Your note', 'თქვენი შენიშვნა'],
  ['Başka şirket', 'Another company', 'სხვა კომპანია'],

  // Interview details
  ['Görüşme detayları', 'Interview details', 'გასაუბრების დეტალები'],
  ['Görüşme türü', 'Interview type', 'გასაუბრების ტიპი'],
  ['Tarih ve saat', 'Date and time', 'თარიღი და დრო'],
  ['Biçim: GG.AA.YYYY SS:DD', 'Format: DD.MM.YYYY HH:MM', 'ფორმატი: დდ.თთ.წწწწ სს:წწ'],
  ['Görüşme linki', 'Meeting link', 'შეხვედრის ბმული'],
  ['Ofis adresi veya liman/gemi', 'Office address or port/vessel', 'ოფისის მისამართი ან პორტი/გემი'],
  ['Görüşmeyi yapacak yetkili', 'Interviewer', 'გასაუბრების ჩამტარებელი'],
  ['Ad Soyad / Ünvan', 'Full Name / Title', 'სახელი და გვარი / თანამდებობა'],
  ['Görüşmeyi kesinleştir', 'Confirm interview', 'გასაუბრების დადასტურება'],
  [
    'Kaydettiğinizde adaya bildirim gider ve iletişim bilgileri iki tarafa da açılır.',
    'When you save, the candidate is notified and contact details open to both sides.',
    'შენახვისას კანდიდატს ეცნობება და საკონტაქტო ინფორმაცია ორივე მხარისთვის გაიხსნება.',
  ],

  // Invitation to an interview
  ['Görüşme daveti', 'Interview invitation', 'მოწვევა გასაუბრებაზე'],
  [
    '{aday} adayına hangi ilan için davet gönderiyorsunuz?',
    'Which job post are you inviting {aday} for?',
    'რომელ ვაკანსიაზე იწვევთ {aday}-ს?',
  ],
  [
    'Yayında aktif ilanınız yok',
    'You have no active job posts published',
    'გამოქვეყნებული აქტიური ვაკანსია არ გაქვთ',
  ],
  [
    'Davet bir ilana bağlanmak zorunda. Önce bir ilan yayınlayın.',
    'An invitation must be linked to a job post. Publish a job post first.',
    'მოწვევა ვაკანსიასთან უნდა იყოს დაკავშირებული. ჯერ გამოაქვეყნეთ ვაკანსია.',
  ],
  ['İLANLARA GİT', 'GO TO JOB POSTS', 'ვაკანსიებზე გადასვლა'],
  [
    'Adaya kısa bir not (opsiyonel)',
    'Short note to the candidate (optional)',
    'მოკლე შენიშვნა კანდიდატისთვის (არასავალდებულო)',
  ],
  ['Daveti gönder', 'Send invitation', 'მოწვევის გაგზავნა'],
  [
    'Aday 72 saat içinde yanıtlamazsa talep otomatik kapanır.',
    'If the candidate does not reply within 72 hours, the request closes automatically.',
    'თუ კანდიდატი 72 საათში არ უპასუხებს, მოთხოვნა ავტომატურად დაიხურება.',
  ],
  [
    'Bu adayın Bakanlık gemiadamı kaydı doğrulanmadı. Aşağıdaki bilgiler adayın kendi beyanıdır.',
    "This candidate's seafarer record with the Turkish Ministry has not been verified. The information below is self-declared.",
    'ამ კანდიდატის მეზღვაურის ჩანაწერი თურქეთის სამინისტროში დადასტურებული არ არის. ქვემოთ მოცემული ინფორმაცია კანდიდატის საკუთარი განცხადებაა.',
  ],

  // Registry-based CV
  [
    'Aday henüz gemiadamı doğrulaması yapmamış ve iş deneyimi girmemiş. Gösterilecek bilgi yok.',
    'The candidate has not verified their seafarer record or entered any work experience yet. There is nothing to show.',
    'კანდიდატს მეზღვაურის ჩანაწერი ჯერ არ დაუდასტურებია და სამუშაო გამოცდილება არ მიუთითებია. საჩვენებელი ინფორმაცია არ არის.',
  ],
  ['BAKANLIK KAYDI', 'MINISTRY RECORD', 'სამინისტროს ჩანაწერი'],
  ['ADAY BEYANI', 'SELF-DECLARED', 'კანდიდატის განცხადება'],
  [
    'Bu özgeçmiş Keldo tarafından adayın doğrulanmış Bakanlık kaydından ve profil bilgilerinden üretilmiştir ({uretimTarihi}). İletişim bilgileri, görüşme talebi onaylandıktan sonra aday kartında açılır.',
    "This CV was generated by Keldo from the candidate's verified Ministry record and profile details ({uretimTarihi}). Contact details open on the candidate card once the interview request is confirmed.",
    'ეს CV Keldo-მ შექმნა სამინისტროში კანდიდატის დადასტურებული ჩანაწერიდან და პროფილის მონაცემებიდან ({uretimTarihi}). საკონტაქტო ინფორმაცია კანდიდატის ბარათში გასაუბრების მოთხოვნის დადასტურების შემდეგ გაიხსნება.',
  ],
  ['Keldo Özgeçmişi', 'Keldo CV', 'Keldo-ს CV'],
];
