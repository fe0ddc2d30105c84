import type { HttpReply } from 'app/platform/http';
import { performanceMonitor } from 'app/platform/performanceMonitor';

const MAX_ATTRIBUTE_LENGTH = 100;

export async function measureRequest(url: string, method: string, send: () => Promise<HttpReply>): Promise<HttpReply> {
  // What somebody searched for stands behind the question mark.
  const address = url.replace(/\?.*/, '');
  const metric = performanceMonitor.httpMetric(address, method);
  metric.start();
  metric.putAttribute(
    'endpoint',
    address.length <= MAX_ATTRIBUTE_LENGTH ? address : address.slice(0, MAX_ATTRIBUTE_LENGTH - 1),
  );
  const reply = await send();
  metric.stop({ status: reply.status, responseType: '', payloadSize: reply.text.length });
  return reply;
}
