import { useRoute } from '@react-navigation/native';
import type { ParamsOf } from './params';
import type { RouteName } from './routes';

/** The parameters of the screen that calls it; the route's name tells their type. */
export const useParams = <Name extends RouteName>(_name: Name) => useRoute().params as ParamsOf<Name>;
