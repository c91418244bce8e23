/** What the pages behind the links in letters say. */
const TURKISH = {
  expired: 'Geçersiz bağlantı',
  expiredTitle: 'Bu bağlantı artık geçerli değil',
  expiredText:
    'Bağlantının süresi dolmuş veya daha önce kullanılmış. Giriş ekranından yenisini isteyebilirsiniz.',
  confirmed: 'Adres doğrulandı',
  confirmedTitle: 'E-posta adresiniz doğrulandı',
  confirmedText: (email: string) => `${email} adresiyle artık giriş yapabilirsiniz.`,
  changed: 'Şifre değişti',
  changedTitle: 'Şifreniz değişti',
  changedText: 'Yeni şifrenizle giriş yapabilirsiniz. Açık kalan diğer oturumlarınız kapatıldı.',
  tooLong: 'Şifre çok uzun.',
  tooShort: 'Şifre en az 6 karakter olmalıdır.',
  notTheSame: 'İki şifre aynı değil.',
  newPassword: 'Yeni şifre',
  newPasswordTitle: 'Yeni şifrenizi belirleyin',
  forAccount: (email: string) => `${email} hesabı için`,
  atLeast: 'En az 6 karakter',
  repeated: 'Yeni şifre, tekrar',
  save: 'Şifreyi kaydet',
  back: 'Uygulamaya dön',
};
export type LetterTexts = typeof TURKISH;

const ENGLISH: LetterTexts = {
  expired: 'Invalid link',
  expiredTitle: 'This link is no longer valid',
  expiredText: 'It has expired or was used before. You can ask for a new one on the sign-in screen.',
  confirmed: 'Address confirmed',
  confirmedTitle: 'Your e-mail address is confirmed',
  confirmedText: (email) => `You can now sign in with ${email}.`,
  changed: 'Password changed',
  changedTitle: 'Your password has changed',
  changedText: 'You can sign in with your new password. You have been signed out everywhere else.',
  tooLong: 'The password is too long.',
  tooShort: 'The password must have at least 6 characters.',
  notTheSame: 'The two passwords are not the same.',
  newPassword: 'New password',
  newPasswordTitle: 'Set your new password',
  forAccount: (email) => `For the account ${email}`,
  atLeast: 'At least 6 characters',
  repeated: 'New password, again',
  save: 'Save password',
  back: 'Back to the app',
};

const GEORGIAN: LetterTexts = {
  expired: 'არასწორი ბმული',
  expiredTitle: 'ეს ბმული აღარ მოქმედებს',
  expiredText: 'ბმულს ვადა გაუვიდა ან უკვე გამოყენებულია. ახალი შეგიძლიათ მოითხოვოთ შესვლის გვერდზე.',
  confirmed: 'მისამართი დადასტურებულია',
  confirmedTitle: 'თქვენი ელფოსტა დადასტურებულია',
  confirmedText: (email) => `ახლა შეგიძლიათ შეხვიდეთ მისამართით ${email}.`,
  changed: 'პაროლი შეიცვალა',
  changedTitle: 'თქვენი პაროლი შეიცვალა',
  changedText: 'შეგიძლიათ შეხვიდეთ ახალი პაროლით. სხვა მოწყობილობებზე სესიები დაიხურა.',
  tooLong: 'პაროლი ძალიან გრძელია.',
  tooShort: 'პაროლი უნდა შეიცავდეს მინიმუმ 6 სიმბოლოს.',
  notTheSame: 'პაროლები არ ემთხვევა.',
  newPassword: 'ახალი პაროლი',
  newPasswordTitle: 'დააყენეთ ახალი პაროლი',
  forAccount: (email) => `ანგარიშისთვის ${email}`,
  atLeast: 'მინიმუმ 6 სიმბოლო',
  repeated: 'ახალი პაროლი ხელახლა',
  save: 'პაროლის შენახვა',
  back: 'აპლიკაციაში დაბრუნება',
};

const LANGUAGES = new Map([
  ['en', ENGLISH],
  ['ka', GEORGIAN],
]);

/** The language that the link names, else Turkish. */
export function textsFor(named: string | null) {
  const texts = LANGUAGES.get(named ?? '');
  return texts ? { language: named!, texts } : { language: 'tr', texts: TURKISH };
}
