import type { AccountDocument } from '@/services/account/accountDocument';
import { getDaysRemaining } from '@/utils/dates/trDate';
import { hasStoredFile } from '@/utils/documents/documentEntry';
import type { DocumentTypeId } from '@/utils/documents/documentTypes';
import type { Rank } from '@/utils/ranks/ranks';
import { foldTurkish } from '@/utils/text/foldTurkish';

/** A certificate that a convention asks for, mostly STCW, and how an account shows that its owner holds it. */
interface Paper {
  title: string;
  /** The convention's rule, as the registry writes it. A higher certificate includes the lower one. */
  rule?: RegExp;
  /** In a certificate's folded name. */
  words?: RegExp;
  document?: DocumentTypeId;
}

const PAPERS = {
  survival: {
    title: 'Denizde Kişisel Can Kurtarma (VI/1-1)',
    rule: /^VI\/1(-1)?$/,
    words: /kisisel can ?kurtarma|survival tech/,
    document: 'stcw_survival',
  },
  fire: {
    title: 'Yangın Önleme ve Yangınla Mücadele (VI/1-2)',
    rule: /^VI\/(1(-2)?|3)$/,
    words: /yangin onleme|yanginla mucadele|fire prevention|fire ?fighting/,
    document: 'stcw_fire',
  },
  firstAid: {
    title: 'İlk Yardım (VI/1-3)',
    rule: /^VI\/(1(-3)?$|4)/,
    words: /ilk ?yardim|first aid/,
    document: 'first_aid',
  },
  safety: {
    title: 'Kişisel Emniyet ve Sosyal Sorumluluk (VI/1-4)',
    rule: /^VI\/1(-4)?$/,
    words: /kisisel emniyet|sosyal sorumluluk|pssr|social resp/,
    document: 'stcw_pssr',
  },
  security: {
    title: 'Güvenlik Farkındalığı (VI/6)',
    rule: /^VI\/[56]/,
    words: /guvenlik farkindal|belirlenmis guvenlik|gemi guvenlik zabit|security (awareness|duties|officer)/,
  },
  survivalCraft: {
    title: 'Can Kurtarma Araçlarını Kullanma (VI/2-1)',
    rule: /^VI\/2/,
    words: /can ?kurtarma arac|pscrb|survival craft/,
    document: 'stcw_pscrb',
  },
  advancedFire: {
    title: 'İleri Yangınla Mücadele (VI/3)',
    rule: /^VI\/3/,
    words: /ileri yangin|advanced fire/,
  },
  medicalFirstAid: {
    title: 'Tıbbi İlk Yardım (VI/4-1)',
    rule: /^VI\/4/,
    words: /tibbi (ilk ?yardim|bakim)|medical (first aid|care)/,
  },
  medicalCare: { title: 'Tıbbi Bakım (VI/4-2)', rule: /^VI\/4-2/, words: /tibbi bakim|medical care/ },
  shipSecurity: {
    title: 'Gemi Güvenlik Zabiti (VI/5)',
    rule: /^VI\/5/,
    words: /gemi guvenlik zabit|\bsso\b|ship security officer/,
  },
  radio: { title: 'GMDSS Telsiz Operatörü (IV/2)', rule: /^IV\/2/, words: /gmdss|telsiz operator/ },
  ecdis: { title: 'ECDIS', words: /ecdis|elektronik harita/ },
  radar: { title: 'Radar Gözlem ve ARPA', words: /radar|arpa/ },
  bridge: { title: 'Köprüüstü Kaynak Yönetimi (BRM)', words: /kopruustu kaynak|\bbrm\b|bridge resource/ },
  engineRoom: {
    title: 'Makine Dairesi Kaynak Yönetimi (ERM)',
    words: /makine dairesi kaynak|\berm\b|engine ?room resource/,
  },
  deckWatch: { title: 'Yeterlilik: Vardiya Zabiti (II/1)', rule: /^II\/[12]$/, document: 'coc' },
  deckManagement: { title: 'Yeterlilik: Birinci Zabit / Kaptan (II/2)', rule: /^II\/2$/ },
  engineWatch: { title: 'Yeterlilik: Vardiya Mühendisi (III/1)', rule: /^III\/[12]$/, document: 'coc' },
  engineManagement: { title: 'Yeterlilik: İkinci Mühendis / Başmühendis (III/2)', rule: /^III\/2$/ },
  electro: { title: 'Yeterlilik: Elektro-Teknik Zabiti (III/6)', rule: /^III\/6$/ },
  deckRating: { title: 'Seyir Vardiyası Tutma (II/4)', rule: /^II\/[45]$/, words: /seyir vardiya/ },
  ableDeck: { title: 'Usta Gemici (II/5)', rule: /^II\/5$/, words: /usta gemici|able seafarer deck/ },
  engineRating: { title: 'Makine Vardiyası Tutma (III/4)', rule: /^III\/[45]$/, words: /makine vardiya/ },
  ableEngine: {
    title: 'Usta Makine Tayfası (III/5)',
    rule: /^III\/5$/,
    words: /usta makine tayfa|able seafarer engine/,
  },
  cook: { title: 'Gemi Aşçısı Yeterliği (MLC 3.2)', words: /gemi asci|ship.?s? cook/ },
} satisfies Record<string, Paper>;
type PaperId = keyof typeof PAPERS;

const BASIC: PaperId[] = ['survival', 'fire', 'firstAid', 'safety'];
const RATING: PaperId[] = [...BASIC, 'security'];
const OFFICER: PaperId[] = ['survivalCraft', 'advancedFire', 'medicalFirstAid'];
const BRIDGE: PaperId[] = [...OFFICER, 'radio', 'ecdis', 'radar', 'bridge'];

const DECK_OFFICER: PaperId[] = [...RATING, ...BRIDGE, 'deckWatch'];
const DECK_MANAGER: PaperId[] = [...BASIC, ...BRIDGE, 'medicalCare', 'shipSecurity', 'deckManagement'];
const ENGINE_OFFICER: PaperId[] = [...RATING, ...OFFICER, 'engineRoom', 'engineWatch'];
const ENGINE_MANAGER: PaperId[] = [...RATING, ...OFFICER, 'engineRoom', 'engineManagement'];

interface Requirements {
  papers: readonly PaperId[];
  /** Service at sea before the certificate; none where a company decides about the post. */
  service?: string;
}

const FIRST_DECK_CERTIFICATE = {
  papers: DECK_OFFICER,
  service: 'onaylı eğitim programı içinde 12 ay, program dışında 36 ay',
};
const FIRST_ENGINE_CERTIFICATE = {
  papers: ENGINE_OFFICER,
  service: 'atölye eğitimiyle birlikte, onaylı program içinde 12 ay, program dışında 36 ay',
};
const CHIEF_MATE = { papers: DECK_MANAGER, service: 'vardiya zabiti olarak 12 ay' };
const SECOND_ENGINEER = { papers: ENGINE_MANAGER, service: 'makine zabiti olarak 12 ay' };
const CHIEF_ENGINEER = {
  papers: ENGINE_MANAGER,
  service: 'makine zabiti olarak 36 ay (en az 12 ayı ikinci mühendislikse 24 ay)',
};

/** What the convention asks for, on ships of every size and in every area. */
const REQUIREMENTS: { readonly [rank in Rank]?: Requirements } = {
  '4. Kaptan (3rd Officer)': FIRST_DECK_CERTIFICATE,
  'Vardiya Zabiti (Watchkeeping Officer)': FIRST_DECK_CERTIFICATE,
  '3. Kaptan (2nd Officer)': { papers: DECK_OFFICER },
  '2. Kaptan (Chief Officer)': CHIEF_MATE,
  'Birinci Zabit (Chief Mate)': CHIEF_MATE,
  'Kaptan (Master)': {
    papers: DECK_MANAGER,
    service: 'vardiya zabiti olarak 36 ay (en az 12 ayı birinci zabitlikse 24 ay)',
  },
  '4. Mühendis (4th Engineer)': FIRST_ENGINE_CERTIFICATE,
  'Makine Zabiti (Watchkeeping Engineer)': FIRST_ENGINE_CERTIFICATE,
  '3. Mühendis (3rd Engineer)': { papers: ENGINE_OFFICER },
  '2. Mühendis (2nd Engineer)': SECOND_ENGINEER,
  'İkinci Makinist (Second Engineer)': SECOND_ENGINEER,
  'Baş Mühendis (Chief Engineer)': CHIEF_ENGINEER,
  'Başmakinist (Chief Engineer)': CHIEF_ENGINEER,
  'Elektrik Zabiti (ETO)': {
    papers: [...RATING, ...OFFICER, 'electro'],
    service: FIRST_ENGINE_CERTIFICATE.service,
  },
  'Gemici (Ordinary Seaman)': {
    papers: [...RATING, 'deckRating'],
    service: '6 ay, özel eğitimle 2 ay',
  },
  'Usta Gemici (Able Seaman)': {
    papers: [...RATING, 'survivalCraft', 'ableDeck'],
    service: 'güvertede vardiya tutarak 18 ay, onaylı eğitimle 12 ay',
  },
  'Güverte Lostromosu (Bosun)': { papers: [...RATING, 'survivalCraft', 'ableDeck'] },
  'Yağcı (Oiler)': { papers: [...RATING, 'engineRating'], service: '6 ay, özel eğitimle 2 ay' },
  'Usta Makine Tayfası (Able Seafarer Engine)': {
    papers: [...RATING, 'ableEngine'],
    service: 'makinede vardiya tutarak 12 ay, onaylı eğitimle 6 ay',
  },
  'Makine Lostromosu (Donkeyman)': { papers: [...RATING, 'ableEngine'] },
  'Aşçı (Cook)': { papers: [...RATING, 'cook'] },
  'Kamarot (Steward)': { papers: RATING },
  'Silici (Wiper)': { papers: RATING },
  'Makine Stajyeri (Engine Cadet)': { papers: RATING },
  'Güverte Stajyeri (Deck Cadet)': { papers: RATING },
};

const isValid = (until: string | null | undefined) => (getDaysRemaining(until) ?? 0) >= 0;

/** Whether an account shows a paper: in the registry's record, among the own certificates or as an uploaded document. */
function paperCheck({ gemiadamiData, certificates = [], documents }: AccountDocument) {
  const trainings = (gemiadamiData?.trainingCertificates ?? []).filter(({ dateOfExpiry }) =>
    isValid(dateOfExpiry),
  );
  const competences = (gemiadamiData?.competences ?? []).filter(({ validity }) => isValid(validity));
  const rules = [...trainings, ...competences].map(({ stcwRule = '' }) => stcwRule.trim());
  const names = [
    ...trainings.map(({ name, internationalName }) => `${name} ${internationalName}`),
    ...certificates.map((own) => (typeof own === 'string' ? own : (own.name ?? ''))),
  ].map(foldTurkish);
  return ({ rule, words, document }: Paper) => {
    const entry = document && documents?.[document];
    const verdict = entry?.verificationStatus;
    const isStored = verdict === 'verified' || (hasStoredFile(entry) && verdict !== 'rejected');
    return (
      rules.some((own) => rule?.test(own)) ||
      names.some((name) => words?.test(name)) ||
      (isStored && isValid(entry?.expiryDate))
    );
  };
}

/** What an account shows of the papers that a rank needs; null for a rank whose papers the convention does not name. */
export function papersFor(rank: Rank, account: AccountDocument) {
  const wanted = REQUIREMENTS[rank];
  if (!wanted) return null;
  const has = paperCheck(account);
  const papers = wanted.papers.map((id): Paper => PAPERS[id]);
  return {
    service: wanted.service ?? '',
    present: papers.filter(has).map(({ title }) => title),
    missing: papers.filter((paper) => !has(paper)).map(({ title }) => title),
  };
}
