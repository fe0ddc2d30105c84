import { Subtitle } from 'app/components/widgets/frame/Subtitle';
import { WidgetSectionCard } from 'app/components/widgets/frame/WidgetSectionCard';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import type { IJourneyWidgetProps } from './IJourneyWidgetProps';
import { accentOf, journeyWidgetStyles as shared } from './journeyWidgetStyles';

/** Something that waits for the person. What looks like its button is a label: the whole card takes the press. */
export function JourneyActionWidget(props: IJourneyWidgetProps<{ isHighlighted: boolean }>) {
  const { title, subtitle, buttonText, data, meta, redirectData, onAction, boxStyle } = props;
  const { testID = 'JourneyActionWidget' } = props;
  return (
    <WidgetSectionCard
      linkTitle={title}
      subTitle={
        subtitle ? (
          <Subtitle isHighlighted={data?.isHighlighted} containerStyle={styles.subtitle} testID={`${testID}-subtitle`}>
            {subtitle}
          </Subtitle>
        ) : null
      }
      label={
        buttonText ? (
          <View style={styles.label}>
            <Text.Body2 weight="600" align="center" color={WidgetColors.Purple}>
              {buttonText}
            </Text.Body2>
          </View>
        ) : null
      }
      onPress={() => onAction(redirectData ?? {})}
      color={data?.isHighlighted ? 'secondary' : 'primary'}
      displayBorder
      boxStyle={[styles.box, boxStyle]}
      leftStyles={[buttonText ? styles.besideLabel : styles.alone, accentOf(meta)]}
      subtitleContainerStyle={styles.withinColumn}
      rightStyles={[shared.beside, shared.centred]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 84, justifyContent: 'center', marginBottom: unit(1) },
  besideLabel: { flex: 1, minWidth: 200, paddingRight: unit(1) },
  alone: { minWidth: '80%' },
  withinColumn: { maxWidth: '100%' },
  subtitle: { marginTop: unit(1) },
  label: {
    paddingHorizontal: 17.5,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: WidgetColors.Purple,
    borderRadius: unit(1),
    backgroundColor: Color.White,
  },
});
