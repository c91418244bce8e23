import { ComingSoon } from '@/components/core/ComingSoon';

export default function Career() {
  return <ComingSoon title="Kariyer" feedback="career" />;
}
