export { CompanyVerificationScreen as default } from '@/components/company/CompanyVerificationScreen';
