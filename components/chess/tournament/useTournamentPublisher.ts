/*
 * Returns a function that publishes a tournament draft with its picture in the company's name. A
 * doubtful draft needs a yes first, and declining ends it before anything is sent. Success calls
 * `onPublished` and leads to the new tournament; a failure ends in a message box without
 * navigation.
 */
import { useCompanyUid } from '@/components/core/CompanyScreen';
import { useCompanyIdentity } from '@/components/core/useCompanyIdentity';
import { useOwnProfile } from '@/components/core/useOwnProfile';
import { useIsShown, useRouter } from '@/router';
import { askServerTime } from '@/services/backend/serverTime';
import { publishTournament } from '@/services/chess/publishTournament';
import { failureText } from '@/services/logging/failureText';
import { askInBox, tellInBox } from '@/services/messageBox';
import { doubtAbout, formOf, type TournamentDraft } from './tournamentDraft';

/** Publishes a faultless draft for the company, asks before where it would end without a clear champion. */
export function useTournamentPublisher(onPublished: () => void) {
  const account = useOwnProfile();
  const companyUid = useCompanyUid();
  const { companyName, companyLogo } = useCompanyIdentity();
  const router = useRouter();
  const isShown = useIsShown();

  return async (draft: TournamentDraft, picture: Blob | null) => {
    if (!account) return;
    const doubt = doubtAbout(draft);
    if (doubt && !askInBox('⚠\uFE0F Tur Sayısı Uyarısı', '', doubt, '', 'Yine de yayınlamak istiyor musun?'))
      return;
    try {
      // The server's time is awaited before the call itself begins, and a failure to get it lands
      // in the same catch.
      const id = await publishTournament(
        picture,
        companyUid,
        account.uid,
        companyName || 'Şirket',
        companyLogo || null,
        formOf(draft, await askServerTime()),
      );
      onPublished();
      // Asked only now, as the user may have left during the upload and should not be pulled back.
      if (isShown()) router.replace(`/chess/tournament/${id}`);
    } catch (error) {
      tellInBox('Oluşturulamadı', failureText(error, 'Bir hata oluştu.'));
    }
  };
}
