import type { ReactNode } from 'react';
import { useHasNotch } from './useHasNotch';
import { useIsRetina } from './useIsRetina';
import { useResponsiveDeviceType } from './useResponsiveDeviceType';
import { useResponsiveScreenSize } from './useResponsiveScreenSize';

const ALL_SCREEN_SIZES = 0b111;
const ALL_DEVICE_TYPES = 0b1111;

interface IMediaQueryProps {
  /** A mask of `ResponsiveScreen` flags. */
  screenSizes?: number;
  /** A mask of `ResponsiveDeviceTypes` flags. */
  deviceTypes?: number;
  hasNotch?: boolean;
  isRetina?: boolean;
  children?: ReactNode;
}

/** Draws its children only on a device that meets every condition given. */
export function MediaQuery({
  screenSizes = ALL_SCREEN_SIZES,
  deviceTypes = ALL_DEVICE_TYPES,
  hasNotch,
  isRetina,
  children,
}: IMediaQueryProps) {
  const conditions = [
    useResponsiveScreenSize(screenSizes),
    useResponsiveDeviceType(deviceTypes),
    meets(hasNotch, useHasNotch()),
    meets(isRetina, useIsRetina()),
  ];
  return conditions.every(Boolean) ? children : null;
}

function meets(wanted: boolean | undefined, actual: boolean) {
  return wanted === undefined || wanted === actual;
}
