import { CTAButton } from 'app/components/legacy/CTAButton';
import { TextButton } from 'mobile-ui/buttons/TextButton';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SchedulingLoading } from './SchedulingLoading';

interface IConfirmationFrameProps {
  title: string;
  isLoading: boolean;
  loadingText: string;
  confirmText: string;
  backText: string;
  onConfirm: () => void;
  onBack: () => void;
  children: ReactNode;
  testID: string;
}

/** The content of a sheet that confirms a series. While the request runs, nothing can be pressed. */
export function ConfirmationFrame({ testID, ...props }: IConfirmationFrameProps) {
  if (props.isLoading) return <SchedulingLoading text={props.loadingText} />;
  return (
    <View style={styles.frame} testID={testID}>
      <Text.Headline3 role="heading" weight="600">
        {props.title}
      </Text.Headline3>
      {props.children}
      <AnswerButtons
        primary={{ text: props.confirmText, onPress: props.onConfirm, testID: `${testID}-confirm-button` }}
        secondary={{ text: props.backText, onPress: props.onBack, testID: `${testID}-back-button` }}
      />
    </View>
  );
}

type Answer = { text: string; onPress: () => void; testID: string };

export function AnswerButtons({ primary, secondary }: { primary: Answer; secondary: Answer }) {
  return (
    <View style={styles.buttons}>
      <CTAButton {...primary} style={styles.primary} />
      <TextButton {...secondary} style={styles.secondary} textStyle={styles.label} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', gap: unit(2) },
  buttons: { gap: unit(1), marginTop: unit(1) },
  primary: { minHeight: 42, borderRadius: unit(1) },
  secondary: { width: '100%' },
  label: { fontSize: 16, textTransform: 'none' },
});
