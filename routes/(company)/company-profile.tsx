export { CompanyProfileScreen as default } from '@/components/company/profile/CompanyProfileScreen';
