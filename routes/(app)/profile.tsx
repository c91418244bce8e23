import { ComingSoon } from '@/components/core/ComingSoon';

export default function Profile() {
  return <ComingSoon title="Profil" feedback="seafarer-profile" />;
}
