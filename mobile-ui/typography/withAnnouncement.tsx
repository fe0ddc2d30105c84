import { useAnnouncement } from 'app/hooks/useAnnouncement';
import type { ReactElement, ReactNode } from 'react';
import type { TextProps } from 'react-native';

/** Has a phone read out a text with the role "alert" or "status". Any other stays as it is, and costs nothing more. */
export function withAnnouncement(text: ReactElement<TextProps>): ReactElement {
  const { role, children } = text.props;
  return role === 'alert' || role === 'status' ? <Announced texts={children}>{text}</Announced> : text;
}

function Announced({ texts, children }: { texts: ReactNode; children: ReactNode }) {
  useAnnouncement(...[texts].flat());
  return children;
}
