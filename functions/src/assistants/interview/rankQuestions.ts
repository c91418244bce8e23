import { type BankQuestion, QUESTION_BANK } from '@/utils/interviews/questionBank';
import type { Rank } from '@/utils/ranks/ranks';
import { readRank } from '../words/ranks';

type Choice = {
  ranks: readonly Rank[];
  group: BankQuestion['group'];
  /** By their Turkish names; left out, all topics of the group suit. */
  topics?: readonly string[];
  difficulties?: readonly BankQuestion['difficulty'][];
};

const CHOICES: readonly Choice[] = [
  {
    ranks: ['Kaptan (Master)', 'Yakınyol Kaptanı (Near Coastal Master)', 'Sınırlı Kaptan (Limited Master)'],
    group: 'masters',
  },
  {
    ranks: ['Yat Kaptanı (Yacht Master)'],
    group: 'masters',
    topics: ['Seyir ve vardiya', 'Emniyet ve acil durum'],
  },
  {
    ranks: [
      '2. Kaptan (Chief Officer)',
      '3. Kaptan (2nd Officer)',
      '4. Kaptan (3rd Officer)',
      'Birinci Zabit (Chief Mate)',
      'Vardiya Zabiti (Watchkeeping Officer)',
      'Yakınyol 1. Zabiti (Near Coastal Chief Officer)',
      'Yakınyol Vardiya Zabiti (Near Coastal Watchkeeping Officer)',
      'Sınırlı Vardiya Zabiti (Limited Watchkeeping Officer)',
    ],
    group: 'deck-officers',
  },
  {
    ranks: ['Telsiz Zabiti (Radio Officer)'],
    group: 'deck-officers',
    topics: ['Seyir ve vardiya', 'Emniyet ve acil durum'],
  },
  {
    ranks: ['Güverte Stajyeri (Deck Cadet)'],
    group: 'deck-officers',
    difficulties: ['easy', 'medium'],
  },
  {
    ranks: [
      'Baş Mühendis (Chief Engineer)',
      'Başmakinist (Chief Engineer)',
      'Yakınyol Başmühendisi (Near Coastal Chief Engineer)',
      'Sınırlı Başmakinist (Limited Chief Engineer)',
    ],
    group: 'chief-engineers',
  },
  {
    ranks: [
      '2. Mühendis (2nd Engineer)',
      '3. Mühendis (3rd Engineer)',
      '4. Mühendis (4th Engineer)',
      'İkinci Makinist (Second Engineer)',
      'Makine Zabiti (Watchkeeping Engineer)',
      'Yakınyol İkinci Mühendisi (Near Coastal 2nd Engineer)',
      'Yakınyol Makine Zabiti (Near Coastal Watchkeeping Engineer)',
      'Sınırlı Makine Zabiti (Limited Watchkeeping Engineer)',
    ],
    group: 'engine-officers',
  },
  {
    ranks: ['Makine Stajyeri (Engine Cadet)'],
    group: 'engine-officers',
    difficulties: ['easy', 'medium'],
  },
  {
    ranks: ['Elektrik Zabiti (ETO)', 'Elektrikçi (Electrician)'],
    group: 'engine-officers',
    topics: ['Elektrik ve otomasyon'],
  },
  { ranks: ['Güverte Lostromosu (Bosun)'], group: 'deck-ratings' },
  {
    ranks: ['Usta Gemici (Able Seaman)', 'Gemici (Ordinary Seaman)'],
    group: 'deck-ratings',
    topics: [
      'Seyir ve vardiya',
      'Güverte ve manevra',
      'Emniyet ve acil durum',
      'Gemi güvenliği',
      'Yük ve stabilite',
      'Çevre koruma',
      'Motivasyon',
    ],
  },
  {
    ranks: [
      'Makine Lostromosu (Donkeyman)',
      'Usta Makine Tayfası (Able Seafarer Engine)',
      'Yağcı (Oiler)',
      'Silici (Wiper)',
      'Fitter',
    ],
    group: 'engine-and-hotel-ratings',
    topics: [
      'Ana makine',
      'Yardımcı makineler',
      'Bakım ve onarım',
      'Yakıt ve yağ',
      'Emniyet ve acil durum',
      'Çevre koruma',
      'Ekip ve liderlik',
      'Motivasyon',
    ],
  },
  { ranks: ['Aşçı (Cook)'], group: 'engine-and-hotel-ratings', topics: ['Mutfak ve gıda'] },
  { ranks: ['Kamarot (Steward)'], group: 'engine-and-hotel-ratings', topics: ['Servis ve yaşam mahalli'] },
];

/** For "Denizci" and whatever else names no rank. */
const FOR_EVERYBODY: Choice = { ranks: [], group: 'deck-ratings', topics: ['Emniyet ve acil durum'] };

function choiceFor(position: string): Choice {
  const rank = readRank(position);
  return CHOICES.find(({ ranks }) => rank && ranks.includes(rank)) ?? FOR_EVERYBODY;
}

/** What the bank has for a position: of its own work, and of how people live and work on board. */
export function questionsForPosition(position: string) {
  const { group, topics, difficulties } = choiceFor(position);
  const own = QUESTION_BANK.filter(
    (question) =>
      question.group === group &&
      (!topics || topics.includes(question.topic.tr)) &&
      (!difficulties || difficulties.includes(question.difficulty)),
  );
  return {
    technical: own.filter(({ type }) => type !== 'behavioral'),
    behavioral: own.filter(({ type }) => type === 'behavioral'),
    general: QUESTION_BANK.filter((question) => question.group === 'general'),
  };
}
