export { StarterModal as default } from '@/components/core/StarterModal';
