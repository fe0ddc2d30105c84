import { Dimensions } from 'react-native';
import { defaultGridBreakpoints, grid } from './grid';

interface IGridInfo {
  deviceType: 'Handset' | 'Tablet';
  columns: number;
  columnSize: number;
  gutter: number;
}

let info: IGridInfo | undefined;

/** Fixed at the first call: style sheets hold its measures and are made only once. */
export function gridInfo(): IGridInfo {
  info ??= gridFor(Dimensions.get('window').width);
  return info;
}

function gridFor(width: number): IGridInfo {
  const { deviceType, columns, gutter } = width > defaultGridBreakpoints.Handset ? grid.Tablet : grid.Handset;
  return { deviceType, columns, columnSize: (width - gutter * (columns + 1)) / columns, gutter };
}
