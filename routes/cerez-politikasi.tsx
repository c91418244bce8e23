export { CookiePolicyPage as default } from '@/components/website/legal/CookiePolicyPage';
