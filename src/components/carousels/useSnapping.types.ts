import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewStyle } from 'react-native';

export interface SnappingSetup {
  itemWidth: number;
  firstItem: number;
  alignment: 'start' | 'center' | 'end';
  onSettle: (index: number) => void;
}

/** How a row of slides comes to rest on one of them: by the phone's scrolling or by the browser's. */
export interface Snapping {
  scrollRef: Ref<ScrollView>;
  scrollProps: ScrollViewProps;
  slideStyle?: ViewStyle;
  snapTo: (index: number, animated?: boolean) => void;
}
