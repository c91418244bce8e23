import type { InterviewFormat } from '@/services/interviews/mockInterview';

/** An interview is held in its own language, whatever the page speaks. */
export type Language = 'tr' | 'en';

export const languageOf = ({ language }: { language?: string } = {}): Language =>
  language === 'en' ? 'en' : 'tr';
export const languageOfFormat = (format: InterviewFormat): Language => (format === 'english' ? 'en' : 'tr');

/** The cards speak Turkish whatever they lead to. */
export const FORMAT_CARDS: readonly { format: InterviewFormat; title: string; description: string }[] = [
  { format: 'quick_tech', title: '⚡ Hızlı Teknik', description: '5 soru • Sadece teknik • ~10 dk' },
  { format: 'full', title: '🎯 Tam Simülasyon', description: '8 soru • Teknik + Davranışsal • ~20 dk' },
  { format: 'english', title: '🇬🇧 İngilizce Mülakat', description: '8 soru • Tümü İngilizce • ~20 dk' },
];

const TURKISH = {
  title: 'Mülakat Simülasyonu',
  close: 'Kapat',
  preparing: 'Mülakat hazırlanıyor...',
  error: 'Hata',

  unfinished: 'Mülakatın yarım kaldı',
  resume: 'Devam Et',
  restart: 'Yeniden Başla',
  unsaved: 'Sonucun henüz kaydedilmedi.',

  interviewer: 'Mülakatçı',
  goodLuck: 'Başarılar diliyoruz!',
  questions: 'Soru',
  duration: 'Süre',
  criteria: 'Değerlendirme Kriterleri',
  weights: {
    technical: '⚙️ Teknik',
    communication: '💬 İletişim',
    problemSolving: '🧩 Problem Çözme',
    other: '🤝 Kültürel Uyum',
  },
  start: 'Mülakata Başla ⚓',

  counter: (number: number, count: number) => `Soru ${number} / ${count}`,
  types: { technical: '⚙️ Teknik', behavioral: '💬 Davranışsal', other: '🎯 Durumsal' },
  answer: 'Cevap',
  placeholder: 'Cevabınızı buraya yazın...',
  speak: '🎤 Sesli Cevap',
  listening: '🎙️ Dinliyor... Durdurmak için dokun',
  next: 'Sonraki Soru →',
  finish: 'Mülakatı Bitir ✅',

  evaluation: 'AI Değerlendirme',
  overall: 'Genel Puan',
  scores: {
    technicalAccuracy: '⚙️ Teknik Doğruluk',
    communicationClarity: '💬 İletişim',
    problemSolving: '🧩 Problem Çözme',
    culturalFit: '🤝 Kültürel Uyum',
  },
  feedback: '💡 Geri Bildirim',
  strengths: '✓ Güçlü Yönler',
  gaps: '▲ Gelişim Alanları',

  result: 'Mülakat Sonucu',
  mean: 'Ortalama Puan (100 üzerinden)',
  assessment: '📋 Genel Değerlendirme',
  strongTopics: '✓ Güçlü Konular',
  weakTopics: '▲ Geliştirilmesi Gereken Konular',
  questionScores: 'Soru Bazlı Puanlar',
  save: 'Sonuçları Kaydet',
  again: 'Tekrar Dene 🔄',

  saving: 'Kaydediliyor...',
  beingSaved: 'Sonuçlarınız kaydediliyor.',
};

const ENGLISH: typeof TURKISH = {
  title: 'Mock Interview',
  close: 'Close',
  preparing: 'Preparing interview...',
  error: 'Error',

  unfinished: 'Your interview is not finished',
  resume: 'Continue',
  restart: 'Start Over',
  unsaved: 'Your result is not saved yet.',

  interviewer: 'Interviewer',
  goodLuck: 'Good luck!',
  questions: 'Questions',
  duration: 'Duration',
  criteria: 'Scoring Criteria',
  weights: {
    technical: '⚙️ Technical',
    communication: '💬 Communication',
    problemSolving: '🧩 Problem Solving',
    other: '🤝 Cultural Fit',
  },
  start: 'Start Interview ⚓',

  counter: (number, count) => `Question ${number} / ${count}`,
  types: { technical: '⚙️ Technical', behavioral: '💬 Behavioral', other: '🎯 Situational' },
  answer: 'Answer',
  placeholder: 'Type your answer...',
  speak: '🎤 Voice Answer',
  listening: '🎙️ Listening... Tap to stop',
  next: 'Next Question →',
  finish: 'Finish Interview ✅',

  evaluation: 'AI Evaluation',
  overall: 'Overall Score',
  scores: {
    technicalAccuracy: '⚙️ Technical',
    communicationClarity: '💬 Communication',
    problemSolving: '🧩 Problem Solving',
    culturalFit: '🤝 Cultural Fit',
  },
  feedback: '💡 Feedback',
  strengths: '✓ Strengths',
  gaps: '▲ Areas to Improve',

  result: 'Interview Result',
  mean: 'Average Score (out of 100)',
  assessment: '📋 Overall Assessment',
  strongTopics: '✓ Strong Topics',
  weakTopics: '▲ Topics to Improve',
  questionScores: 'Question Scores',
  save: 'Save Results',
  again: 'Try Again 🔄',

  saving: 'Saving...',
  beingSaved: 'Your results are being saved.',
};

export const INTERVIEW_TEXTS = { tr: TURKISH, en: ENGLISH };
export type InterviewTexts = typeof TURKISH;
