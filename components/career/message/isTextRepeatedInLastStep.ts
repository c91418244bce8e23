import type { AnswerStep } from '@/services/assistants/chatStreamNode';

/** Shorter texts are alike by chance. */
const SHORTEST = 20;

const wordsOf = (text: string) =>
  text
    .replace(/[^\p{L}\p{N}\s]/gu, '')
    .replace(/\s+/g, ' ')
    .trim()
    .toLowerCase();

/** Some models say their answer once more as their last step. Either may have one more character in front. */
export function isTextRepeatedInLastStep(text: string, steps: readonly AnswerStep[]): boolean {
  const step = wordsOf(steps.at(-1)?.text ?? '');
  if (!step) return false;
  const answer = wordsOf(text);
  return [
    [answer, step],
    [answer.slice(1), step],
    [answer, step.slice(1)],
  ].some(([said, known]) => said!.length >= SHORTEST && known!.startsWith(said!));
}
