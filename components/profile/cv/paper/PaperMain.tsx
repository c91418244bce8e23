import {
  Award,
  BookOpenCheck,
  Briefcase,
  FileCheck,
  GraduationCap,
  HeartPulse,
  IdCard,
  type LucideIcon,
  ScrollText,
  Ship,
  Stamp,
  UserRound,
} from 'lucide-react';
import type { ReactNode } from 'react';
import type { Cv } from '@/services/cv/cv';
import { joinFilled } from '@/utils/text/joinFilled';
import { degreeLine, engineLine, paperOf, shipLine, visaOf } from '../cvTexts';
import { Each } from '../Each';

const NOTHING = '—';

/** Every section stands only when it has something to say. */
export function PaperMain({ cv }: { cv: Cv }) {
  const { personalInfo, approvedTrainingCertificates = [], competencyDocuments = [] } = cv;
  const { seaService = [], experience = [], education = [] } = cv;
  const papers = papersIn(cv);
  return (
    <>
      {personalInfo?.summary && (
        <Part icon={UserRound} title="Hakkımda">
          <p className="summary">{personalInfo.summary}</p>
        </Part>
      )}
      {papers.length > 0 && (
        <Part icon={ScrollText} title="Belgeler & Vize">
          <Columns titles={['Belge', 'Numara', 'Verilme', 'Geçerlilik / Bitiş']}>{papers}</Columns>
        </Part>
      )}
      {approvedTrainingCertificates.length > 0 && (
        <Part
          icon={BookOpenCheck}
          title="Onaylı Eğitim Belgeleri"
          count={approvedTrainingCertificates.length}
        >
          <Columns titles={['Belge Adı', 'STCW', 'No', 'Verilme', 'Bitiş']}>
            <Each of={approvedTrainingCertificates}>
              {(each) => (
                <tr>
                  <td>
                    {each.name || NOTHING}
                    {each.internationalName && <i lang="en">{each.internationalName}</i>}
                  </td>
                  <Cells texts={[each.stcwRule, each.number, each.dateOfIssue, each.dateOfExpiry]} />
                </tr>
              )}
            </Each>
          </Columns>
        </Part>
      )}
      {competencyDocuments.length > 0 && (
        <Part icon={Award} title="STCW Yetkinlik Belgeleri" count={competencyDocuments.length}>
          <Columns titles={['STCW Kuralı', 'Yeterlik No', 'Görev / Düzey', 'Verilme', 'Bitiş']}>
            <Each of={competencyDocuments}>
              {(each) => (
                <tr>
                  <Cells texts={[each.stcwRule, each.accessNo]} />
                  <td>
                    {each.function || (each.level ? '' : NOTHING)} {each.level && <em>{each.level}</em>}
                  </td>
                  <Cells texts={[each.dateOfCompetency, each.validity]} />
                </tr>
              )}
            </Each>
          </Columns>
        </Part>
      )}
      {seaService.length > 0 && (
        <Part icon={Ship} title="Deniz Hizmeti">
          <Each of={seaService}>
            {(each) => (
              <Period
                title={each.vesselName || each.company || NOTHING}
                line={joinFilled([shipLine(each), engineLine(each)], ' · ')}
                time={each.period}
              />
            )}
          </Each>
        </Part>
      )}
      {experience.length > 0 && (
        <Part icon={Briefcase} title="Deneyim">
          <Each of={experience}>
            {({ position, company, duration, responsibilities = [] }) => (
              <Period title={position} line={company} time={duration}>
                {responsibilities.length > 0 && (
                  <ul>
                    <Each of={responsibilities}>{(duty) => <li>{duty}</li>}</Each>
                  </ul>
                )}
              </Period>
            )}
          </Each>
        </Part>
      )}
      {education.length > 0 && (
        <Part icon={GraduationCap} title="Eğitim">
          <Each of={education}>
            {(school) => <Period title={school.institution} line={degreeLine(school)} time={school.year} />}
          </Each>
        </Part>
      )}
    </>
  );
}

/** Rows of the documents table. */
function papersIn({ documents = {} }: Cv): ReactNode[] {
  const { seamansBook, passport, stcwCertValidity, healthReport, usVisa, schengenVisa } = documents;
  const book = seamansBook && paperOf(seamansBook);
  const pass = passport && paperOf(passport);
  const validity = (icon: LucideIcon, title: string, until: string | undefined) =>
    until && (
      <Paper key={title} icon={icon} title={title}>
        <td colSpan={2}>{NOTHING}</td>
        <td>{until}</td>
      </Paper>
    );
  const visa = (title: string, told: string | undefined) =>
    told && (
      <Paper key={title} icon={Stamp} title={title}>
        <td colSpan={3}>{told}</td>
      </Paper>
    );
  return [
    book && (
      <Paper key="book" icon={IdCard} title="Gemiadamı Cüzdanı">
        <Cells texts={[book.number, book.dateOfIssue, book.dateOfExpiry || book.status]} />
      </Paper>
    ),
    pass && (
      <Paper key="passport" icon={BookOpenCheck} title="Pasaport">
        <Cells texts={[pass.number, NOTHING, pass.dateOfExpiry || pass.status]} />
      </Paper>
    ),
    validity(FileCheck, 'STCW Genel Sertifika', stcwCertValidity),
    validity(HeartPulse, 'Sağlık Raporu', healthReport),
    visa('ABD Vizesi (C1/D)', visaOf(usVisa)),
    visa('Schengen Vizesi', visaOf(schengenVisa)),
  ].filter(Boolean);
}

type PartProps = { icon: LucideIcon; title: string; count?: number; children: ReactNode };

const Part = ({ icon: Glyph, title, count, children }: PartProps) => (
  <section>
    <h2>
      <Glyph /> {title} {count && <span>{count}</span>}
    </h2>
    {children}
  </section>
);

const Columns = ({ titles, children }: { titles: readonly string[]; children: ReactNode }) => (
  <table className="columns">
    <thead>
      <tr>
        {titles.map((title) => (
          <th key={title}>{title}</th>
        ))}
      </tr>
    </thead>
    <tbody>{children}</tbody>
  </table>
);

const Cells = ({ texts }: { texts: readonly (string | undefined)[] }) => (
  <Each of={texts}>
    {(text = '') => <td className={text.length < 20 ? 'code' : ''}>{text || NOTHING}</td>}
  </Each>
);

const Paper = ({ icon: Glyph, title, children }: Omit<PartProps, 'count'>) => (
  <tr>
    <td>
      <Glyph /> {title}
    </td>
    {children}
  </tr>
);

type PeriodProps = {
  title: string | undefined;
  line: string | undefined;
  time: string | undefined;
  children?: ReactNode;
};

const Period = ({ title, line, time, children }: PeriodProps) => (
  <div className="period">
    {time && <time>{time}</time>}
    <b>{title}</b>
    <p>{line}</p>
    {children}
  </div>
);
