import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import party from 'app/assets/images/party-popper.svg';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { OmviRoutes } from 'app/navigation/routes/omvi';
import { Image } from 'app/platform/Image';
import { ButtonRadiusVariants } from 'mobile-ui/buttons/ButtonRadiusVariants';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { JourneyTestIDs } from './JourneyTestIDs';

const HEIGHT = unit(9);
const MARGIN = unit(2.5);

/** What the lists keep free at their end, so that the bar hides nothing. */
export const OMVI_BUTTON_ROOM = HEIGHT + MARGIN;

function retakeOmvi() {
  NavigationService.navigateNested(OmviRoutes.Main, OmviRoutes.Survey, { from: FROM_TYPE.ButtonJourneyCompleted });
}

/** Floats over a completed journey, and invites to the questionnaire again. */
export function OmviButton({ bottom }: { bottom: number }) {
  return (
    <View style={[styles.strip, { bottom: bottom + MARGIN }]}>
      <View style={styles.box}>
        <Image source={party} style={styles.drawing} />
        <PrimaryButton
          text={I18n.t('MY_JOURNEY.JOURNEY.BUTTON_TAKE_A_NEW_TEST_OMVI')}
          variant={ButtonVariants.Dark}
          radiusVariant={ButtonRadiusVariants.Rectangle}
          onPress={retakeOmvi}
          style={styles.button}
          testID={JourneyTestIDs.ButtonJourneyCompleteOmviRenew}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: unit(2),
    right: unit(2),
    alignItems: 'center',
    zIndex: 3,
    pointerEvents: 'box-none',
  },
  box: {
    width: '100%',
    maxWidth: unit(44),
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: unit(2),
    backgroundColor: WidgetColors.DeepPurple,
  },
  drawing: { width: unit(5), height: unit(5) },
  button: { width: unit(24) },
});
