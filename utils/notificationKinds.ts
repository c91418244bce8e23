/** Addresses of one screen, from the record itself to the plain list: the first whose ids are known counts. */
type Addresses = readonly string[];
type Screen = Record<'seafarer' | 'company', Addresses>;

const forBoth = (...addresses: Addresses): Screen => ({ seafarer: addresses, company: addresses });
const CHATS = { seafarer: '/(app)/chats', company: '/(company)/company-chats' };
const chat = (address: string): Screen => ({
  seafarer: [address, CHATS.seafarer],
  company: [address, CHATS.company],
});
const POSTS = '/(company)/company-jobs';

/** What a notification or a link can open, for a reader of each role. */
export const SCREENS = {
  home: { seafarer: ['/(app)'], company: ['/(company)'] },
  news: forBoth('/(app)/news/{newsId}?comment={commentId}', '/(app)/news/{newsId}', '/(app)/news'),
  job: { seafarer: ['/job/{jobId}', '/(app)/jobs'], company: ['/job/{jobId}', POSTS] },
  /** To a company: the applicant among those of the post. */
  application: {
    seafarer: ['/(app)/applications?applicationId={applicationId}', '/(app)/applications'],
    company: [`${POSTS}?applicationId={applicationId}`, `${POSTS}?jobId={jobId}`, POSTS],
  },
  posts: forBoth(POSTS),
  chats: { seafarer: [CHATS.seafarer], company: [CHATS.company] },
  applicationChat: chat('/chat/{appId}'),
  directChat: chat('/chat/{chatId}'),
  supportChat: chat('/chat/support_{userId}'),
  friends: forBoth('/chat/new-dm'),
  papers: { seafarer: ['/(app)/document-tracker'], company: ['/(company)/crew'] },
  crew: forBoth('/(company)/crew'),
  exams: forBoth('/(app)/exams'),
  game: forBoth('/chess/game/{gameId}', '/(app)/chess'),
  tournament: forBoth('/chess/tournament/{tournamentId}', '/(app)/chess'),
} satisfies Record<string, Screen>;

type Kind = { opens: keyof typeof SCREENS; icon: string; tone: string };

/**
 * Every kind of notification: what a press on it opens, and how it looks wherever it shows. Who writes a new kind adds
 * its row here; without one it does not compile.
 */
export const NOTIFICATION_KINDS = {
  // An application, to the seafarer
  interview_requested: { opens: 'application', icon: 'anchor', tone: 'blue' },
  interview_updated: { opens: 'application', icon: 'anchor', tone: 'blue' },
  interview_confirmed: { opens: 'application', icon: 'check', tone: 'ok' },
  async_interview: { opens: 'application', icon: 'paper', tone: 'violet' },
  company_cancelled: { opens: 'application', icon: 'cross', tone: 'danger' },
  rejected: { opens: 'application', icon: 'cross', tone: 'neutral' },
  application_stamp: { opens: 'application', icon: 'briefcase', tone: 'blue' },
  document_view: { opens: 'application', icon: 'eye', tone: 'violet' },
  offer_sent: { opens: 'application', icon: 'paper', tone: 'violet' },
  handshake_request: { opens: 'application', icon: 'anchor', tone: 'blue' },
  interview_launched: { opens: 'exams', icon: 'paper', tone: 'ok' },
  // An application, to the company
  new_application: { opens: 'application', icon: 'briefcase', tone: 'blue' },
  candidate_accepted: { opens: 'application', icon: 'check', tone: 'ok' },
  handshake_accepted: { opens: 'application', icon: 'check', tone: 'ok' },
  offer_accepted: { opens: 'application', icon: 'check', tone: 'ok' },
  reschedule_requested: { opens: 'application', icon: 'clock', tone: 'warn' },
  reschedule_accepted: { opens: 'application', icon: 'check', tone: 'ok' },
  interview_submitted: { opens: 'application', icon: 'paper', tone: 'violet' },
  application_updated: { opens: 'application', icon: 'clock', tone: 'warn' },
  application_withdrawn: { opens: 'application', icon: 'cross', tone: 'danger' },
  // Posts and papers
  match: { opens: 'job', icon: 'sparkles', tone: 'gold' },
  job_match: { opens: 'job', icon: 'sparkles', tone: 'gold' },
  /** Posts whose time is over. */
  company_notification: { opens: 'posts', icon: 'clock', tone: 'warn' },
  document_expiry: { opens: 'papers', icon: 'shield', tone: 'warn' },
  // People
  chat_message: { opens: 'applicationChat', icon: 'message', tone: 'accent' },
  direct_message: { opens: 'directChat', icon: 'message', tone: 'accent' },
  support_chat: { opens: 'supportChat', icon: 'message', tone: 'accent' },
  new_message: { opens: 'chats', icon: 'message', tone: 'accent' },
  friend_request: { opens: 'friends', icon: 'friends', tone: 'accent' },
  friend_accepted: { opens: 'friends', icon: 'friends', tone: 'accent' },
  friend_added: { opens: 'friends', icon: 'friends', tone: 'accent' },
  // News
  news_digest: { opens: 'news', icon: 'news', tone: 'blue' },
  breaking_news: { opens: 'news', icon: 'news', tone: 'danger' },
  news_reply: { opens: 'news', icon: 'message', tone: 'blue' },
  news_comment_like: { opens: 'news', icon: 'heart', tone: 'danger' },
  // Chess
  chess_challenge: { opens: 'game', icon: 'swords', tone: 'violet' },
  chess_challenge_accepted: { opens: 'game', icon: 'swords', tone: 'violet' },
  chess_move: { opens: 'game', icon: 'swords', tone: 'violet' },
  chess_move_reminder: { opens: 'game', icon: 'clock', tone: 'warn' },
  chess_game_over: { opens: 'game', icon: 'swords', tone: 'violet' },
  tournament_announced: { opens: 'tournament', icon: 'trophy', tone: 'gold' },
  tournament_round_paired: { opens: 'tournament', icon: 'swords', tone: 'violet' },
  tournament_won: { opens: 'tournament', icon: 'trophy', tone: 'gold' },
  tournament_finished: { opens: 'tournament', icon: 'trophy', tone: 'gold' },
} as const satisfies Record<string, Kind>;

export type NotificationKind = keyof typeof NOTIFICATION_KINDS;

/** Stored notifications and pushes may be older than the table. */
export const kindOf = (type: string | undefined) =>
  type !== undefined && Object.hasOwn(NOTIFICATION_KINDS, type)
    ? NOTIFICATION_KINDS[type as NotificationKind]
    : undefined;
