import { ComingSoon } from '@/components/core/ComingSoon';

export default function NewsPreferences() {
  return <ComingSoon title="Haber Tercihleri" />;
}
