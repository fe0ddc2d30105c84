import { CatalogueColors } from 'mobile-ui/colors/CatalogueColors';
import { Color } from 'mobile-ui/colors/Color';
import { Heading } from 'mobile-ui/corvel/Heading';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type IVStackProps, VStack } from './stacks';

/** The page of a story of the design-system package: a title bar over `StoryWrapper.Session`s. */
export function StoryWrapper({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.page}>
      <View style={styles.titleBar}>
        <Heading size="lg">{title}</Heading>
      </View>
      <ScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
    </View>
  );
}

/** A set of samples; `inverted` puts them on the dark ground. */
function Session({ inverted = false, ...props }: IVStackProps & { inverted?: boolean }) {
  const background = inverted ? CatalogueColors.invertedGround : undefined;
  return <VStack space={1} alignItems="center" paddingY={10} background={background} {...props} />;
}

StoryWrapper.Session = Session;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.White },
  titleBar: { padding: 20, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: CatalogueColors.titleRule },
  body: { flexGrow: 1 },
});
