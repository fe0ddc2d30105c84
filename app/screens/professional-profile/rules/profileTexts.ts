import { translateEducation } from 'app/config/tables/translateEducation';
import { I18n } from 'app/config/translations/I18n';
import type { EducationRecord, Professional } from 'app/services/professionals/Professional';
import type { ProfessionalRating } from 'app/services/professionals/RatingsPage';

export function getTotalComments(ratings?: ProfessionalRating[]): number {
  return ratings?.filter(({ comment }) => comment).length ?? 0;
}

export function calculateYearsOfExperience({ experience_at: count }: Pick<Professional, 'experience_at'>) {
  return count ? I18n.t('PROFESSIONAL.TIME_OF_EXPERIENCE', { count }) : undefined;
}

/** Markdown, one text for each entry, the last one first. */
export function formatEducationData(education: (string | EducationRecord)[]): string[] {
  return [...education].reverse().map((entry) => (typeof entry === 'string' ? entry : describeEducation(entry)));
}

function describeEducation({ title, institution, ...record }: EducationRecord): string {
  const type = record.educationType || record.education_type;
  const year = record.educationYear || record.education_year;
  const typeName = type && type !== 'other' && translateEducation(type.trim());
  return [
    typeName && `**${typeName}:** `,
    title && `**${title.trim()}**`,
    (institution || year) && '\n',
    institution && `${institution.trim()} - `,
    year && I18n.t('PROFESSIONAL.CONCLUSION_AT', { educationYear: String(year).trim() }),
  ]
    .filter(Boolean)
    .join('');
}

/** `policy` has an "X" where the hours of notice go. */
export function describeReschedulePolicy(policy: string, marginInMinutes: number): string {
  const hours = Math.round((marginInMinutes / 60) * 100) / 100 || 0;
  return policy.replace('X', I18n.t('PROFESSIONAL.RESCHEDULE_MARGIN', { margin: String(hours).replace('.', ',') }));
}
