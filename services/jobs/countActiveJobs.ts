import { countPlainly } from '@/services/backend/plainRequests';
import { conditionsOf } from './jobsFilter';

export const countActiveJobs = () => countPlainly({ collection: 'jobs', conditions: conditionsOf({}) });
