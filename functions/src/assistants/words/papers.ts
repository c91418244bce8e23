/** Who issues and renews a paper: in Turkish and in English. */
const ISSUERS = {
  harbour: ['liman başkanlığı', 'the harbour master (liman başkanlığı)'],
  health: ['Hudut ve Sahiller Sağlık merkezleri', 'a Hudut ve Sahiller health centre'],
  school: ['yetkili denizcilik eğitim kurumları', 'an approved maritime training centre'],
  registry: ['nüfus müdürlüğü', 'the civil registry (nüfus müdürlüğü)'],
  consulate: ['ülkenin konsolosluğu', "the country's consulate"],
  flag: ['şirketin ya da bayrak devletinin temsilciliği', "your company or the flag state's office"],
  online: ['e-Devlet', 'e-Devlet'],
} satisfies Record<string, readonly [string, string]>;

interface PaperName {
  name: string;
  /** In a folded question, and in the folded titles that records give the paper. */
  words: RegExp;
  issuer: keyof typeof ISSUERS;
}

/** Papers that people ask for one by one; the first that fits is meant. */
const NAMES: readonly PaperName[] = [
  { name: 'Gemi adamı cüzdanı', words: /cuzdan|seaman ?s? ?book/, issuer: 'harbour' },
  { name: 'Pasaport', words: /pasaport|passport/, issuer: 'registry' },
  { name: 'Sağlık raporu', words: /saglik|\bmedical\b(?! (first|care))/, issuer: 'health' },
  { name: 'Vize', words: /\bvize|\bvisa/, issuer: 'consulate' },
  { name: 'Aşı', words: /\basi(m|si|lari|lar)?\b|sari humma|vaccin|yellow fever/, issuer: 'health' },
  { name: 'Sabıka kaydı', words: /sabika|criminal record/, issuer: 'online' },
  { name: 'GMDSS', words: /gmdss|telsiz/, issuer: 'school' },
  { name: 'ECDIS', words: /ecdis|elektronik harita/, issuer: 'school' },
  { name: 'Radar / ARPA', words: /\bradar|\barpa\b/, issuer: 'school' },
  { name: 'İlk yardım', words: /ilk ?yardim|first aid/, issuer: 'school' },
  { name: 'Yangınla mücadele', words: /yangin|fire/, issuer: 'school' },
  { name: 'Can kurtarma', words: /can ?kurtarma|survival|pscrb/, issuer: 'school' },
  { name: 'Bayrak devleti onayı', words: /endorsement|bayrak/, issuer: 'flag' },
  { name: 'Yeterlik belgesi', words: /yeterli[kl]|\bcoc\b|competency/, issuer: 'harbour' },
];

/** The single paper that a folded text names. */
export const paperIn = (folded: string) => NAMES.find(({ words }) => words.test(folded));

export const issuerOf = ({ issuer }: Pick<PaperName, 'issuer'>, language: 'tr' | 'en') =>
  ISSUERS[issuer][language === 'tr' ? 0 : 1];
