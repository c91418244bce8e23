export { StarterModal as default } from '@/components/frame/StarterModal';
