import { quietly } from '@/utils/quietly';

/** The client for server functions is fetched with the first call. */
const call = async <Answer>(name: string, payload: object) =>
  (await import('@/services/backend/callFunction')).callFunction<Answer>(name, payload);

/** Counts the view of an article and notes it in the reader's history. */
export const reportOpened = (newsId: string) => call('incrementNewsView', { newsId }).catch(quietly);

export const reportFinished = (newsId: string) =>
  call('incrementNewsView', { newsId, readProgress: 1, completed: true }).catch(quietly);

/** Whether the article is kept now. */
export const toggleNewsBookmark = async (newsId: string) =>
  (await call<{ bookmarked?: boolean }>('toggleNewsBookmark', { newsId })).bookmarked ?? false;

export type SpeechRequest = { newsId: string; title: string; summary: string; analysis: string };

/** The address of a recording in which the article is read aloud. */
export const generateNewsSpeech = async (request: SpeechRequest) =>
  (await call<{ audioUrl: string }>('generateNewsSpeech', request)).audioUrl;
