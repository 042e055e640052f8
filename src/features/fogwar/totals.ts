/** "66%", and "0%" before the first fight. */
export const winRate = (wins: number, fights: number) => `${fights ? Math.floor((wins / fights) * 100) : 0}%`;

/** What is said to somebody whose run is over. */
export function closingLine(wins: number) {
  if (wins > 6) return '将军智冠全场，所向披靡！';
  if (wins > 3) return '将军足智多谋，还不错哟！';
  return '将军别气馁哦，再接再厉！';
}
