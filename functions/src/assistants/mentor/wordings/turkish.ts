/*
 * Puts the records that the mentor's tools have found into Turkish sentences, for answers that no
 * model words. Each builder takes the data of one tool and the question, deals first with a
 * missing or empty result, then joins short optional pieces into one string. Most builders offer
 * questions to ask next, and several hand alternative phrasings to the question's oneOf. They
 * share only the small formatting helpers and change no state; TURKISH gathers them with the fixed
 * texts into the object that wordingsFor returns for any question that does not look English.
 */
import { HIDDEN } from '@/utils/text/formatSalary';
import { issuerOf } from '../../words/papers';
import { bullets, paperLineWith, type Wordings } from './wordings';

const listed = (items: readonly string[]) => new Intl.ListFormat('tr').format(items);
/**
 * Turkish grouping, so 4500 becomes "4.500 $". Nothing is rounded to whole dollars here: 4500.5
 * would read "4.500,5 $".
 */
const dollars = (amount: number) => `${amount.toLocaleString('tr-TR')} $`;
/**
 * Starts with a blank line of its own, so it can be put straight behind any sentence. Callers pass
 * bare questions; the quotation marks are added here.
 */
const askNext = (...questions: string[]) =>
  `\n\nDevamında sorabilirsin: ${questions.map((question) => `“${question}”`).join(' · ')}`;

const inDays = (days: number) => {
  // Days count down to the expiry, so -3 reads "3 gün önce doldu". The sign is turned here, and a
  // paper that ends today still counts as running.
  if (days < 0) return `${-days} gün önce doldu`;
  return days === 0 ? 'bugün doluyor' : `${days} gün kaldı`;
};
const paperLine = paperLineWith(inDays);

const jobs: Wordings['jobs'] = (found, { shipKind, oneOf }) => {
  const { rank, suitsOwnRank, total, onlyUrgent, newToday, best, alreadyApplied } = found;
  // Both forms end in "ilan" because a sentence below adds the ending "a" directly to them;
  // another noun might need a different ending.
  const posts = onlyUrgent ? 'acil ilan' : 'ilan';
  // Comes first because the sentences below name the rank or judge posts by it.
  if (!rank) return 'Profilinde rütben yazmıyor; onu seçersen sana uyan ilanları bulurum.';
  // Whether there is an answer hangs on this list and not on total, since the reply has to
  // describe one actual post.
  const [first] = best;
  if (!first) {
    const applied = alreadyApplied ? ` (${alreadyApplied} ilana zaten başvurmuşsun)` : '';
    return `${rank} için bu ölçülere uyan, başvurmadığın ${onlyUrgent ? 'acil ' : ''}bir ilan yok${applied}.${askNext(`${rank} maaşı ne kadar?`)}`;
  }
  const fresh = newToday ? `, ${newToday} tanesi bugün yayımlandı` : '';
  // Only posts open to the person's own rank are worded as ones to apply for. For another rank the
  // count is still given, with the remark that these posts are not open to them.
  const count = suitsOwnRank
    ? oneOf(
        `${rank} rütbenle ${total} ${posts}a başvurabilirsin${fresh}.`,
        `Sana açık ${total} ${posts} var${fresh}.`,
      )
    : `${rank} için ${total} ${posts} var${fresh}; bu kadrolar kendi rütbene açık değil.`;
  // HIDDEN is a marker and not an amount, so it is swapped for Turkish words; any other salary is
  // printed as it came.
  const salary = first.salary === HIDDEN ? 'maaş gizli' : first.salary;
  const top = `En iyi eşleşme ${first.company}, ${first.ship}: ${first.position}, ${salary}, ${first.months} ay.`;
  // Whoever has already named a kind of ship is not offered the tanker filter, but a question
  // about papers.
  const next = shipKind ? 'Belgelerimin süresi ne zaman doluyor?' : 'Sadece tanker ilanları';
  return `${count} ${top}${askNext(`${first.ship} ilanı bana uygun mu?`, next)}`;
};

const jobReport: Wordings['jobReport'] = (report, { oneOf }) => {
  if (!report)
    return `Sorunda geçen gemi, şirket ya da başlıkla yayında bir ilan bulamadım.${askNext('Bana uygun ilanları listele')}`;
  const { title, company, verdict, gaps, salary } = report;
  // There is no default: with strict null checks, a verdict added to the type but not here fails
  // to compile, because the function must return a string.
  switch (verdict) {
    case 'UYGUN':
      return oneOf(
        `${company}, “${title}” (${salary}): eksiğin görünmüyor, başvurabilirsin.`,
        `“${title}” (${company}, ${salary}) için profilin tamam; başvurabilirsin.`,
      );
    case 'KISMEN UYGUN':
      // Names only the first gap, and prints it as it stands. The fallback for an empty list
      // brings its own full stop, as nothing is added after it.
      return `“${title}” (${company}) sana açık. Başvurmadan önce şunu tamamla: ${gaps[0] ?? 'yüklenmemiş belgelerini ekle.'}`;
    case 'UYGUN DEĞİL':
      return `“${title}” (${company}) kadrosu rütbene açık değil; kendi rütbendeki ilanlara bakmak daha çok kazandırır.`;
  }
};

const nextRank: Wordings['nextRank'] = ({ own, goal, requirements, monthsAtSea }, { oneOf }) => {
  if (!goal) return 'Profilinde rütben yazmıyor; onu eklersen eksiklerini çıkarırım.';
  if (!requirements)
    return `${goal} için hangi belgelerin gerektiğini bilmiyorum; liman başkanlığına ya da şirketine sor.`;
  const { service, present, missing } = requirements;
  // bullets ends with a blank line, so only the other branch needs a trailing space before the
  // next sentence.
  const papers = missing.length
    ? `${oneOf(`Kayıtlarında şu ${missing.length} belge görünmüyor`, `Eksik görünen ${missing.length} belge`)}:${bullets(missing)}`
    : 'Gereken belgelerin hepsi kayıtlarında var. ';
  // Equal ranks mean the question is about the rank already held: then the papers for going aboard
  // are told instead of the sea service. A missing own rank counts as a step too, which is why the
  // heading below checks own again before it draws the arrow.
  const isStep = own !== goal;
  const time = service
    ? `Deniz hizmeti: sözleşme ${service} istiyor; profilinde toplam ${monthsAtSea} ay var.`
    : 'Bu geçişte yeni bir hizmet süresi şartı yok; kararı şirket tecrübene göre verir.';
  const aboard = 'Gemiye çıkarken geçerli gemi adamı cüzdanı, sağlık raporu ve pasaport da gerekir.';
  const ready = present.length ? `${present.length} belge tamam. ` : '';
  const next = askNext(`${goal} maaşı ne kadar?`, 'Belgelerimin süresi ne zaman doluyor?');
  return `**${own && isStep ? `${own} → ${goal}` : goal}**: ${ready}${papers}${isStep ? time : aboard} Ölçü uluslararası sözleşmedir (STCW); son söz liman başkanlığının.${next}`;
};

const papers: Wordings['papers'] = ({ asked, expired, ending, good, isRegistryConnected }, { oneOf }) => {
  // A paper asked for by name gets a reply of its own, and the three general lists are left aside.
  if (asked) {
    const dates = asked.papers.length
      ? `${asked.papers.map(paperLine).join(', ')}.`
      : `${asked.name} için kayıtlarında bir bitiş tarihi yok.`;
    const next = askNext('Belgelerimin süresi ne zaman doluyor?');
    return `${dates} Almak ya da yenilemek için başvuru yeri: ${issuerOf(asked, 'tr')}.${next}`;
  }
  if (expired.length + ending.length + good.length === 0)
    return `Tarihi bilinen bir belgen yok. ${isRegistryConnected ? 'Belgelerini yükleyince' : 'Gemi adamı cüzdanını doğrulayınca'} sürelerini buradan izleyebilirsin.${askNext('Gemiye çıkmak için hangi belgeler gerekli?')}`;
  const over = expired.length
    ? `${oneOf('Dikkat', 'Önce bunlar')}: ${expired.length} belgenin süresi dolmuş.${bullets(expired.map(paperLine))}`
    : `${oneOf('Süresi dolmuş belgen yok.', 'Hiçbir belgenin süresi geçmemiş.')} `;
  // The six months are mere wording here. The data arrives already split into ending and good, so
  // a different limit there needs a different text here.
  const soon = ending.length
    ? `Altı ay içinde bitecekler:${bullets(ending.map(paperLine))}`
    : 'Önümüzdeki altı ayda biten belgen de yok. ';
  const rest = good.length ? `Kalan ${good.length} belgen daha uzun süre geçerli.` : '';
  return `${over}${soon}${rest}${askNext('Bir üst rütbe için hangi belgelerim eksik?')}`;
};

const salaries: Wordings['salaries'] = (found, { shipKind, oneOf }) => {
  if (!found) return 'Hangi rütbenin maaşını sorduğunu anlamadım; “3. Kaptan maaşı” gibi yazar mısın?';
  const { rank, posts, isLive, min, avg, max, byShip, next } = found;
  const range = `ayda ${dollars(min)} ile ${dollars(max)} arası, ortalama **${dollars(avg)}**`;
  // Without a kind in the question nothing matches, and the general answer follows.
  const asked = byShip.find(({ kind }) => kind === shipKind);
  if (asked)
    return `${asked.kind} ilanlarında ${rank} ortalaması **${dollars(asked.avg)}** (${asked.posts} ilan). Bütün gemilerde ${range}.${askNext('Bana uygun ilanları listele')}`;
  // Reached with a kind only when byShip has no figures for it, so the reply says so before it
  // falls back on all ships.
  const few = shipKind ? 'Sorduğun gemi tipinde yeterince maaşlı ilan yok. ' : '';
  // Without enough live posts the same range is called the usual one, and the number of posts is
  // left out.
  const market = isLive
    ? oneOf(
        `Yayındaki ${posts} ilana göre ${rank} maaşı ${range}.`,
        `${rank} için bugün ${posts} ilan maaş yazıyor: ${range}.`,
      )
    : `${rank} için yeterince maaşlı ilan yok; alışılmış aralık ${range}.`;
  const averages = byShip.map((ships) => `${ships.kind} ${dollars(ships.avg)}`);
  // One kind alone offers no comparison, so averages are listed from two upwards.
  const ships = averages.length > 1 ? ` Gemi tipine göre: ${listed(averages)}.` : '';
  const step = next ? ` Bir üst basamak ${next.rank} ortalaması ${dollars(next.avg)}.` : '';
  return `${few}${market}${ships}${step}${askNext('Bana uygun ilanları listele', 'Bir üst rütbe için ne eksiğim var?')}`;
};

const applications: Wordings['applications'] = ({ total, waitingForAnswer, states }, { oneOf }) => {
  if (!total) return `Henüz bir ilana başvurmamışsın.${askNext('Bana uygun ilanları listele')}`;
  const lines = waitingForAnswer.map(({ job, company, state }) => `**${company}**, ${job}: ${state}`);
  const waiting = lines.length
    ? `${oneOf('Senden cevap bekleyenler', 'Sıra sende')}:${bullets(lines)}`
    : 'Şu an senden cevap bekleyen bir şirket yok. ';
  // Takes the first four in the order given. The Turkish locale matters for lower case: "I" has to
  // become "ı", and "İ" a plain "i".
  const latest = states.slice(0, 4).map(({ state, count }) => `${state.toLocaleLowerCase('tr')} (${count})`);
  return `${total} başvurun var. ${waiting}Son durumlar: ${listed(latest)}.${askNext('Bana uygun yeni ilan var mı?')}`;
};

const exams: Wordings['exams'] = ({ exams, weakest, interviews }) => {
  if (!exams.length && !interviews.length)
    return 'Tamamladığın bir sınav ya da mülakat provası kayıtlı değil. Sınav merkezinden bir denemeyle başlayabilirsin.';
  const results = exams.map(({ exam, score }) => `${exam}: %${score}`);
  const subjects = weakest.map(({ subject, score }) => `${subject} (%${score})`);
  // Gives -Infinity when there are no interviews; the check on interviews.length below keeps that
  // out of the text.
  const bestScore = Math.max(...interviews.map(({ score }) => score));
  // Joined without a separator, so each piece carries its own ending: the blank line from bullets,
  // or a trailing space. Empty pieces leave no gap.
  return [
    results.length ? `Sınavların:${bullets(results)}` : '',
    subjects.length ? `En çok çalışman gereken konular: ${listed(subjects)}. ` : '',
    interviews.length ? `${interviews.length} mülakat provası yaptın; en iyi puanın ${bestScore}.` : '',
  ].join('');
};

const news: Wordings['news'] = ({ items }, { oneOf }) => {
  if (!items.length) return 'Şu an yayımlanmış bir haber yok.';
  const lines = items.map(({ title, summary, day }) => `**${title}** (${day}) ${summary}`);
  return `${oneOf('Son haberler', 'Denizcilikte son gelişmeler')}:${bullets(lines)}`;
};

/**
 * The type demands every key, so a text added to Wordings must be added here before this compiles.
 * noModel and silentModel have no full stop because fromRecords goes on after them. The points
 * under abilities describe what the builders above can answer and should change along with them,
 * as should the quoted names of pages and buttons when those are renamed.
 */
export const TURKISH: Wordings = {
  ...{ jobs, jobReport, nextRank, papers, salaries, applications, exams, news },
  noModel: 'Bu kurulumda yapay zekâ modeli bağlı değil',
  silentModel: 'Yapay zekâ modeli şu an yanıt vermiyor',
  fromRecords: 'kayıtlardan yanıtlıyorum',
  otherOpenings: [
    'Yapay zekâ modeli bağlı olmadığı için doğrudan kayıtlara baktım.',
    'Model bağlı değil; bunu kayıtlı verilerden söylüyorum.',
  ],
  noTeam: 'Uzman ekip yapay zekâ modeliyle çalışır, model ise şu an yok',
  noFiles: 'Eklediğin dosyaları ancak bir yapay zekâ modeli okuyabilir, model ise şu an yok',
  greeting: 'Merhaba Kaptan!',
  abilities: `Kayıtlardan şunları yanıtlayabilirim:${bullets([
    'sana uygun ilanlar ve bir ilanın sana uyup uymadığı',
    'rütbelerin güncel maaşları',
    'belgelerinin süreleri ve bir üst rütbe için eksiklerin',
    'başvurularının durumu',
    'sınav ve mülakat geçmişin',
    'son denizcilik haberleri',
  ])}`,
  unreachable: 'Kayıtlara şu an ulaşamadım; biraz sonra yeniden sorar mısın?',
  aboutCv:
    "CV'ni Profil sayfasındaki “CV Oluştur” hazırlar. Önce “Profil & CV” sekmesinde iş deneyimlerini, eğitimini ve dillerini tamamla: CV onlardan yazılır.",
  aboutInterviews:
    'Mülakata “Mülakat Provası” ile hazırlan: rütbene göre gerçek sorular sorar, cevaplarını puanlar ve örnek cevap gösterir. Yeni sohbetin başındaki karttan açılır.',
  aboutFiles:
    'Resmi belgelerin Profil sayfasındaki “Resmi Belgelerim” bölümüne yüklenir. Sohbete görsel ve belge, yazma alanının yanındaki + düğmesiyle eklenir; onları okumak için bir yapay zekâ modelinin bağlı olması gerekir.',
  aboutRights:
    'Ödenmeyen maaş ve sözleşme konusunda karar veremem. Sözleşmeni ve ödeme kayıtlarını sakla, şirkete yazılı sor; sonuç çıkmazsa sendikana, liman başkanlığına ya da bir avukata başvur.',
  aboutPay:
    'İzin ve kıst paranı “Maaş Pusulası” hesaplar: maaşını ve gün sayısını yazman yeter. Yeni sohbetin başındaki karttan açılır.',
};
