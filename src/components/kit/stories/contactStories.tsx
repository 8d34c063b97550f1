/*
 * Shows row buttons, a contact link, avatars and accordions with fixed content. No state is held
 * here, so an accordion that opens or closes does so without the story's help; the stories only
 * set how it starts.
 */
import { Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const { Accordian, ContactDetailButton, ContactLink, ProfileAvatar } = UIComponents;

const nothing = () => undefined;
/**
 * One element serves two accordions. React elements are immutable descriptions, so the same one
 * may be rendered in several places.
 */
const body = <Text style={[fontBook.bodyRegular, { padding: 24 }]}>What the card holds.</Text>;

export const contactStories: Story[] = [
  {
    name: 'Row buttons',
    render: () => (
      <View style={{ gap: 12 }}>
        <ContactDetailButton title="Valmora Grand" leftIcon={Images.hotelIconRed} onPress={nothing} />
        <ContactDetailButton
          title="A night with a very long name that does not fit"
          leftIcon={Images.entertainmentIconRed}
          diagonalBannerText="New"
          onPress={nothing}
        />
        <ContactDetailButton
          title="高山缆车"
          leftIcon={Images.vantrelIconRed}
          manualdisabled
          onPress={nothing}
        />
      </View>
    ),
  },
  {
    name: 'Contact link',
    render: () => (
      <ContactLink contactIcon={Images.messengerIcon} contactLabel="Write to us" onPress={nothing} />
    ),
  },
  {
    name: 'Avatars by tier',
    // The size follows from the rank: 1 and 2 are shown at normal size, 3 and 4 small.
    render: () => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        {[1, 2, 3, 4].map((rank) => (
          <ProfileAvatar key={rank} cardTypeRank={rank} profileImage={Images.dummyProfile} small={rank > 2} />
        ))}
      </View>
    ),
  },
  {
    name: 'Accordions',
    // The second accordion starts open and has a background for each state; the disabled one has
    // no children at all.
    render: () => (
      <View>
        <Accordian title="My account">{body}</Accordian>
        <Accordian
          title="联系我们"
          isExpanded
          backgroundImage={Images.profileTab}
          expandedBackgroundImage={Images.expandProfileTab}
        >
          {body}
        </Accordian>
        <Accordian title="Not available" disabled />
      </View>
    ),
  },
];
