import type { Professional } from './Professional';

export const LGBT_TAG = 'professional_lgbt';

export const hasLgbtTag = ({ tags }: Pick<Professional, 'tags'>) => tags?.some(({ id }) => id === LGBT_TAG) ?? false;
