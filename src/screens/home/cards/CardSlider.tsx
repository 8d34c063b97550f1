import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated } from 'react-native';
import { SnapCarousel, type SnapCarouselHandle } from '../../../components/carousels/SnapCarousel';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import type { EwalletState, WalletPurse } from '../../../store/ewalletSlice';
import type { CustomerDetails } from '../../../store/userSlice';
import { getUserFirstName, getUserLastName } from '../../../utils/member/memberNames';
import { MemberCard } from './MemberCard';
import { type SliderCard, sliderCards } from './sliderCards';

interface CardSliderProps {
  customerprofile: CustomerDetails;
  ewalletData: EwalletState;
  ewalletEnabled: boolean;
  activatedEwallet: boolean;
  /** Called with the purse of the card that the slider rests on; null when the wallet lacks it. */
  onChangeSelectedWallet?: (purse: WalletPurse | null) => void;
}

/** How far a card beside the middle one is drawn in towards it, as a share of the width. */
const OVERLAP = 0.22;
const SIDE_SCALE = 0.7;
/** What the middle card then hides of its neighbour, measured on the unscaled card. */
const COVERED = (OVERLAP - (0.5 * (1 - SIDE_SCALE)) / 2) / SIDE_SCALE;

/** The member's cards. The one in the middle decides which purse the wallet bar serves. */
export function CardSlider(props: CardSliderProps) {
  const { customerprofile, ewalletData, ewalletEnabled, activatedEwallet, onChangeSelectedWallet } = props;
  const { t } = useTranslation();

  const hasWallet = ewalletEnabled && activatedEwallet;
  const purses = ewalletData.ewallet;
  const cards = sliderCards(customerprofile, { hasWallet, purses });

  return (
    <CardRow
      // A wallet that is activated later brings its cards along, and another one is in the middle then.
      key={cards.length}
      cards={cards}
      holder={holderName(customerprofile.customerName) || t('guest_text')}
      onSelect={({ unit }) => {
        if (hasWallet && purses) onChangeSelectedWallet?.(purses.find(({ id }) => id === unit) ?? null);
      }}
    />
  );
}

interface CardRowProps {
  cards: SliderCard[];
  holder: string;
  onSelect: (card: SliderCard) => void;
}

function CardRow({ cards, holder, onSelect }: CardRowProps) {
  const width = useFrameWidth();
  const cardWidth = Math.round(width / 2);
  const middle = cards.length > 1 ? 1 : 0;

  const carousel = useRef<SnapCarouselHandle>(null);
  const [front, setFront] = useState(middle);
  const [scroll] = useState(() => new Animated.Value(middle * cardWidth));
  const [followScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scroll } } }], { useNativeDriver: false }),
  );

  return (
    <SnapCarousel
      ref={carousel}
      itemWidth={cardWidth}
      sliderWidth={width}
      firstItem={middle}
      frontSlide={front}
      onScroll={followScroll}
      scrollEventThrottle={16}
      onSnapToItem={(index) => {
        setFront(index);
        onSelect(cards[index]);
      }}
      slides={cards.map((card, index) => {
        const position = scroll.interpolate({
          inputRange: [index - 1, index, index + 1].map((slide) => slide * cardWidth),
          outputRange: [1, 0, -1],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={card.unit} style={{ transform: towardsMiddle(position, width) }}>
            <MemberCard
              card={card}
              holder={holder}
              position={position}
              coveredWidth={COVERED * width}
              isSelected={index === front}
              onPress={() => carousel.current?.snapToItem(index)}
            />
          </Animated.View>
        );
      })}
    />
  );
}

const holderName = (name: string) => `${getUserFirstName(name)} ${getUserLastName(name)}`.trim();

function towardsMiddle(position: Animated.AnimatedInterpolation<number>, width: number) {
  const shift = Math.round(OVERLAP * width);
  const at = (outputRange: [number, number, number]) =>
    position.interpolate({ inputRange: [-1, 0, 1], outputRange });
  return [{ translateX: at([shift, 0, -shift]) }, { scale: at([SIDE_SCALE, 1, SIDE_SCALE]) }];
}
