import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import type { ComponentType } from 'react';
import { HeartFillIcon } from './HeartFillIcon';
import { HeartIcon } from './HeartIcon';
import type { IDrawingProps } from './IDrawingProps';
import { NavButtonsIcons } from './NavButtonsIcons';
import { navIcons } from './navIcons';

const SIZE = navIcons.svgIconSize;

/** The drawings of the bars. They come from the icon fonts, so the first screen needs no SVG renderer. */
export const SvgIcon: Record<NavButtonsIcons, ComponentType<IDrawingProps>> = {
  [NavButtonsIcons.Heart]: HeartIcon,
  [NavButtonsIcons.HeartFill]: HeartFillIcon,
  [NavButtonsIcons.Share]: ({ width = SIZE, ...look }) => <Icon {...look} name={navIcons.shareIcon} size={width} />,
  [NavButtonsIcons.Tooltip]: ({ width = SIZE, ...look }) => <Icon {...look} name={IconName.LumoHelp} size={width} />,
  [NavButtonsIcons.Close]: ({ width = SIZE, ...look }) => <Icon {...look} name={IconName.X} size={width} />,
  [NavButtonsIcons.Settings]: (look) => <Icon {...look} name={IconName.LumoSettings} size={SIZE} />,
  [NavButtonsIcons.Back]: (look) => <Icon {...look} name={navIcons.backIcon} size={navIcons.iconSize} />,
};
