import type { DictionaryRow } from '@/i18n/dictionary';

export const SOHBET: readonly DictionaryRow[] = [
  // Days
  ['Bugün', 'Today', 'დღეს'],
  ['Dün', 'Yesterday', 'გუშინ'],

  // Previews stored with a message
  ['📷 Fotoğraf', '📷 Photo', '📷 ფოტო'],
  ['🎵 Ses mesajı', '🎵 Voice message', '🎵 ხმოვანი მესიჯი'],
  ['📄 Belge', '📄 Document', '📄 დოკუმენტი'],
  ['📍 Konum', '📍 Location', '📍 მდებარეობა'],
  ['📍 Konum paylaşıldı', '📍 Location shared', '📍 მდებარეობა გაზიარდა'],
  ['📄 Belge gönderildi', '📄 Document sent', '📄 დოკუმენტი გაიგზავნა'],
  ['📷 Fotoğraf gönderildi', '📷 Photo sent', '📷 ფოტო გაიგზავნა'],
  ['Güncel Konum', 'Current Location', 'მიმდინარე მდებარეობა'],
  ['Seçili Konum', 'Selected Location', 'არჩეული მდებარეობა'],
  ['Profil Belgesi: {name}', 'Profile Document: {name}', 'პროფილის დოკუმენტი: {name}'],
  ['Bu mesaj silindi', 'This message was deleted', 'ეს მესიჯი წაიშალა'],
  ['Sen', 'You', 'თქვენ'],
  ['Konum', 'Location', 'მდებარეობა'],

  // Message bubbles
  ['Haritada görüntüle >', 'View on map >', 'რუკაზე ნახვა >'],
  [
    'Bu dosya artık sunucuda yok (sohbet ekleri 90 gün saklanır) ya da görüntüleme yetkiniz yok.',
    'This file is no longer on the server (chat attachments are kept for 90 days), or you do not have permission to view it.',
    'ეს ფაილი სერვერზე აღარ არის (ჩატის დანართები 90 დღე ინახება) ან მისი ნახვის უფლება არ გაქვთ.',
  ],
  [
    'Bu dosya artık sunucuda yok (sohbet ekleri 90 gün saklanır) ya da açılamadı.',
    'This file is no longer on the server (chat attachments are kept for 90 days), or it could not be opened.',
    'ეს ფაილი სერვერზე აღარ არის (ჩატის დანართები 90 დღე ინახება) ან ვერ გაიხსნა.',
  ],
  [
    'Fotoğraf artık sunucuda yok (sohbet ekleri 90 gün saklanır)',
    'The photo is no longer on the server (chat attachments are kept for 90 days)',
    'ფოტო სერვერზე აღარ არის (ჩატის დანართები 90 დღე ინახება)',
  ],
  ['Görüntülemek için tıkla', 'Click to view', 'დააჭირეთ სანახავად'],

  // Empty states
  ['Sonuç bulunamadı', 'No results found', 'შედეგი ვერ მოიძებნა'],
  [
    '"{q}" aramasına uygun sohbet bulunamadı.',
    'No chats match "{q}".',
    '„{q}“-ზე შესაბამისი ჩატი ვერ მოიძებნა.',
  ],
  ['Henüz mesaj yok', 'No messages yet', 'მესიჯები ჯერ არ არის'],
  [
    'Adayların başvurularından\nmesajlaşma başlatabilirsiniz.',
    "You can start a chat\nfrom your candidates' applications.",
    'მიმოწერის დაწყება შეგიძლიათ\nკანდიდატების განაცხადებიდან.',
  ],
  ['Bir sohbet seçin', 'Select a chat', 'აირჩიეთ ჩატი'],
  [
    'Sol taraftan bir adayı seçerek\nmesajlaşmaya başlayın.',
    'Select a candidate on the left\nto start messaging.',
    'აირჩიეთ კანდიდატი მარცხნივ\nდა დაიწყეთ მიმოწერა.',
  ],

  ['Sohbet bulunamadı', 'Chat not found', 'ჩატი ვერ მოიძებნა'],
  [
    'Silinmiş olabilir veya size açık değildir.',
    'It may have been deleted, or it is not open to you.',
    'შესაძლოა წაშლილია ან თქვენთვის ღია არ არის.',
  ],
  ['Mesajlara dön', 'Back to messages', 'მესიჯებზე დაბრუნება'],

  // Kinds of chats and senders
  ['Yeni bir mesajınız var', 'You have a new message', 'თქვენ გაქვთ ახალი მესიჯი'],
  ['Keldo Resmî Destek', 'Keldo Official Support', 'Keldo-ს მხარდაჭერა'],
  ['Yönetici Mesajı', 'Admin Message', 'ადმინისტრატორის მესიჯი'],
  ['Direkt Mesaj', 'Direct Message', 'პირადი მესიჯი'],
  ['Direkt İletişim', 'Direct Contact', 'პირდაპირი კონტაქტი'],
  ['Sistem Yöneticisi', 'System Administrator', 'სისტემის ადმინისტრატორი'],
  ['GELEN KUTUSU', 'INBOX', 'შემოსულები'],
  [
    '{sayi} okunmamış sohbet',
    { one: '{sayi} unread chat', other: '{sayi} unread chats' },
    '{sayi} წაუკითხავი ჩატი',
  ],

  // Inbox and archive
  ['Aday veya ilan ara...', 'Search candidates or job posts...', 'კანდიდატის ან ვაკანსიის ძიება...'],
  ['Arşiv', 'Archive', 'არქივი'],
  ['Arşivden Çıkar', 'Remove from Archive', 'არქივიდან ამოღება'],
  ['Arşive Taşı', 'Move to Archive', 'არქივში გადატანა'],
  [
    'Arşivden Çıkar işlemini onaylıyor musunuz?',
    'Do you want to remove this chat from the archive?',
    'ადასტურებთ ჩატის არქივიდან ამოღებას?',
  ],
  [
    'Arşive Taşı işlemini onaylıyor musunuz?',
    'Do you want to move this chat to the archive?',
    'ადასტურებთ ჩატის არქივში გადატანას?',
  ],
  ['Emin misiniz?', 'Are you sure?', 'დარწმუნებული ხართ?'],
  [
    'Bu sohbet aktif mesajlarınıza taşınacaktır.',
    'This chat will be moved to your active messages.',
    'ეს ჩატი გადავა თქვენს აქტიურ მესიჯებში.',
  ],
  ['Bu sohbet arşive taşınacaktır.', 'This chat will be moved to the archive.', 'ეს ჩატი გადავა არქივში.'],
  ['yazıyor...', 'typing...', 'წერს...'],
  ['yazıyor', 'typing', 'წერს'],
  [
    '{current} okunmamış mesaj',
    { one: '{current} unread message', other: '{current} unread messages' },
    '{current} წაუკითხავი მესიჯი',
  ],

  // Unread counts and folders
  ['Mesaj yok', 'No messages', 'მესიჯები არ არის'],
  ['AÇIK', 'OPEN', 'ღია'],
  [
    '{grup}, {baslik}, okunmamış mesaj var',
    '{grup}, {baslik}, has unread messages',
    '{grup}, {baslik}, არის წაუკითხავი მესიჯები',
  ],
  ['{baslik}, okunmamış mesaj var', '{baslik}, has unread messages', '{baslik}, არის წაუკითხავი მესიჯები'],
  [
    '{baslik}, {sayi} sohbet, klasörü kapat',
    { one: '{baslik}, {sayi} chat, collapse folder', other: '{baslik}, {sayi} chats, collapse folder' },
    '{baslik}, {sayi} ჩატი, საქაღალდის დახურვა',
  ],
  [
    '{baslik}, {sayi} sohbet, klasörü aç',
    { one: '{baslik}, {sayi} chat, expand folder', other: '{baslik}, {sayi} chats, expand folder' },
    '{baslik}, {sayi} ჩატი, საქაღალდის გახსნა',
  ],
  [
    '{threadsSayisi} Sohbet',
    { one: '{threadsSayisi} Chat', other: '{threadsSayisi} Chats' },
    '{threadsSayisi} ჩატი',
  ],
  ['Klasörü kapat', 'Collapse folder', 'საქაღალდის დახურვა'],
  ['Klasörü aç', 'Expand folder', 'საქაღალდის გახსნა'],

  // Attachments
  ['Mikrofon İzni', 'Microphone Permission', 'მიკროფონის ნებართვა'],
  [
    'Ses kaydı için mikrofon izni gerekli.',
    'Microphone permission is required to record audio.',
    'ხმის ჩასაწერად საჭიროა მიკროფონის ნებართვა.',
  ],
  ['Dosya yüklenemedi.', 'The file could not be uploaded.', 'ფაილი ვერ აიტვირთა.'],
  [
    '{ad}: Dosya yüklenemedi. Tekrar dene',
    '{ad}: The file could not be uploaded. Try again',
    '{ad}: ფაილი ვერ აიტვირთა. სცადეთ ხელახლა',
  ],
  [
    'Dosya yüklenemedi. Lütfen tekrar deneyin.',
    'The file could not be uploaded. Please try again.',
    'ფაილი ვერ აიტვირთა. გთხოვთ, სცადოთ ხელახლა.',
  ],
  ['Dosya Çok Büyük', 'File Too Large', 'ფაილი ძალიან დიდია'],
  [
    "Dosya 15 MB'dan büyük olamaz.",
    'The file cannot be larger than 15 MB.',
    'ფაილი 15 MB-ზე დიდი ვერ იქნება.',
  ],
  [
    "Görsel 25 MB'dan büyük olamaz.",
    'The image cannot be larger than 25 MB.',
    'სურათი 25 MB-ზე დიდი ვერ იქნება.',
  ],
  ['Görsel işlenemedi.', 'The image could not be processed.', 'სურათი ვერ დამუშავდა.'],
  ['Fotoğraf işlenemedi.', 'The photo could not be processed.', 'ფოტო ვერ დამუშავდა.'],
  ['Kamera izni gerekli.', 'Camera permission is required.', 'საჭიროა კამერის ნებართვა.'],
  ['Kamera', 'Camera', 'კამერა'],
  ['Galeri', 'Gallery', 'გალერეა'],
  ['Fotoğraf', 'Photo', 'ფოტო'],
  ['İzin Gerekli', 'Permission Required', 'საჭიროა ნებართვა'],
  [
    'Galeriye kaydetmek için izin gerekli.',
    'Permission is required to save to the gallery.',
    'გალერეაში შესანახად საჭიროა ნებართვა.',
  ],
  [
    'Galeriye kaydetmek için izin gerekli. Lütfen ayarlardan izin verin.',
    'Permission is required to save to the gallery. Please allow it in the settings.',
    'გალერეაში შესანახად საჭიროა ნებართვა. გთხოვთ, ჩართოთ იგი პარამეტრებში.',
  ],
  [
    'Dosya dizini erişilebilir değil.',
    'The file folder is not accessible.',
    'ფაილების საქაღალდე მიუწვდომელია.',
  ],
  ["Fotoğraf URL'si bulunamadı.", 'The photo URL was not found.', 'ფოტოს URL ვერ მოიძებნა.'],
  ['Kaydedildi ✓', 'Saved ✓', 'შენახულია ✓'],
  [
    'Fotoğraf galeriye başarıyla kaydedildi.',
    'The photo was saved to the gallery.',
    'ფოტო შეინახა გალერეაში.',
  ],
  ['Fotoğraf kaydedilemedi. {v1}', 'The photo could not be saved. {v1}', 'ფოტო ვერ შეინახა. {v1}'],
  ['Fotoğraf kaydedilemedi: {v1}', 'The photo could not be saved: {v1}', 'ფოტო ვერ შეინახა: {v1}'],
  [
    'Fotoğraf indirilemedi. İnternet bağlantınızı kontrol edip tekrar deneyin.',
    'The photo could not be downloaded. Check your internet connection and try again.',
    'ფოტო ვერ ჩამოიტვირთა. შეამოწმეთ ინტერნეტთან კავშირი და სცადეთ ხელახლა.',
  ],
  [
    'İnternet bağlantınız kesilmiş görünüyor. Lütfen bağlantınızı kontrol edip tekrar deneyin.',
    'You appear to be offline. Please check your connection and try again.',
    'როგორც ჩანს, ინტერნეტთან კავშირი გაწყვეტილია. გთხოვთ, შეამოწმოთ კავშირი და სცადოთ ხელახლა.',
  ],
  ['Bilinmeyen hata', 'Unknown error', 'უცნობი შეცდომა'],
  ['Bağlantı Hatası', 'Connection Error', 'კავშირის შეცდომა'],
  ['Yükleme Hatası', 'Upload Error', 'ატვირთვის შეცდომა'],
  ['Görsel Hatası', 'Image Error', 'სურათის შეცდომა'],
  ['Fotoğraf Hatası', 'Photo Error', 'ფოტოს შეცდომა'],
  ['Konum Hatası', 'Location Error', 'მდებარეობის შეცდომა'],
  ['Konum alınamadı.', 'Your location could not be determined.', 'მდებარეობა ვერ განისაზღვრა.'],
  ['Belge Hatası', 'Document Error', 'დოკუმენტის შეცდომა'],
  ['Belge bulunamadı.', 'Document not found.', 'დოკუმენტი ვერ მოიძებნა.'],
  [
    'Bu belgenin geçerli bir dosyası bulunamadı.',
    'No valid file was found for this document.',
    'ამ დოკუმენტის მოქმედი ფაილი ვერ მოიძებნა.',
  ],
  ['Dosyayı buraya bırakın', 'Drop the file here', 'ჩააგდეთ ფაილი აქ'],
  ['Görsel veya PDF dosyası', 'Image or PDF file', 'სურათი ან PDF ფაილი'],
  ['Yükleniyor %{progress}', 'Uploading {progress}%', 'იტვირთება {progress}%'],
  ['Görüntü yüklenemedi', 'The image could not be loaded', 'სურათი ვერ ჩაიტვირთა'],
  [
    'Fotoğraf gösterilemeyecek kadar büyük',
    'The photo is too large to be shown',
    'ფოტო ზედმეტად დიდია საჩვენებლად',
  ],

  // Notice on file sharing
  ['Dosya Paylaşımı Hakkında', 'About File Sharing', 'ფაილების გაზიარების შესახებ'],
  [
    'Sohbet üzerinden paylaştığınız fotoğraf ve belgeler güvenli sunucularda şifreli olarak saklanır ve 3 ay sonra otomatik silinir. Devam ederek bu uygulamayı kabul etmiş sayılırsınız.',
    'Photos and documents you share in chat are stored encrypted on secure servers and deleted automatically after 3 months. By continuing, you accept this practice.',
    'ჩატში გაზიარებული ფოტოები და დოკუმენტები დაშიფრულად ინახება დაცულ სერვერებზე და 3 თვის შემდეგ ავტომატურად იშლება. გაგრძელებით ეთანხმებით ამ წესს.',
  ],
  ['Anladım, Devam Et', 'Got It, Continue', 'გასაგებია, გაგრძელება'],

  // Message actions and composer
  ['Yetkiniz yok.', 'You do not have permission.', 'უფლება არ გაქვთ.'],
  [
    'Bu mesaj herkesten silinecek. Devam edilsin mi?',
    'This message will be deleted for everyone. Continue?',
    'ეს მესიჯი ყველასთვის წაიშლება. გავაგრძელოთ?',
  ],
  [
    'Bu mesaj herkesten silinecek.',
    'This message will be deleted for everyone.',
    'ეს მესიჯი ყველასთვის წაიშლება.',
  ],
  ['Herkesten Sil', 'Delete for Everyone', 'წაშლა ყველასთვის'],
  ['Benden Sil', 'Delete for Me', 'წაშლა ჩემთვის'],
  ['Yanıtla', 'Reply', 'პასუხი'],
  ['İndir', 'Download', 'ჩამოტვირთვა'],
  ['Sesi Aç', 'Unmute', 'ხმის ჩართვა'],
  ['Sessize Al', 'Mute', 'დადუმება'],
  ['Engelle', 'Block', 'დაბლოკვა'],
  ['Engeli Kaldır', 'Unblock', 'განბლოკვა'],
  [
    'Henüz mesaj yok. İlk mesajı gönderin.',
    'No messages yet. Send the first one.',
    'მესიჯები ჯერ არ არის. გაგზავნეთ პირველი.',
  ],
  ['Kayıt yapılıyor...', 'Recording...', 'მიმდინარეობს ჩაწერა...'],
  ['Mesajınızı yazın...', 'Write your message...', 'დაწერეთ თქვენი მესიჯი...'],
  ['Mesaj yazın...', 'Write a message...', 'დაწერეთ მესიჯი...'],
  [
    'Scroll: zoom  •  Çift tık: sıfırla  •  ESC: kapat',
    'Scroll: zoom  •  Double-click: reset  •  ESC: close',
    'Scroll: მასშტაბი  •  ორმაგი დაწკაპუნება: დაბრუნება  •  ESC: დახურვა',
  ],
  ['Konum Seç', 'Choose Location', 'მდებარეობის არჩევა'],
  ['Anlık Konumum', 'My Current Location', 'ჩემი ახლანდელი მდებარეობა'],
  ['Bu Konumu Gönder', 'Send This Location', 'ამ მდებარეობის გაგზავნა'],
  ['Yol Tarifi Oluştur', 'Get Directions', 'მარშრუტის შედგენა'],
  ['PAYLAŞ', 'SHARE', 'გაზიარება'],
  ['PROFİLİMDEN BELGE PAYLAŞ', 'SHARE A DOCUMENT FROM MY PROFILE', 'დოკუმენტის გაზიარება პროფილიდან'],
  ['Arkadaş', 'Friend', 'მეგობარი'],
  ['{name} arkadaşlıktan çıkarılsın mı?', 'Remove {name} from friends?', 'წაიშალოს {name} მეგობრებიდან?'],

  // Friends
  ['Arkadaşlıktan Çıkar', 'Remove Friend', 'მეგობრებიდან წაშლა'],
  ['Çıkar', 'Remove', 'წაშლა'],

  // Support chat and blocked sending
  ['Destek Sohbeti', 'Support Chat', 'მხარდაჭერის ჩატი'],
  [
    'Destek sohbetini sessize alamazsınız.',
    'You cannot mute the support chat.',
    'მხარდაჭერის ჩატს ვერ დაადუმებთ.',
  ],
  [
    'Destek ekibini engelleyemezsiniz.',
    'You cannot block the support team.',
    'მხარდაჭერის გუნდს ვერ დაბლოკავთ.',
  ],
  ['Mesaj Gönderilemedi', 'Message Not Sent', 'მესიჯი ვერ გაიგზავნა'],
  [
    'Bu kullanıcıyı engellediniz. Mesaj göndermek için engeli kaldırın.',
    'You have blocked this user. Unblock them to send a message.',
    'ეს მომხმარებელი დაბლოკილი გყავთ. მესიჯის გასაგზავნად განბლოკეთ.',
  ],
  [
    'Bu kullanıcıya mesaj gönderemezsiniz.',
    'You cannot send messages to this user.',
    'ამ მომხმარებელს მესიჯს ვერ გაუგზავნით.',
  ],
  [
    'Güvenli Limana Hoş Geldiniz',
    'Welcome to a Safe Harbour',
    'კეთილი იყოს თქვენი მობრძანება უსაფრთხო ნავსადგურში',
  ],

  // Room
  ['Sohbet', 'Chat', 'ჩატი'],
  ['{name} ile sohbet', 'Chat with {name}', 'ჩატი: {name}'],
  ['Sohbet menüsü', 'Chat menu', 'ჩატის მენიუ'],
  ['Mesaj menüsü', 'Message menu', 'მესიჯის მენიუ'],
  ['Mesaj', 'Message', 'მესიჯი'],
  ['Paylaş', 'Share', 'გაზიარება'],
  ['Paylaşım menüsünü kapat', 'Close the share menu', 'გაზიარების მენიუს დახურვა'],
  ['Konumu haritada aç', 'Open the location on the map', 'მდებარეობის რუკაზე გახსნა'],
  [
    'Tarayıcınız belgeyi kendiliğinden açtırmadı.',
    'Your browser did not let the document open by itself.',
    'თქვენმა ბრაუზერმა დოკუმენტი თავისით არ გახსნა.',
  ],
  [
    'Bu görsel gösterilemeyecek kadar büyük.',
    'This picture is too large to be shown.',
    'ეს სურათი ზედმეტად დიდია საჩვენებლად.',
  ],
  ['Belgeyi Aç', 'Open Document', 'დოკუმენტის გახსნა'],

  // Welcome panel
  [
    'Kariyer rotanızı belirlemek için yetkililer ile mülakatınızı buradan gerçekleştirebilirsiniz.',
    'Hold your interview with the company here and set the course of your career.',
    'კარიერის კურსის განსასაზღვრად აქ შეგიძლიათ გაესაუბროთ უფლებამოსილ პირებს.',
  ],
];
