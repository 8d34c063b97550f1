import { View, type ViewProps } from 'react-native';
import { componentObjID } from '../../utils/automationId';

/** Around a component of the kit, which sets only ids of its own: the automation id by which its screen knows it. */
export const Marked = ({ name, ...view }: ViewProps & { name: string }) => (
  <View {...componentObjID([name])} {...view} />
);
