import { Redirect } from '@/router';

/** Outside the web nobody needs the website's front page: the sign-in comes first. */
export default function Landing() {
  return <Redirect href="/onboarding" />;
}
