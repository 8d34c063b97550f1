/*
 * Shows a foldable panel that sets what the simulated lock and Bluetooth will meet. The panel
 * keeps only whether it is unfolded; the door's state lives in `simulatedDoor`. A press goes to
 * `changeDoor`, which tells its watchers, and `useDoor` then draws the rows anew with the new
 * values.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BuildConfig } from '../../../config/buildConfig';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { changeDoor, OUTCOMES, useDoor } from './simulatedDoor';

/** For whoever tries the app: what the phone would meet at the door. Only local builds show it. */
export const DoorPanel = () => (BuildConfig.ENV_CODE === 'local' ? <Panel /> : null);

/**
 * Apart from `DoorPanel`, so that the hooks and the subscription to the door exist only where the
 * panel is shown.
 */
function Panel() {
  const styles = useThemeAwareObject(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  // The rows also follow changes made elsewhere: when an attempt finishes, the simulated lock puts
  // `nextUnlock` back to 'opens', and the chosen radio moves without a press.
  const door = useDoor();
  return (
    <View style={styles.panel}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.row}>
        <Text style={styles.text}>Simulated door</Text>
      </Pressable>
      {isOpen && (
        <>
          <Choice
            role="switch"
            label="Bluetooth"
            isChosen={door.isBluetoothOn}
            onPress={() => changeDoor({ isBluetoothOn: !door.isBluetoothOn })}
          />
          <Choice
            role="switch"
            label="Bluetooth permission"
            isChosen={door.isBluetoothAllowed}
            onPress={() => changeDoor({ isBluetoothAllowed: !door.isBluetoothAllowed })}
          />
          <Choice
            role="switch"
            label="Door in range"
            isChosen={door.isInRange}
            onPress={() => changeDoor({ isInRange: !door.isInRange })}
          />
          {OUTCOMES.map((outcome) => (
            <Choice
              key={outcome}
              role="radio"
              label={`Next unlock ${outcome}`}
              isChosen={door.nextUnlock === outcome}
              onPress={() => changeDoor({ nextUnlock: outcome })}
            />
          ))}
        </>
      )}
    </View>
  );
}

type ChoiceProps = { role: 'switch' | 'radio'; label: string; isChosen: boolean; onPress: () => void };

/**
 * Holds no state of its own: the mark follows `isChosen`, so a press shows only once the door has
 * changed. The label is given to screen readers separately, which keeps the mark out of the spoken
 * name; a chosen 'Door in range' is drawn as '●  Door in range'.
 */
function Choice({ role, label, isChosen, onPress }: ChoiceProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <Pressable role={role} aria-checked={isChosen} aria-label={label} onPress={onPress} style={styles.row}>
      <Text style={styles.text}>{`${isChosen ? '●' : '○'}  ${label}`}</Text>
    </Pressable>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    panel: {
      alignSelf: 'center',
      paddingHorizontal: spacing.double,
      borderRadius: 12,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: color.secondary,
      backgroundColor: color.white,
    },
    row: { justifyContent: 'center', minHeight: 44 },
    text: fonts.smallRegular,
  });
