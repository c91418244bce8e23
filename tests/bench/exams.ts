import { openDemoSite, signIn } from './demoSite';
import { figure, median } from './figure';

const QUESTIONS = 20;

/** From a press on "İleri" until the next question is laid out. */
const timeToQuestion = async (button: Element) => {
  const question = document.querySelector('main:has([role=timer]) h1')!;
  const start = performance.now();
  (button as HTMLElement).click();
  while (question.isConnected) await new Promise((drawn) => setTimeout(drawn));
  document.body.getBoundingClientRect();
  return performance.now() - start;
};

export async function measureExams() {
  const { visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, 'boracapa');
  const page = await visitor.newPage();
  await page.goto(`${origin}/exams`);
  for (const name of [/^Güverte/, 'Gemi Stabilitesi ve Trim', 'Okudum, Onaylıyorum'])
    await page.getByRole('button', { name }).click();
  await page.getByRole('timer').waitFor();
  const times: number[] = [];
  for (let question = 1; question < QUESTIONS; question++) {
    await page.getByRole('listitem').first().getByRole('button').click();
    times.push(await page.getByRole('button', { name: 'İleri' }).evaluate(timeToQuestion));
  }
  figure('exam, from question to question', median(times), 'ms', 16);
  await close();
}
