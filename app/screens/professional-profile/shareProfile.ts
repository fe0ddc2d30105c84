import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { openShareSheet } from 'app/components/share/openShareSheet';
import { LoggerService } from 'app/config/logging/LoggerService';
import { translateType } from 'app/config/tables/translateType';
import { I18n } from 'app/config/translations/I18n';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import type { Professional } from 'app/services/professionals/Professional';

export async function shareProfile(professional: Professional, trackerParams: TrackerParams): Promise<void> {
  const { id: professionalId, displayName, mainType, profileUrl: url } = professional;
  const message = I18n.t('PROFESSIONAL.SHARE', { displayName, type: translateType(mainType) ?? '', url });
  try {
    if (await openShareSheet({ message })) ProfessionalDetailsAT.shareProfile({ professionalId, ...trackerParams });
  } catch (error) {
    LoggerService.error(error, { scope: 'shareProfile', professionalId });
  }
}
