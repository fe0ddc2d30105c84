/** Draws one of the outcomes, each as likely as its share of the weights. */
export function probabilityRaffle(weights: Record<string, number>): string {
  const outcomes = Object.entries(weights);
  const threshold = Math.random() * outcomes.reduce((total, [, weight]) => total + weight, 0);
  let sum = 0;
  let winner = '';
  for (const [outcome, weight] of outcomes) {
    winner = outcome;
    sum += weight;
    if (sum >= threshold) break;
  }
  return winner;
}
