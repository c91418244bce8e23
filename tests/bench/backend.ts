import {
  measurePostToFeeds,
  measureQuery,
  measureStartUp,
  measureWriteToListener,
} from '../../backend/bench';
import { figure } from './figure';

export async function measureBackend() {
  const { median, p95 } = await measureWriteToListener();
  figure('write in one browser to listener in another, median', median, 'ms', 25);
  figure('write in one browser to listener in another, 95th percentile', p95, 'ms', 40);
  figure('new post to the last of 200 feeds, 95th percentile', await measurePostToFeeds(), 'ms', 100);
  figure('filtered, ordered query over 10,000 documents', await measureQuery(), 'ms', 10);
  figure('start-up with 10,000 documents', await measureStartUp(), 'ms', 1000);
}
