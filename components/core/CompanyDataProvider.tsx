import { createContext, type ReactNode, useContext } from 'react';
import { companyIdOf } from '@/services/account/accountDocument';
import { companySource } from '@/services/liveData/companyData';
import { useLive } from '@/services/liveData/useLive';
import { useAuthData, useAuthUser } from './useAuth';

const CompanyDataContext = createContext(companySource.start(null));

/** The company's ships, crew and job posts, and how many applications it has not read. */
export const useCompanyData = () => useContext(CompanyDataContext);

export function CompanyDataProvider({ children }: { children: ReactNode }) {
  const user = useAuthUser();
  const { userData } = useAuthData();
  const data = useLive(companySource, (user && companyIdOf(userData)) || null);
  return <CompanyDataContext value={data}>{children}</CompanyDataContext>;
}
