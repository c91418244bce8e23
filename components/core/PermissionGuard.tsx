import { ShieldOff } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { IconTile } from '@/components/ui/IconTile';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import { useRouter } from '@/router';
import type { CompanyModule } from '@/services/company/accountFields';
import { COMPANY_MODULES, companyHomeFor } from '@/services/company/companyAccess';
import { useAuthData } from './useAuth';

type PermissionGuardProps = {
  permissionKey: CompanyModule;
  isSubUser: boolean;
  hasPermission: boolean;
  children?: ReactNode;
};

/** Stands in for a company screen that its company has closed to this member of its staff. */
export function PermissionGuard({ permissionKey, isSubUser, hasPermission, children }: PermissionGuardProps) {
  const router = useRouter();
  const { userData } = useAuthData();
  if (!isSubUser || hasPermission) return children;
  return (
    <main className="flex min-h-full flex-col items-center justify-center bg-canvas p-8 text-center text-ink">
      <IconTile icon={ShieldOff} tone="orange" size="lg" round />
      <h1 className="mt-5 text-h3">{tx('Erişim Kısıtlandı')}</h1>
      <p className="mt-2 max-w-110 text-balance text-body text-ink-sub">
        {txj('{modul} modülüne erişim yetkiniz bulunmuyor.', {
          modul: (
            <b key="modul" className="font-bold text-orange-700 dark:text-orange-400">
              {tx(COMPANY_MODULES[permissionKey])}
            </b>
          ),
        })}
      </p>
      <p className="mt-2 text-balance text-ink-sub text-sm">
        {tx('Lütfen yöneticinizden yetki talep ediniz.')}
      </p>
      <Button className="mt-6" onClick={() => router.replace(companyHomeFor(userData ?? {}))}>
        {tx('Ana Sayfaya Dön')}
      </Button>
    </main>
  );
}
