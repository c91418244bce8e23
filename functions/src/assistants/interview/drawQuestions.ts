import type { BankQuestion } from '@/utils/interviews/questionBank';
import { questionsForPosition } from './rankQuestions';

const TECHNICAL = 5;
/** At most one of them is of the rank's own work. */
const ABOUT_THE_PERSON = 3;
const DIFFICULTIES = ['easy', 'medium', 'hard'];

const shuffled = <Item>(items: readonly Item[]) =>
  items
    .map((item): [number, Item] => [Math.random(), item])
    .sort(([a], [b]) => a - b)
    .map(([, item]) => item);

/** So many, of as many topics as there are. */
function drawFrom(questions: readonly BankQuestion[], count: number): BankQuestion[] {
  const seen = new Map<string, number>();
  const round = ({ topic }: BankQuestion) => {
    const turn = seen.get(topic.tr) ?? 0;
    seen.set(topic.tr, turn + 1);
    return turn;
  };
  return shuffled(questions)
    .map((question): [number, BankQuestion] => [round(question), question])
    .sort(([a], [b]) => a - b)
    .slice(0, count)
    .map(([, question]) => question);
}

/** From the bank, other ones each time: the work first, from easy to hard, then the person. */
export function drawQuestions(position: string, onlyTechnical: boolean): BankQuestion[] {
  const { technical, behavioral, general } = questionsForPosition(position);
  const work = drawFrom(technical, TECHNICAL).sort(
    (a, b) => DIFFICULTIES.indexOf(a.difficulty) - DIFFICULTIES.indexOf(b.difficulty),
  );
  if (onlyTechnical) return work;
  const own = drawFrom(behavioral, 1);
  const others = general.filter(({ topic }) => topic.tr !== own[0]?.topic.tr);
  return [...work, ...own, ...drawFrom(others, ABOUT_THE_PERSON - own.length)];
}
