import { useBackKey } from 'app/hooks/useBackKey';

/** Takes the back key for as long as it is mounted. */
export function BackKeyListener({ onBack }: { onBack: () => void }) {
  useBackKey(() => {
    onBack();
    return true;
  });
  return null;
}
