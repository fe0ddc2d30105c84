import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { FavoriteProfessionalWrapper } from 'app/components/professional/bookmark/FavoriteProfessionalWrapper';
import { ProfessionalOverview } from 'app/components/professional/ProfessionalOverview';
import { PROFESSIONAL_DETAILS_SCREEN } from 'app/navigation/routes/professional-profile';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import type { IProfilePartProps } from '../IProfilePartProps';

interface IProfessionalInfoProps extends IProfilePartProps {
  scrollToVideo: () => void;
  onScrollToRatings: () => void;
}

export function ProfessionalInfo(props: IProfessionalInfoProps) {
  const { professional, trackerParams, scrollToVideo, onScrollToRatings, testID } = props;
  const payload = { professionalId: professional.id, ...trackerParams };

  return (
    <View style={styles.card} testID={testID}>
      <ProfessionalOverview
        professional={professional}
        heart={
          <FavoriteProfessionalWrapper
            data={professional}
            origin={PROFESSIONAL_DETAILS_SCREEN}
            trackerParams={trackerParams}
            testID={`${testID}-favorite-professional`}
          />
        }
        onPhotoPress={() => ProfessionalDetailsAT.clickAvatarImage(payload)}
        onVideoPress={() => {
          ProfessionalDetailsAT.clickVideoButton(payload);
          scrollToVideo();
        }}
        onRatingPress={() => {
          ProfessionalDetailsAT.clickRatingsButton(payload);
          onScrollToRatings();
        }}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { padding: unit(2) } });
