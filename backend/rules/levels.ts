/** The experience points at which each level starts: guest, bronze, silver and gold. */
export const levelStarts = [0, 0, 500, 1500] as const;

export const levelOf = (user: { guest: boolean; total_exp_points: number }) =>
  user.guest ? 0 : levelStarts.findLastIndex(start => user.total_exp_points >= start);
