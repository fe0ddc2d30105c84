import { IconName } from 'mobile-ui/icons/IconName';
import { EyeDrawing, type IEyeProps } from './text/EyeDrawing';

export function EyeOffIcon(props: IEyeProps) {
  return <EyeDrawing {...props} name={IconName.EyeShut} />;
}
