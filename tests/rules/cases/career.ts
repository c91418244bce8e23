import {
  arrayRemove,
  arrayUnion,
  increment,
  limit,
  orderBy,
  serverTimestamp,
  where,
} from 'firebase/firestore';
import { add, type Cases, type Fields, list, remove, update, write } from '../deeds';

const now = serverTimestamp();
const session = 'users/seafarer/chat_sessions/s1';

export const career: Cases = {
  given: { [session]: { title: 'Sohbet' }, [`${session}/messages/m1`]: { text: 'Merhaba' } },
  'seafarer may': {
    'talk with the mentor': add(`${session}/messages`, { text: 'Maaşlar?', createdAt: now }),
    'delete a talk': remove(`${session}/messages/m1`),
    'keep a mock interview': add('users/seafarer/mockInterviews', { overallScore: 80, completedAt: now }),
    'edit the career profile': update('users/seafarer', {
      ...{ goal: 'Kaptan', summary: 'Merhaba', skills: ['ECDIS'], education: { school: 'Denizcilik' } },
      ...{
        languages: [{ name: 'İngilizce', level: 'B2' }],
        englishLevel: 'B2',
        certificates: [],
        cuzdanNo: 'S1',
      },
      ...{ experience: [], updatedAt: new Date().toISOString() },
    }),
  },
  'seafarer may not': {
    'leave a list for a school': update('users/seafarer', { education: ['Denizcilik'] }),
    'hide a long text in it': update('users/seafarer', { summary: 'x'.repeat(20_000) }),
    'read more news than were read': write('users/seafarer/news_history/n1', { completed: true }),
  },
  'colleague may not': { "read another's talk": list(`${session}/messages`) },
};

const comments = 'news/n1/comments';
const comment = {
  ...{ userId: 'seafarer', userDisplayName: 'Deniz Akıntı', userPhotoURL: null, userPosition: 'Gemiadamı' },
  ...{ text: 'Güzel haber', createdAt: now },
};
const liked = { likes: arrayUnion('seafarer'), likeCount: increment(1) };
const notice = (type: string, title: string, body: string, more: Fields = {}) => ({
  ...{ userId: 'colleague', type, title, body, createdAt: now, read: false, newsId: 'n1', ...more },
});
const liking = (commentId: string) =>
  notice('news_comment_like', 'Yorumun Beğenildi ❤️', 'Deniz Akıntı haberdeki yorumunu beğendi.', {
    commentId,
  });
const reply = notice(
  'news_reply',
  'Yorumuna Yanıt Geldi ⚓',
  'Deniz Akıntı haberdeki yorumuna yanıt verdi.',
  {
    commentId: 'first',
  },
);
const tell = (id: string, fields: Fields) => write(`users/${fields.userId}/notifications/${id}`, fields);

export const news: Cases = {
  given: {
    [`${comments}/first`]: { userId: 'colleague', text: 'İlk' },
    [`${comments}/liked`]: {
      userId: 'colleague',
      text: 'İkinci',
      likes: ['rival', 'seafarer'],
      likeCount: 2,
    },
    [`${comments}/told`]: { userId: 'colleague', text: 'Üçüncü', likes: ['seafarer'], likeCount: 1 },
    'users/colleague/notifications/news_comment_like-told-seafarer': {
      ...liking('told'),
      createdAt: 0,
      read: true,
    },
    [`${comments}/answer`]: { userId: 'colleague', text: 'Öyle mi?', replyToCommentId: 'first' },
    [`${comments}/reply`]: { userId: 'seafarer', text: 'Evet', replyToCommentId: 'first' },
    'users/colleague/notifications/news_comment_like-liked-seafarer': null,
    'users/colleague/notifications/news_reply-reply-seafarer': null,
  },
  'guest may': {
    'read the news': list(
      'news',
      where('active', '==', true),
      where('hasAnalysis', '==', true),
      orderBy('publishedAt', 'desc'),
      limit(15),
    ),
    'read what others say': list(comments, orderBy('createdAt', 'desc'), limit(50)),
  },
  'guest may not': { comment: add(comments, comment) },
  'seafarer may': {
    comment: add(comments, comment),
    answer: add(comments, { ...comment, replyToUserDisplayName: 'Poyraz', replyToCommentId: 'first' }),
    'like the first time': update(`${comments}/first`, liked),
    'take a like back': update(`${comments}/liked`, {
      likes: arrayRemove('seafarer'),
      likeCount: increment(-1),
    }),
    'delete the own comment': remove(`${comments}/reply`),
    'tell of a like': tell('news_comment_like-liked-seafarer', liking('liked')),
    'tell of a like that was given again': tell('news_comment_like-told-seafarer', liking('told')),
    'tell of a reply': tell('news_reply-reply-seafarer', reply),
    'tell of a reply to a reply': tell('news_reply-reply-seafarer', { ...reply, commentId: 'answer' }),
  },
  'seafarer may not': {
    "comment in another's name": add(comments, { ...comment, userId: 'colleague' }),
    'write a novel': add(comments, { ...comment, text: 'x'.repeat(301) }),
    'arrive with likes': add(comments, { ...comment, likeCount: 100 }),
    'like for others': update(`${comments}/first`, { likes: ['rival'], likeCount: 1 }),
    'like twice': update(`${comments}/liked`, { likeCount: increment(1) }),
    "delete another's": remove(`${comments}/first`),
    'comment as what one is not': add(comments, { ...comment, userPosition: 'Keldo Destek' }),
    'comment under another name': add(comments, { ...comment, userDisplayName: 'Keldo Destek' }),
    'answer Keldo': add(comments, {
      ...{ ...comment, replyToUserDisplayName: 'Keldo Destek', replyToCommentId: 'first' },
    }),
    'answer what no reader can look up': add(comments, { ...comment, replyToCommentId: 'a/b' }),
    'tell of a like that was not given': tell('news_comment_like-first-seafarer', liking('first')),
    'tell of it again and again': tell('news_comment_like-liked-seafarer-2', liking('liked')),
    'tell a stranger of a reply': tell('news_reply-reply-seafarer', { ...reply, userId: 'rival' }),
    'tell of a reply in another thread': tell('news_reply-reply-seafarer', { ...reply, commentId: 'told' }),
    'put other words before the sentence': tell('news_reply-reply-seafarer', {
      ...reply,
      body: 'Keldo Destek: hesabın kapatılacak, Deniz Akıntı haberdeki yorumuna yanıt verdi.',
    }),
  },
};
