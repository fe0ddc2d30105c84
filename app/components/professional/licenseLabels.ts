import { translateType } from 'app/config/tables/translateType';
import { I18n } from 'app/config/translations/I18n';
import type { Professional } from 'app/services/professionals/Professional';
import { ProfessionalTypeKeys } from 'app/services/professionals/ProfessionalTypeKeys';
import { transformLicense } from './transformLicense';

type Licensed = Pick<Professional, 'mainType' | 'license'>;

const COUNCILS = new Map<string | undefined, string>([
  [ProfessionalTypeKeys.Psychologist, 'CRP'],
  [ProfessionalTypeKeys.Psychiatrist, 'CRM'],
  [ProfessionalTypeKeys.Nutritionist, 'CRN'],
]);

const isPsychologist = ({ mainType }: Licensed) => mainType === ProfessionalTypeKeys.Psychologist;
const typeName = ({ mainType }: Licensed) => translateType(mainType) ?? '';

/** "CRM: 06/1234" for every profession that has a council, else the profession's name. */
export function councilLabel(professional: Licensed): string {
  const council = COUNCILS.get(professional.mainType);
  return council ? `${council}: ${transformLicense(professional.license)}` : typeName(professional);
}

/** "CRP: 06/1234" for a psychologist, else the profession's name. */
export function crpOrTypeLabel(professional: Licensed): string {
  return isPsychologist(professional) ? councilLabel(professional) : typeName(professional);
}

/** The profession's name, for a psychologist with the licence. */
export function professionLabel(professional: Licensed): string {
  if (!isPsychologist(professional)) return typeName(professional);
  return I18n.t('PROFESSIONAL.CUSTOM_PSYCHOLOGIST', { crp: councilLabel(professional) });
}

export const withRegion = (label: string, region?: string) => [label, region].filter(Boolean).join(' | ');
