import { calculateProgressSteps } from 'app/screens/welcome/onboarding/flows/calculateProgressSteps';
import { canSkipFlow } from 'app/screens/welcome/onboarding/flows/canSkipFlow';
import { WelcomeDefaultConfig } from 'app/screens/welcome/onboarding/flows/WelcomeDefaultConfig';
import { percentAtPage } from 'app/screens/welcome/onboarding/layout/percentAtPage';
import { stepScreens } from 'app/screens/welcome/onboarding/stepScreens';
import { planRun } from './planRun';
import { progressAfterFlow } from './progressAfterFlow';

const { signUp, b2bActivation, phone, personalData, reasonsProfessional } = WelcomeDefaultConfig;
const signedUp = { completedFlows: ['signUp'], completedSteps: signUp.steps };
const codeAccepted = { ...signedUp, completedSteps: [...signUp.steps, 'activationCode'] };
const allDone = { completedFlows: ['signUp', 'b2bActivation', 'phone', 'personalData'] };

describe('where a run starts', () => {
  test.each([
    ['fresh', undefined, { currentStep: 'fiscalId', pages: 10, progress: 10, isBackBlocked: false }],
    ['after the sign-up', signedUp, { currentStep: 'activationCode', pages: 6, progress: 50, isBackBlocked: true }],
    [
      'in the middle of a flow',
      codeAccepted,
      { currentStep: 'validationCode', pages: 5, progress: 60, isBackBlocked: true },
    ],
    ['with nothing left', allDone, { currentStep: undefined, pages: 0, progress: 100, isBackBlocked: false }],
  ])('%s', (_case, history, expected) => {
    const run = planRun({ asksForReasons: false, history });
    expect({
      currentStep: run.currentStep,
      pages: run.steps.length,
      progress: calculateProgressSteps(run),
      isBackBlocked: run.backBlockedSteps.some((step) => step === run.currentStep),
    }).toEqual(expected);
  });

  test('every step of a resumed run has its own page', () => {
    const { steps, screens } = planRun({ asksForReasons: true, history: codeAccepted });
    expect(steps.at(-1)).toBe('reasons');
    expect(screens).toEqual(steps.map((step) => stepScreens[step]));
    expect(screens).not.toContain(undefined);
  });
});

test('the bar of a resumed run goes on where it stood, and only forwards', () => {
  const run = planRun({ asksForReasons: false, history: signedUp });
  expect(run.steps.map((_step, page) => percentAtPage(run, page))).toEqual([50, 60, 70, 80, 90, 100]);
});

describe('the end of a flow', () => {
  test('counts each step once, also one that was done before a restart', () => {
    expect(progressAfterFlow(planRun({ asksForReasons: false, history: codeAccepted }), b2bActivation)).toEqual({
      completedFlows: ['signUp', 'b2bActivation'],
      completedSteps: [...signUp.steps, 'activationCode', 'validationCode'],
      totalCompleted: 6,
      selectedFlow: 'phone',
      currentStep: 'phoneNumber',
    });
  });

  test.each([
    ['leads to the reasons when they are asked for', true, personalData, 'reasons'],
    ['leads nowhere when they are not', false, personalData, undefined],
    ['leads nowhere after the last', true, reasonsProfessional, undefined],
  ])('%s', (_case, asksForReasons, flow, nextStep) => {
    expect(progressAfterFlow(planRun({ asksForReasons }), flow)?.currentStep).toBe(nextStep);
  });
});

test.each([
  ['the sign-up, whatever the switches say', signUp, 'always', 'always', false],
  ['the phone, by its own switch', phone, 'always', 'never', true],
  ['the phone, by the other switch', phone, 'never', 'always', false],
  ['personal data, by their switch', personalData, 'never', 'always', true],
  ['personal data, by an unknown value', personalData, 'always', 'yes', false],
])('skipping %s', (_case, flow, phoneSwitch, others, expected) => {
  expect(canSkipFlow(flow, { phone: phoneSwitch, others })).toBe(expected);
});
