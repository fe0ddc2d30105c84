import { DeeplinkHandlerClass } from './DeeplinkHandlerClass';
import { BenefitActivationWidgetInterceptor } from './interceptors/BenefitActivationWidgetInterceptor';
import { BranchIODeeplinkUTMInterceptor } from './interceptors/BranchIODeeplinkUTMInterceptor';
import { ContentFromInterceptor } from './interceptors/ContentFromInterceptor';
import { ContinuityPlanWidgetInterceptor } from './interceptors/ContinuityPlanWidgetInterceptor';
import { CopyToClipboardInterceptor } from './interceptors/CopyToClipboardInterceptor';
import { ExperimentsDeeplinkInterceptor } from './interceptors/ExperimentsDeeplinkInterceptor';
import { NonWelcomeRoutesInterceptor } from './interceptors/NonWelcomeRoutesInterceptor';
import { OutsideLinkInterceptor } from './interceptors/OutsideLinkInterceptor';
import { SurveyBannerInterceptor } from './interceptors/SurveyBannerInterceptor';
import { SurveyFlowInterceptor } from './interceptors/SurveyFlowInterceptor';
import { TrackDeepLinkInterceptor } from './interceptors/TrackDeepLinkInterceptor';
import { VideoConferenceInterceptor } from './interceptors/VideoConferenceInterceptor';
import { WebviewDeeplinkInterceptor } from './interceptors/WebviewDeeplinkInterceptor';
import { WelcomeLoginSignUpInterceptor } from './interceptors/WelcomeLoginSignUpInterceptor';
import { BlockOpenLinkClickTransformer } from './transformers/BlockOpenLinkClickTransformer';
import { DeprecatedTransformer } from './transformers/DeprecatedTransformer';
import { UniversalLinksTransformer } from './transformers/UniversalLinksTransformer';

/** The one link handler. It comes with the late part: reach it through `DeepLinkService` or `useDeeplink`. */
export const DeeplinkHandler = new DeeplinkHandlerClass({
  transformers: [BlockOpenLinkClickTransformer, DeprecatedTransformer, UniversalLinksTransformer],
  // The order matters: those before NonWelcomeRoutesInterceptor act at once, those after it once the user is in the
  // app.
  interceptors: [
    BranchIODeeplinkUTMInterceptor,
    ExperimentsDeeplinkInterceptor,
    TrackDeepLinkInterceptor,
    WelcomeLoginSignUpInterceptor,
    SurveyFlowInterceptor,
    SurveyBannerInterceptor,
    NonWelcomeRoutesInterceptor,
    VideoConferenceInterceptor,
    ContentFromInterceptor,
    CopyToClipboardInterceptor,
    WebviewDeeplinkInterceptor,
    BenefitActivationWidgetInterceptor,
    ContinuityPlanWidgetInterceptor,
    // Must be the last: it removes parameters that the others may have added.
    OutsideLinkInterceptor,
  ],
});
