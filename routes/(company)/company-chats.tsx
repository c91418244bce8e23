import { ComingSoon } from '@/components/core/ComingSoon';
import { CompanyScreen } from '@/components/core/CompanyScreen';
import { tx } from '@/i18n/tx';

export default function CompanyChats() {
  return (
    <CompanyScreen refusal={tx('Yetkiniz yok.')}>
      <ComingSoon title="Mesajlar" feedback="company-chats" />
    </CompanyScreen>
  );
}
