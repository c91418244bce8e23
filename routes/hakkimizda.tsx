export { AboutPage as default } from '@/components/website/about/AboutPage';
