export { AiMatchingPage as default } from '@/components/website/ai/AiMatchingPage';
