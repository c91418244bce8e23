export { SignInScreen as default } from '@/components/core/signIn/SignInScreen';
