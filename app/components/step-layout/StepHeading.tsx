import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { Separator } from './Separator';
import { signUpStepStyles } from './signUpStepStyles';

interface IStepHeadingProps {
  title: string;
  subtitle?: ReactNode;
}

/** The one question of a step, and a line on why it is asked. */
export function StepHeading({ title, subtitle }: IStepHeadingProps) {
  return (
    <>
      <Separator size={unit(3)} />
      <Text.Headline4 role="heading" accessibilityLabel={title} style={signUpStepStyles.title}>
        {title}
      </Text.Headline4>
      {subtitle ? (
        <>
          <Separator />
          <Text.Body2 style={signUpStepStyles.subtitle}>{subtitle}</Text.Body2>
        </>
      ) : null}
    </>
  );
}
