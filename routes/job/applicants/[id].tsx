export { ToJobApplicants as default } from '@/components/recruiting/ToJobApplicants';
