import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { MonitorCards } from './MonitorCards';
import { Showcase } from './Showcase';
import { SuggestionBox } from './SuggestionBox';
import { cardsFor, type Step } from './suggestions';
import type { ToolParts } from './ToolParts';

type Props = { parts: ToolParts; onStep: (step: Step) => void };

/** What stands above the campaigns. Parts that are still to come have their outlines there. */
export const ToolSections = observer(function ToolSections({ parts, onStep }: Props) {
  const { suggestions, monitors } = parts;
  if (parts.areMissing) return null; // the campaigns below tell it, and try everything again
  return (
    <View style={styles.sections}>
      {!suggestions.missing && <SuggestionBox cards={suggestions.data && cardsFor(suggestions.data)} onStep={onStep} />}
      {!monitors.missing && <MonitorCards count={monitors.data} />}
      <Showcase parts={parts} />
    </View>
  );
});

const styles = StyleSheet.create({
  sections: { paddingTop: 8 },
});
