export { HelpPage as default } from '@/components/website/help/HelpPage';
