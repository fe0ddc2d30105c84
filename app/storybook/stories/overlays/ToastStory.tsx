/*
 * Shows the same samples twice: as alerts that stand in the page, and as toasts that appear when a
 * button is pressed. The page holds no state of its own, since toasts are presented and dismissed
 * through the functions from useToast.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Alert } from 'mobile-ui/corvel/Alert';
import { Button } from 'mobile-ui/corvel/Button';
import { useToast } from 'mobile-ui/corvel/useToast';

/**
 * The status is also the React key and the button text, so each may occur only once. The const
 * assertion keeps the statuses as literal types for Alert and present.
 */
const SAMPLES = [
  { status: 'success', title: 'Sessão agendada', body: 'Sua sessão é amanhã às 15:00.' },
  { status: 'info', title: 'Link copiado' },
  { status: 'warning', title: 'Resta uma sessão neste mês' },
  { status: 'danger', title: 'Não conseguimos salvar', body: 'Confira a conexão e tente de novo.' },
] as const;

/**
 * Sample toasts are made dismissible on top of their own settings. The permanent one has no time
 * limit and gets dismissAll as its action, the same function as the last button, so using it is
 * not limited to that one toast.
 */
export function ToastStory() {
  const { present, dismissAll } = useToast();
  return (
    <Story>
      <Section title="Alert">
        {SAMPLES.map((sample) => (
          <Alert key={sample.status} {...sample} />
        ))}
      </Section>
      <Section title="Toast" row>
        {SAMPLES.map((sample) => (
          <Button
            key={sample.status}
            variant="outline"
            text={sample.status}
            onPress={() => present({ ...sample, dismissible: true })}
          />
        ))}
        <Button
          variant="outline"
          text="permanent"
          onPress={() =>
            present({ status: 'info', title: 'Toque para fechar', duration: 'permanent', action: dismissAll })
          }
        />
        <Button variant="ghost" text="Dismiss all" onPress={dismissAll} />
      </Section>
    </Story>
  );
}
