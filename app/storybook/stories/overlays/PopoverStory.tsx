/*
 * Shows one popover for each placement, every one in a section of its own with an icon as its
 * anchor.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Icon } from 'mobile-ui/corvel/Icon';
import { Popover } from 'mobile-ui/corvel/Popover';
import { StyleSheet } from 'react-native';

/**
 * Where the icon stands across its section, so that the popover has room: for 'left' it is at the
 * far end, for 'right' at the start. A new placement needs an entry here, as the lookup uses its
 * name.
 */
const ANCHOR_SIDES = { bottom: 'flex-end', top: 'center', left: 'flex-end', right: 'flex-start' } as const;

export function PopoverStory() {
  return (
    <Story>
      {(['bottom', 'top', 'left', 'right'] as const).map((placement) => (
        <Section key={placement} title={placement} style={styles.stage}>
          <Popover
            placement={placement}
            content="Só quem teve uma sessão com a pessoa pode avaliar."
            accessibilityLabel={`Popover at the ${placement}`}
            containerStyle={{ alignSelf: ANCHOR_SIDES[placement] }}
          >
            <Icon name="info-circle" color="brand.pure" />
          </Popover>
        </Section>
      ))}
    </Story>
  );
}

// Tall enough for the page to scroll: a popover must follow its anchor.
const styles = StyleSheet.create({ stage: { height: 200, justifyContent: 'center' } });
