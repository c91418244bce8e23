export { ActivationScreen as default } from '@/components/core/activation/ActivationScreen';
