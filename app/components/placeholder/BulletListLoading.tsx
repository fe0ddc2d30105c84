import { BulletRows } from './BulletRows';
import { Placeholder } from './Placeholder';
import { useContentWidth } from './useContentWidth';

export function BulletListLoading({ fullWidth }: { fullWidth?: boolean }) {
  const width = useContentWidth(fullWidth);
  return (
    <Placeholder.Container style={{ width }}>
      <BulletRows />
    </Placeholder.Container>
  );
}
