import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a text read aloud as soon as it shows, where a phone does that. */
export function useAnnouncement(text: string) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);
}
