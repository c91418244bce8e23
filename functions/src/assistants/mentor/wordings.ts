import type { DataOf } from '../conversation/tool';
import type { Question } from '../standIn/question';
import type { applicationsStatus } from './tools/applicationsStatus';
import type { documentStatus } from './tools/documentStatus';
import type { examProgress } from './tools/examProgress';
import type { jobDetail } from './tools/jobDetail';
import type { latestNews } from './tools/latestNews';
import type { matchJobs } from './tools/matchJobs';
import type { nextRankPapers } from './tools/nextRankPapers';
import type { salaryFigures } from './tools/salaryFigures';

/** What the mentor says about the things that its tools find, where no model words them. */

export const bullets = (lines: readonly string[]) => `\n${lines.map((line) => `- ${line}`).join('\n')}\n`;
const listed = (items: readonly string[]) => new Intl.ListFormat('tr').format(items);
const dollars = (amount: number) => `${amount.toLocaleString('tr-TR')} $`;
const askNext = (...questions: string[]) =>
  `\n\nDevamında sorabilirsin: ${questions.map((question) => `“${question}”`).join(' · ')}`;

export function tellJobs(found: DataOf<typeof matchJobs>, { shipKind, oneOf }: Question): string {
  const { rank, suitsOwnRank, total, newToday, best, alreadyApplied } = found;
  if (!rank) return 'Profilinde rütben yazmıyor; onu seçersen sana uyan ilanları bulurum.';
  const [first] = best;
  if (!first) {
    const applied = alreadyApplied ? ` (${alreadyApplied} ilana zaten başvurmuşsun)` : '';
    return `${rank} için bu ölçülere uyan, başvurmadığın bir ilan yok${applied}.${askNext(`${rank} maaşı ne kadar?`)}`;
  }
  const fresh = newToday ? `, ${newToday} tanesi bugün yayımlandı` : '';
  const count = suitsOwnRank
    ? oneOf(
        `${rank} rütbenle ${total} ilana başvurabilirsin${fresh}.`,
        `Sana açık ${total} ilan var${fresh}.`,
      )
    : `${rank} için ${total} ilan var${fresh}; bu kadrolar kendi rütbene açık değil.`;
  const top = `En iyi eşleşme ${first.company}, ${first.ship}: ${first.position}, ${first.salary}, ${first.months} ay.`;
  const next = shipKind ? 'Belgelerimin süresi ne zaman doluyor?' : 'Sadece tanker ilanları';
  return `${count} ${top}${askNext(`${first.ship} ilanı bana uygun mu?`, next)}`;
}

export function tellJobReport(report: DataOf<typeof jobDetail>, { oneOf }: Question): string {
  if (!report)
    return `Sorunda geçen gemi, şirket ya da başlıkla yayında bir ilan bulamadım.${askNext('Bana uygun ilanları listele')}`;
  const { title, company, verdict, gaps, salary } = report;
  switch (verdict) {
    case 'UYGUN':
      return oneOf(
        `${company}, “${title}” (${salary}): eksiğin görünmüyor, başvurabilirsin.`,
        `“${title}” (${company}, ${salary}) için profilin tamam; başvurabilirsin.`,
      );
    case 'KISMEN UYGUN':
      return `“${title}” (${company}) sana açık. Başvurmadan önce şunu tamamla: ${gaps[0] ?? 'yüklenmemiş belgelerini ekle.'}`;
    case 'UYGUN DEĞİL':
      return `“${title}” (${company}) kadrosu rütbene açık değil; kendi rütbendeki ilanlara bakmak daha çok kazandırır.`;
  }
}

export function tellNextRank(found: DataOf<typeof nextRankPapers>, { oneOf }: Question): string {
  const { own, goal, requirements, monthsAtSea } = found;
  if (!own && !goal) return 'Profilinde rütben yazmıyor; onu eklersen eksiklerini çıkarırım.';
  if (!goal)
    return `${own} için tanıdığım bir üst basamak yok. “Kaptan olmak için ne gerek?” gibi hedefini yazarak sor.`;
  if (!requirements)
    return `${goal} için hangi belgelerin gerektiğini bilmiyorum; liman başkanlığına ya da şirketine sor.`;
  const { service, present, missing } = requirements;
  const papers = missing.length
    ? `${oneOf(`Kayıtlarında şu ${missing.length} belge görünmüyor`, `Eksik görünen ${missing.length} belge`)}:${bullets(missing)}`
    : 'Gereken belgelerin hepsi kayıtlarında var. ';
  const time = service
    ? `Deniz hizmeti: sözleşme ${service} istiyor; profilinde toplam ${monthsAtSea} ay var.`
    : 'Bu geçişte yeni bir hizmet süresi şartı yok; kararı şirket tecrübene göre verir.';
  const next = askNext(`${goal} maaşı ne kadar?`, 'Belgelerimin süresi ne zaman doluyor?');
  const step = own && own !== goal ? `${own} → ${goal}` : goal;
  return `**${step}**: ${present.length} belge tamam. ${papers}${time} Ölçü STCW sözleşmesidir; son söz liman başkanlığının.${next}`;
}

const inDays = (days: number) => {
  if (days < 0) return `${-days} gün önce doldu`;
  return days === 0 ? 'bugün doluyor' : `${days} gün kaldı`;
};

export function tellPapers(found: DataOf<typeof documentStatus>, { oneOf }: Question): string {
  const { expired, ending, good, isRegistryConnected } = found;
  if (expired.length + ending.length + good.length === 0)
    return `Tarihi bilinen bir belgen yok. ${isRegistryConnected ? 'Belgelerini yükleyince' : 'Gemi adamı cüzdanını doğrulayınca'} sürelerini buradan izleyebilirsin.`;
  const lines = (papers: typeof expired) =>
    bullets(papers.map(({ title, until, days }) => `**${title}**: ${until} (${inDays(days)})`));
  const over = expired.length
    ? `${oneOf('Dikkat', 'Önce bunlar')}: ${expired.length} belgenin süresi dolmuş.${lines(expired)}`
    : oneOf('Süresi dolmuş belgen yok.', 'Hiçbir belgenin süresi geçmemiş.');
  const soon = ending.length
    ? ` Altı ay içinde bitecekler:${lines(ending)}`
    : ' Önümüzdeki altı ayda biten belgen de yok.';
  const rest = good.length ? `Kalan ${good.length} belgen daha uzun süre geçerli.` : '';
  return `${over}${soon}${rest}${askNext('Bir üst rütbe için hangi belgelerim eksik?')}`;
}

export function tellSalaries(found: DataOf<typeof salaryFigures>, { shipKind, oneOf }: Question): string {
  if (!found) return 'Hangi rütbenin maaşını sorduğunu anlamadım; “3. Kaptan maaşı” gibi yazar mısın?';
  const { rank, posts, isLive, min, avg, max, byShip, next } = found;
  const range = `ayda ${dollars(min)} ile ${dollars(max)} arası, ortalama **${dollars(avg)}**`;
  const asked = byShip.find(({ kind }) => kind === shipKind);
  if (asked)
    return `${asked.kind} gemilerinde ${rank} ortalaması **${dollars(asked.avg)}** (${asked.posts} ilan). Bütün gemilerde ${range}.${askNext('Bana uygun ilanları listele')}`;
  const market = isLive
    ? oneOf(
        `Yayındaki ${posts} ilana göre ${rank} maaşı ${range}.`,
        `${rank} için bugün ${posts} ilan maaş yazıyor: ${range}.`,
      )
    : `${rank} için yeterince maaşlı ilan yok; alışılmış aralık ${range}.`;
  const averages = byShip.map((ships) => `${ships.kind.toLocaleLowerCase('tr')} ${dollars(ships.avg)}`);
  const ships = averages.length > 1 ? ` Gemi tipine göre: ${listed(averages)}.` : '';
  const step = next ? ` Bir üst basamak ${next.rank} ortalaması ${dollars(next.avg)}.` : '';
  return `${market}${ships}${step}${askNext('Bana uygun ilanları listele', 'Bir üst rütbe için ne eksiğim var?')}`;
}

export function tellApplications(found: DataOf<typeof applicationsStatus>, { oneOf }: Question): string {
  const { total, waitingForAnswer, states } = found;
  if (!total) return `Henüz bir ilana başvurmamışsın.${askNext('Bana uygun ilanları listele')}`;
  const lines = waitingForAnswer.map(({ job, company, state }) => `**${company}**, ${job}: ${state}`);
  const waiting = lines.length
    ? `${oneOf('Senden cevap bekleyenler', 'Sıra sende')}:${bullets(lines)}`
    : 'Şu an senden cevap bekleyen bir şirket yok. ';
  const latest = states.slice(0, 4).map(({ state, count }) => `${state.toLocaleLowerCase('tr')} (${count})`);
  return `${total} başvurun var. ${waiting}Son durumlar: ${listed(latest)}.${askNext('Bana uygun yeni ilan var mı?')}`;
}

export function tellExams({ exams, weakest, interviews }: DataOf<typeof examProgress>): string {
  if (!exams.length && !interviews.length)
    return 'Tamamladığın bir sınav ya da mülakat provası kayıtlı değil. Sınav merkezinden bir denemeyle başlayabilirsin.';
  const results = exams.map(({ exam, score }) => `${exam}: %${score}`);
  const subjects = weakest.map(({ subject, score }) => `${subject} (%${score})`);
  const bestScore = Math.max(...interviews.map(({ score }) => score));
  return [
    results.length ? `Sınavların:${bullets(results)}` : '',
    subjects.length ? `En çok çalışman gereken konular: ${listed(subjects)}. ` : '',
    interviews.length ? `${interviews.length} mülakat provası yaptın; en iyi puanın ${bestScore}.` : '',
  ].join('');
}

export function tellNews({ items }: DataOf<typeof latestNews>, { oneOf }: Question): string {
  if (!items.length) return 'Şu an yayımlanmış bir haber yok.';
  const lines = items.map(({ title, summary, day }) => `**${title}** (${day}) ${summary}`);
  return `${oneOf('Son haberler', 'Denizcilikte son gelişmeler')}:${bullets(lines)}`;
}
