import type { FastifyRequest } from 'fastify';

export function isFromThisMachine({ ip, hostname, headers }: FastifyRequest): boolean {
  // A foreign page in this machine's browser calls from here too, but sends its origin or, by DNS rebinding, its host.
  const isOwnName = /^(localhost|127\.0\.0\.1|\[::1\])$/.test(hostname) && !headers.origin;
  return isOwnName && (ip === '::1' || /^(::ffff:)?127\./.test(ip));
}
