import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';
import { pressOnKey } from 'mobile-ui/touchable/pressOnKey';
import type { TextComponentNames } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';
import { useTextComponent } from 'mobile-ui/typography/useTextComponent';

export interface LinkProps extends Omit<TextProps, 'onPress'> {
  /** The address that a press opens. */
  link?: string;
  /** With a `link`, called afterwards with the address and whether it could be opened. */
  onPress?: (link?: string, canOpen?: boolean) => unknown;
  componentName?: TextComponentNames;
}

/**
 * Words to press within a text. Where they are the whole text, in a page that scrolls, take a `Touchable`: an iPhone's
 * screen reader presses a whole text at the place where it stood before the page was scrolled.
 */
export function Link({ link, onPress, componentName = 'Body2', ...textProps }: LinkProps) {
  const LinkText = useTextComponent(componentName);

  async function press() {
    if (!link) return onPress?.();
    const canOpen = await tryToOpen(link);
    if (canOpen !== undefined) onPress?.(link, canOpen);
  }

  return <LinkText role="link" variation="link" {...pressOnKey('Enter', press)} {...textProps} onPress={press} />;
}

/** `undefined` when asking or opening has failed. */
async function tryToOpen(link: string): Promise<boolean | undefined> {
  try {
    const canOpen = await urlOpener.canOpen(link);
    if (canOpen) await urlOpener.open(link);
    return canOpen;
  } catch (error) {
    LoggerService.error(error, { scope: 'Link.press' });
    return undefined;
  }
}
