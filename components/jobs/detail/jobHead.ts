import type { HeadTags } from '@/router/head';
import { ilanPaylasimLinki } from '@/services/jobs/ilanPaylasimMetni';
import type { JobPost } from '@/services/jobs/jobPost';
import { addresses } from '@/services/settings';
import { readTime } from '@/utils/dates/readTime';
import { companyNameOf } from '@/utils/jobs/postFacts';
import { breadcrumbList, VOCABULARY } from '@/utils/structuredData';
import { asName } from '@/utils/text/asName';
import { iso4217 } from '@/utils/text/formatSalary';
import { firstFigure } from '@/utils/text/readAmount';

const CONTEXT = `${VOCABULARY}/`;
const SITE_ICON = `${addresses.publicSite}/assets/images/icon.png`;

const nameOf = ({ title, position }: JobPost) => asName(title) || asName(position);

function descriptionOf(job: JobPost) {
  const text =
    job.description?.replace(/<[^>]*>/g, '') ||
    `Keldo'da ${companyNameOf(job)} firmasının ${nameOf(job)} ilanına hemen başvur.`;
  return text.length > 155 ? `${text.slice(0, 155)}...` : text;
}

function inOneMonth(now: Date) {
  const then = new Date(now);
  then.setMonth(then.getMonth() + 1);
  return then.toISOString();
}

const jobPosting = (job: JobPost, now: Date) => ({
  '@context': CONTEXT,
  '@type': 'JobPosting',
  title: nameOf(job),
  description: job.description || 'Keldo platformunda yeni ilan yayında.',
  identifier: { '@type': 'PropertyValue', name: companyNameOf(job) || 'Keldo', value: job.id },
  datePosted: new Date(readTime(job.createdAt) ?? now).toISOString(),
  validThrough: inOneMonth(now),
  employmentType: job.duration ? 'CONTRACTOR' : 'FULL_TIME',
  hiringOrganization: {
    '@type': 'Organization',
    name: companyNameOf(job) || undefined,
    sameAs: addresses.publicSite,
    logo: job.logo || SITE_ICON,
  },
  jobLocation: {
    '@type': 'Place',
    address: {
      '@type': 'PostalAddress',
      addressLocality: job.route || job.location || 'Global Denizaşırı',
      addressCountry: 'TR',
    },
  },
  ...(job.salary && {
    baseSalary: {
      '@type': 'MonetaryAmount',
      currency: iso4217(job.currency, job.salary),
      value: { '@type': 'QuantitativeValue', value: firstFigure(job.salary) || null, unitText: 'MONTH' },
    },
  }),
});

const breadcrumbs = (job: JobPost) => ({
  ...breadcrumbList(
    { name: 'Keldo', item: `${addresses.publicSite}/` },
    { name: 'İş İlanları', item: `${addresses.webApp}/jobs` },
    { name: nameOf(job), item: ilanPaylasimLinki(job.id) },
  ),
  '@context': CONTEXT,
});

/** What search engines and link previews learn of a post. */
export function jobHead(job: JobPost, photo: string | undefined, now = new Date()): HeadTags {
  const title = `${nameOf(job)} - ${companyNameOf(job)} | Keldo`.slice(0, 60);
  const description = descriptionOf(job);
  const address = ilanPaylasimLinki(job.id);
  return {
    title,
    meta: {
      description,
      'og:title': title,
      'og:description': description,
      'og:image': photo || SITE_ICON,
      'og:url': address,
      'og:type': 'article',
    },
    canonical: address,
    jsonLd: [[jobPosting(job, now), breadcrumbs(job)]], // one block that is a list
  };
}
