import { JourneyTabScreenBase } from 'app/components/widgets/journey-cards/JourneyTabScreenBase';
import { systemAlert } from 'app/platform/systemAlert';
import { Color } from 'mobile-ui/colors/Color';
import { StyleSheet, View } from 'react-native';
import { MockTabJourneyWidgets } from './MockTabJourneyWidgets';

export function WidgetStory() {
  return (
    <View style={styles.panel}>
      <JourneyTabScreenBase
        tab="home"
        sections={MockTabJourneyWidgets}
        jumpTo={(key) => systemAlert.show('JumpTo', key)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1, width: '100%', backgroundColor: Color.Background[200] } });
