/** The name that screens know: how a finished answer is drawn is decided here. */
export { WebMarkdown as ChatMarkdown } from './WebMarkdown';
