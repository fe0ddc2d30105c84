import type { IFaultTarget, IReceivedRequest } from './ControlCommand';

type Request = Pick<IReceivedRequest, 'method' | 'path'>;

export function matchesTarget(request: Request, { path = '*', method }: Partial<IFaultTarget>): boolean {
  const isPath = path.endsWith('*') ? request.path.startsWith(path.slice(0, -1)) : request.path === path;
  return isPath && (!method || method === request.method);
}
