/*
 * Shows a description of the person's plan as a header with bullets, and a button that moves the
 * flow on. The plan is looked up in the store by the subscription id of the flow, and its id is
 * then used to load the description. If that request fails, a built-in description takes its
 * place, so the person is not held at this step.
 */
import { LoadingContent } from 'app/components/placeholder/LoadingContent';
import { useRequest } from 'app/components/requests/useRequest';
import { HeaderSection } from 'app/components/step-layout/HeaderSection';
import { useTranslation } from 'app/config/translations/useTranslation';
import { ActionButtonWrapper } from 'app/screens/post-onboarding/components/ActionButtonWrapper';
import { BulletList } from 'app/screens/post-onboarding/components/BulletList';
import { OptionIcon } from 'app/screens/post-onboarding/components/OptionIcon';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import { builtInChoices } from 'app/screens/post-onboarding/rules/builtInChoices';
import { usePostOnboarding } from 'app/screens/post-onboarding/state/usePostOnboarding';
import type { Identifier } from 'app/services/Identifier';
import { PostOnboardingService } from 'app/services/post-onboarding/PostOnboardingService';
import { allPlansSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { recordsOf } from 'app/utils/recordsOf';
import { useState } from 'react';
import { View } from 'react-native';

const testID = PostOnboardingTestID.PlanStep;

export function PlanStep() {
  const t = useTranslation('POST_ONBOARDING.STEPS.PLAN');
  const { data, step, next } = usePostOnboarding();
  const ownPlan = usePlanOf(data?.subscriptionId);
  // The plan's id is a dependency because it may be found only after the first render. Until then
  // the id passed on is undefined. The request is enabled only while this is the current step.
  const request = useRequest(() => PostOnboardingService.loadPlanDescription(ownPlan?.id), [ownPlan?.id], {
    scope: 'postOnboarding.plan',
    enabled: step === 'plan',
  });

  // An error is looked at first, so the built-in text wins over data that the request may still
  // hold. With neither, the placeholder stays.
  const plan = request.error ? builtInChoices.plan() : request.data;
  if (!plan) return <LoadingContent withBullets />;

  const bullets = recordsOf(plan.items).map(({ description, iconUrl }) => ({
    description,
    icon: <OptionIcon uri={iconUrl} size={22} />,
  }));

  // `??` keeps an empty title or subtitle and replaces only a missing one, while `||` lets an
  // empty `title2` give way to the plan's name. After an error there is no second title.
  return (
    <ActionButtonWrapper onPress={() => next('plan')}>
      <View testID={testID}>
        <HeaderSection
          title={plan.title ?? t('TITLE')}
          title2={request.error ? undefined : plan.title2 || ownPlan?.name}
          subtitle={plan.subtitle ?? t('SUBTITLE')}
          testID={`${testID}-header`}
        />
        <View testID={`${testID}-plan-bullet-list`}>
          <BulletList bullets={bullets} testID={testID} />
        </View>
      </View>
    </ActionButtonWrapper>
  );
}

/** The plan, once found, is kept while the lists of plans are loaded again. */
function usePlanOf(subscriptionId?: Identifier) {
  // Both ids are compared as text, so 12 and "12" match.
  const found = useAppSelector(allPlansSelector).find(({ id }) => String(id) === String(subscriptionId))?.plan;
  const [plan, setPlan] = useState(found);
  // Setting state during the render makes React render again at once with the new plan. The
  // comparison ends that loop, so the store must return the same object for an unchanged plan.
  if (found && found !== plan) setPlan(found);
  return plan;
}
