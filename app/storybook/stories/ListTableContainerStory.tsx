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
      <ListTable.Container title="With borders on its cells">
        <ListTable.CardCell title="Pix" selected selectionStyle="border" />
        <ListTable.CardCell title="Boleto" />
        <ListTable.CardCell title="Cartão de crédito" error="Não conseguimos usar este cartão." />
      </ListTable.Container>
    </Story>
  );
}
