/** So many leave a single player without a loss. */
export const recommendedRounds = (players: number) => Math.ceil(Math.log2(Math.max(2, players)));

/** What an organiser should know before a tournament starts with so many players; empty when all is well. */
export function roundWarning(players: number, roundCount: number): string {
  const most = Math.max(1, players - 1);
  if (roundCount > most)
    return `${players} katılımcıyla en fazla ${most} tur oynanabilir (sonrasında herkes herkesle oynamış olur). Turnuva ${most} tur olarak başlatılacak ve son turdan sonra şampiyon ilan edilecek.`;
  const recommended = recommendedRounds(players);
  if (roundCount < recommended)
    return `${players} katılımcı için ${roundCount} tur az: turnuva sonunda birden fazla namağlup kalır ve şampiyonu puan kırılımı (Buchholz) belirler. Net bir şampiyon için ${recommended} tur önerilir.`;
  return '';
}
