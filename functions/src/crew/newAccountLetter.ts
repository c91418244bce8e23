import type { Language } from '../shared/language';

type NewAccount = { name: string; email: string; password: string; language: Language };
type Words = (
  account: NewAccount,
  companyName: string,
  link: string,
) => {
  subject: string;
  text: string;
};

const WORDS: Record<Language, Words> = {
  tr: ({ name, email, password }, companyName, link) => ({
    subject: `${companyName} sizin için bir Keldo hesabı açtı`,
    text: `Merhaba ${name},

${companyName} sizi personel listesine ekledi ve sizin için bir Keldo hesabı açtı. Belgelerinizi ve sürecinizi bu hesapla takip edebilirsiniz.

E-posta: ${email}
Geçici şifre: ${password}

Geçici şifre yalnızca başlangıç içindir. Kendi şifrenizi şimdi belirleyin:

${link}

Geçici şifreyle giriş yaparsanız, önce e-posta adresinizi doğrulamanız için size bir bağlantı daha göndeririz.

Bu şirketi tanımıyorsanız bu e-postayı dikkate almayın.

Keldo`,
  }),
  en: ({ name, email, password }, companyName, link) => ({
    subject: `${companyName} has opened a Keldo account for you`,
    text: `Hello ${name},

${companyName} has added you to its crew and opened a Keldo account for you. There you can follow your papers and your applications.

E-mail: ${email}
Temporary password: ${password}

The temporary password is only for the beginning. Please set your own now:

${link}

If you sign in with the temporary password, we first send you one more link to confirm your e-mail address.

If you do not know this company, please ignore this e-mail.

Keldo`,
  }),
  ka: ({ name, email, password }, companyName, link) => ({
    subject: `${companyName}: თქვენთვის გაიხსნა Keldo-ს ანგარიში`,
    text: `გამარჯობა, ${name}!

კომპანიამ „${companyName}“ დაგამატათ ეკიპაჟის სიაში და გაგიხსნათ Keldo-ს ანგარიში. მისი საშუალებით შეგიძლიათ თვალი ადევნოთ თქვენს დოკუმენტებსა და განაცხადებს.

ელფოსტა: ${email}
დროებითი პაროლი: ${password}

დროებითი პაროლი მხოლოდ დასაწყისისთვისაა. დააყენეთ საკუთარი პაროლი ახლავე:

${link}

თუ დროებითი პაროლით შეხვალთ, ჯერ გამოგიგზავნით კიდევ ერთ ბმულს ელფოსტის დასადასტურებლად.

თუ ამ კომპანიას არ იცნობთ, უბრალოდ არ მიაქციოთ ყურადღება ამ წერილს.

Keldo`,
  }),
};

/** What a seafarer reads whom a company has given an account, in the language in which the company works. */
export const newAccountLetter: Words = (account, ...about) => WORDS[account.language](account, ...about);
