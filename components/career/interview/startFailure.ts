import type { Language } from './interviewTexts';

/** The first kind whose word stands in the error's message. */
const KINDS = [
  {
    words: ['429', 'quota', 'limit', 'resource_exhausted', 'rate limit', 'exhausted'],
    tr: 'Yapay zeka mülakat sunucularımız şu anda oldukça yoğun. Lütfen birkaç dakika sonra tekrar deneyiniz.',
    en: 'Our AI interview servers are currently experiencing high demand. Please try again in a few moments.',
  },
  {
    words: ['network', 'offline', 'failed to fetch', 'internet'],
    tr: 'Lütfen internet bağlantınızı kontrol edip tekrar deneyiniz.',
    en: 'Please check your internet connection and try again.',
  },
];
const OTHER = {
  tr: 'Mülakat senaryosu şu anda yüklenemedi. Lütfen daha sonra tekrar deneyiniz.',
  en: 'Failed to load the interview simulation. Please try again.',
};

/** Why an interview could not begin, for its reader. */
export function startFailure(error: unknown, language: Language): string {
  const message = String((error as Error | undefined)?.message ?? error).toLowerCase();
  return (KINDS.find(({ words }) => words.some((word) => message.includes(word))) ?? OTHER)[language];
}
