/*
 * Scores an answer by searching it for the keywords of the expected points. The question's exact
 * text finds its bank entry; otherwise the caller's keywords serve as points. The share of points
 * found gives the technical score and also scales the other three, which come from length, linking
 * words, signs of own action, concreteness and care for others. The feedback opens with a fixed
 * notice, by which summariseAnswers later tells the language.
 */
import { holdsPhrase, phrasesIn, wordsOf } from './answerWords';
import { COMPARISON_TEXTS } from './comparisonTexts';
import { overallOf } from './interviewScores';
import { type InterviewLanguage, keywordsOf, QUESTION_BANK } from './questionBank';

/** What an answer shows besides its points. As in keywords, the beginnings of words count. */
const SIGNS = {
  tr: {
    order: 'önce, sonra, ardından, çünkü, böylece, bu yüzden, gerekirse, yoksa, varsa, bitince, gelince',
    care: 'ekip, birlikte, haber, bildir, emniyet, güven, yardım, kaptan, zabit, arkadaş, aile, risk',
    example: 'örneğin, mesela, son gemi, geçen yıl, bir kez',
    ownAction: /(r[iu]m|m[ae]m|[dt][iu]m|yorum|r[iu]z|[dt][iu]k)$/,
    fullLength: 45,
  },
  en: {
    order: 'first, then, after, because, so that, so, if, when, before, until, otherwise',
    care: 'team, together, inform, tell, report, safe, help, master, bridge, officer, family, risk',
    example: 'for example, last ship, once, last year',
    ownAction: /^(i|we|my|our)$/,
    fullLength: 65,
  },
};
const LONGEST = 500;

type Answered = { question: string; expectedKeywords: readonly string[]; answer: string };

/** Nobody says in which language an interview is held; its questions do. */
const languageOf = (question: string): InterviewLanguage =>
  /[çğıöşü]|\b(bir|ne|mi|mu)\b/i.test(question) ? 'tr' : 'en';

/** What the question asks for: its points in the bank, else the keywords that came with it. */
function expectationsOf({ question, expectedKeywords }: Answered) {
  // The match is exact, so a question changed by one character falls back to the caller's
  // keywords; for a known question those are ignored.
  const known = QUESTION_BANK.find(({ text }) => text.tr === question || text.en === question);
  const language = known ? (known.text.tr === question ? 'tr' : 'en') : languageOf(question);
  const points = known
    ? known.points.map((point) => ({ name: point.name[language], keywords: keywordsOf(point, language) }))
    : expectedKeywords.map((keyword) => ({ name: keyword, keywords: [keyword] }));
  return { language, points, hint: known?.hint[language], modelAnswer: known?.modelAnswer[language] };
}

const upToOne = (share: number) => Math.min(1, share);

/** The stated rules by which an answer is scored where no language model can judge it. */
export function compareAnswer(answered: Answered) {
  const { language, points, hint, modelAnswer } = expectationsOf(answered);
  const signs = SIGNS[language];
  const texts = COMPARISON_TEXTS[language];

  // Words past the 500th bring no more credit, though the digit test below still reads the whole
  // answer.
  const words = wordsOf(answered.answer).slice(0, LONGEST);
  // Counts different phrases, not how often they occur: saying one three times still gives 1.
  const count = (phrases: readonly string[]) => phrases.filter((phrase) => holdsPhrase(words, phrase)).length;
  const found = points.filter(({ keywords }) => count(keywords) > 0);
  const missing = points.filter((point) => !found.includes(point));

  // The half point makes a single gap cheaper, yet only all points together reach 1: of six, five
  // give 5 / 5.5 = 0.91 and six are capped. Without any points, coverage is taken as one half.
  const covered = points.length ? upToOne(found.length / (points.length - 0.5)) : 0.5;
  const length = upToOne(words.length / signs.fullLength);
  const order = upToOne(count(phrasesIn(signs.order)) / 4);
  const ownAction = upToOne(words.filter((word) => signs.ownAction.test(word)).length / 5);
  const isConcrete = /\d/.test(answered.answer) || count(phrasesIn(signs.example)) > 0;
  // Fluent words about something else are worth little.
  const percent = (share: number) => Math.round(100 * upToOne(share) * (0.3 + 0.7 * covered));
  // With nothing covered, the first score is 0 and the others stay at 30 or less, so overallOf
  // gives at most (25 + 10 + 5) * 30 / 100 = 12.
  const scores = {
    technicalAccuracy: Math.round(100 * covered),
    communicationClarity: percent(0.7 * length + 0.3 * order),
    problemSolving: percent(0.3 * order + 0.4 * ownAction + 0.3 * Number(isConcrete)),
    culturalFit: percent(count(phrasesIn(signs.care)) / 3),
  };

  // Too short outranks too vague: an English answer of up to 32 words gets the first advice even
  // when it holds a number. Either one advice joins the gaps or the praise joins the strengths,
  // never both.
  const advice = length < 0.5 ? texts.tooShort : isConcrete ? undefined : texts.tooVague;
  const namesOf = (some: typeof points) => some.map(({ name }) => name);
  return {
    ...scores,
    overall: overallOf(scores),
    feedback: [
      texts.answerNotice,
      [`${texts.found}: ${found.length}/${points.length}.`, missing.length > 0 && hint]
        .filter(Boolean)
        .join(' '),
      modelAnswer && `${texts.example}: ${modelAnswer}`,
    ]
      .filter(Boolean)
      .join('\n\n'),
    strengths: [...namesOf(found), ...(advice ? [] : [texts.goodDelivery])],
    gaps: [...namesOf(missing), ...(advice ? [advice] : [])],
  };
}
