/*
 * Lists the chats a demo company has with seafarers and with support, written out as plain data.
 * `about` ties a chat to an application it looks up, and with no application it returns an empty
 * list, so the spread in `companyChats` adds nothing. `direct` and the support entry need no
 * lookup. `chatsWithFiles` in conversations.ts calls `companyChats` and turns the entries into
 * messages, files and summaries. That file imports this one for its code, so the import back stays
 * a type import, which leaves no loop at run time.
 */
import { applicationsBetween } from './applications';
import type { Conversation, Said } from './conversations';

/**
 * The uid of the company whose inbox this is. It is a party to each chat here, and it doubles as
 * the id of the support chat.
 */
const ME = 'turkuazpusula';
const ADA = 'adakiyi';
const DERYA = 'deryamercan';

/** About a seafarer's first application to the company; nothing while there is none. */
const about = (seafarer: string, said: Said[], more: Partial<Conversation> = {}): Conversation[] =>
  applicationsBetween(seafarer, ME)
    .slice(0, 1)
    .map(({ id }) => ({ kind: 'application', id, people: [seafarer, ME], said, ...more }));
/**
 * Sorting the two uids gives a pair the same id whichever of them is named first: 'adakiyi' and
 * 'turkuazpusula' make 'adakiyi_turkuazpusula'.
 */
const direct = (seafarer: string, said: Said[]): Conversation => ({
  ...{ kind: 'direct', id: [seafarer, ME].sort().join('_') },
  ...{ people: [seafarer, ME], said },
});
/**
 * Shortens a plain text message. Where one also needs `reactions` or `answers`, its result is
 * spread into a larger object.
 */
const text = (when: Said['when'], by: string, words: string): Said => ({ when, by, text: words });

/** What fills the demo company's inbox, besides the interview that has been accepted. */
export const companyChats = (): Conversation[] => [
  ...about(
    ADA,
    [
      text([2, '14:10'], ME, 'Merhaba Ada Hanım, başvurunuz için teşekkürler. 5 Ocak’ta görüşebilir miyiz?'),
      {
        ...text([2, '14:32'], ADA, 'Merhaba, uygun. Gemi hangi hatta çalışıyor?'),
        reactions: { '👍': [ME] },
      },
      { ...text(188, ME, 'Marmara – Adriyatik. Ambarlı çıkışlı, 14 günlük tur.'), answers: 1 },
      { when: 187, by: ME, place: { lat: 40.96694, lng: 28.68972 } },
      { when: 105, by: ADA, voice: 24 },
      { when: 104, by: ADA, paper: 'Saglik_Raporu_2027.pdf' },
      text(103, ADA, 'Sağlık raporumu ekledim. Başka bir belge gerekiyor mu?'),
    ],
    { unread: 3 },
  ),
  direct(ADA, [
    text([5, '09:20'], ADA, 'Merhaba, kış seferleri için de başvuru alıyor musunuz?'),
    text([5, '11:05'], ME, 'Elbette, ilanlar bu hafta yayında. Gemimizden bir kare:'),
    { when: [5, '11:06'], by: ME, photo: 'Bulk Carrier' },
  ]),
  ...about(
    'kaanfener',
    [
      text([1, '16:02'], ME, 'Merhaba Kaan Bey, ana makine tecrübenizi kısaca anlatır mısınız?'),
      { when: 152, by: 'kaanfener', voice: 31 },
      text(151, 'kaanfener', 'Sesli anlattım, yazması uzun sürecekti 🙂'),
    ],
    { unread: 2 },
  ),
  ...about('emreruzgar', [
    text([1, '10:12'], 'emreruzgar', 'Merhaba, gemiye katılış hangi limandan olacak?'),
    { ...text([1, '10:30'], ME, 'Tuzla’dan katılıyorsunuz. Gemimiz bu:'), answers: 1 },
    { when: [1, '10:31'], by: ME, photo: 'General Cargo', reactions: { '❤️': ['emreruzgar'] } },
    text([1, '10:44'], 'emreruzgar', 'Çok güzel, teşekkür ederim. Bavul hazır!'),
  ]),
  ...about('zeynepkumru', [
    text([3, '13:15'], 'zeynepkumru', 'İyi günler, başvurum elinize ulaştı mı?'),
    text([3, '15:40'], ME, 'Ulaştı Zeynep Hanım. Bu hafta dönüş yapacağız.'),
  ]),
  ...about(
    'gokceufuk',
    [
      text([9, '10:00'], ME, 'Merhaba, evraklarınızı aldık, hepsi tamam. Teşekkür ederiz.'),
      text([9, '10:25'], 'gokceufuk', 'Rica ederim, kolay gelsin.'),
    ],
    { isArchived: true },
  ),
  direct(DERYA, [
    text([4, '17:21'], ME, 'Derya Hanım, havuz süresi uzadı. Katılışınız 12 Ocak’a kaldı.'),
    text([4, '17:50'], DERYA, 'Haber verdiğiniz için sağ olun, biletimi ona göre alırım.'),
    { when: [4, '17:52'], by: ME, paper: 'Katılış Planı.pdf', reactions: { '👍': [DERYA] } },
  ]),
  {
    kind: 'support',
    id: ME,
    people: [ME, 'keldo-destek'],
    said: [
      text([7, '09:10'], ME, 'Merhaba, ikinci bir ofis çalışanı ekleyebilir miyiz?'),
      text(
        [7, '09:38'],
        'keldo-destek',
        'Merhaba! Şirket Profili sayfasındaki ekip bölümünden ekleyebilirsiniz.',
      ),
    ],
  },
];
