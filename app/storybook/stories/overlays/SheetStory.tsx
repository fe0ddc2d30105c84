/*
 * Shows the Sheet component in three setups and a ModalPortal with a text field. One state value
 * names the open sheet, so at most one of the three is asked to be visible, and they share a
 * single close function. The portal works differently: NoteSheet opens and closes it through a
 * ref. The sheets are siblings of the Story, not children, so they are laid out against the whole
 * page.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Button } from 'mobile-ui/corvel/Button';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { type IModalPortalHandle, ModalPortal } from 'mobile-ui/portal/ModalPortal';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { Text } from 'mobile-ui/typography/Text';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/**
 * Sixteen full hours, from index 0 as '7:00' to index 15 as '22:00', enough to give the list
 * something to scroll.
 */
const HOURS = Array.from({ length: 16 }, (_, index) => `${index + 7}:00`);

/**
 * Each sheet compares the state with its own name. The reminder button in the first sheet presents
 * a toast and leaves the sheet open, so the two can be seen together. The second takes drags from
 * its handle, which leaves drags over the hours to the ScrollView. The inline sheet keeps a strip
 * in sight at its resting height; its onSnap sets the state, so that a sheet pulled up by hand
 * counts as open just like one opened by the button.
 */
export function SheetStory() {
  const [open, setOpen] = useState<'content' | 'snapping' | 'resting'>();
  const close = () => setOpen(undefined);

  return (
    <View style={styles.page}>
      <Story>
        <Section title="Sheet">
          <Button size="lg" variant="outline" text="As high as its content" onPress={() => setOpen('content')} />
          <Button size="lg" variant="outline" text="Two snap heights" onPress={() => setOpen('snapping')} />
          <Button size="lg" variant="outline" text="Inline, resting in sight" onPress={() => setOpen('resting')} />
        </Section>
        <Section title="Modal portal">
          <NoteSheet />
        </Section>
      </Story>

      <Sheet visible={open === 'content'} label="Uma pausa" onDismiss={close}>
        <View style={styles.content}>
          <Text.Headline3>Que tal uma pausa?</Text.Headline3>
          <Text.Body1>Inspire devagar, segure um instante e solte o ar.</Text.Body1>
          <Button
            size="lg"
            text="Lembrar mais tarde"
            onPress={() => toasts.present({ status: 'success', title: 'Lembrete criado', dismissible: true })}
          />
          <Button size="lg" variant="ghost" text="Fechar" onPress={close} />
        </View>
      </Sheet>

      <Sheet
        visible={open === 'snapping'}
        label="Horários"
        snapHeights={[unit(40), unit(80)]}
        dragFrom="handle"
        header={<Text.Headline4 style={styles.header}>Horários</Text.Headline4>}
        onDismiss={close}
      >
        <ScrollView contentContainerStyle={styles.content}>
          {HOURS.map((hour) => (
            <Text.Body1 key={hour}>{hour}</Text.Body1>
          ))}
        </ScrollView>
      </Sheet>

      <Sheet
        inline
        visible={open === 'resting'}
        label="Resumo"
        restingHeight={unit(8)}
        snapHeights={[unit(30)]}
        header={<Text.Headline4 style={styles.header}>Resumo</Text.Headline4>}
        onSnap={() => setOpen('resting')}
        onDismiss={close}
      >
        <Text.Body1 style={styles.content}>Sua sessão é amanhã às 15:00.</Text.Body1>
      </Sheet>
    </View>
  );
}

/**
 * Keeps the note in a component of its own, so typing renders only this part again and not the
 * three sheets. The note is cleared in onClose, whichever way the portal was closed, so the next
 * opening starts with an empty field.
 */
function NoteSheet() {
  // Null until the portal has mounted, hence the optional calls in the press handlers.
  const sheet = useRef<IModalPortalHandle>(null);
  const [note, setNote] = useState('');

  return (
    <>
      <Button size="lg" variant="outline" text="Above the keyboard" onPress={() => sheet.current?.open()} />
      <ModalPortal
        ref={sheet}
        label="Anotação"
        adjustToContentHeight
        HeaderComponent={<Text.Headline4 style={styles.header}>Anotação</Text.Headline4>}
        onClose={() => setNote('')}
      >
        <View style={styles.content}>
          <VelmoriTextInput label="O que você quer lembrar?" value={note} onChangeText={setNote} />
          <Button size="lg" text="Fechar" onPress={() => sheet.current?.close()} />
        </View>
      </ModalPortal>
    </>
  );
}

/**
 * header and content have the same horizontal padding, which keeps a sheet's title in line with
 * the text below it; change both together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  header: { paddingHorizontal: unit(3), paddingBottom: unit(1) },
  content: { paddingHorizontal: unit(3), paddingVertical: unit(2), gap: unit(2) },
});
