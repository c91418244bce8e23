export { CompaniesPage as default } from '@/components/website/companies/CompaniesPage';
