import type { Cv } from '@/services/cv/cv';
import { SITE } from '../cvTexts';
import { PaperMain } from './PaperMain';
import { PaperSide } from './PaperSide';

export type CvPaperProps = {
  cv: Cv;
  /** Of the account, where the CV names nobody. */
  accountName: string | undefined;
  photo: string;
  /** "31.12.2026" */
  today: string;
};

/**
 * The CV as it is printed: A4, in as many pages as it takes. A table, because its empty head and foot give every page
 * its margins; the coloured band repeats by being fixed.
 */
export const CvPaper = ({ cv, accountName, photo, today }: CvPaperProps) => (
  <>
    <div className="band">
      <p>⚓ {SITE}</p>
    </div>
    <table>
      <thead>
        <tr>
          <td colSpan={2} className="top" />
        </tr>
      </thead>
      <tfoot>
        <tr>
          <td colSpan={2} className="foot" />
        </tr>
      </tfoot>
      <tbody>
        <tr>
          <td className="side">
            <PaperSide cv={cv} name={cv.personalInfo?.name || accountName} photo={photo} />
          </td>
          <td className="main">
            <PaperMain cv={cv} />
            <footer>Düzenleme tarihi: {today}</footer>
          </td>
        </tr>
      </tbody>
    </table>
  </>
);
