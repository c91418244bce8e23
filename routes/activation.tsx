export { ActivationScreen as default } from '@/components/account/activation/ActivationScreen';
