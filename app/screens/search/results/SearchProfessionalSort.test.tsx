import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { SearchProfessionalProvider, useSearchProfessional } from 'app/screens/search/state/SearchProfessionalProvider';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { createAccountStore } from 'testing/createAccountStore';
import { fakeHttp } from 'testing/fakeHttp';
import { quietLogger } from 'testing/quietLogger';
import { renderWithApp } from 'testing/renderWithApp';
import { settle } from 'testing/settle';
import { SearchProfessionalSort } from './SearchProfessionalSort';

function Opener() {
  return <Touchable accessibilityLabel="Ordenar" onPress={useSearchProfessional().sortModalVisibility.setVisible} />;
}

test.each([
  [200, 'Menor preço'],
  [500, 'Mais horários livres'],
])('a choice answered with %i closes the menu, and leaves the mark on "%s"', async (status, marked) => {
  quietLogger();
  await createAccountStore();
  fakeHttp.on('GET', '/main/professionals', { status, json: { total: 3, totalOnline: 1 } });
  await renderWithApp(
    <NavigationRouteContext value={{ key: 'search', name: 'search' }}>
      <SearchProfessionalProvider>
        <Opener />
        <SearchProfessionalSort />
      </SearchProfessionalProvider>
    </NavigationRouteContext>,
  );
  jest.useFakeTimers();

  fireEvent.press(screen.getByLabelText('Ordenar'));
  fireEvent.press(screen.getByRole('radio', { name: 'Menor preço' }));
  await settle(100);
  expect(screen.queryByRole('radio')).toBeNull();

  fireEvent.press(screen.getByLabelText('Ordenar'));
  expect(screen.getByRole('radio', { name: marked })).toBeChecked();
});

afterEach(() => jest.useRealTimers());
