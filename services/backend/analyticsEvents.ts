/*
 * Gives each reported action its own function, which fixes the event's name and the keys of its
 * parameters and hands both to `logEvent`. Callers have nothing to await: `void` drops the
 * promise, and `logEvent` catches the library's failures itself. Until analytics runs, events join
 * its limited queue, while user properties are dropped.
 */
import { logEvent, setUserProperties } from './analytics';

/**
 * Here and below, shorthand makes the parameter names the keys that are sent, so renaming a
 * parameter changes the reported data.
 */
export const trackSignUp = (method: string) => void logEvent('sign_up', { method });
export const trackLogin = (method: string) => void logEvent('login', { method });
export const trackScreenView = (screen_name: string) => void logEvent('screen_view', { screen_name });
export const trackSearch = (search_term: string, results_count: number) =>
  void logEvent('search', { search_term, results_count });
export const trackProfileCompletion = (percent: number) => void logEvent('profile_completion', { percent });
export const trackCertificateUpload = (cert_type: string) =>
  void logEvent('certificate_upload', { cert_type });
/**
 * Takes effect only while analytics is running, since nothing keeps the properties for later.
 * Without a position, or with an empty one, `user_role` is sent alone.
 */
export const setUserRole = (user_role: string, position?: string) =>
  void setUserProperties({ user_role, ...(position && { position }) });

export const trackJobView = (job_id: string, job_title: string, company: string) =>
  void logEvent('job_view', { job_id, job_title, company });
export const trackJobApply = (job_id: string, job_title: string, company: string) =>
  void logEvent('job_apply', { job_id, job_title, company });
export const trackJobSave = (job_id: string, job_title: string) =>
  void logEvent('job_save', { job_id, job_title });
export const trackJobShare = (job_id: string, channel: string) =>
  void logEvent('job_share', { job_id, channel });

/**
 * A caller that names no content type reports "news".
 */
export const trackNewsView = (news_id: string, category: string, content_type = 'news') =>
  void logEvent('news_view', { news_id, category, content_type });
export const trackNewsCompleted = (news_id: string, read_time_sec: number) =>
  void logEvent('news_completed', { news_id, read_time_sec });
export const trackNewsBookmark = (news_id: string, category: string) =>
  void logEvent('news_bookmark', { news_id, category });
export const trackNewsShare = (news_id: string, channel: string) =>
  void logEvent('news_share', { news_id, channel });
export const trackNewsCommentCreate = (news_id: string) => void logEvent('news_comment_create', { news_id });
export const trackNewsTTSStart = (news_id: string) => void logEvent('news_tts_start', { news_id });
/**
 * The feed type is fixed, so only the count differs from call to call.
 */
export const trackPersonalizedFeedOpen = (item_count: number) =>
  void logEvent('news_feed_open', { item_count, feed_type: 'personalized' });
export const trackNewsSearch = (search_term: string, results_count: number) =>
  void logEvent('news_search', { search_term, results_count });
