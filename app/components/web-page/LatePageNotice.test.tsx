import { render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { LatePageNotice } from './LatePageNotice';

test("the button that asks for a late page anew stands above Android's own buttons", () => {
  const insets = { top: 0, right: 0, bottom: 48, left: 0 };
  render(
    <SafeAreaInsetsContext value={insets}>
      <LatePageNotice onRetry={jest.fn()} />
    </SafeAreaInsetsContext>,
  );
  expect(screen.root).toHaveStyle({ paddingBottom: 48 });
});
