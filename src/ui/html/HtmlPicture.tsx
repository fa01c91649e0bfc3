import { useState } from 'react';
import { Picture } from '@/ui/display/Picture';

/** A picture as wide as the page. How high it must be is known once it has come. */
export function HtmlPicture({ url }: { url: string }) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  return (
    <Picture
      url={url}
      style={{ width: '100%', aspectRatio, minHeight: aspectRatio ? undefined : 1 }}
      onLoad={({ source }) => setAspectRatio(source.width / source.height)}
    />
  );
}
