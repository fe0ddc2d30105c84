export const JOURNEY = {
  BY: 'Por',
  COMPLETED: 'Concluída',
  DURATION_SUFFIX: 'min',
  PART: '{{title}}, {{duration}}, {{percentage}}% concluído',
  VIEW_LESS: 'Ver menos',
  VIEW_MORE: 'Ver mais',
};
