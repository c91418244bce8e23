import { ComingSoon } from '@/components/core/ComingSoon';

export default function BasinKiti() {
  return <ComingSoon title="Basın Kiti" />;
}
