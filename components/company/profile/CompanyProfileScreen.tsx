/*
 * Puts the company's profile page together in three layers. The outer one wraps it in
 * `CompanyScreen` for the `profile` module, the middle one sets the page title and waits for the
 * account, and `Sections` is mounted only once the account is there. `Sections` calls
 * `useCompanyCard` and hands its one result to the card, the AI filling and the form or the facts,
 * so what one of them changes is what the others show.
 */
import { CompanyScreen, useCompanyUid } from '@/components/core/CompanyScreen';
import { PageFeedbackWidget } from '@/components/core/feedback/PageFeedbackWidget';
import { CompanyNotificationBell } from '@/components/core/notifications/CompanyNotificationBell';
import { StaffDoor } from '@/components/core/StaffDoor';
import { useAuthUser } from '@/components/core/useAuth';
import { useCompanyAccount } from '@/components/core/useCompanyIdentity';
import { FormSkeleton } from '@/components/ui/fields/FormSkeleton';
import { LoadState } from '@/components/ui/lists/LoadState';
import { Page } from '@/components/ui/Page';
import { tx } from '@/i18n/tx';
import { useHead } from '@/router';
import type { AccountDocument } from '@/services/account/accountDocument';
import { AccountActions } from './AccountActions';
import { AiFill } from './ai/AiFill';
import { CompanyFacts } from './CompanyFacts';
import { CompanyForm } from './CompanyForm';
import { DeletionLink } from './deletion/DeletionLink';
import { LanguagePanel } from './LanguagePanel';
import { ProfileCard } from './ProfileCard';
import { StaffPanel } from './staff/StaffPanel';
import { useCompanyCard } from './useCompanyCard';
import { WhatsAppLinkCard } from './whatsApp/WhatsAppLinkCard';

/** What a company tells of itself, and who works for it here. */
export const CompanyProfileScreen = () => (
  <CompanyScreen module="profile">
    <CompanyProfile />
  </CompanyScreen>
);

/**
 * As a child of `CompanyScreen` it calls its hooks inside that wrapper, not beside it. `LoadState`
 * is given a constant empty list marked as loading, so the only thing that changes for it is
 * `isEmpty`, which follows the account. The `account &&` guard keeps `Sections`, and with it
 * `useCompanyCard`, from ever starting without an account.
 */
function CompanyProfile() {
  const companyUid = useCompanyUid();
  const account = useCompanyAccount();
  useHead({ title: `${tx('Şirket Profili')} - Keldo` });
  return (
    <>
      <Page
        title={tx('Şirket Profili')}
        actions={
          <>
            <StaffDoor />
            <CompanyNotificationBell companyUid={companyUid} size={20} />
          </>
        }
      >
        <LoadState
          list={{ items: [], status: 'loading' }}
          isEmpty={!account}
          skeleton={<FormSkeleton fields={6} />}
          empty={null}
        >
          {account && <Sections account={account} />}
        </LoadState>
      </Page>
      <PageFeedbackWidget companyUid={companyUid} page="company-profile" />
    </>
  );
}

/** On wide screens the language stands under the short left column, and the phones run over both. */
function Sections({ account }: { account: AccountDocument }) {
  // Two uids meet here and may differ. This one picks the card, while the signed-in user's uid
  // goes to the language panel; the deletion link is drawn only when both are the same.
  const companyUid = useCompanyUid();
  const user = useAuthUser();
  const profile = useCompanyCard(companyUid, account);
  // `isEditing` swaps `CompanyFacts` for `CompanyForm` and also widens the AI button: while
  // editing, cancel and save already fill the two columns of the card's button grid, so a third
  // button gets a row of its own.
  const { card, change, isEditing } = profile;
  return (
    <>
      <div className="grid items-start gap-4 lg:grid-cols-[minmax(0,1fr)_minmax(0,2fr)] lg:grid-rows-[auto_1fr_auto] lg:gap-5">
        <div className="min-w-0 space-y-4 lg:space-y-5">
          <ProfileCard profile={profile}>
            <AiFill card={card} onApply={change} wide={isEditing} />
          </ProfileCard>
          <AccountActions busy={profile.busy} run={profile.run} />
        </div>
        <div className="min-w-0 space-y-4 lg:col-start-2 lg:row-span-2 lg:row-start-1 lg:space-y-5">
          {isEditing ? (
            <CompanyForm
              card={card}
              change={change}
              onSubmit={profile.saveCompanyProfile}
              busy={profile.busy}
            />
          ) : (
            <CompanyFacts {...card} />
          )}
          <StaffPanel />
        </div>
        <LanguagePanel uid={user?.uid} />
        <WhatsAppLinkCard />
      </div>
      {user?.uid === companyUid && <DeletionLink />}
    </>
  );
}
