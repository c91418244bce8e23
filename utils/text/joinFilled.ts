/** What there is, in one line; missing and empty parts leave no mark behind. */
export const joinFilled = (parts: readonly unknown[], mark: string) => parts.filter(Boolean).join(mark);
