import { I18n } from 'app/config/translations/I18n';
import { Radio } from 'mobile-ui/inputs/Radio';
import type { CodeAnswer } from './RADIAL_CODE_OPTIONS';

const LABELS = { yes: 'UTILS.YES', no: 'UTILS.NO', 'not-know': 'UTILS.NOT_KNOW' } as const;

export function CodeOption({ value }: { value: CodeAnswer }) {
  const label = I18n.t(LABELS[value]);
  return <Radio.Button value={value} label={label} testID={label} />;
}
