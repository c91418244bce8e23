/*
 * Shows the CV's jobs, schools, certificates and skills as blocks one under another. The first
 * three go through the same steps: a missing list becomes an empty one, an empty one draws no
 * block, and the others are handed to Each entry by entry. Duties are shortened for the preview: a
 * job with five shows its first three, cut by slice, which leaves the CV itself unchanged.
 */
import { Award, Briefcase, GraduationCap, Sparkles } from 'lucide-react';
import { Badge } from '@/components/ui/Badge';
import type { Cv } from '@/services/cv/cv';
import { CvBlock, Period } from './CvBlock';
import { degreeLine, issuerLine } from './cvTexts';
import { Each } from './Each';

/** The printed page has them all. */
const MOST_DUTIES = 3;

/** Work, school and skills. */
export function CvBlocks({ cv }: { cv: Cv }) {
  // The defaults stand in for undefined, not for null, and let the length checks below run without
  // further tests. skills gets no default, because its presence decides whether its block is
  // drawn.
  const { experience = [], education = [], certifications = [], skills } = cv;
  // Read with ?. because this runs before the check on skills. A group that is missing or empty
  // drops out with its title, so technical: ['Excel'] alone leaves just 'Teknik'. With as const
  // each pair stays a tuple, so title and names keep their own types.
  const groups = [
    ['Teknik', skills?.technical],
    ['Sosyal', skills?.soft],
    ['Diller', skills?.languages],
  ] as const;
  return (
    <>
      {experience.length > 0 && (
        <CvBlock icon={Briefcase} title="Deneyim">
          <ul className="space-y-4">
            <Each of={experience}>
              {({ position, company, duration, responsibilities = [] }) => (
                <Period title={position} line={company} time={duration}>
                  {responsibilities.length > 0 && (
                    <ul className="mt-1.5 list-disc space-y-1 pl-4.5 text-ink-sub text-sm marker:text-ink-muted">
                      <Each of={responsibilities.slice(0, MOST_DUTIES)}>{(duty) => <li>{duty}</li>}</Each>
                    </ul>
                  )}
                </Period>
              )}
            </Each>
          </ul>
        </CvBlock>
      )}
      {education.length > 0 && (
        <CvBlock icon={GraduationCap} title="Eğitim">
          <ul className="space-y-4">
            <Each of={education}>
              {(school) => <Period title={school.institution} line={degreeLine(school)} time={school.year} />}
            </Each>
          </ul>
        </CvBlock>
      )}
      {certifications.length > 0 && (
        <CvBlock icon={Award} title="Sertifikalar">
          <ul className="flex flex-wrap gap-2">
            <Each of={certifications}>
              {(certificate) => (
                <li className="min-w-0 rounded-xl border border-line px-3.5 py-2 text-sm">
                  <span className="wrap-break-word font-semibold">{certificate.name}</span>
                  <span className="block font-normal text-caption text-ink-sub">
                    {issuerLine(certificate)}
                  </span>
                </li>
              )}
            </Each>
          </ul>
        </CvBlock>
      )}
      {skills && (
        <CvBlock icon={Sparkles} title="Yetkinlikler">
          <dl className="grid gap-4 sm:grid-cols-3">
            {groups.map(
              ([title, names = []]) =>
                names.length > 0 && (
                  <div key={title}>
                    <dt className="mb-2 text-caption text-ink-sub">{title}</dt>
                    <dd className="flex flex-wrap gap-1.5">
                      <Each of={names}>{(name) => <Badge tag>{name}</Badge>}</Each>
                    </dd>
                  </div>
                ),
            )}
          </dl>
        </CvBlock>
      )}
    </>
  );
}
