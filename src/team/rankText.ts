/** A team's place among all teams, of which only the first hundred have one. */
export const rankText = ({ rank = 0 }: { rank?: number }) => (rank > 0 ? String(rank) : '100+');
