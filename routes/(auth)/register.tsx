import { Redirect } from '@/router';

export default function Register() {
  return <Redirect href="/(auth)/login?mode=register" />;
}
