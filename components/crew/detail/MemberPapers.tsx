/*
 * Lists the member's papers in groups and opens their stored files on request. Each row's date,
 * mark and file key come from documentRowInfo, which weighs the account against the company's
 * record. Pressing the eye fetches a link for that file and opens it, or reports the failure in a
 * message box.
 */
import { Eye } from 'lucide-react';
import { useState } from 'react';
import { openPaper } from '@/components/core/openPaper';
import { DocumentRow } from '@/components/crew/papers/DocumentRow';
import { IconButton } from '@/components/ui/IconButton';
import { tx } from '@/i18n/tx';
import { useIsShown } from '@/router';
import type { AccountDocument } from '@/services/account/accountDocument';
import type { CrewMember } from '@/services/crew/crewMember';
import { getSecureDocumentUrl } from '@/services/documents/getSecureDocumentUrl';
import { tellInBox } from '@/services/messageBox';
import { getDaysLeft } from '@/utils/dates/crewDates';
import type { DocumentKey } from '@/utils/documents/documentEntry';
import { CREW_DETAIL_DOCUMENTS, documentRowInfo } from './paperRows';

type MemberPapersProps = { member: CrewMember; account: AccountDocument | null };

/** A day that a text does not name has no distance. */
const daysTo = (date: string | undefined) => {
  // Turns a result that isn't finite into undefined, so that no such number reaches the row.
  const days = getDaysLeft(date);
  return Number.isFinite(days) ? days : undefined;
};

export function MemberPapers({ member, account }: MemberPapersProps) {
  // The key of the file whose link is being fetched; it marks that one button as busy.
  const [opening, setOpening] = useState<DocumentKey>();
  const isShown = useIsShown();
  const open = async (uid: string, file: DocumentKey) => {
    setOpening(file);
    try {
      const link = await getSecureDocumentUrl(uid, file);
      // The screen may have been left during the wait. Without this check a paper or a message
      // would turn up over another page.
      if (!isShown()) return;
      if (link) openPaper(link);
      else tellInBox(tx('Hata'), tx('Belge açılamadı.'));
    } catch {
      if (!isShown()) return;
      tellInBox(tx('Hata'), tx('Belgeye erişim yetkiniz yok veya belge bulunamadı.'));
    } finally {
      // Clears the mark only if it still belongs to this file. If passport is pressed and then
      // visa_usa, the end of the passport request leaves the visa's mark in place.
      setOpening((last) => (last === file ? undefined : last));
    }
  };
  const { userUid } = member;
  const groups = CREW_DETAIL_DOCUMENTS.map(({ title, papers }) => ({
    title,
    rows: papers.map((paper) => ({ paper, ...documentRowInfo(paper, member, account) })),
  }));
  // Value for rows without a button: null as soon as one row in any group has a file, undefined if
  // none has. It is worked out over all groups so that every section passes the same one.
  const noFile = groups.some(({ rows }) => rows.some(({ file }) => file)) ? null : undefined;
  return groups.map(({ title, rows }) => (
    <section key={title} className="mt-6">
      <h3 className="mb-1 font-bold text-[15px]/5">{tx(title)}</h3>
      <div className="divide-y divide-line">
        {rows.map(({ paper, date, isVerified, proof, file }) => {
          const label = tx(paper.label);
          return (
            <DocumentRow
              key={paper.label}
              label={label}
              date={date === 'Süresiz' ? tx(date) : date}
              daysLeft={daysTo(date)}
              verified={isVerified}
              proof={proof}
              action={
                file && userUid ? (
                  <IconButton
                    icon={Eye}
                    size="sm"
                    label={`${label}: ${tx('Belgeyi Aç')}`}
                    busy={opening === file}
                    onClick={() => open(userUid, file)}
                  />
                ) : (
                  noFile
                )
              }
            />
          );
        })}
      </div>
    </section>
  ));
}
