import type { FastifyRequest } from 'fastify';

export function isFromThisMachine({ ip }: FastifyRequest): boolean {
  return ip === '::1' || /^(::ffff:)?127\./.test(ip);
}
