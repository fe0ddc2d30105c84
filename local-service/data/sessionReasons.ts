import type { TaxonomyGroup } from 'app/services/taxonomy/TaxonomyApi';

const THEMES = {
  Emoções:
    'Ansiedade, Tristeza, Raiva, Medo, Culpa, Vergonha, Solidão, Luto, Estresse, Desânimo, Frustração, Insegurança',
  Relações: 'Família, Namoro, Casamento, Separação, Amizades, Filhos, Ciúme, Limites, Comunicação, Conflitos',
  Trabalho: 'Carreira, Esgotamento, Liderança, Desemprego, Estudos, Dinheiro, Procrastinação, Assédio',
  Autoconhecimento: 'Autoestima, Autocobrança, Identidade, Propósito, Infância, Sexualidade, Decisões, Espiritualidade',
  Saúde: 'Sono, Alimentação, Imagem corporal, Dor crônica, Medicação, Álcool, Atividade física',
};

const term = (id: number, name: string): TaxonomyGroup => ({ id, taxonomyId: `session:${id}`, name });

/** What a session can have been about. */
export const SESSION_REASON_GROUPS: TaxonomyGroup[] = Object.entries(THEMES).map(([name, themes], group) => {
  const id = 5000 + 100 * group;
  return { ...term(id, name), children: themes.split(', ').map((theme, place) => term(id + place + 1, theme)) };
});
