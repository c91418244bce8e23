export { CompanyJobsScreen as default } from '@/components/recruiting/CompanyJobsScreen';
