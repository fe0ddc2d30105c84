/*
 * Shows the same kind of sample cells inside a ListTable.Container that has no further settings.
 */
import { Story } from 'app/storybook/Story';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { useSampleCells } from './useSampleCells';

export function ListTableContainerStory() {
  const cells = useSampleCells();
  return (
    <Story>
      <ListTable.Container>{cells}</ListTable.Container>
    </Story>
  );
}
