import { type LucideIcon, Mail, MapPin, Phone } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Cv } from '@/services/cv/cv';
import { initialsOf } from '@/utils/text/initials';
import { issuerLine } from '../cvTexts';
import { Each } from '../Each';

/** More would push the rest off the first page; the preview shows them all. */
const MOST_STCW = 6;

type PaperSideProps = { cv: Cv; name: string | undefined; photo: string };

export function PaperSide({ cv, name, photo }: PaperSideProps) {
  const { personalInfo, skills, stcwCertifications = [], certifications = [] } = cv;
  const contact = personalInfo?.contact;
  return (
    <>
      <div className="photo">
        {initialsOf(name)}
        {photo && <img src={photo} alt="" />}
      </div>
      <h1>{name || 'İsimsiz'}</h1>
      <Target text={cv.targetPosition || cv.cvTitle || 'Denizcilik Uzmanı'} />
      {contact && (
        <SidePart title="İletişim">
          <ul className="contact">
            <Contact icon={Mail} text={contact.email} />
            <Contact icon={Phone} text={contact.phone} />
            <Contact icon={MapPin} text={contact.location === 'N/A' ? '' : contact.location} />
          </ul>
        </SidePart>
      )}
      <Chips title="Teknik Beceriler" names={skills?.technical} />
      <Chips title="Sosyal Beceriler" names={skills?.soft} />
      <Chips title="Diller" names={skills?.languages} />
      {stcwCertifications.length > 0 && (
        <SidePart title="STCW Sertifikaları">
          <ul className="papers">
            <Each of={stcwCertifications.slice(0, MOST_STCW)}>
              {({ name: title, standard, expiry }) => (
                <li>
                  <b>{title}</b>
                  {standard && <span>{standard}</span>} {expiry && <i>Bitiş: {expiry}</i>}
                </li>
              )}
            </Each>
          </ul>
        </SidePart>
      )}
      {certifications.length > 0 && (
        <SidePart title="Diğer Sertifikalar">
          <ul className="papers">
            <Each of={certifications}>
              {(certificate) => (
                <li>
                  <b>{certificate.name}</b>
                  <span>{issuerLine(certificate)}</span>
                </li>
              )}
            </Each>
          </ul>
        </SidePart>
      )}
    </>
  );
}

/** Ranks have their English name in brackets: its capital i is another one. */
function Target({ text }: { text: string }) {
  const [turkish = ''] = text.split('(', 1);
  return (
    <p className="target">
      {turkish}
      <span lang="en">{text.slice(turkish.length)}</span>
    </p>
  );
}

const SidePart = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <h2>{title}</h2>
    {children}
  </section>
);

const Contact = ({ icon: Glyph, text }: { icon: LucideIcon; text: string | undefined }) =>
  text && (
    <li>
      <Glyph /> <span>{text}</span>
    </li>
  );

const Chips = ({ title, names = [] }: { title: string; names: readonly string[] | undefined }) =>
  names.length > 0 && (
    <SidePart title={title}>
      <ul className="chips">
        <Each of={names}>{(name) => <li>{name}</li>}</Each>
      </ul>
    </SidePart>
  );
