import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';

interface IWebLinkProps extends Omit<TouchableProps, 'onPress'> {
  url: string;
  accessibilityLabel: string;
}

/** Opens a page in the phone's browser. */
export function WebLink({ url, ...touchableProps }: IWebLinkProps) {
  const open = () => urlOpener.open(url).catch((error) => LoggerService.error(error, { scope: 'WebLink.open' }));
  return <Touchable role="link" behavior="opacity" {...touchableProps} onPress={open} />;
}
