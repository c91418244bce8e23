export { ContactPage as default } from '@/components/website/contact/ContactPage';
