// What the backend runs: every export is one function.

export { deleteMyAccount } from './account/deleteMyAccount';
export { forgetNotices } from './account/forgetNotices';
export { forgetShutOut } from './account/forgetShutOut';
export { forgetUses } from './account/forgetUses';
export { keepAddressShut } from './account/keepAddressShut';
export {
  forgetCompanyAccess,
  keepAccessToApplicant,
  keepAccessToCrew,
} from './account/keepCompanyAccess';
export { sendPasswordReset } from './account/sendPasswordReset';
export { sendVerificationEmail } from './account/sendVerificationEmail';
export { updateSignInRecord } from './account/updateSignInRecord';
export { verifyGemiadami } from './account/verifyGemiadami';
export {
  countApplications,
  countLeftApplications,
  countRenewedApplications,
} from './applications/countApplications';
export { lapseInterviewRequests } from './applications/lapseInterviewRequests';
export { markApplicationsOfJob } from './applications/markApplicationsOfJob';
export { releaseCommitment, releaseLeftCommitment } from './applications/releaseCommitment';
export { remindOfInterviewRequests } from './applications/remindOfInterviewRequests';
export { tellOfNewApplications } from './applications/tellOfNewApplications';
export { askKeldoAssistant } from './assistants/askKeldoAssistant';
export { finishLostAnswers } from './assistants/finishLostAnswers';
export { generateBatchJobAds } from './assistants/generateBatchJobAds';
export { generateJobPosting } from './assistants/generateJobPosting';
export { getGeminiResponse } from './assistants/getGeminiResponse';
export { conductMockInterview } from './assistants/interview/conductMockInterview';
export { evaluateInterviewAnswer } from './assistants/interview/evaluateInterviewAnswer';
export { generateInterviewSummary } from './assistants/interview/generateInterviewSummary';
export { getDailyBriefing } from './assistants/news/getDailyBriefing';
export { transcribeAudio } from './assistants/transcribeAudio';
export { getCrewmates } from './chess/getCrewmates';
export { keepGame } from './chess/keepGame';
export { keepPlayerSearch } from './chess/keepPlayerSearch';
export { searchChessOpponents } from './chess/searchChessOpponents';
export { announceTournament } from './chess/tournaments/announceTournament';
export { joinTournament } from './chess/tournaments/joinTournament';
export { keepTournaments } from './chess/tournaments/keepTournaments';
export { leaveTournament } from './chess/tournaments/leaveTournament';
export { cancelTournament, endTournamentNow, startTournament } from './chess/tournaments/organise';
export { carryCompanyName } from './company/carryCompanyName';
export { carryCompanyStatus } from './company/carryCompanyStatus';
export { deleteSubUserAuth } from './company/deleteSubUserAuth';
export { putAwayCompanysOwn } from './company/putAwayCompanysOwn';
export { storeCompanyLogo } from './company/storeCompanyLogo';
export { scrapeCompanyWebsite } from './company/website/scrapeCompanyWebsite';
export { createWhatsAppLinkCode } from './company/whatsApp/createWhatsAppLinkCode';
export { linkWhatsAppNumber } from './company/whatsApp/linkWhatsAppNumber';
export { manageWhatsAppLink } from './company/whatsApp/manageWhatsAppLink';
export { createCrewAccount } from './crew/createCrewAccount';
export { matchCrewUsers } from './crew/matchCrewUsers';
export { generateHRReport } from './crew/report/generateHRReport';
export { confirmRegistryPapers } from './documents/confirmRegistryPapers';
export { getSecureDocumentUrl } from './documents/getSecureDocumentUrl';
export { parseDocumentExpiry } from './documents/parseDocumentExpiry';
export { verifyPaper } from './documents/verifyPaper';
export { getExamContentUrl } from './exams/getExamContentUrl';
export { removeFriend } from './friends/removeFriend';
export { respondFriendRequest } from './friends/respondFriendRequest';
export { sendFriendRequest } from './friends/sendFriendRequest';
export { closeExpiredJobs } from './jobs/closeExpiredJobs';
export { keepComparablePay } from './jobs/keepComparablePay';
export { listCompanyOfJob, renameListedCompany } from './jobs/listActiveCompanies';
export { tellOfUrgentPost } from './jobs/tellOfUrgentPost';
export { cleanUpChatFiles } from './messaging/cleanUpChatFiles';
export { getChatFileUrls } from './messaging/getChatFileUrls';
export { openApplicationChat, removeApplicationChat } from './messaging/keepApplicationChat';
export { openSupportChat } from './messaging/openSupportChat';
export { sumUpMessage } from './messaging/sumUpMessage';
export {
  tellOfApplicationMessage,
  tellOfDirectMessage,
  tellOfSupportMessage,
} from './messaging/tellOfMessage';
export { generateNewsSpeech } from './news/generateNewsSpeech';
export { incrementNewsView } from './news/incrementNewsView';
export { toggleNewsBookmark } from './news/toggleNewsBookmark';
export { pushNotification, pushRenewedNotification } from './notifications/pushNotification';
export { generateCV } from './profile/generateCV';
export { keldoCvCikar } from './profile/keldoCvCikar';
export { inviteCandidateFromPool } from './recruiting/inviteCandidateFromPool';
export { searchTalentPool } from './recruiting/searchTalentPool';
export { fetchShipPhoto } from './ships/fetchShipPhoto';
export { parseShipPdf } from './ships/parseShipPdf';
export { storeShipPhoto } from './ships/storeShipPhoto';
export { takeBackCalls } from './ships/takeBackCalls';
export { cleanUpContactMessages } from './website/cleanUpContactMessages';
