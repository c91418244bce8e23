import { ComingSoon } from '@/components/core/ComingSoon';

export default function Login() {
  return <ComingSoon title="Giriş Yap" />;
}
