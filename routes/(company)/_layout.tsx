export { CompanyArea as default } from '@/components/core/CompanyArea';
