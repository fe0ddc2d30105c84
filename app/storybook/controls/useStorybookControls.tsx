import { clipboard } from 'app/platform/clipboard';
import { type ReactNode, useState } from 'react';
import { ControlsPanel } from './ControlsPanel';
import type { ControlValues, StoryControl } from './StoryControl';
import { useControls } from './useControls';

/** Live props for a story. Draw the panel last, so that it lies over the story. */
export function useStorybookControls<Controls extends Record<string, StoryControl>>(
  controls: Controls,
  copyFormatter: (values: ControlValues<Controls>, propsText: string) => string,
) {
  const [secondPage, navToPanel] = useState<ReactNode>();
  const [values, renderControls, propsText] = useControls(controls, navToPanel);

  const renderStorybookControls = () => (
    <ControlsPanel
      secondPage={secondPage}
      onLeaveSecondPage={() => navToPanel(undefined)}
      onCopy={() => clipboard.copy(copyFormatter(values, propsText))}
    >
      {renderControls()}
    </ControlsPanel>
  );
  return [values, renderStorybookControls, propsText] as const;
}
