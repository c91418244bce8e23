import { ComingSoon } from '@/components/core/ComingSoon';

export default function Documents() {
  return <ComingSoon title="Belgelerim" />;
}
