import { countPlainly } from '@/services/backend/plainRequests';
import { quietly } from '@/utils/quietly';
import { conditionsOf } from './jobsFilter';

const count = () => countPlainly({ collection: 'jobs', conditions: conditionsOf({}) });

/** Asked before anybody could: who counts first takes the answer. */
let early: Promise<number> | undefined;

/** For a screen that will count the posts once it knows who is there. */
export function askForActiveJobs() {
  early = count();
  early.catch(quietly);
}

export function countActiveJobs() {
  const asked = early ?? count();
  early = undefined;
  return asked;
}
