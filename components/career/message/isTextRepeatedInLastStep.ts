import type { AnswerStep } from '@/services/assistants/chatStreamNode';

/** Shorter texts are alike by chance. */
const SHORTEST = 20;

const wordsOf = (text: string) =>
  text
    .replace(/[^\p{L}\p{N}\s]/gu, '')
    .replace(/\s+/g, ' ')
    .trim()
    .toLowerCase();

/** Tells most answers apart from a step, without reading all of them at each of their words. */
const OPENING = 200;

/** Some models say their answer once more as their last step. Either may have one more character in front. */
export function isTextRepeatedInLastStep(text: string, steps: readonly AnswerStep[]): boolean {
  const step = wordsOf(steps.at(-1)?.text ?? '');
  const isInStep = (part: string) => {
    const answer = wordsOf(part);
    return [
      [answer, step],
      [answer.slice(1), step],
      [answer, step.slice(1)],
    ].some(([said, known]) => said!.length >= SHORTEST && known!.startsWith(said!));
  };
  return step !== '' && isInStep(text.slice(0, OPENING)) && isInStep(text);
}
