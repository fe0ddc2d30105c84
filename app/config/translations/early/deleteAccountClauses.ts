/** Part of `MY_ACCOUNT`, kept apart because the remote defaults need it before the late part has come. */
export const deleteAccountClauses = {
  FIRST_INFO_CLAUSE: 'Você perde o acesso às suas sessões, conversas e registros do diário.',
  SECOND_INFO_CLAUSE: 'Seus planos, benefícios e créditos deixam de valer.',
  THIRD_INFO_CLAUSE: 'Guardamos apenas os dados que a lei exige, pelo tempo que ela determina.',
  FOURTH_INFO_CLAUSE: 'A exclusão é definitiva: não é possível recuperar a conta.',
};
