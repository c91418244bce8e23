/*
 * Lets a company screen through or puts a notice in its place, depending on flags that the caller
 * has worked out. The notice names the closed module and offers the way home. Below it come the
 * places the account may still open, the language choice and the sign-out, so that a member of
 * staff with no open module is not stuck.
 */
import { ChevronRight, LogOut, ShieldOff } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Count } from '@/components/ui/Count';
import { IconTile } from '@/components/ui/IconTile';
import { ListRow } from '@/components/ui/ListRow';
import { tx } from '@/i18n/tx';
import { txj } from '@/i18n/txj';
import { useRouter } from '@/router';
import type { CompanyModule } from '@/services/company/accountFields';
import { COMPANY_MODULES } from '@/services/company/companyAccess';
import { companyHomeFor } from '@/utils/companyHome';
import { useCompanyUnread } from './CompanyDataProvider';
import { companyPlacesFor } from './companyPlaces';
import { DilSecici } from './DilSecici';
import { useAuthData } from './useAuth';
import { useAskedSignOut } from './useSignOutToLogin';

type PermissionGuardProps = {
  /**
   * Only names the module in the notice; it plays no part in the decision.
   */
  permissionKey: CompanyModule;
  /**
   * When false, the screen is shown whatever hasPermission says.
   */
  isSubUser: boolean;
  hasPermission: boolean;
  children?: ReactNode;
};

/** Stands in for a company screen that its company has closed to this member of its staff. */
export function PermissionGuard({ permissionKey, isSubUser, hasPermission, children }: PermissionGuardProps) {
  const router = useRouter();
  const { userData } = useAuthData();
  // Only a sub-user without the permission goes past this line. The hooks stand above it because
  // they must run in the same order at each render.
  if (!isSubUser || hasPermission) return children;
  return (
    <main className="flex min-h-full flex-col items-center justify-center bg-canvas p-8 pb-(--foot,32px) text-center text-ink">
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
      <Button tone="accent" className="mt-6" onClick={() => router.replace(companyHomeFor(userData ?? {}))}>
        {tx('Ana Sayfaya Dön')}
      </Button>
      <OpenPlaces />
    </main>
  );
}

/** Some staff see nothing of their company but this page: from here they reach all that is theirs. */
function OpenPlaces() {
  // The list below is never empty: companyPlacesFor keeps entries without a tab for everyone, and
  // the messages are such an entry. It is also the one entry with hasUnread, so the count appears
  // there alone.
  const { userData } = useAuthData();
  const { unreadCompanyChats } = useCompanyUnread();
  const leave = useAskedSignOut();
  // Without account data there is nothing to filter the places by; the notice and its home button
  // remain.
  if (!userData) return null;
  // The uid lets the language choice be remembered for the account. An empty name or email is
  // dropped together with its separator.
  const { uid, name, email } = userData;
  return (
    <div className="mt-6 w-full max-w-90 space-y-5">
      <Card size="sm" padding="none" className="p-1 text-left">
        {companyPlacesFor(userData).map(({ icon: Glyph, label, route, hasUnread }) => (
          <ListRow
            key={route}
            href={route}
            picture={<Glyph aria-hidden className="size-5 self-center text-ink-sub" />}
            title={tx(label)}
            end={
              <>
                {hasUnread && <Count value={unreadCompanyChats} />}
                <ChevronRight aria-hidden className="size-4 cramped:hidden text-ink-hint" />
              </>
            }
          />
        ))}
      </Card>
      <DilSecici uid={uid} />
      <div>
        <p className="wrap-anywhere text-caption text-ink-sub">{[name, email].filter(Boolean).join(' · ')}</p>
        <Button tone="quiet" icon={LogOut} onClick={leave} className="mt-1 text-danger!">
          {tx('Çıkış Yap')}
        </Button>
      </div>
    </div>
  );
}
