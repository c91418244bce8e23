export { JobsScreen as default } from '@/components/jobs/feed/JobsScreen';
