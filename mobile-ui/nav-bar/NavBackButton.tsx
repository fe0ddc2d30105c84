import { NavigationContext } from '@react-navigation/native';
import { useWhileFocused } from 'app/hooks/useWhileFocused';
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
  const whileFocused = useWhileFocused();

  function goBack() {
    if (onPressGoBack) return onPressGoBack();
    const staysHere = onGoBack?.();
    if (!staysHere && navigation?.canGoBack()) navigation.goBack();
  }

  const button = {
    onPress: whileFocused(goBack),
    tintColor: backButtonOptions?.color || elementsColor,
    typeNativeFeedback: backButtonOptions?.typeNativeFeedback,
    accessibilityLabel: accessibilityLabelBackButton,
    disabled: disableBackButton,
    testID,
  };
  if (iconBackButton === NavButtonsIcons.Back) return <NavButton.Back {...button} size={ARROW_SIZE} />;
  return <NavButton {...button} icon={iconBackButton} />;
}
