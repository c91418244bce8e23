import { phrasesIn } from './answerWords';
import questions from './questions.json';

export type InterviewLanguage = 'tr' | 'en';
type Text = Record<InterviewLanguage, string>;

export type BankQuestion = {
  id: string;
  /** For whose rank it is; "general" ones are for everybody. */
  group:
    | 'masters'
    | 'deck-officers'
    | 'deck-ratings'
    | 'chief-engineers'
    | 'engine-officers'
    | 'engine-and-hotel-ratings'
    | 'general';
  topic: Text;
  type: 'technical' | 'situational' | 'behavioral';
  difficulty: 'easy' | 'medium' | 'hard';
  text: Text;
  /**
   * What a good answer says. Its keywords, with commas between them, are beginnings of words; those of one keyword stand
   * close together in the answer.
   */
  points: { name: Text; keywords: Text }[];
  modelAnswer: Text;
  /** For after the answer: it names what is often forgotten. */
  hint: Text;
};

/** Half a megabyte: for server functions and demo data, never for a page. */
export const QUESTION_BANK = questions as BankQuestion[];

export const keywordsOf = ({ keywords }: BankQuestion['points'][number], language: InterviewLanguage) =>
  phrasesIn(keywords[language]);
