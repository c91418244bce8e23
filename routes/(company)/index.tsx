export { CompanyDashboardScreen as default } from '@/components/company/dashboard/CompanyDashboardScreen';
