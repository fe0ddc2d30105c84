import { BottomSheet } from 'app/components/bottom-sheet/BottomSheet';
import type { IBottomSheetHandle } from 'app/components/bottom-sheet/IBottomSheetProps';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { Button } from 'mobile-ui/corvel/Button';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export function BottomSheetStory() {
  const snapping = useRef<IBottomSheetHandle>(null);
  const closable = useRef<IBottomSheetHandle>(null);
  const [isResting, setIsResting] = useState(false);
  const [heldIndex, setHeldIndex] = useState(0);

  return (
    <View style={styles.page}>
      <Story>
        <Section title="Moved by index">
          <Button
            size="lg"
            variant="outline"
            text="Grab bar, two heights"
            onPress={() => snapping.current?.snapTo(1)}
          />
          <Button size="lg" variant="outline" text="Close icon" onPress={() => closable.current?.snapTo(1)} />
          <Button size="lg" variant="outline" text="Always in sight" onPress={() => setIsResting(true)} />
          <Text.Body2 color={Color.Text.MediumGray}>Held index of the first: {heldIndex}</Text.Body2>
        </Section>
      </Story>

      <BottomSheet
        ref={snapping}
        label="Uma pausa"
        snapPoints={[0, unit(32), unit(64)]}
        onChangeSnapPoint={setHeldIndex}
        renderContent={() => (
          <Pause>
            <Button size="lg" text="Ver mais" onPress={() => snapping.current?.snapTo(2)} />
          </Pause>
        )}
      />
      <BottomSheet
        ref={closable}
        label="Uma pausa"
        headerVariant="close"
        snapPoints={[0, unit(28)]}
        enabledContentGestureInteraction={false}
        renderContent={() => <Pause />}
      />
      {isResting && (
        <BottomSheet
          label="Uma pausa"
          snapPoints={[unit(28), unit(56)]}
          backgroundColor={Color.Majorelle[600]}
          headerSnapIconColor={Color.White}
          renderContent={() => (
            <Pause color={Color.White}>
              <Button size="lg" text="Agora não" onPress={() => setIsResting(false)} />
            </Pause>
          )}
        />
      )}
    </View>
  );
}

function Pause({ color, children }: { color?: string; children?: ReactNode }) {
  return (
    <View style={styles.content}>
      <Text.Headline3 color={color}>Que tal uma pausa?</Text.Headline3>
      <Text.Body1 color={color}>Inspire devagar, segure um instante e solte o ar com calma.</Text.Body1>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: unit(3), paddingTop: unit(1), gap: unit(2) },
});
