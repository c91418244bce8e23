export { CompanyVerificationScreen as default } from '@/components/company/verification/CompanyVerificationScreen';
