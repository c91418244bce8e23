export { CompanyArea as default } from '@/components/frame/CompanyArea';
