import type { CompanyModule } from '@/services/company/accountFields';
import { companyToActFor } from '@/services/company/companyAccess';
import { useAuthData } from './useAuth';

/** Whether the signed-in account may enter the screens of this module: what leads to closed ones is not offered. */
export function useIsPermitted(module: CompanyModule): boolean {
  const { userData } = useAuthData();
  return Boolean(userData && companyToActFor(userData.uid, userData, module));
}
