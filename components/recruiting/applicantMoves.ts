/*
 * Describes what a company can do with an application as plain CompanyMove objects; nothing is
 * written here. Each carries its `rows` and the words for success, and where needed a question, a
 * text for coming too late or one for failure. They are built by functions, so `tx` runs when a
 * move is asked for and not when the module loads.
 */
import { tx } from '@/i18n/tx';
import type { Application } from '@/services/applications/application';
import { COMPANY_MOVES, stampMoves } from '@/services/applications/companyMoves';
import { CANDIDATE_STAMPS, type StampId } from '@/utils/applications/applicationStatus';
import type { CompanyMove } from './useCompanyMove';

/** Contact details open to the company with this one. */
export const confirmInterview = ({ status }: Application): CompanyMove => ({
  rows: COMPANY_MOVES.confirmInterview,
  question:
    status === 'reschedule_requested'
      ? tx(
          'Adayın önerdiği zamanı onaylıyorsunuz. Bu işlemden sonra adayın iletişim bilgileri görünür hale gelecektir.',
        )
      : tx(
          'Adayın görüşmeyi kabul ettiğini onaylıyorsunuz. Bu işlemden sonra adayın iletişim bilgileri görünür hale gelecektir.',
        ),
  done: {
    title: tx('Başarılı ✅'),
    message: tx('Görüşme onaylandı. Adayın iletişim bilgileri artık görünür.'),
  },
  tooLate: tx('Bu adayın durumu son onay için uygun değil. Aday önce görüşme talebini kabul etmelidir.'),
});

/**
 * Has no `question`, unlike the other rejection below, although its message tells the company that
 * the application itself is rejected.
 */
export const rejectTimeProposal = (): CompanyMove => ({
  rows: COMPANY_MOVES.rejectTimeProposal,
  done: {
    title: tx('Başarılı'),
    message: tx('Adayın zaman önerisi reddedildi (Başvuru Reddedildi).'),
  },
});

export const rejectOrCancelApplicant = (): CompanyMove => ({
  rows: COMPANY_MOVES.rejectOrCancelApplicant,
  question: tx('Bu adayı reddetmek/süreci iptal etmek istediğinize emin misiniz?'),
  done: { title: tx('Başarılı'), message: tx('Aday reddedildi / süreç iptal edildi.') },
});

/** None takes the stamp away. */
export const setCandidateStamp = (stamp: StampId | null): CompanyMove => ({
  rows: stampMoves(stamp),
  done: {
    title: tx('Bilgilendirildi'),
    message: stamp
      ? tx('Adaya "{label}" olarak görünecek.', { label: tx(CANDIDATE_STAMPS[stamp].label) })
      : tx('Damga kaldırıldı.'),
  },
  // Takes no notice of what went wrong: every failure gets this one sentence.
  failureOf: () => ({ message: tx('Damga yazılamadı.') }),
});
