import { Placeholder } from 'app/components/placeholder/Placeholder';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { StyleSheet, View } from 'react-native';
import { LoadingContent } from './LoadingContent';

interface ILoadingWelcomeProps {
  flowContext?: string;
  testID?: string;
}

/** Stands in for the onboarding until it knows its steps. */
export function LoadingWelcome({ flowContext, testID = 'LoadingWelcome' }: ILoadingWelcomeProps) {
  return (
    <View style={styles.screen} testID={testID}>
      <NavBar
        themeColor="light"
        themeProps={{ background: 'transparent' }}
        style={styles.bar}
        useSafeArea={flowContext === 'welcome'}
        showBackButton
        disableBackButton
        disableRightButtons
        backButtonOptions={{ color: Color.Grays[500] }}
        titleComponent={
          <Placeholder.Container style={styles.progress}>
            <Placeholder.Line width="80%" height={unit(1)} style={styles.line} />
          </Placeholder.Container>
        }
      />
      <LoadingContent />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  bar: { minHeight: unit(7) },
  progress: { width: '100%', height: unit(1) },
  line: { marginBottom: 0 },
});
