/*
 * Holds two stories for the same BottomSheet. In the first, buttons choose a look and raise the
 * sheet through its ref; in the second, the sheet is always in sight and nothing in the story
 * moves it. Both work out their snap points from the window height, so these follow a rotation or
 * a resize. Note and the styles are shared by the two.
 */
import { BottomSheet } from 'app/components/bottom-sheet/BottomSheet';
import type { IBottomSheetHandle, IBottomSheetProps } from 'app/components/bottom-sheet/IBottomSheetProps';
import { Image } from 'app/platform/Image';
import { SAMPLES } from 'app/storybook/SAMPLES';
import { Titled } from 'app/storybook/Titled';
import { Color } from 'mobile-ui/colors/Color';
import { Button } from 'mobile-ui/corvel/Button';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/**
 * Used by the third look and by the static story, so a change here shows in both.
 */
const STYLIZED = { backgroundColor: Color.Primary, headerSnapIconColor: Color.White, headerSnapIconRadius: 0 };

/**
 * With satisfies, each entry is checked while the exact keys are kept, so LOOKS.snap and
 * LOOKS.stylized are known to the type checker. The keys also appear in the button texts.
 */
const LOOKS = {
  snap: { picture: SAMPLES.landscape(1), sheet: { headerVariant: 'snap' } },
  close: { picture: SAMPLES.landscape(2), sheet: { headerVariant: 'close' } },
  stylized: { picture: SAMPLES.landscape(3), sheet: STYLIZED },
} satisfies Record<string, { picture: string; sheet: IBottomSheetProps }>;

/**
 * snapTo takes an index into snapPoints, not a height. In a window 800 high the points are 0, 500
 * and 680: index 0 hides the sheet, a look button raises it to 500 and 'Double Sheet Size' goes on
 * to 680. Reordering the points would change what both calls do.
 */
export function InteractiveSheetStory() {
  const { height } = useWindowDimensions();
  const sheet = useRef<IBottomSheetHandle>(null);
  // Holds the entry of LOOKS itself, not a copy, because the button inside the sheet is inverted
  // by comparing it with LOOKS.stylized by identity.
  const [look, setLook] = useState<(typeof LOOKS)[keyof typeof LOOKS]>(LOOKS.snap);

  return (
    <View style={styles.page}>
      <Titled title="Bottom Sheet">
        <Note />
        {Object.entries(LOOKS).map(([name, chosen]) => (
          <Button
            key={name}
            size="lg"
            variant="outline"
            text={`Show bottom sheet (${name})`}
            onPress={() => {
              // Set in the same press that raises the sheet, so the picture and header change as
              // it comes up.
              setLook(chosen);
              sheet.current?.snapTo(1);
            }}
          />
        ))}
      </Titled>
      <BottomSheet
        {...look.sheet}
        ref={sheet}
        snapPoints={[0, 500, 0.85 * height]}
        renderContent={() => (
          <View style={styles.content}>
            <Image source={{ uri: look.picture }} resizeMode="cover" style={styles.picture} />
            <Button
              size="lg"
              text="Double Sheet Size"
              inverted={look === LOOKS.stylized}
              onPress={() => sheet.current?.snapTo(2)}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * There is no 0 among the points, so the lowest position still shows the sheet. For a window 800
 * high they are 440 and 680. Rounding keeps them whole, which also keeps the line that prints them
 * short: "snapPoints = [440, 680]".
 */
export function StaticSheetStory() {
  const { height } = useWindowDimensions();
  const snapPoints = [0.55, 0.85].map((share) => Math.round(share * height));
  return (
    <View style={styles.page}>
      <Titled title="Botttom Sheet" subtitle="Static (always visible mode)">
        <Note />
      </Titled>
      <BottomSheet
        {...STYLIZED}
        snapPoints={snapPoints}
        renderContent={() => (
          <View style={styles.content}>
            <Image source={{ uri: SAMPLES.landscape(4) }} resizeMode="cover" style={styles.picture} />
            <Text.Body1 align="center" color={Color.White}>{`snapPoints = [${snapPoints.join(', ')}]`}</Text.Body1>
          </View>
        )}
      />
    </View>
  );
}

function Note() {
  return (
    <Text.Body2 align="center" style={styles.note}>
      Component is not suitable for use when text input is required.
    </Text.Body2>
  );
}

/**
 * The picture needs a height of its own, because the size of a remote image is not known to the
 * layout before it has loaded.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  note: { paddingHorizontal: unit(3.5) },
  content: { gap: unit(4), paddingHorizontal: unit(2) },
  picture: { width: '100%', height: 300, borderRadius: 30 },
});
