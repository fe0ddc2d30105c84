/*
 * Lets the reader switch one ContentWrapper between its error, empty, loading and overlay states.
 * The name of the chosen state selects a set of props from a table, and those props are spread
 * onto the wrapper around a fixed piece of content.
 */
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import type { IContentWrapperProps } from 'app/components/content-wrapper/IContentWrapperProps';
import { LoadingContent } from 'app/components/placeholder/LoadingContent';
import { AnchorButton } from 'mobile-ui/buttons/AnchorButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const STATES: Record<string, IContentWrapperProps> = {
  Error: { error: true },
  Empty: { isEmptyState: true },
  Loading: { isLoading: true },
  Skeleton: { isLoading: true, loadingComponent: <LoadingContent withBullets /> },
  Overlay: { isOverlayLoading: true },
};

export function ContentStatesStory() {
  // Retry sets "Content", a name the table does not have. The lookup then gives undefined,
  // spreading that adds no props, and the wrapper is left with no state flag while no choice is
  // underlined.
  const [state, setState] = useState('Error');
  return (
    <>
      <View style={styles.choices}>
        {Object.keys(STATES).map((name) => (
          <AnchorButton key={name} text={name} style={name === state && styles.chosen} onPress={() => setState(name)} />
        ))}
      </View>
      <ContentWrapper {...STATES[state]} backgroundColor={Color.White} retry={() => setState('Content')}>
        <Text.Body1 style={styles.content}>Sua sessão é amanhã às 15:00.</Text.Body1>
      </ContentWrapper>
    </>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', justifyContent: 'space-evenly' },
  chosen: { textDecorationLine: 'underline' },
  content: { padding: unit(2) },
});
