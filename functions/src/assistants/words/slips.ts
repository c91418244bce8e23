/** Beginnings of words that tell what a question is about. Shorter ones are too like others. */
const BEGINNINGS = [
  ...['belge', 'sertifika', 'evrak', 'cuzdan', 'pasaport', 'maaslar', 'maasi', 'ucret', 'basvuru', 'sinav'],
  ...['mulakat', 'haberler', 'ilanlar', 'rutbe', 'terfi', 'personel', 'kontrat'],
  ...['salary', 'certificate', 'document', 'passport', 'application', 'interview'],
];

/** One letter too many, missing or wrong, or two that have changed places; never the first. */
function isMistyped(word: string, beginning: string): boolean {
  let same = 0;
  while (same < beginning.length && word[same] === beginning[same]) same++;
  if (same === 0 || same === beginning.length) return false;
  const typed = word.slice(same);
  const meant = beginning.slice(same);
  const swapped = meant.length > 1 && meant[1]! + meant[0]! + meant.slice(2);
  return (
    typed.slice(1).startsWith(meant) ||
    (meant.length > 1 && (typed.startsWith(meant.slice(1)) || typed.slice(1).startsWith(meant.slice(1)))) ||
    (swapped !== false && typed.startsWith(swapped))
  );
}

/** "sertfikalarim" as "sertifika": what a folded question was probably meant to say. */
export const withoutSlips = (folded: string) =>
  folded
    .split(' ')
    .map((word) => BEGINNINGS.find((beginning) => isMistyped(word, beginning)) ?? word)
    .join(' ');
