export { SalaryToolsScreen as default } from '@/components/jobs/salary/SalaryToolsScreen';
