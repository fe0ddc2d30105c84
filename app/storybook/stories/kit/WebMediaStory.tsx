/*
 * Shows media fetched from web addresses: a professional's video, and one SVG file drawn twice. It
 * holds no state, and the components do the loading themselves.
 */
import { ProfessionalVideo } from 'app/components/professional/ProfessionalVideo';
import { RemoteSvg } from 'app/platform/RemoteSvg';
import { serviceAddress } from 'app/platform/serviceAddress';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';

/**
 * Both drawings use this one address, so the color prop is the only difference between them.
 */
const DRAWING = `${serviceAddress}/media/plain/leaf.svg`;

export function WebMediaStory() {
  return (
    <Story>
      <Section title="A professional's video">
        <ProfessionalVideo professional={{ id: 1, videoUrl: 'https://youtu.be/demo-video1' }} />
      </Section>
      <Section title="A drawing from an address, as it is and in one colour">
        <RemoteSvg uri={DRAWING} width={64} height={64} />
        <RemoteSvg uri={DRAWING} width={64} height={64} color={Color.Primary} />
      </Section>
    </Story>
  );
}
