/**
 * Picks the five opening questions for a rank by looking for Turkish words in its name, and falls
 * back to a general list. The shared questions are constants because the upload question is later
 * taken out by comparing its text.
 */
const JOBS = 'Bana uygun ilanları listele';
const URGENT = 'Benim için acil ilan var mı?';
const UPLOAD = 'Belge veya resim nasıl yüklerim?';

/** The first one whose word stands in the position counts. */
const BY_POSITION: readonly [words: RegExp, questions: readonly string[]][] = [
  [
    /kaptan/,
    [JOBS, URGENT, 'Kaptan maaş ortalaması nedir?', UPLOAD, 'Uluslararası sefer prosedürleri nedir?'],
  ],
  [
    /mühendis|makine|makinist/,
    [JOBS, URGENT, 'Mühendis maaş ortalaması nedir?', UPLOAD, 'Gemi elektrik ve soğutma sistemleri?'],
  ],
  [
    /stajyer/,
    [
      'Bana uygun staj ilanlarını bul',
      'Stajyer maaşları ne kadar?',
      UPLOAD,
      'Staj defteri nasıl doldurulur?',
      'Staj yeri bulmak için tavsiyeler?',
    ],
  ],
];
const GENERAL = [JOBS, URGENT, 'Güncel gemiadamı maaşları nedir?', UPLOAD, 'İngilizce seviyem nasıl olmalı?'];

/** What a seafarer of this rank may want to ask first. */
export function suggestionsFor(position: string | null | undefined, canUpload: boolean): readonly string[] {
  // The patterns are in lower case, so "Başmakinist" becomes "başmakinist" and matches "makinist".
  // Without a position the empty text matches no pattern and leads to GENERAL.
  const known = position?.toLowerCase() ?? '';
  const questions = BY_POSITION.find(([words]) => words.test(known))?.[1] ?? GENERAL;
  return canUpload ? questions : questions.filter((question) => question !== UPLOAD);
}
