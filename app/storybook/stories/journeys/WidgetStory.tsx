import { JourneyTabScreenBase } from 'app/components/widgets/journey-cards/JourneyTabScreenBase';
import { systemAlert } from 'app/platform/systemAlert';
import { Color } from 'mobile-ui/colors/Color';
import { ScrollView, StyleSheet } from 'react-native';
import { MockTabJourneyWidgets } from './MockTabJourneyWidgets';

export function WidgetStory() {
  return (
    <ScrollView style={styles.panel}>
      <JourneyTabScreenBase
        tab="home"
        sections={MockTabJourneyWidgets}
        jumpTo={(key) => systemAlert.show('JumpTo', key)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ panel: { width: '100%', backgroundColor: Color.Background[200] } });
