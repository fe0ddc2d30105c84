import type { ImageSource } from 'app/platform/Image';
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Width over height: known at once for a bundled picture, and for a remote one when it has been fetched. */
export function useAspectRatio(source: ImageSource): number | undefined {
  const { uri, width, height } = describe(source);
  const [fetched, setFetched] = useState<{ uri: string; ratio: number }>();
  const knownRatio = width && height ? width / height : undefined;

  useEffect(() => {
    if (knownRatio || !uri) return;
    let isCurrent = true;
    Image.getSize(
      uri,
      (fetchedWidth, fetchedHeight) => isCurrent && setFetched({ uri, ratio: fetchedWidth / fetchedHeight }),
      () => isCurrent && setFetched(undefined),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, knownRatio]);

  return knownRatio ?? (fetched?.uri === uri ? fetched?.ratio : undefined);
}

function describe(source: ImageSource | string): { uri?: string; width?: number; height?: number } {
  if (typeof source === 'number') return Image.resolveAssetSource(source) ?? {};
  return typeof source === 'string' ? { uri: source } : source;
}
