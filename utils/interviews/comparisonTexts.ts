/** What people read where no language model has judged them. Each text about a score begins by saying so. */
export const COMPARISON_TEXTS = {
  tr: {
    answerNotice:
      'Bu puanı yapay zekâ vermedi: cevabınız, beklenen noktaların anahtar kelimeleriyle karşılaştırıldı. Başka sözlerle anlattığınız doğru bir nokta görülmemiş olabilir.',
    summaryNotice:
      'Bu puanları yapay zekâ vermedi: cevaplarınız, beklenen noktaların anahtar kelimeleriyle karşılaştırıldı.',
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
      'No AI gave this score: your answer was compared with keywords for the expected points. A correct point in other words may have been missed.',
    summaryNotice:
      'No AI gave these scores: your answers were compared with keywords for the expected points.',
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
