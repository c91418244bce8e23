/** What people read where no language model has judged them. Each text about a score begins by saying so. */
export const COMPARISON_TEXTS = {
  tr: {
    answerNotice:
      'Bu puanı yapay zekâ vermedi: cevabınızda beklenen noktaların anahtar kelimeleri arandı. Başka sözlerle anlatılan bir nokta görülmemiş olabilir.',
    summaryNotice:
      'Bu puanları yapay zekâ vermedi: cevaplarınızda beklenen noktaların anahtar kelimeleri arandı.',
    found: 'Bulunan nokta',
    example: 'Örnek cevap',
    mean: 'Ortalama puan',
    next: 'Önce çalışılacak konu',
    delivery: 'Anlatım',
    tooShort: 'Daha uzun, sırayla kurulmuş bir anlatım',
    tooVague: 'Kendi işinizden bir örnek veya sayı',
    goodDelivery: 'Yeterince uzun ve somut bir anlatım',
  },
  en: {
    answerNotice:
      'No AI gave this score: your answer was searched for keywords of the expected points. A point told in other words may have been missed.',
    summaryNotice: 'No AI gave these scores: your answers were searched for keywords of the expected points.',
    found: 'Points found',
    example: 'Example answer',
    mean: 'Average score',
    next: 'Topic to work on first',
    delivery: 'Delivery',
    tooShort: 'A longer answer in a clear order',
    tooVague: 'An example from your own work, or a number',
    goodDelivery: 'Long enough and concrete',
  },
};
