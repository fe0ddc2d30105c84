import type { ContextVariables } from 'app/services/context-flow/ContextFlowMessage';
import { SurfaceColors } from 'mobile-ui/colors/SurfaceColors';
import { Text } from 'mobile-ui/typography/Text';
import { applyTemplate } from './applyTemplate';
import { balloonStyles } from './balloonStyles';

interface ITextMessageProps {
  text?: string;
  variables?: ContextVariables | null;
}

export function TextMessage({ text, variables }: ITextMessageProps) {
  return (
    <Text.Body1 color={SurfaceColors.Night} style={balloonStyles.text}>
      {applyTemplate(text, variables)}
    </Text.Body1>
  );
}
