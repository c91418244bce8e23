import type { ReviewRow } from '@/services/crew/import/reviewRow';

export type ReviewCardProps = {
  row: ReviewRow;
  /** Already a member of the crew, whose record is brought up to date. */
  isInRegister: boolean;
  onChange: (part: Partial<ReviewRow>) => void;
};
