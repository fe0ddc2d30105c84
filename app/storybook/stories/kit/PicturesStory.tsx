/*
 * Shows how pictures load and size themselves: bundled, remote, fading in and missing ones at a
 * fixed size, then pictures that take the width of their place. The remote samples share one
 * address, so differences between them come from the props.
 */
import emptyScene from 'app/assets/images/empty.svg';
import { Environment } from 'app/config/environment/Environment';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { FlexAutoHeightImage } from 'mobile-ui/image/FlexAutoHeightImage';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { StyleSheet } from 'react-native';

export function PicturesStory() {
  const remote = { uri: `${Environment.FLAG_IMAGES_URL}/w80/br.png` };
  // Meant to fail to load, so that the sample shows what is left on screen, with its background
  // colour set for that case.
  const missing = { uri: `${Environment.FLAG_IMAGES_URL}/w80/missing.png` };

  // React Native cannot lay out a remote picture from its address alone, so the plain images get a
  // fixed width and height. FlexAutoHeightImage is given neither.
  return (
    <Story>
      <Section title="Bundled, remote, fading in, missing" row>
        <VelmoriImage source={emptyScene} resizeMode="contain" style={styles.small} />
        <VelmoriImage source={remote} style={styles.small} />
        <VelmoriImage source={remote} animated style={styles.small} />
        <VelmoriImage source={missing} backgroundColor={Color.Background[200]} style={styles.small} />
      </Section>
      <Section title="As wide as its place, with a child over it">
        <FlexAutoHeightImage source={emptyScene} testID="bundled-picture">
          <VelmoriTag text="Novo" variant="primary" containerStyle={styles.tag} />
        </FlexAutoHeightImage>
      </Section>
      <Section title="The same for a remote picture">
        <FlexAutoHeightImage source={remote} testID="remote-picture" />
      </Section>
    </Story>
  );
}

const styles = StyleSheet.create({
  small: { width: unit(8), height: unit(8), borderRadius: unit(1) },
  tag: { alignSelf: 'flex-end' },
});
