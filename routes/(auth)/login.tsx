export { SignInScreen as default } from '@/components/account/signIn/SignInScreen';
