import { ACHIEVEMENT_DEFINITIONS } from '../../utils/gamification/achievements';
import { openDemoSite, signIn, timeToScreen } from './demoSite';
import { figure, median } from './figure';

const RUNS = 7;
const BADGES = { path: '/achievements', selector: 'article h3', count: ACHIEVEMENT_DEFINITIONS.length };

export async function measureGamification() {
  const { visitor, origin, close } = await openDemoSite();
  await signIn(visitor, origin, 'adakiyi');
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await timeToScreen(visitor, origin, BADGES));
  figure('achievements screen with all badges', median(times), 'ms', 200);
  await close();
}
