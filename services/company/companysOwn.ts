/** `companies/{uid}`: what is a company's own business. Its account is open to everybody. */
export type CompanysOwn = {
  /** Seafarers kept for later, whatever post they applied for. The latest stands last. */
  favoriteCandidates?: string[];
  /** Of the owner's devices. */
  pushTokens?: string[];
};
