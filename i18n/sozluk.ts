/*
 * Builds the dictionary's two lists of rows, each row a Turkish key with its English and Georgian
 * text. `SOZLUK` joins the subject tables; `FURTHER_TEXTS` adds shortened rank names, the server's
 * refusals and the texts written out below. All of it is computed once while the module loads, and
 * the order matters: `bareRanks` reads `SOZLUK`, so that list must be complete before
 * `FURTHER_TEXTS` is built. A key may stand only once across both lists, so look through the
 * tables before adding a row at the end.
 */
import type { DictionaryRow } from './dictionary';
import { REFUSALS } from './refusals';
import { FILO } from './tables/filo';
import { GIRIS } from './tables/giris';
import { HAVUZ } from './tables/havuz';
import { ILANLAR } from './tables/ilanlar';
import { ORTAK } from './tables/ortak';
import { PANEL } from './tables/panel';
import { PERSONEL } from './tables/personel';
import { PROFIL } from './tables/profil';
import { RUTBE } from './tables/rutbe';
import { SATRANC } from './tables/satranc';
import { SOHBET } from './tables/sohbet';
import { YARDIMCI } from './tables/yardimci';

/** The dictionary by subject: common words first, helpers last. */
export const TABLES = {
  ORTAK,
  RUTBE,
  GIRIS,
  SOHBET,
  ILANLAR,
  PERSONEL,
  FILO,
  PANEL,
  PROFIL,
  HAVUZ,
  SATRANC,
  YARDIMCI,
};

/**
 * `flat` removes a single level, so the tables dissolve but each row stays an array: `[[a, b],
 * [c]]` becomes `[a, b, c]`. Rows follow the order in which `TABLES` names its subjects.
 */
export const SOZLUK: readonly DictionaryRow[] = Object.values(TABLES).flat();

/** "2. Kaptan" for "2. Kaptan (Chief Officer)": many write a rank without its brackets. */
function bareRanks(): DictionaryRow[] {
  // Holds the keys of all tables, not just the ranks, because a short name may already have a row
  // under another subject. The refusals and the rows written out below are not in it, so a short
  // rank name repeated there would stand twice.
  const known = new Set(SOZLUK.map(([key]) => key));
  // `flatMap` lets a rank yield one row or none. The translations are passed on as they are; only
  // the key is shortened.
  return RUTBE.flatMap(([key, ...translations]): DictionaryRow[] => {
    // Cuts from the first opening bracket to the end, along with one blank before it: `Aşçı
    // (Cook)` becomes `Aşçı`. Anything that follows the closing bracket goes too. A key without
    // brackets comes out unchanged.
    const bare = key.replace(/ ?\(.+$/, '');
    // Skips three cases: a rank that had no brackets and so finds itself, a short name with a row
    // of its own in some table, and one that an earlier rank has already produced. An existing row
    // thus keeps its own translation.
    if (known.has(bare)) return [];
    // Two ranks can differ only in their brackets. Of `A (B)` and `A (C)` the first gives the row
    // for `A`, and the second is then skipped.
    known.add(bare);
    // The outer array is the one `flatMap` takes away, the inner one is the row. With a single
    // pair of brackets the key and its translations would land in the list as loose strings.
    return [[bare, ...translations]];
  });
}

/** What the kit's controls and our own checks say beside the texts of the tables. */
export const FURTHER_TEXTS: readonly DictionaryRow[] = [
  ...bareRanks(),
  ...REFUSALS,
  ['Beklenmedik Bir Hata Oluştu', 'Something Went Wrong', 'მოულოდნელი შეცდომა'],
  [
    'Uygulamamız bir sorunla karşılaştı. Hata otomatik olarak raporlandı.',
    'The application ran into a problem. It has been reported automatically.',
    'აპლიკაციაში პრობლემა წარმოიშვა. შეცდომის შესახებ ავტომატურად გვეცნობა.',
  ],
  ['Güncelleme Hazır', 'Update Ready', 'განახლება მზადაა'],
  [
    'Yeni sürüm indirildi. Uygulamayı yenileyince yürürlüğe girecek.\n“Sonra” dersen bir dahaki açılışta kendiliğinden uygulanır.',
    'A new version has been downloaded. It takes effect once you reload.\nIf you choose “Later”, it is applied by itself the next time you open Keldo.',
    'ახალი ვერსია ჩამოტვირთულია. ის ამოქმედდება გვერდის განახლების შემდეგ.\nთუ აირჩევთ „მოგვიანებით“, ის თავისით ამოქმედდება შემდეგი გახსნისას.',
  ],
  ['Yenileniyor…', 'Reloading…', 'მიმდინარეობს განახლება…'],
  ['Şimdi Yenile', 'Reload Now', 'ახლავე განახლება'],
  ['Sonra', 'Later', 'მოგვიანებით'],
  ['Rapor ID', 'Report ID', 'ანგარიშის ID'],
  ['Ara...', 'Search...', 'ძიება...'],
  ['Temizle', 'Clear', 'გასუფთავება'],
  ['Seçiniz', 'Select', 'აირჩიეთ'],
  ['İşlemler', 'Actions', 'მოქმედებები'],
  ['{name}, {column} sütununa taşı', 'Move {name} to {column}', '{name} → {column}'],
  ['{name} artık {column} sütununda.', '{name} is now in {column}.', '{name} ახლა სვეტშია: {column}.'],
  ['Bilgiler yüklenemedi.', 'The data could not be loaded.', 'მონაცემების ჩატვირთვა ვერ მოხერხდა.'],
  [
    'Bağlantınızı kontrol edip yeniden deneyin.',
    'Check your connection and try again.',
    'შეამოწმეთ კავშირი და სცადეთ ხელახლა.',
  ],
  ['Logoyu değiştir', 'Change the logo', 'ლოგოს შეცვლა'],
  ['{name} kullanıcısını sil', 'Delete {name}', '{name}: მომხმარებლის წაშლა'],
  ['İnternet bağlantısı yok', 'No internet connection', 'ინტერნეტთან კავშირი არ არის'],
  [
    'Bağlantı gelince kendiliğinden yüklenir.',
    'It loads by itself once the connection is back.',
    'კავშირის აღდგენისას თავისით ჩაიტვირთება.',
  ],
  ['{count} filtre', { one: '{count} filter', other: '{count} filters' }, '{count} ფილტრი'],
  [
    'Başvurmak için bağlantı gerekiyor.',
    'You need a connection to apply.',
    'განაცხადის გასაგზავნად საჭიროა კავშირი.',
  ],
  [
    'Yanıtlarınız bu cihazda saklanır; göndermek için bağlantı gerekiyor.',
    'Your answers are kept on this device; you need a connection to send them.',
    'თქვენი პასუხები ინახება ამ მოწყობილობაზე; გასაგზავნად საჭიროა კავშირი.',
  ],
  ['süre doldu', 'time is up', 'დრო ამოიწურა'],
  ['GG.AA.YYYY SS:DD', 'DD.MM.YYYY HH:MM', 'დდ.თთ.წწწწ სს:წწ'],
  ['Takvimden seç', 'Choose from the calendar', 'კალენდრიდან არჩევა'],
  ['Değiştir‖tarih', 'Change', 'შეცვლა'],
  ['Önceki ay', 'Previous month', 'წინა თვე'],
  ['Sonraki ay', 'Next month', 'შემდეგი თვე'],
  ['Listeyi aç', 'Open the list', 'სიის გახსნა'],
  ['İş İlanı', 'Job Post', 'ვაკანსია'],
  ['Dosya seç', 'Choose a file', 'აირჩიეთ ფაილი'],
  ['Dosya seç veya buraya bırak', 'Choose a file or drop it here', 'აირჩიეთ ფაილი ან ჩააგდეთ აქ'],
  [
    'Bu dosya türü desteklenmiyor.',
    'This file type is not supported.',
    'ფაილის ეს ტიპი მხარდაჭერილი არ არის.',
  ],
  ['Şifreyi göster', 'Show password', 'პაროლის ჩვენება'],
  ['Şifreyi gizle', 'Hide password', 'პაროლის დამალვა'],
  [
    'Şirket hesapları başvuru yapamaz.',
    'Company accounts cannot apply for jobs.',
    'კომპანიის ანგარიშით განაცხადის გაგზავნა შეუძლებელია.',
  ],

  // Conversations
  ['En yeni mesaja git', 'Go to the newest message', 'უახლეს მესიჯზე გადასვლა'],
  [
    'En yeni mesaja git, {sayi} yeni',
    'Go to the newest message, {sayi} new',
    'უახლეს მესიჯზე გადასვლა, {sayi} ახალი',
  ],
  ['Gönderildi', 'Sent', 'გაგზავნილია'],
  ['Okundu', 'Read', 'წაკითხულია'],
  ['Sen de tepki ver', 'React too', 'თქვენც გამოეხმაურეთ'],
  ['Tepkini geri al', 'Take back your reaction', 'რეაქციის გაუქმება'],
  ['Yanıtlamaktan vazgeç', 'Cancel reply', 'პასუხის გაუქმება'],
  ['Gönder', 'Send', 'გაგზავნა'],
  ['Durdur', 'Stop', 'შეჩერება'],
  ['Ses kaydet', 'Record a voice message', 'ხმის ჩაწერა'],
  ['Kaydı bitir', 'Finish recording', 'ჩაწერის დასრულება'],
  ['Kaydı sil', 'Delete recording', 'ჩანაწერის წაშლა'],
  ['Dinle', 'Listen', 'მოსმენა'],
  ['Duraklat', 'Pause', 'პაუზა'],
  ['Ses mesajını dinle, {sure}', 'Play voice message, {sure}', 'ხმოვანი მესიჯის მოსმენა, {sure}'],
  ['Ses mesajını durdur', 'Stop voice message', 'ხმოვანი მესიჯის შეჩერება'],
  ['Ekler', 'Attachments', 'დანართები'],
  ['{ad} dosyasını kaldır', 'Remove the file {ad}', 'ფაილის მოხსნა: {ad}'],
  ['dosya', 'file', 'ფაილი'],
  ['Maaş verileri', 'Salary figures', 'ხელფასების მონაცემები'],
  ['Üst rütbe belgeleri', 'Papers for the next rank', 'შემდეგი წოდების დოკუმენტები'],
  ['Güncel haberler', 'Latest news', 'უახლესი ამბები'],
  ['{sayi} kaynak', { one: '{sayi} source', other: '{sayi} sources' }, '{sayi} წყარო'],
];
