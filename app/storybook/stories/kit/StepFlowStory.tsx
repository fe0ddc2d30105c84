/*
 * Walks through a short flow of steps in a pager, with buttons for going on and back, and shows
 * the drawings that close a flow. useStepFlow owns the position; the story maps each step to its
 * content and passes the index to the pager.
 */
import { useStepFlow } from 'app/components/step-layout/useStepFlow';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Button } from 'mobile-ui/corvel/Button';
import { ErrorDrawing, SuccessDrawing } from 'mobile-ui/drawings/ResultDrawings';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { Pager } from 'mobile-ui/pager/Pager';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';

const STEPS = ['question', 'comment', 'thanks'] as const;

export function StepFlowStory() {
  // The default covers a missing step, so the code below can compare it and pass it to next
  // without a check.
  const { steps, index, step = 'question', next, back } = useStepFlow(STEPS);
  // Kept above the pager, so the typed comment does not depend on its page staying mounted.
  const [comment, setComment] = useState('');
  const contents = {
    question: <Text.Body1>Quer contar como foi a sua semana?</Text.Body1>,
    comment: (
      <VelmoriTextInput
        multiline
        forceShowPlaceholder
        placeholder="Escreva aqui"
        value={comment}
        onChangeText={setComment}
      />
    ),
    thanks: <Text.Body1>Obrigado por contar.</Text.Body1>,
  };

  return (
    <Story>
      <Section title="A pager as high as its page">
        <Pager fitsPage index={index} pages={steps.map((key) => ({ key, content: contents[key] }))} testID="steps" />
        <Button size="lg" text="Próximo passo" disabled={step === 'thanks'} onPress={() => next(step)} />
        <Button size="lg" variant="outline" text="Passo anterior" disabled={index === 0} onPress={back} />
      </Section>
      <Section title="Drawings for the end of a flow" row>
        <SuccessDrawing />
        <ErrorDrawing />
      </Section>
    </Story>
  );
}
