export { AiTransparencyPage as default } from '@/components/website/ai/AiTransparencyPage';
