/** "Usta Gemici (Able Seaman)" without its English name. */
export const shortRank = (rank: string) => rank.replace(/ \(.*/, '');
