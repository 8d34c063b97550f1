interface TripFilter {
  id: number;
  name: string;
  nameZH: string;
  selected: boolean;
  /** The first two characters of the product ids that the chip stands for; "All" has none. */
  type?: string;
  /** Marks the trips of this kind in the list. */
  color?: string;
}

export const BUTTON_LIST: readonly Readonly<TripFilter>[] = [
  { id: 1, name: 'All', nameZH: '全部', selected: true },
  { id: 2, name: 'Hotels', nameZH: '酒店', selected: false, type: 'HO', color: '#E5BF83' },
  {
    id: 3,
    name: 'Theme Parks & Vantrel',
    nameZH: '主题乐园与缆车',
    selected: false,
    type: 'TP',
    color: '#5D2BBC',
  },
  { id: 4, name: 'Show & Events', nameZH: '演出与活动', selected: false, type: 'SH', color: '#D7182A' },
  {
    id: 5,
    name: 'Nocta, Dining & Lifestyle',
    nameZH: 'Nocta、餐饮、时尚',
    selected: false,
    type: 'NC',
    color: '#000000',
  },
];

/** The chips of My Trips. Each visit gets its own, so that it starts at "All". */
export const createTripFilters = (): TripFilter[] => BUTTON_LIST.map((chip) => ({ ...chip }));
