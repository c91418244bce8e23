/** "1,5": games count halves. */
export const scoreText = (points: number) => points.toLocaleString('tr-TR');
