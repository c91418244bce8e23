import { TriangleAlert } from 'lucide-react';
import { createContext, type ReactNode, useContext } from 'react';
import { IconTile } from '@/components/ui/IconTile';
import { onDemand } from '@/components/ui/onDemand';
import { Spinner } from '@/components/ui/Spinner';
import { tx } from '@/i18n/tx';
import type { CompanyModule } from '@/services/company/accountFields';
import { companyToActFor } from '@/services/company/companyAccess';
import { useAuthUser } from './useAuth';
import { useCompanyAuth } from './useCompanyAuth';
import { useOwnProfile } from './useOwnProfile';

const PermissionGuard = onDemand(async () => ({
  default: (await import('./PermissionGuard')).PermissionGuard,
}));

type CompanyScreenProps = {
  /** Staff need this permission; without one, all staff may enter. */
  module?: CompanyModule;
  /** Under the spinner, until it is known who may enter. */
  waiting?: string;
  /** The only words for everybody who may not, in place of the usual two screens. */
  refusal?: string;
  children: ReactNode;
};

const CompanyUidContext = createContext('');

/** The company that the screen works for: also a staff member's. Known everywhere inside a `CompanyScreen`. */
export const useCompanyUid = () => useContext(CompanyUidContext);

/** The frame of every company screen: what is inside is drawn only for who may see it. */
export function CompanyScreen({ module, waiting, refusal, children }: CompanyScreenProps) {
  const user = useAuthUser();
  const profile = useOwnProfile();
  // By the account it asks again with each change: what the company takes back closes the screen at once.
  const { companyUid: confirmed, userProfile, loading } = useCompanyAuth(profile ?? user, module);
  // Without a connection no answer comes, and a permission may be given after it: then the live account decides.
  const companyUid = confirmed ?? (profile ? companyToActFor(profile.uid, profile, module) : undefined);
  if (companyUid) return <CompanyUidContext value={companyUid}>{children}</CompanyUidContext>;
  if (loading)
    return (
      <Notice text={waiting}>
        <Spinner className="size-10" label={waiting ? undefined : tx('Yükleniyor...')} />
      </Notice>
    );
  if (refusal) return <Notice text={refusal} />;
  if (module && (userProfile ?? profile)?.role === 'sub-user')
    return <PermissionGuard permissionKey={module} isSubUser hasPermission={false} />;
  return (
    <Notice text={tx('Erişim Reddedildi')}>
      <IconTile icon={TriangleAlert} tone="danger" size="lg" round />
    </Notice>
  );
}

const Notice = ({ text, children }: { text?: string; children?: ReactNode }) => (
  <main className="grid min-h-full place-content-center justify-items-center gap-4 bg-canvas p-8 text-center text-ink-sub">
    {children}
    {text && (
      <p role="status" className="text-body">
        {text}
      </p>
    )}
  </main>
);
