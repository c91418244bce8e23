import { tx } from '@/i18n/tx';
import { RANKS } from '@/utils/ranks/ranks';
import type { AssistantMessage } from './assistantMessage';
import type { FleetView } from './fleetView';
import { inTurkish } from './quickCommands';

/** Lower case without accents; the dotless ı stays. */
const fold = (text: string) =>
  text
    .toLocaleLowerCase('tr-TR')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

/** The words of a command, as its meaning is looked for in them. */
export const foldedCommand = (input: string) => fold(inTurkish(input.trim()));

const card = (text: string, actionData: AssistantMessage['actionData']): AssistantMessage => ({
  sender: 'ai',
  type: 'action_card',
  text,
  actionData,
});
const plain = (text: string): AssistantMessage => ({ sender: 'ai', type: 'text', text });

type Intent = { words: RegExp; reply: (fleet: FleetView) => AssistantMessage };

/** Commands that need no server; the first that fits answers. */
const INTENTS: readonly Intent[] = [
  {
    words: /^(?=.*personel).*(yukle|aktar|sablon|import|excel)/s,
    reply: () =>
      card(
        tx(
          'Personel listenizi Otonom AI’ye analiz ettirmek için lütfen aşağıdaki işlemlerden birini seçiniz. İlk kez işlem yapıyorsanız AI algoritmalarına uygun şablonu indirebilirsiniz.',
        ),
        { type: 'crew_upload_options' },
      ),
  },
  {
    words: /filo eksiklerini bul|eksikleri listele|kac kisi eksik|donatim eksik/,
    reply: () =>
      card(
        tx(
          'Anlaşıldı Kaptan. Geminizi seçin, asgari donatım (Safe Manning) verilerinize göre eksik pozisyonları hemen belirleyelim.',
        ),
        {
          ...{ type: 'action_proposal', action: 'find_missing', shortText: tx('Asgari Donatım Analizi') },
          ...{ shipName: '', shipType: '', missingPositions: [] },
        },
      ),
  },
  {
    words: /kritik personel|kimlerin kontrati bitiyor/,
    reply: ({ criticalCrewList }) =>
      criticalCrewList.length === 0
        ? plain(
            tx(
              'Harika haber Kaptan! Şu an filoda kritik durumda (kontratı bitmiş veya bitmek üzere olan) personel bulunmuyor.',
            ),
          )
        : {
            sender: 'ai',
            type: 'crew_cards',
            text: tx('Filonuzda şu an {criticalCrewListSayisi} kritik personel tespit ettim:', {
              criticalCrewListSayisi: criticalCrewList.length,
            }),
            crewCards: criticalCrewList,
          },
  },
  {
    words: /ilan olustur|ilan oner|personel lazim|yeni ilan|ilan ac|ilan olu/,
    reply: () =>
      card(
        tx(
          'Emredin Kaptan! Lütfen ilan oluşturmak istediğiniz gemiyi seçiniz. Ardından tüm pozisyon listemiz açılacaktır.',
        ),
        {
          ...{ type: 'action_proposal', action: 'create_jobs', shortText: tx('Otonom İlan Oluşturma') },
          ...{ shipName: '', shipType: '', missingPositions: RANKS },
        },
      ),
  },
  {
    words: /aktif ilan|ilanlarimi goster|yayinlanan ilan|ilanlarim ne/,
    reply: ({ activeJobsList }) =>
      activeJobsList.length === 0
        ? plain(tx('Şu anda yayında olan aktif bir ilanınız bulunmamaktadır.'))
        : {
            sender: 'ai',
            type: 'job_cards',
            text: tx('Şu anda yayında olan {activeJobsListSayisi} adet aktif ilanınız bulunmaktadır:', {
              activeJobsListSayisi: activeJobsList.length,
            }),
            jobCards: activeJobsList,
            isReadOnly: true,
          },
  },
];

/** What the device itself knows to answer; null for a question to the server. */
export const localReply = (command: string, fleet: FleetView): AssistantMessage | null =>
  INTENTS.find(({ words }) => words.test(command))?.reply(fleet) ?? null;

const RANKING = [
  /en uygun aday|en iyi aday|hangi aday/,
  /aday(lar[ıi])? ?(kim|sec|s[ıi]rala|degerlendir|kars[ıi]last[ıi]r|oner|tavsiye)/,
  /kimi? (alay|alal)[ıi]m/,
  /basvurular[ıi] (degerlendir|s[ıi]rala)/,
];
/** Whether a command wants applicants compared. */
export const asksForRanking = (command: string) => RANKING.some((words) => words.test(command));
