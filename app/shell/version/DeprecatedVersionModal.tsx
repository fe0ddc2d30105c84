import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useTranslation } from 'app/config/translations/useTranslation';
import { platformName } from 'app/config/version/platformName';
import { useOpenStore } from 'app/config/version/useOpenStore';
import type { VersionRequirementResult } from 'app/config/version/VersionRequirementResult';
import { useEffect, useEffectEvent } from 'react';

/** Asks once in a run to update a version that is about to stop working. */
export function DeprecatedVersionModal({ versionRequirement }: { versionRequirement: VersionRequirementResult }) {
  const { state, osSupportUpdate, minimalOsSupportedVersion } = versionRequirement;
  const t = useTranslation('VERSION_REQUIREMENT.DEPRECATED');
  const { show } = useActionAlert();
  const openStore = useOpenStore();

  const askToUpdate = useEffectEvent(() => {
    const texts = osSupportUpdate ? 'SUPPORTED' : 'NOT_SUPPORTED';
    show({
      mode: 'alert',
      title: t('TITLE'),
      body: t(`${texts}.BODY`, { platformName, minimalOsSupportedVersion }),
      primaryButtonText: t(`${texts}.BUTTON`),
      onPrimaryPress: osSupportUpdate ? openStore : undefined,
      closeButtonEnabled: false,
      disableOverlayPress: true,
    });
  });

  useEffect(() => {
    if (state === 'deprecated') askToUpdate();
  }, [state]);

  return null;
}
