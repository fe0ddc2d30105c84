import type { DeeplinkInterceptorContext } from './DeeplinkInterceptor';

const SURVEY = /survey\/([\w-]+)/i;

/** The id of the survey that a link names, wherever it names it. */
export const surveyOfLink = ({ mappedUrl }: DeeplinkInterceptorContext) => mappedUrl.match(SURVEY)?.[1];
