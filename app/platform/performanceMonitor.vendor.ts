import { getPerformance, type HttpMethod, httpMetric, trace } from '@react-native-firebase/perf';
import type { PerformanceMonitor } from './performanceMonitor';

export const performanceMonitor: PerformanceMonitor = {
  setCollection(isOn) {
    getPerformance().dataCollectionEnabled = isOn;
  },

  httpMetric(url, method) {
    const metric = httpMetric(getPerformance(), url, method.toUpperCase() as HttpMethod);
    return {
      start: () => metric.start(),
      putAttribute: (name, value) => metric.putAttribute(name, value),
      stop({ status, responseType, payloadSize }) {
        metric.setHttpResponseCode(status);
        metric.setResponseContentType(responseType);
        metric.setResponsePayloadSize(payloadSize);
        metric.stop();
      },
    };
  },

  trace(name) {
    const running = trace(getPerformance(), name);
    running.start();
    return { ready: () => running.stop() };
  },
};
