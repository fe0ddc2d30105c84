import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface IReadMoreProps {
  children: string;
  numberOfLines: number;
  moreLabel: string;
  lessLabel: string;
  /** Called with the new state after a press on the link. */
  onToggle?: (isExpanded: boolean) => void;
  textProps?: Pick<TextProps, 'size' | 'height' | 'color'>;
  linkColor?: string;
}

/** A text cut to a few lines, with a link to the rest when there is any. */
export function ReadMore({
  children,
  numberOfLines,
  moreLabel,
  lessLabel,
  onToggle,
  textProps,
  linkColor,
}: IReadMoreProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [{ height: shownHeight }, onShownLayout] = useOnLayout();
  const [{ height: fullHeight = 0 }, onFullLayout] = useOnLayout();
  const [wasCut, setWasCut] = useState(false);
  const isCut = shownHeight !== undefined && fullHeight > shownHeight + 1;

  function toggle() {
    // Between the press and the next measure the heights say nothing, and the link must not flicker.
    setWasCut(true);
    setIsExpanded(!isExpanded);
    onToggle?.(!isExpanded);
  }

  return (
    <View>
      <View style={styles.clip}>
        <Text.Body2 {...textProps} numberOfLines={isExpanded ? undefined : numberOfLines} onLayout={onShownLayout}>
          {children}
        </Text.Body2>
        {!wasCut && (
          <View aria-hidden style={styles.gauge} onLayout={onFullLayout}>
            <Text.Body2 {...textProps}>{children}</Text.Body2>
          </View>
        )}
      </View>
      {(isCut || wasCut) && (
        <Touchable aria-expanded={isExpanded} hitSlop={unit(1.5)} style={styles.link} onPress={toggle}>
          <Text.Subhead height={24} variation="link" color={linkColor}>
            {isExpanded ? lessLabel : moreLabel}
          </Text.Subhead>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // The whole text, unseen: browsers do not report the lines of a text.
  gauge: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  link: { alignSelf: 'flex-start' },
});
