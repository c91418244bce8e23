/*
 * Shows the seafarer's papers as cards, with banners, registry records and upload dialogs around
 * them. Wallet builds a WalletCard for each entry of DOCUMENT_TYPES from the profile's documents
 * and registry data, and hands it to WalletDocumentCard with handlers that view, upload or take
 * over the official date. One usePaperUpload object serves both the cards and UploadDialogs, so a
 * click on a card can open a dialog rendered at the end of the page. The backend function
 * confirmRegistryPapers is called on request from a card, and by useRegistrySync in the
 * background.
 */
import { Info } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/core/alerts/AlertProvider';
import { OfflineNote } from '@/components/ui/lists/OfflineNote';
import type { Profile } from '@/services/account/accountDocument';
import { updateAccountNow } from '@/services/account/updateAccountNow';
import { callFunction } from '@/services/backend/callFunction';
import { DOCUMENT_TYPES } from '@/utils/documents/documentTypes';
import { registryEntries } from '@/utils/documents/registryEntries';
import { type WalletCard, walletCard } from '@/utils/documents/walletCard';
import { quietly } from '@/utils/quietly';
import { PapersPage } from '../PapersPage';
import { UploadDialogs } from '../upload/UploadDialogs';
import { usePaperUpload } from '../upload/usePaperUpload';
import { CompetenceRecords, RegistryWallet, TrainingRecords } from './RegistryRecords';
import { useSecureView } from './useSecureView';
import { WalletDocumentCard } from './WalletDocumentCard';
import { WalletSummaryBanner } from './WalletSummaryBanner';
import { WelcomeBanner } from './WelcomeBanner';

/** Every paper that a seafarer needs, with what is missing or runs out first. */
export const DocumentsScreen = () => (
  <PapersPage title="Resmi Belgelerim" back="/profile" figures="right">
    {(profile) => <Wallet profile={profile} />}
  </PapersPage>
);

function Wallet({ profile }: { profile: Profile }) {
  const { documents, gemiadamiData: registry } = profile;
  const { showAlert } = useAlert();
  const upload = usePaperUpload(profile);
  const { openedType, openSecureDocument } = useSecureView(profile.uid);
  useRegistrySync(profile);

  // Only a pending review stops the upload here; a paper with no review, or one rejected or sent
  // back for revision, goes on to the dialog. The button on a pending card stays clickable, so
  // this check is what holds such an upload back.
  const startUpload = ({ id, review }: WalletCard) => {
    if (review !== 'pending') return upload.open(id);
    void showAlert({
      type: 'warning',
      cancelText: null,
      title: 'Onay Bekliyor',
      message: 'Bu belgeniz şu anda admin onayında. Lütfen sürecin tamamlanmasını bekleyin.',
    });
  };
  // Runs on request, so success and failure are both reported, while useRegistrySync makes the
  // same call without a word. The title serves the message alone: the call itself is not told
  // which paper was clicked.
  const takeOfficialDate = async (title: string) => {
    try {
      await callFunction('confirmRegistryPapers');
      void showAlert({
        type: 'success',
        title: 'Güncellendi',
        message: `${title} tarihi resmi kayıtla güncellendi.`,
      });
    } catch {
      void showAlert({ type: 'error', title: 'Hata', message: 'Güncelleme başarısız.' });
    }
  };

  return (
    <div className="gap-6 lg:grid lg:grid-cols-[minmax(0,1fr)_340px] lg:grid-rows-[auto_1fr] lg:items-start">
      <div className="space-y-4 lg:col-start-2 lg:row-start-1">
        <Welcome profile={profile} />
        <p className="flex gap-3 text-ink-sub text-sm">
          <Info aria-hidden className="mt-0.5 size-4.5 shrink-0 text-blue-600 dark:text-blue-400" />
          İş başvuruları için gerekli evraklarınızı bu bölümden yönetebilirsiniz. Eksik belgelerinizi
          tamamlayarak profilinizi güçlendirin.
        </p>
        <OfflineNote>Belge yüklemek ve açmak için bağlantı gerekiyor.</OfflineNote>
        <WalletSummaryBanner documents={documents} registry={registry} />
      </div>
      <ul className="mt-6 grid gap-4 lg:col-start-1 lg:row-span-2 lg:row-start-1 lg:mt-0 md:grid-cols-2 lg:grid-cols-1 xl:grid-cols-2">
        {DOCUMENT_TYPES.map((type) => {
          // Worked out again on each render from the current profile, so there is no copy in state
          // to keep in step.
          const card = walletCard(type.id, documents, registry);
          return (
            <WalletDocumentCard
              key={type.id}
              type={type}
              card={card}
              isRegistered={Boolean(registry)}
              busy={upload.isBusy(type.id)}
              isOpening={openedType === type.id}
              onView={() => openSecureDocument(type.id)}
              onUpload={() => startUpload(card)}
              onUseOfficialDate={() => takeOfficialDate(type.title)}
            />
          );
        })}
      </ul>
      <div className="mt-6 space-y-4 lg:col-start-2 lg:row-start-2 lg:mt-0">
        {registry?.walletInfo && <RegistryWallet walletInfo={registry.walletInfo} />}
        <TrainingRecords certificates={registry?.trainingCertificates} />
        <CompetenceRecords competences={registry?.competences} />
      </div>
      <UploadDialogs upload={upload} />
    </div>
  );
}

function Welcome({ profile }: { profile: Profile }) {
  const { uid, isAutoCreated, createdByCompany, companyName, welcomeDismissed } = profile;
  const [isClosed, setClosed] = useState(false);
  // The account must be both auto-created and made by a company. isClosed hides the banner before
  // the stored welcomeDismissed comes back with the profile.
  if (!isAutoCreated || !createdByCompany || welcomeDismissed || isClosed) return null;
  const close = () => {
    // Closed first, so the banner goes at once and stays away while this is mounted, even if the
    // write below fails.
    setClosed(true);
    updateAccountNow(uid, { welcomeDismissed: true }).catch(quietly); // it comes once more
  };
  return <WelcomeBanner companyName={companyName} onClose={close} />;
}

/** Whenever the account changes and the registry says something else than the wallet. */
function useRegistrySync({ documents, gemiadamiData }: Profile) {
  // A ref, because the effect has to read and set it without causing another render.
  const isRunning = useRef(false);
  useEffect(() => {
    // No entries from registryEntries means nothing to take over, so no call is made. A profile
    // change that arrives during a running call is passed over too, which keeps two calls from
    // overlapping.
    if (isRunning.current || !Object.keys(registryEntries(documents, gemiadamiData)).length) return;
    isRunning.current = true;
    callFunction('confirmRegistryPapers')
      .catch(quietly) // the cards show the registry's dates all the same
      .finally(() => {
        // In finally, so that a failed call does not block the sync for later profile changes.
        isRunning.current = false;
      });
  }, [documents, gemiadamiData]);
}
