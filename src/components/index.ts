/**
 * The one place from which screens can take every shared component by its name, those of features included. Each
 * is loaded when it is first asked for. A component that has been built is added here.
 */
export const UIComponents = {
  // The `require` stands inside the getter, so importing this object runs none of the component
  // modules. A later read runs the getter again, but the module comes from the module cache. The
  // component therefore stays the same between renders, and React does not mount it anew.
  get AccountCard() {
    // `require` alone has no useful type, so the cast gives callers the real props; it is erased
    // when compiled. The compiler does not compare the two paths. Change both together, or the
    // types will describe one module while another is loaded.
    return (
      require('../screens/membership/accountCard/AccountCard') as typeof import('../screens/membership/accountCard/AccountCard')
    ).AccountCard;
  },
  // The spelling is part of the contract: key, path and export all say "Accordian". A rename has
  // to reach all three and each place that reads the key.
  get Accordian() {
    return (require('./contact/Accordian') as typeof import('./contact/Accordian')).Accordian;
  },
  get ActionButton() {
    return (require('./buttons/ActionButton') as typeof import('./buttons/ActionButton')).ActionButton;
  },
  // A module of its own beside `ActionButton`. Both keys stay in use side by side, so a change to
  // one file does not reach readers of the other key.
  get ActionButtonV2() {
    return (require('./buttons/ActionButtonV2') as typeof import('./buttons/ActionButtonV2')).ActionButtonV2;
  },
  get AnnouncementBar() {
    return (require('./carousels/AnnouncementBar') as typeof import('./carousels/AnnouncementBar'))
      .AnnouncementBar;
  },
  get AppImageBackground() {
    return (require('./frames/AppImageBackground') as typeof import('./frames/AppImageBackground'))
      .AppImageBackground;
  },
  get AppInfoText() {
    return (require('./frames/AppInfoText') as typeof import('./frames/AppInfoText')).AppInfoText;
  },
  // This path leads out of the shared folder into a feature. Such a module may itself import this
  // object, and the late `require` keeps that circle harmless. It holds as long as no module reads
  // a key at its own top level while the circle is still loading: it could then find an export
  // that is not set yet.
  get BiometricAuthComponent() {
    return (
      require('../screens/auth/signIn/BiometricAuthComponent') as typeof import('../screens/auth/signIn/BiometricAuthComponent')
    ).BiometricAuthComponent;
  },
  get BoomboxEvent() {
    return (require('./cards/BoomboxEvent') as typeof import('./cards/BoomboxEvent')).BoomboxEvent;
  },
  get BoomboxOfferBooking() {
    return (require('./cards/BoomboxOfferBooking') as typeof import('./cards/BoomboxOfferBooking'))
      .BoomboxOfferBooking;
  },
  get BottomBookingButton() {
    return (require('./frames/BottomBookingButton') as typeof import('./frames/BottomBookingButton'))
      .BottomBookingButton;
  },
  // Comes from the navigation library and not from a file of the app, so its props and behaviour
  // follow the installed version of that package.
  get BottomTabBar() {
    return (require('@react-navigation/bottom-tabs') as typeof import('@react-navigation/bottom-tabs'))
      .BottomTabBar;
  },
  // React Native exports a `Button` too. A file that takes this one out by destructuring cannot
  // also import that one under the same name.
  get Button() {
    return (require('./buttons/Button') as typeof import('./buttons/Button')).Button;
  },
  // Listing keys with `Object.keys` loads nothing, but spreading this object or calling
  // `Object.values` or `Object.entries` on it runs each getter, and with it loads every component
  // at once.
  get Calendar() {
    return (require('./calendar/Calendar') as typeof import('./calendar/Calendar')).Calendar;
  },
  get CardSlider() {
    return (require('../screens/home/cards/CardSlider') as typeof import('../screens/home/cards/CardSlider'))
      .CardSlider;
  },
  // Not in the same folder as `CardSlider`: that one belongs to the home screen, while this one is
  // among the shared carousels.
  get CardSliderV2() {
    return (require('./carousels/CardSliderV2') as typeof import('./carousels/CardSliderV2')).CardSliderV2;
  },
  get CardWithHeader() {
    return (require('./cards/CardWithHeader') as typeof import('./cards/CardWithHeader')).CardWithHeader;
  },
  // The folder is spelled "carousels" but the file and its export "Carousal". Both spellings are
  // needed for the path to resolve.
  get CarousalSection() {
    return (require('./carousels/CarousalSection') as typeof import('./carousels/CarousalSection'))
      .CarousalSection;
  },
  get CheckInRoomDetails() {
    return (
      require('../screens/digitalKey/room/CheckInRoomDetails') as typeof import('../screens/digitalKey/room/CheckInRoomDetails')
    ).CheckInRoomDetails;
  },
  get Checkbox() {
    return (require('./forms/Checkbox') as typeof import('./forms/Checkbox')).Checkbox;
  },
  get CheckboxV2() {
    return (require('./forms/CheckboxV2') as typeof import('./forms/CheckboxV2')).CheckboxV2;
  },
  get CircleTransition() {
    return (require('./buttons/CircleTransition') as typeof import('./buttons/CircleTransition'))
      .CircleTransition;
  },
  // The string in `require` has to stay a literal. The bundler collects modules by reading these
  // calls, so a path put together at run time would not be found. That is why each entry is
  // written out instead of being made by a shared helper that takes a name.
  get CollapsableNavbar() {
    return (require('./frames/CollapsableNavbar') as typeof import('./frames/CollapsableNavbar'))
      .CollapsableNavbar;
  },
  get ContactCard() {
    return (
      require('../screens/profile/overview/ContactCard') as typeof import('../screens/profile/overview/ContactCard')
    ).ContactCard;
  },
  get ContactDetailButton() {
    return (require('./contact/ContactDetailButton') as typeof import('./contact/ContactDetailButton'))
      .ContactDetailButton;
  },
  get ContactLink() {
    return (require('./contact/ContactLink') as typeof import('./contact/ContactLink')).ContactLink;
  },
  // Loading is synchronous: the component is there in the same render that asks for it, with no
  // promise and no `Suspense` around it. What is put off is the running of the module, not its
  // download, since it is bundled along with this object. The web version of `useHtmlBlocks` uses
  // `import()` for that other purpose.
  get ContentDetailPageTemplate() {
    return (
      require('./frames/ContentDetailPageTemplate') as typeof import('./frames/ContentDetailPageTemplate')
    ).ContentDetailPageTemplate;
  },
  get ContentShowcaseCard() {
    return (require('./cards/ContentShowcaseCard') as typeof import('./cards/ContentShowcaseCard'))
      .ContentShowcaseCard;
  },
  get CountryCodeDropdown() {
    return (
      require('./forms/selects/CountryCodeDropdown') as typeof import('./forms/selects/CountryCodeDropdown')
    ).CountryCodeDropdown;
  },
  get DateAndTimeCombinedCardItem() {
    return (
      require('./cards/DateAndTimeCombinedCardItem') as typeof import('./cards/DateAndTimeCombinedCardItem')
    ).DateAndTimeCombinedCardItem;
  },
  get DateInputProfile() {
    return (require('./forms/DateInputProfile') as typeof import('./forms/DateInputProfile'))
      .DateInputProfile;
  },
  // A component can be used straight from the object, as in `<UIComponents.Divider />`. The getter
  // then runs at each render, which costs no more than a look into the module cache.
  get Divider() {
    return (require('./layout/Divider') as typeof import('./layout/Divider')).Divider;
  },
  get Dropdown() {
    return (require('./forms/selects/Dropdown') as typeof import('./forms/selects/Dropdown')).Dropdown;
  },
  get DropdownV2() {
    return (require('./forms/selects/DropdownV2') as typeof import('./forms/selects/DropdownV2')).DropdownV2;
  },
  get EWalletActionComponent() {
    return (
      require('../screens/home/wallet/EWalletActionComponent') as typeof import('../screens/home/wallet/EWalletActionComponent')
    ).EWalletActionComponent;
  },
  get EWalletSkeleton() {
    return (
      require('../screens/home/wallet/EWalletSkeleton') as typeof import('../screens/home/wallet/EWalletSkeleton')
    ).EWalletSkeleton;
  },
  // The entries that start with "Ecash" come from different folders of one feature, balance and
  // history, so asking for this tile does not by itself ask for the other.
  get EcashBalanceTile() {
    return (
      require('../screens/ecash/balance/EcashBalanceTile') as typeof import('../screens/ecash/balance/EcashBalanceTile')
    ).EcashBalanceTile;
  },
  get EcashTransactionHistoryTile() {
    return (
      require('../screens/ecash/history/EcashTransactionHistoryTile') as typeof import('../screens/ecash/history/EcashTransactionHistoryTile')
    ).EcashTransactionHistoryTile;
  },
  // Stands next to `VPCounter` in the same folder, but each has its own file and export. Neither
  // key is another name for the other.
  get EarnVPCounter() {
    return (
      require('../screens/membership/offers/EarnVPCounter') as typeof import('../screens/membership/offers/EarnVPCounter')
    ).EarnVPCounter;
  },
  get Fade() {
    return (require('./layout/Fade') as typeof import('./layout/Fade')).Fade;
  },
  get FeatureCard() {
    return (
      require('../screens/home/tiles/FeatureCard') as typeof import('../screens/home/tiles/FeatureCard')
    ).FeatureCard;
  },
  get FloatTopupTutorialPrompt() {
    return (
      require('../screens/ecash/tutorial/FloatTopupTutorialPrompt') as typeof import('../screens/ecash/tutorial/FloatTopupTutorialPrompt')
    ).FloatTopupTutorialPrompt;
  },
  get FormInput() {
    return (require('./forms/FormInput') as typeof import('./forms/FormInput')).FormInput;
  },
  get GuestCounter() {
    return (require('./forms/GuestCounter') as typeof import('./forms/GuestCounter')).GuestCounter;
  },
  get GuestInfoCard() {
    return (
      require('../screens/checkin/guests/GuestInfoCard') as typeof import('../screens/checkin/guests/GuestInfoCard')
    ).GuestInfoCard;
  },
  // If a module throws while it is being run, the error comes up where its key is first read, not
  // at the start of the app. A broken entry can therefore go unnoticed until a screen that uses it
  // is opened.
  get HomeSkeleton() {
    return (require('../screens/home/HomeSkeleton') as typeof import('../screens/home/HomeSkeleton'))
      .HomeSkeleton;
  },
  get HotelSummaryCard() {
    return (
      require('../screens/cart/cards/HotelSummaryCard') as typeof import('../screens/cart/cards/HotelSummaryCard')
    ).HotelSummaryCard;
  },
  // Here the key matches the export but not the file: the component is one export of the payment
  // module under `platform`. Reading the key runs that whole module, with whatever it does at its
  // top level.
  get IPay() {
    return (
      require('../platform/payment/paymentGateway') as typeof import('../platform/payment/paymentGateway')
    ).IPay;
  },
  get IconButton() {
    return (require('./buttons/IconButton') as typeof import('./buttons/IconButton')).IconButton;
  },
  // Only another name for `IconButton`: both getters return the same export of the same file. A
  // change made for readers of one key reaches readers of the other as well.
  get IconButtonV2() {
    return (require('./buttons/IconButton') as typeof import('./buttons/IconButton')).IconButton;
  },
  // Unlike V2, this one has a file of its own, so changes to `IconButton` do not reach it by way
  // of this object.
  get IconButtonV3() {
    return (require('./buttons/IconButtonV3') as typeof import('./buttons/IconButtonV3')).IconButtonV3;
  },
  get ImageNavigationView() {
    return (require('./cards/ImageNavigationView') as typeof import('./cards/ImageNavigationView'))
      .ImageNavigationView;
  },
  get ImageWithLoader() {
    return (require('./layout/ImageWithLoader') as typeof import('./layout/ImageWithLoader')).ImageWithLoader;
  },
  get InputField() {
    return (require('./forms/InputField') as typeof import('./forms/InputField')).InputField;
  },
  get InputRedirect() {
    return (require('./forms/InputRedirect') as typeof import('./forms/InputRedirect')).InputRedirect;
  },
  get LinkButton() {
    return (require('./buttons/LinkButton') as typeof import('./buttons/LinkButton')).LinkButton;
  },
  // Paths carry no file extension, which lets the bundler choose a platform's own file, such as
  // one ending in `.web`, where there is one. Variants of a component must then export the same
  // name and take the same props, because the cast describes just one of them.
  get Loader() {
    return (require('./layout/Loader') as typeof import('./layout/Loader')).Loader;
  },
  get LoaderV2() {
    return (require('./layout/LoaderV2') as typeof import('./layout/LoaderV2')).LoaderV2;
  },
  get LoginAlert() {
    return (
      require('../screens/auth/signIn/LoginAlert') as typeof import('../screens/auth/signIn/LoginAlert')
    ).LoginAlert;
  },
  // React Native has a `Modal` as well, and the two are easily confused. Check where the name
  // comes from before changing props at a place that uses it.
  get Modal() {
    return (require('./dialogs/Modal') as typeof import('./dialogs/Modal')).Modal;
  },
  get ModalAcknowledgeMakeYourOwnBed() {
    return (
      require('../screens/hotels/addRoom/ModalAcknowledgeMakeYourOwnBed') as typeof import('../screens/hotels/addRoom/ModalAcknowledgeMakeYourOwnBed')
    ).ModalAcknowledgeMakeYourOwnBed;
  },
  get ModalAlert() {
    return (require('./dialogs/ModalAlert') as typeof import('./dialogs/ModalAlert')).ModalAlert;
  },
  get ModalDeleteProfile() {
    return (
      require('../screens/profile/deletion/ModalDeleteProfile') as typeof import('../screens/profile/deletion/ModalDeleteProfile')
    ).ModalDeleteProfile;
  },
  // In spite of its general name this belongs to the tutorial of the ecash screens, not to the
  // shared dialogs or carousels.
  get ModalCarousel() {
    return (
      require('../screens/ecash/tutorial/ModalCarousel') as typeof import('../screens/ecash/tutorial/ModalCarousel')
    ).ModalCarousel;
  },
  get ModalForceChangePassword() {
    return (
      require('../screens/auth/prompts/ModalForceChangePassword') as typeof import('../screens/auth/prompts/ModalForceChangePassword')
    ).ModalForceChangePassword;
  },
  get ModalImageNotice() {
    return (require('./dialogs/ModalImageNotice') as typeof import('./dialogs/ModalImageNotice'))
      .ModalImageNotice;
  },
  // Also general in name only: it lives among the prompts of the auth screens. A change for
  // another use has to keep those prompts working.
  get ModalList() {
    return (
      require('../screens/auth/prompts/ModalList') as typeof import('../screens/auth/prompts/ModalList')
    ).ModalList;
  },
  get ModalPdpa() {
    return (
      require('../screens/auth/prompts/ModalPdpa') as typeof import('../screens/auth/prompts/ModalPdpa')
    ).ModalPdpa;
  },
  get ModalWebView() {
    return (require('./dialogs/ModalWebView') as typeof import('./dialogs/ModalWebView')).ModalWebView;
  },
  get ModalWebViewV2() {
    return (require('./dialogs/ModalWebViewV2') as typeof import('./dialogs/ModalWebViewV2')).ModalWebViewV2;
  },
  // Mind the capitals: this key ends in "TimeLine", while the card below it is written "Timeline".
  // Each matches its own file, which matters on file systems that tell capitals apart.
  get MyTripTimeLine() {
    return (
      require('../screens/trips/itinerary/MyTripTimeLine') as typeof import('../screens/trips/itinerary/MyTripTimeLine')
    ).MyTripTimeLine;
  },
  get MyTripTimelineCard() {
    return (
      require('../screens/trips/itinerary/MyTripTimelineCard') as typeof import('../screens/trips/itinerary/MyTripTimelineCard')
    ).MyTripTimelineCard;
  },
  get MyRewardsAccordian() {
    return (
      require('../screens/membership/offers/MyRewardsAccordian') as typeof import('../screens/membership/offers/MyRewardsAccordian')
    ).MyRewardsAccordian;
  },
  // The plain name leads to the V2 component, so both keys give the same one. There is no separate
  // first version to be had from here.
  get NumberAnimator() {
    return (require('./carousels/NumberAnimatorV2') as typeof import('./carousels/NumberAnimatorV2'))
      .NumberAnimatorV2;
  },
  get NumberAnimatorV2() {
    return (require('./carousels/NumberAnimatorV2') as typeof import('./carousels/NumberAnimatorV2'))
      .NumberAnimatorV2;
  },
  get OfferWallet() {
    return (
      require('../screens/membership/offers/OfferWallet') as typeof import('../screens/membership/offers/OfferWallet')
    ).OfferWallet;
  },
  get OfferWalletCard() {
    return (
      require('../screens/membership/offers/OfferWalletCard') as typeof import('../screens/membership/offers/OfferWalletCard')
    ).OfferWalletCard;
  },
  get OtpMethodButton() {
    return (require('./frames/OtpMethodButton') as typeof import('./frames/OtpMethodButton')).OtpMethodButton;
  },
  get PackageSelection() {
    return (
      require('../screens/hotels/addRoom/PackageSelection') as typeof import('../screens/hotels/addRoom/PackageSelection')
    ).PackageSelection;
  },
  get PageComponent() {
    return (require('./frames/PageComponent') as typeof import('./frames/PageComponent')).PageComponent;
  },
  get PageHeader() {
    return (require('./frames/PageHeader') as typeof import('./frames/PageHeader')).PageHeader;
  },
  get PageTemplate() {
    return (require('./frames/PageTemplate') as typeof import('./frames/PageTemplate')).PageTemplate;
  },
  get PageTopNavigation() {
    return (require('./frames/PageTopNavigation') as typeof import('./frames/PageTopNavigation'))
      .PageTopNavigation;
  },
  get PassesCartSummaryCard() {
    return (
      require('../screens/cart/cards/PassesCartSummaryCard') as typeof import('../screens/cart/cards/PassesCartSummaryCard')
    ).PassesCartSummaryCard;
  },
  // The one entry taken from the `booking` folder, which is neither a screen nor a shared
  // component folder.
  get PaymentMethodToggle() {
    return (require('../booking/PaymentMethodToggle') as typeof import('../booking/PaymentMethodToggle'))
      .PaymentMethodToggle;
  },
  get ProfileAvatar() {
    return (require('./contact/ProfileAvatar') as typeof import('./contact/ProfileAvatar')).ProfileAvatar;
  },
  get ProfileCard() {
    return (
      require('../screens/profile/overview/ProfileCard') as typeof import('../screens/profile/overview/ProfileCard')
    ).ProfileCard;
  },
  get ProfileCardSlider() {
    return (require('./carousels/ProfileCardSlider') as typeof import('./carousels/ProfileCardSlider'))
      .ProfileCardSlider;
  },
  get ProgressStep() {
    return (require('./layout/ProgressStep') as typeof import('./layout/ProgressStep')).ProgressStep;
  },
  get ProgressSteps() {
    return (require('./layout/ProgressSteps') as typeof import('./layout/ProgressSteps')).ProgressSteps;
  },
  // The three QR entries have a file each, so showing a code does not make this object load the
  // viewfinder of the scanner.
  get QRCarousel() {
    return (require('./qr/QRCarousel') as typeof import('./qr/QRCarousel')).QRCarousel;
  },
  get QRCodeComponent() {
    return (require('./qr/QRCodeComponent') as typeof import('./qr/QRCodeComponent')).QRCodeComponent;
  },
  get QRScannerViewfinder() {
    return (require('./qr/QRScannerViewfinder') as typeof import('./qr/QRScannerViewfinder'))
      .QRScannerViewfinder;
  },
  get RadioButton() {
    return (require('./buttons/RadioButton') as typeof import('./buttons/RadioButton')).RadioButton;
  },
  // Spelled "Calender" here, in the path and in the export, unlike the shared `Calendar` above. A
  // search for one spelling misses the other.
  get RateCalenderView() {
    return (
      require('../screens/hotels/rates/RateCalenderView') as typeof import('../screens/hotels/rates/RateCalenderView')
    ).RateCalenderView;
  },
  get RectangularTransition() {
    return (require('./buttons/RectangularTransition') as typeof import('./buttons/RectangularTransition'))
      .RectangularTransition;
  },
  get RewardMembershipCard() {
    return (require('./cards/RewardMembershipCard') as typeof import('./cards/RewardMembershipCard'))
      .RewardMembershipCard;
  },
  get RoomListingCard() {
    return (
      require('../screens/hotels/rooms/RoomListingCard') as typeof import('../screens/hotels/rooms/RoomListingCard')
    ).RoomListingCard;
  },
  get RoundSymbolButton() {
    return (require('./buttons/RoundSymbolButton') as typeof import('./buttons/RoundSymbolButton'))
      .RoundSymbolButton;
  },
  get SafeAreaViewWrapper() {
    return (require('./frames/SafeAreaViewWrapper') as typeof import('./frames/SafeAreaViewWrapper'))
      .SafeAreaViewWrapper;
  },
  get SettingsCard() {
    return (
      require('../screens/profile/settings/SettingsCard') as typeof import('../screens/profile/settings/SettingsCard')
    ).SettingsCard;
  },
  get ShowcaseCard() {
    return (require('./cards/ShowcaseCard') as typeof import('./cards/ShowcaseCard')).ShowcaseCard;
  },
  get ShowsCard() {
    return (require('./cards/ShowsCard') as typeof import('./cards/ShowsCard')).ShowsCard;
  },
  get ShowsSummaryCard() {
    return (
      require('../screens/cart/cards/ShowsSummaryCard') as typeof import('../screens/cart/cards/ShowsSummaryCard')
    ).ShowsSummaryCard;
  },
  // Where a key is read decides when its module runs. `const { Spacer } = UIComponents` at the top
  // of a file loads it together with that file; the same line inside a component waits until the
  // first render.
  get Spacer() {
    return (require('./layout/Spacer') as typeof import('./layout/Spacer')).Spacer;
  },
  get SpecialEventCartSummaryCard() {
    return (
      require('../screens/cart/cards/SpecialEventCartSummaryCard') as typeof import('../screens/cart/cards/SpecialEventCartSummaryCard')
    ).SpecialEventCartSummaryCard;
  },
  get SummaryCardItems() {
    return (
      require('../screens/cart/cards/SummaryCardItems') as typeof import('../screens/cart/cards/SummaryCardItems')
    ).SummaryCardItems;
  },
  get SwipeableInbox() {
    return (require('../screens/inbox/SwipeableInbox') as typeof import('../screens/inbox/SwipeableInbox'))
      .SwipeableInbox;
  },
  // The key differs from both file and export: it hands out `TickerMessage`. Search for that name
  // to find the code behind it.
  get TextTicker() {
    return (require('./carousels/TickerMessage') as typeof import('./carousels/TickerMessage')).TickerMessage;
  },
  // The summary cards of the cart have one key per kind of product and no common entry that
  // chooses between them. The choice is left to the caller.
  get ThemeParkCartSummaryCard() {
    return (
      require('../screens/cart/cards/ThemeParkCartSummaryCard') as typeof import('../screens/cart/cards/ThemeParkCartSummaryCard')
    ).ThemeParkCartSummaryCard;
  },
  get TicketCard() {
    return (
      require('../screens/tickets/park/TicketCard') as typeof import('../screens/tickets/park/TicketCard')
    ).TicketCard;
  },
  get ToggleButton() {
    return (require('./buttons/ToggleButton') as typeof import('./buttons/ToggleButton')).ToggleButton;
  },
  get ToggleButtonV2() {
    return (require('./buttons/ToggleButtonV2') as typeof import('./buttons/ToggleButtonV2')).ToggleButtonV2;
  },
  get TopImageBackground() {
    return (require('./frames/TopImageBackground') as typeof import('./frames/TopImageBackground'))
      .TopImageBackground;
  },
  get TopLanguageComponent() {
    return (require('./frames/TopLanguageComponent') as typeof import('./frames/TopLanguageComponent'))
      .TopLanguageComponent;
  },
  get VPCounter() {
    return (
      require('../screens/membership/offers/VPCounter') as typeof import('../screens/membership/offers/VPCounter')
    ).VPCounter;
  },
  // The order of the entries has no effect, but a key may stand here only once: the compiler
  // refuses a second getter of the same name.
  get ViewWithLoader() {
    return (require('./layout/ViewWithLoader') as typeof import('./layout/ViewWithLoader')).ViewWithLoader;
  },
};
