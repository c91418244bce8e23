import { Redirect } from '@/router';

export default function Onboarding() {
  return <Redirect href="/login" />;
}
