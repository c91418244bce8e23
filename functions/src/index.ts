// What the backend runs: every export is one function.
export { cleanUpContactMessages } from './cleanUpContactMessages';
export { openSupportChat } from './openSupportChat';
export { pushNotification } from './pushNotification';
export { sendPasswordReset } from './sendPasswordReset';
export { sendVerificationEmail } from './sendVerificationEmail';
export { updateSignInRecord } from './updateSignInRecord';
export { verifyGemiadami } from './verifyGemiadami';
