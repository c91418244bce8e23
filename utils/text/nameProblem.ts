import { txk } from '@/i18n/tx';
import { whyNoName } from './asName';

const PROBLEMS = {
  keldo: txk('Adda "Keldo" ile başlayan bir kelime kullanılamaz.'),
  link: txk('Ad bir bağlantı içeremez.'),
  alphabets: txk('Adın bir kelimesinde farklı alfabelerin harfleri var. Lütfen adı yeniden yazın.'),
  signs: txk('Adda görünmeyen karakterler var. Lütfen adı yeniden yazın.'),
  length: txk('Ad en fazla 150 karakter olabilir.'),
};

/** What keeps a name from being used, for the person who types it: the names of one person together, as others read them. */
export function nameProblem(...names: string[]): string | undefined {
  const why = whyNoName(names.join(' ').trim());
  return why && PROBLEMS[why];
}
