export { ApplicationsScreen as default } from '@/components/jobs/applications/ApplicationsScreen';
