export { TermsPage as default } from '@/components/website/legal/TermsPage';
