export { LandingPage as default } from '@/components/website/landing/LandingPage';
