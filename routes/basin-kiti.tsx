export { PressKitPage as default } from '@/components/website/about/PressKitPage';
