import type { Appointment } from './Appointment';

export function profileSlugOf({ docSlug, professional }: Appointment): string | undefined {
  return docSlug || professional?.slug;
}
