import { COMPARISON_TEXTS } from './comparisonTexts';
import { meanScore } from './interviewScores';
import { type InterviewLanguage, QUESTION_BANK } from './questionBank';

type Judged = { overall: number; feedback: string; strengths: readonly string[]; gaps: readonly string[] };

const LANGUAGES: readonly InterviewLanguage[] = ['tr', 'en'];
/** From this share of a topic's points on it is a strong one. */
const STRONG = 2 / 3;
const MOST_TOPICS = 4;

/** The language of an evaluation that came from comparing words; undefined for a model's. */
export const comparedLanguage = ({ feedback }: Pick<Judged, 'feedback'>) =>
  LANGUAGES.find((language) => feedback.startsWith(COMPARISON_TEXTS[language].answerNotice));

/** Names what an evaluation's points belong to: no two questions of the bank have the same ones. */
function topicFinder(judged: Judged) {
  const language = comparedLanguage(judged);
  if (!language) return (point: string) => point;
  const { delivery, tooShort, tooVague, goodDelivery } = COMPARISON_TEXTS[language];
  const isDelivery = (point: string) => [tooShort, tooVague, goodDelivery].includes(point);
  const named = [...judged.strengths, ...judged.gaps].filter((point) => !isDelivery(point));
  const question = QUESTION_BANK.find(({ points }) => {
    const names = points.map(({ name }) => name[language]);
    return named.length === names.length && named.every((point) => names.includes(point));
  });
  return (point: string) => (isDelivery(point) ? delivery : (question?.topic[language] ?? point));
}

/** Topics from the best known to the least, each with the share of its points that were found. */
function rankTopics(judged: readonly Judged[]): [topic: string, share: number][] {
  const counts = new Map<string, { found: number; all: number }>();
  const add = (topic: string, found: number) => {
    const count = counts.get(topic) ?? { found: 0, all: 0 };
    counts.set(topic, { found: count.found + found, all: count.all + 1 });
  };
  for (const answer of judged) {
    const topicOf = topicFinder(answer);
    for (const point of answer.strengths) add(topicOf(point), 1);
    for (const point of answer.gaps) add(topicOf(point), 0);
  }
  return [...counts]
    .map(([topic, { found, all }]): [string, number] => [topic, found / all])
    .sort(([, a], [, b]) => b - a);
}

/** Sums up an interview from its evaluations alone, without a language model. */
export function summariseAnswers(judged: readonly Judged[]) {
  const language = judged.map(comparedLanguage).find(Boolean);
  const texts = language && COMPARISON_TEXTS[language];
  const topics = rankTopics(judged);
  const strongTopics = topics.filter(([, share]) => share >= STRONG).map(([topic]) => topic);
  const weakTopics = topics
    .filter(([, share]) => share < STRONG)
    .reverse()
    // Knowledge first: how it is told comes after what there is to tell.
    .sort(([a], [b]) => Number(a === texts?.delivery) - Number(b === texts?.delivery))
    .map(([topic]) => topic);
  const next = weakTopics[0] ? ` ${texts?.next}: ${weakTopics[0]}.` : '';
  return {
    summaryFeedback: texts ? `${texts.summaryNotice}\n\n${texts.mean}: ${meanScore(judged)}.${next}` : '',
    strongTopics: strongTopics.slice(0, MOST_TOPICS),
    weakTopics: weakTopics.slice(0, MOST_TOPICS),
  };
}
