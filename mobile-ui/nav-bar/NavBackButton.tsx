import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { INavBackProps } from './INavBarProps';
import { NavButton } from './NavButton';
import { NavButtonsIcons } from './NavButtonsIcons';

interface INavBackButtonProps extends INavBackProps {
  elementsColor: string;
  testID: string;
}

const ARROW_SIZE = 30;

export function NavBackButton({
  iconBackButton = NavButtonsIcons.Back,
  onGoBack,
  onPressGoBack,
  backButtonOptions,
  accessibilityLabelBackButton,
  disableBackButton,
  elementsColor,
  testID,
}: INavBackButtonProps) {
  const navigation = useContext(NavigationContext);

  function goBack() {
    // A second tap on a screen that is already leaving would close the one beneath it too.
    if (navigation?.isFocused() === false) return;
    if (onPressGoBack) return onPressGoBack();
    const staysHere = onGoBack?.();
    if (!staysHere && navigation?.canGoBack()) navigation.goBack();
  }

  const button = {
    onPress: goBack,
    tintColor: backButtonOptions?.color || elementsColor,
    typeNativeFeedback: backButtonOptions?.typeNativeFeedback,
    accessibilityLabel: accessibilityLabelBackButton,
    disabled: disableBackButton,
    testID,
  };
  if (iconBackButton === NavButtonsIcons.Back) return <NavButton.Back {...button} size={ARROW_SIZE} />;
  return <NavButton {...button} icon={iconBackButton} />;
}
