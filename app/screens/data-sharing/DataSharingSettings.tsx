import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { ProfessionalPhoto } from 'app/components/professional/ProfessionalPhoto';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { DataSharingParams, DataSharingRoutes } from 'app/navigation/routes/account';
import { useRouteParams } from 'app/navigation/useRouteParams';
import type { SharedPermission } from 'app/services/data-sharing/dataSharingApi';
import type { Professional } from 'app/services/professionals/Professional';
import { isRecord } from 'app/utils/isRecord';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriCheckbox } from 'mobile-ui/inputs/VelmoriCheckbox';
import { BORDER_COLOR, CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';
import { Toggle } from 'mobile-ui/list-table/Toggle';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigateToFAQPage } from './navigateToFAQPage';
import { isShared } from './sharingRules';
import { useDataSharingPermissions } from './useDataSharingPermissions';
import { useDataSharingProfessionalInfo } from './useDataSharingProfessionalInfo';

const TEST_ID = 'DataSharing';

export function DataSharingSettings() {
  const params = useRouteParams<typeof DataSharingRoutes.Settings>();
  return <Settings {...params} key={params.professionalId} />;
}

function Settings({ professionalId, ...given }: DataSharingParams) {
  const t = useTranslation('DATA_SHARING');
  const info = useDataSharingProfessionalInfo(
    professionalId,
    recordOf(given.propsProfessional),
    recordOf(given.propsAppointment),
  );
  const { permissions, ...sharing } = useDataSharingPermissions(professionalId, recordOf(given.propsPermissions));

  return (
    <ContentWrapper
      renderTopComponent={
        <NavBar
          title={t('DATA_SHARING_BY_PROFESSIONAL_SCREEN_TITLE')}
          showShadow
          onPressGoBack={sharing.onPressGoBack}
        />
      }
      isLoading={info.isLoading || sharing.isPermissionsLoading}
      error={info.error || sharing.hasLoadFailed || sharing.hasSaveFailed}
      {...(sharing.hasSaveFailed && { messageTitle: t('SAVE_FAILED_TITLE'), messageError: t('SAVE_FAILED') })}
      retry={() => Promise.all([info.reload(), sharing.loadPermissions()])}
      backgroundColor={Color.White}
      edges={['bottom', 'left', 'right']}
      statusBar={{ barStyle: 'light-content' }}
      testID={TEST_ID}
    >
      <ScrollView testID={`${TEST_ID}-permissionsList`}>
        <View style={styles.explanation}>
          <Text.Body1 color={Color.Background.Slate}>{t('FAQ.DESCRIPTION')}</Text.Body1>
          <Touchable role="link" hitSlop={unit(1.5)} style={styles.link} onPress={navigateToFAQPage}>
            <Text.Body1 underline color={CTA_COLOR}>
              {t('FAQ.BUTTON')}
            </Text.Body1>
          </Touchable>
        </View>
        <View style={styles.choices}>
          {info.data && <ProfessionalRow {...info.data} />}
          {permissions && (
            <View style={styles.general}>
              <Toggle
                accessibilityLabel={t('GIVE_GENERAL_PERMISSION')}
                value={Boolean(permissions.hasPermission)}
                onValueChange={sharing.toggleSwitch}
                testID={`${TEST_ID}-GeneralPermission-generalPermissionToggle`}
              />
              <Text.Body1
                weight="600"
                color={Color.Background.Slate}
                style={styles.fill}
                testID={`${TEST_ID}-GeneralPermission-generalPermissionLabel`}
              >
                {t('GIVE_GENERAL_PERMISSION')}
              </Text.Body1>
            </View>
          )}
          {permissions?.sharedPermissions.filter(hasName).map((kind, index) => (
            <VelmoriCheckbox
              key={kind.permission.id}
              variant="DataSharingScreen"
              size={20}
              backgroundColor={CTA_COLOR}
              label={kind.permission.name}
              description={kind.permission.description}
              forceCheck={isShared(permissions, kind)}
              onPress={() => sharing.handlePermissions(kind)}
              testID={`${TEST_ID}-checkPermission-${index}`}
            />
          ))}
        </View>
      </ScrollView>
    </ContentWrapper>
  );
}

/** From a link, a parameter that should be a record can be a text. */
const recordOf = <Given,>(given: Given) => (isRecord(given) ? given : undefined);

const hasName = ({ permission }: SharedPermission) => permission.name !== '';

function ProfessionalRow({ professional, sessionLabel }: { professional: Professional; sessionLabel?: string }) {
  const testID = `${TEST_ID}-ProfessionalInfo`;
  return (
    <View style={styles.professional} testID={testID}>
      <View testID={`${testID}-Avatar`}>
        <ProfessionalPhoto imageUrl={professional.imageUrl} size={60} borderRadius={30} />
      </View>
      <View style={styles.fill}>
        <Text.Body1 role="heading" weight="700" testID={`${testID}-Name`}>
          {professional.displayName}
        </Text.Body1>
        {sessionLabel ? (
          <Text.Body1 color={Color.Text.SlateGray} testID={`${testID}-SessionLabel`}>
            {sessionLabel}
          </Text.Body1>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  explanation: { gap: unit(1), padding: unit(3), borderBottomWidth: 1, borderColor: BORDER_COLOR },
  link: { alignSelf: 'flex-start' },
  choices: { padding: unit(3) },
  professional: { flexDirection: 'row', alignItems: 'center', gap: unit(2) },
  general: { flexDirection: 'row', alignItems: 'center', gap: unit(1), marginVertical: unit(4) },
});
