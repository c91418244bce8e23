export { JobPage as default } from '@/components/jobs/detail/JobPage';
