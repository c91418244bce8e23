export { PrivacyPage as default } from '@/components/website/legal/PrivacyPage';
