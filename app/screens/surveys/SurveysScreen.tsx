import { withProtectedRoute } from 'app/components/auth/withProtectedRoute';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { TypeformSurvey } from 'app/components/web-page/TypeformSurvey';
import { Color } from 'mobile-ui/colors/Color';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { type ISurveyChoice, useSurveysScreen } from './useSurveysScreen';

interface ISurveysScreenProps extends ISurveyChoice {
  testID?: string;
}

/** Any survey of the remote map: as a route of its own, or inside a screen that names it through props. */
export function SurveysScreen({ testID = 'SurveysScreen', ...choice }: ISurveysScreenProps) {
  const { title, isLoading, survey, extra, finish } = useSurveysScreen(choice);

  return (
    <ContentWrapper
      renderTopComponent={
        <NavBar title={title} themeColor="light" showBorderBottom showShadow isModal testID={`${testID}-navbar`} />
      }
      isLoading={isLoading}
      error={!survey && 'no-survey'}
      edges={['bottom']}
      backgroundColor={Color.White}
      testID={`${testID}-wrapper`}
    >
      {survey?.type === 'typeform' && (
        <TypeformSurvey
          config={survey}
          parameters={{ source: 'app', ...extra.parameters }}
          subtitle={extra.subtitle}
          fullLink={extra.fullLink}
          onFinish={finish}
          onUrlChange={finish}
          onLoadEnd={extra.onLoad}
          testID={`${testID}-typeform`}
        />
      )}
    </ContentWrapper>
  );
}

export const ProtectedSurveysScreen = withProtectedRoute()(SurveysScreen);
