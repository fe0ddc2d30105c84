import { IconSample } from 'app/storybook/IconSample';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { IconSizeType } from 'mobile-ui/icons/IconSizeType';

export function IconsStory() {
  return (
    <Story>
      <Section title="IconName" row>
        {Object.entries(IconName).map(([key, name]) => (
          <IconSample key={key} name={key}>
            <Icon name={name} size={IconSizeType.Big} />
          </IconSample>
        ))}
      </Section>
    </Story>
  );
}
