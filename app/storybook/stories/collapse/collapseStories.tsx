import { AccordionCollapse, AccordionRenderType } from 'app/components/collapse/AccordionCollapse';
import { Collapse } from 'app/components/collapse/Collapse';
import { LOREM } from 'app/storybook/SAMPLES';
import { Titled } from 'app/storybook/Titled';
import { QUESTIONS } from './QUESTIONS';

export function CollapseStory() {
  return (
    <Titled title="Collapse Simple">
      <Collapse id={1} title="Lorem" body={`\t${LOREM}`} />
    </Titled>
  );
}

export function AccordionCollapseStory() {
  return (
    <Titled title="Collapse List Controlled">
      <AccordionCollapse headerText="Accordion FlatList" renderType={AccordionRenderType.FlatList} data={QUESTIONS} />
    </Titled>
  );
}
