import type { IFaultTarget, IReceivedRequest } from './ControlCommand';

export function matchesTarget(request: IReceivedRequest, { path = '*', method }: Partial<IFaultTarget>): boolean {
  const isPath = path.endsWith('*') ? request.path.startsWith(path.slice(0, -1)) : request.path === path;
  return isPath && (!method || method === request.method);
}
