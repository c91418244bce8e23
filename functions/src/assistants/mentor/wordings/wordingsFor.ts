import type { Question } from '../../standIn/question';
import { ENGLISH } from './english';
import { TURKISH } from './turkish';
import type { Wordings } from './wordings';

/** Words that no Turkish question holds; "is" and "can" are words in both languages. */
const ENGLISH_WORDS =
  /\b(what|which|how|when|where|who|my|the|are|does|do i|any|show|find|and|hello|hi|thanks?|jobs?|vacanc(y|ies)|salar(y|ies)|wages?|documents?|certificates?|papers|passport|news|exams?|applications?|interviews?|resume)\b/;
/** Small ones: ships have their names in capitals. */
const TURKISH_LETTERS = /[çğıöşü]/;

/** In the language of the question, mostly Turkish. */
export const wordingsFor = ({ text, folded }: Question): Wordings =>
  ENGLISH_WORDS.test(folded) && !TURKISH_LETTERS.test(text) ? ENGLISH : TURKISH;
