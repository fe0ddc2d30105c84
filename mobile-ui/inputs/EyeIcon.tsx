import { IconName } from 'mobile-ui/icons/IconName';
import { EyeDrawing, type IEyeProps } from './text/EyeDrawing';

export function EyeIcon(props: IEyeProps) {
  return <EyeDrawing {...props} name={IconName.EyeOpen} />;
}
