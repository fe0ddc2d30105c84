export const VOUCHERS = [
  { id: 1, code: 'PRIMEIRA20', description: '20% de desconto na primeira sessão', percentage: 20 },
];
