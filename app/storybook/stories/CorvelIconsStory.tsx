import { IconSample } from 'app/storybook/IconSample';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Icon } from 'mobile-ui/corvel/Icon';
import { type GlyphName, iconMap } from 'mobile-ui/corvel/icon/iconMap';

export function CorvelIconsStory() {
  return (
    <Story>
      <Section title="iconMap" row>
        {(Object.keys(iconMap) as GlyphName[]).map((name) => (
          <IconSample key={name} name={name}>
            <Icon name={name} />
          </IconSample>
        ))}
      </Section>
    </Story>
  );
}
