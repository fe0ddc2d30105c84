export const POSTAL_ADDRESSES = [
  ['01310-100', 'Avenida Paulista', 'Bela Vista', 'São Paulo', 'SP', '3550308'],
  ['01001-000', 'Praça da Sé', 'Sé', 'São Paulo', 'SP', '3550308'],
  ['22070-000', 'Avenida Atlântica', 'Copacabana', 'Rio de Janeiro', 'RJ', '3304557'],
  ['30130-001', 'Avenida Afonso Pena', 'Centro', 'Belo Horizonte', 'MG', '3106200'],
  // A small town has one code for all its streets.
  ['37170-000', '', '', 'Boa Esperança', 'MG', '3107109'],
].map(([cep, logradouro, bairro, localidade, uf, ibge]) => ({
  cep,
  logradouro,
  complemento: '',
  bairro,
  localidade,
  uf,
  ibge,
}));
