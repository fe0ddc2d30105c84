export const EDUCATIONAL_DEFAULT_TYPES = [
  { key: 'degree', name: 'Graduação' },
  { key: 'master', name: 'Mestrado' },
  { key: 'doctorate', name: 'Doutorado' },
  { key: 'phd-mba', name: 'Pós-Graduação/MBA' },
  { key: 'course', name: 'Curso/Especialização' },
  { key: 'other', name: 'Outros' },
];
