import { ComingSoon } from '@/components/core/ComingSoon';

export default function CompanyCompanyChats() {
  return <ComingSoon title="Mesajlar" feedback="company-chats" />;
}
