import { StepButtons } from 'app/components/step-layout/StepButtons';
import { I18n } from 'app/config/translations/I18n';
import { unit } from 'mobile-ui/grid/unit';
import { Markdown } from 'mobile-ui/markdown/Markdown';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetTermsTestID } from './BottomSheetTermsTestID';
import { markdownStyles } from './markdownStyles';

interface IBottomSheetTermsProps {
  /** Markdown. */
  terms?: string;
  onPress: () => unknown;
  isLoading?: boolean;
  hideConfirmButton?: boolean;
}

export function BottomSheetTerms({ terms = '', onPress, isLoading, hideConfirmButton }: IBottomSheetTermsProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.fill, { paddingBottom: bottom }]}>
      <ScrollView style={styles.fill} contentContainerStyle={styles.text}>
        {/* Not `CustomMarkdown`, which draws every list with bullets: clauses have to keep their numbers. */}
        <Markdown style={markdownStyles}>{terms}</Markdown>
      </ScrollView>
      {!hideConfirmButton && (
        <StepButtons
          btnText={I18n.t('WELCOME.READ_AND_AGREE')}
          onPress={onPress}
          loading={isLoading}
          nextButtonTestID={BottomSheetTermsTestID.AcceptTermsButton}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  text: { paddingHorizontal: unit(2.5), paddingTop: unit(1), paddingBottom: unit(4) },
});
