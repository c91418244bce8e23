/** The documents that companies ask a candidate for. The full catalogue stands in `documentTypes`. */
export const DOCUMENT_TITLES = {
  seaman_book: 'Gemi Adamı Cüzdanı',
  passport: 'Pasaport',
  health_report: 'Gemi Adamı Sağlık Raporu',
  stcw_survival: 'Denizde Kişisel Can Kurtarma',
  first_aid: 'İlk Yardım',
  stcw_fire: 'Yangın Önleme',
  stcw_pssr: 'Kişisel Emniyet ve Sosyal Sorumluluk',
  stcw_pscrb: 'PSCRB (Can Kurtarma Araçları)',
  criminal_record: 'Sabıka Kaydı',
  vaccine_card: 'Aşı Kartı',
  yellow_fever: 'Sarı Humma',
} as const;
