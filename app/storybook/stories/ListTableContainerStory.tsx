import { Story } from 'app/storybook/Story';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { useSampleCells } from './useSampleCells';

export function ListTableContainerStory() {
  const cells = useSampleCells();
  return (
    <Story>
      <ListTable.Container>{cells}</ListTable.Container>
      <ListTable.Container title="With a title and an error" error="Este cupom já foi usado.">
        <ListTable.CardCell title="Adicionar cupom" error />
      </ListTable.Container>
    </Story>
  );
}
