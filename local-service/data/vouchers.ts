/** Each person can use a code once; the courtesy session, once with each professional who offers it. */
export const VOUCHERS = [
  { id: 1, code: 'PRIMEIRA20', description: '20% de desconto na primeira sessão', percentage: 20 },
  { id: 2, code: 'PRESENTE100', description: 'Uma sessão de presente', percentage: 100 },
  { id: 3, code: 'CORTESIA', description: 'Sessão cortesia', percentage: 100, isCourtesy: true },
];
