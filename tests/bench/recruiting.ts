import { openDemoSite, signIn, timeToScreen } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;
const POSTS = 12;
const LIST = {
  path: '/company-jobs',
  selector: 'article h3',
  count: POSTS,
  from: '/(company)/company-chats',
};

export async function measureRecruiting() {
  const { visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, 'turkuazpusula');
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await timeToScreen(visitor, origin, LIST));
  figure(`company's list of ${POSTS} posts`, median(times), 'ms', 300);
  await close();
}
