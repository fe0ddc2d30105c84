/*
 * Puts the kit's form controls together in one small form and, beneath it, lists what the kit's
 * hooks report about the current screen. The two halves are separate components, so typing in the
 * form renders only the form again. Nothing is submitted or stored beyond the component's state.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import {
  Color,
  Form,
  Radio,
  Text,
  unit,
  useDeviceOrientation,
  useDeviceType,
  useScreenDimensions,
  useScreenSize,
  VelmoriCheckbox,
  VelmoriPasswordInput,
  VelmoriPhoneInput,
  VelmoriTextInput,
} from 'mobile-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export function KitOverviewStory() {
  return (
    <Story>
      <SampleForm />
      <ScreenFacts />
    </Story>
  );
}

function SampleForm() {
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  const [password, setPassword] = useState('');
  // Has to equal the value of one of the radio buttons below, or neither would start out selected.
  const [period, setPeriod] = useState('morning');
  // The setter is handed to the checkbox as its press handler, so it has to receive the next
  // boolean and not a press event.
  const [wantsReminders, setWantsReminders] = useState(true);

  return (
    <Section title="The controls together" style={styles.form}>
      <Text.Headline3>Vamos nos conhecer?</Text.Headline3>
      <Form>
        <VelmoriTextInput label="Nome" value={name} onChangeText={setName} />
        <VelmoriPhoneInput label="Celular" value={phone} onChangeText={setPhone} />
        <VelmoriPasswordInput label="Senha" value={password} onChangeText={setPassword} />
      </Form>
      <Radio.Group selected={period} onValueChange={setPeriod}>
        <Radio.Button value="morning" label="Prefiro sessões de manhã" />
        <Radio.Button value="evening" label="Prefiro sessões à noite" />
      </Radio.Group>
      <VelmoriCheckbox label="Quero receber lembretes" checked={wantsReminders} onPress={setWantsReminders} />
    </Section>
  );
}

function ScreenFacts() {
  const { width, height } = useScreenDimensions();
  // The hooks are called inside the object literal, which is fine because they run unconditionally
  // and in the same order on each render. Rounding turns a frame of 411.4 by 914.3 into 411 × 914.
  const facts = {
    Frame: `${Math.round(width)} × ${Math.round(height)}`,
    Size: useScreenSize(),
    Device: useDeviceType(),
    Orientation: useDeviceOrientation(),
  };

  return (
    <Section title="This screen, as the kit sees it">
      {Object.entries(facts).map(([name, value]) => (
        <View key={name} style={styles.fact}>
          <Text.Body2 color={Color.Text.MediumGray}>{name}</Text.Body2>
          <Text.Subhead>{value}</Text.Subhead>
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  form: { gap: unit(3) },
  fact: { flexDirection: 'row', justifyContent: 'space-between' },
});
