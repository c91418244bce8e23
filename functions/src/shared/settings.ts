/** A deployment setting; an empty one counts as not there. */
const setting = (name: string) => process.env[`KELDO_${name}`] || undefined;

export const settings = {
  /** smtp://user:password@host:port; without it letters stay in the outbox. */
  smtpUrl: setting('SMTP_URL'),
  mailFrom: setting('MAIL_FROM') ?? 'Keldo <no-reply@keldo.invalid>',
  /** Where the web app is served, for links in letters that the desktop program asks for. */
  webAppAddress: setting('WEB_APP_ADDRESS')?.replace(/\/+$/, ''),
  /** Host of the state seafarer registry, with its scheme. */
  registryAddress: setting('REGISTRY_ADDRESS'),
  /** "1": the registry is played by a table of invented persons. */
  testRegistry: setting('TEST_REGISTRY') === '1',
  /** Base address and key of a chat-completion service. */
  modelAddress: setting('MODEL_ADDRESS'),
  modelKey: setting('MODEL_KEY'),
  modelName: setting('MODEL_NAME'),
  /** Of the same service, for seafarers who choose speed, or one that reads files; without them the usual one answers. */
  fastModelName: setting('MODEL_NAME_FAST'),
  readingModelName: setting('MODEL_NAME_FILES'),
  /** What every recording says, to try spoken commands without a model. */
  testTranscript: setting('TEST_TRANSCRIPT'),
  /** "1": a hum stands for every article that is read aloud. */
  testSpeech: setting('TEST_SPEECH') === '1',
  /** "1": a command plays the phones that write to Keldo's WhatsApp number. */
  testWhatsApp: setting('TEST_WHATSAPP') === '1',
  /** The local backend cannot reach anybody's phone. */
  isLocal: process.env.FUNCTIONS_EMULATOR === 'true',
};
