/**
 * The one place from which screens can take every shared component by its name, those of features included. Each
 * is loaded when it is first asked for. A component that has been built is added here.
 */
export const UIComponents = {
  get Accordian() {
    return (require('./Accordian') as typeof import('./Accordian')).Accordian;
  },
  get ActionButton() {
    return (require('./ActionButton') as typeof import('./ActionButton')).ActionButton;
  },
  get ActionButtonV2() {
    return (require('./ActionButtonV2') as typeof import('./ActionButtonV2')).ActionButtonV2;
  },
  get AnnouncementBar() {
    return (require('./AnnouncementBar') as typeof import('./AnnouncementBar')).AnnouncementBar;
  },
  get AppImageBackground() {
    return (require('./AppImageBackground') as typeof import('./AppImageBackground')).AppImageBackground;
  },
  get AppInfoText() {
    return (require('./AppInfoText') as typeof import('./AppInfoText')).AppInfoText;
  },
  get BiometricAuthComponent() {
    return (
      require('../screens/auth/signIn/BiometricAuthComponent') as typeof import('../screens/auth/signIn/BiometricAuthComponent')
    ).BiometricAuthComponent;
  },
  get BoomboxEvent() {
    return (require('./BoomboxEvent') as typeof import('./BoomboxEvent')).BoomboxEvent;
  },
  get BoomboxOfferBooking() {
    return (require('./BoomboxOfferBooking') as typeof import('./BoomboxOfferBooking')).BoomboxOfferBooking;
  },
  get BottomBookingButton() {
    return (require('./BottomBookingButton') as typeof import('./BottomBookingButton')).BottomBookingButton;
  },
  get BottomTabBar() {
    return (require('@react-navigation/bottom-tabs') as typeof import('@react-navigation/bottom-tabs'))
      .BottomTabBar;
  },
  get Button() {
    return (require('./Button') as typeof import('./Button')).Button;
  },
  get Calendar() {
    return (require('./calendar/Calendar') as typeof import('./calendar/Calendar')).Calendar;
  },
  get CardSlider() {
    return (require('../screens/home/cards/CardSlider') as typeof import('../screens/home/cards/CardSlider'))
      .CardSlider;
  },
  get CardSliderV2() {
    return (require('./CardSliderV2') as typeof import('./CardSliderV2')).CardSliderV2;
  },
  get CardWithHeader() {
    return (require('./CardWithHeader') as typeof import('./CardWithHeader')).CardWithHeader;
  },
  get CarousalSection() {
    return (require('./CarousalSection') as typeof import('./CarousalSection')).CarousalSection;
  },
  get Checkbox() {
    return (require('./Checkbox') as typeof import('./Checkbox')).Checkbox;
  },
  get CheckboxV2() {
    return (require('./CheckboxV2') as typeof import('./CheckboxV2')).CheckboxV2;
  },
  get CircleTransition() {
    return (require('./CircleTransition') as typeof import('./CircleTransition')).CircleTransition;
  },
  get CollapsableNavbar() {
    return (require('./CollapsableNavbar') as typeof import('./CollapsableNavbar')).CollapsableNavbar;
  },
  get ContactDetailButton() {
    return (require('./ContactDetailButton') as typeof import('./ContactDetailButton')).ContactDetailButton;
  },
  get ContactLink() {
    return (require('./ContactLink') as typeof import('./ContactLink')).ContactLink;
  },
  get ContentDetailPageTemplate() {
    return (require('./ContentDetailPageTemplate') as typeof import('./ContentDetailPageTemplate'))
      .ContentDetailPageTemplate;
  },
  get ContentShowcaseCard() {
    return (require('./ContentShowcaseCard') as typeof import('./ContentShowcaseCard')).ContentShowcaseCard;
  },
  get CountryCodeDropdown() {
    return (require('./CountryCodeDropdown') as typeof import('./CountryCodeDropdown')).CountryCodeDropdown;
  },
  get DateAndTimeCombinedCardItem() {
    return (require('./DateAndTimeCombinedCardItem') as typeof import('./DateAndTimeCombinedCardItem'))
      .DateAndTimeCombinedCardItem;
  },
  get DateInputProfile() {
    return (require('./DateInputProfile') as typeof import('./DateInputProfile')).DateInputProfile;
  },
  get Divider() {
    return (require('./Divider') as typeof import('./Divider')).Divider;
  },
  get Dropdown() {
    return (require('./Dropdown') as typeof import('./Dropdown')).Dropdown;
  },
  get DropdownV2() {
    return (require('./DropdownV2') as typeof import('./DropdownV2')).DropdownV2;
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
  get Fade() {
    return (require('./Fade') as typeof import('./Fade')).Fade;
  },
  get FeatureCard() {
    return (
      require('../screens/home/tiles/FeatureCard') as typeof import('../screens/home/tiles/FeatureCard')
    ).FeatureCard;
  },
  get FormInput() {
    return (require('./FormInput') as typeof import('./FormInput')).FormInput;
  },
  get GuestCounter() {
    return (require('./GuestCounter') as typeof import('./GuestCounter')).GuestCounter;
  },
  get HomeSkeleton() {
    return (require('../screens/home/HomeSkeleton') as typeof import('../screens/home/HomeSkeleton'))
      .HomeSkeleton;
  },
  get HotelSummaryCard() {
    return (require('../screens/cart/HotelSummaryCard') as typeof import('../screens/cart/HotelSummaryCard'))
      .HotelSummaryCard;
  },
  get IPay() {
    return (require('../platform/paymentGateway') as typeof import('../platform/paymentGateway')).IPay;
  },
  get IconButton() {
    return (require('./IconButton') as typeof import('./IconButton')).IconButton;
  },
  get IconButtonV2() {
    return (require('./IconButton') as typeof import('./IconButton')).IconButton;
  },
  get IconButtonV3() {
    return (require('./IconButtonV3') as typeof import('./IconButtonV3')).IconButtonV3;
  },
  get ImageNavigationView() {
    return (require('./ImageNavigationView') as typeof import('./ImageNavigationView')).ImageNavigationView;
  },
  get ImageWithLoader() {
    return (require('./ImageWithLoader') as typeof import('./ImageWithLoader')).ImageWithLoader;
  },
  get InputField() {
    return (require('./InputField') as typeof import('./InputField')).InputField;
  },
  get InputRedirect() {
    return (require('./InputRedirect') as typeof import('./InputRedirect')).InputRedirect;
  },
  get LinkButton() {
    return (require('./LinkButton') as typeof import('./LinkButton')).LinkButton;
  },
  get Loader() {
    return (require('./Loader') as typeof import('./Loader')).Loader;
  },
  get LoaderV2() {
    return (require('./LoaderV2') as typeof import('./LoaderV2')).LoaderV2;
  },
  get LoginAlert() {
    return (
      require('../screens/auth/signIn/LoginAlert') as typeof import('../screens/auth/signIn/LoginAlert')
    ).LoginAlert;
  },
  get Modal() {
    return (require('./Modal') as typeof import('./Modal')).Modal;
  },
  get ModalAcknowledgeMakeYourOwnBed() {
    return (
      require('../screens/hotels/ModalAcknowledgeMakeYourOwnBed') as typeof import('../screens/hotels/ModalAcknowledgeMakeYourOwnBed')
    ).ModalAcknowledgeMakeYourOwnBed;
  },
  get ModalAlert() {
    return (require('./ModalAlert') as typeof import('./ModalAlert')).ModalAlert;
  },
  get ModalForceChangePassword() {
    return (
      require('../screens/auth/prompts/ModalForceChangePassword') as typeof import('../screens/auth/prompts/ModalForceChangePassword')
    ).ModalForceChangePassword;
  },
  get ModalImageNotice() {
    return (require('./ModalImageNotice') as typeof import('./ModalImageNotice')).ModalImageNotice;
  },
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
    return (require('./ModalWebView') as typeof import('./ModalWebView')).ModalWebView;
  },
  get ModalWebViewV2() {
    return (require('./ModalWebViewV2') as typeof import('./ModalWebViewV2')).ModalWebViewV2;
  },
  get NumberAnimator() {
    return (require('./NumberAnimatorV2') as typeof import('./NumberAnimatorV2')).NumberAnimatorV2;
  },
  get NumberAnimatorV2() {
    return (require('./NumberAnimatorV2') as typeof import('./NumberAnimatorV2')).NumberAnimatorV2;
  },
  get OtpMethodButton() {
    return (require('./OtpMethodButton') as typeof import('./OtpMethodButton')).OtpMethodButton;
  },
  get PackageSelection() {
    return (
      require('../screens/hotels/PackageSelection') as typeof import('../screens/hotels/PackageSelection')
    ).PackageSelection;
  },
  get PageComponent() {
    return (require('./PageComponent') as typeof import('./PageComponent')).PageComponent;
  },
  get PageHeader() {
    return (require('./PageHeader') as typeof import('./PageHeader')).PageHeader;
  },
  get PageTemplate() {
    return (require('./PageTemplate') as typeof import('./PageTemplate')).PageTemplate;
  },
  get PageTopNavigation() {
    return (require('./PageTopNavigation') as typeof import('./PageTopNavigation')).PageTopNavigation;
  },
  get PassesCartSummaryCard() {
    return (
      require('../screens/cart/PassesCartSummaryCard') as typeof import('../screens/cart/PassesCartSummaryCard')
    ).PassesCartSummaryCard;
  },
  get PaymentMethodToggle() {
    return (
      require('../screens/hotels/PaymentMethodToggle') as typeof import('../screens/hotels/PaymentMethodToggle')
    ).PaymentMethodToggle;
  },
  get ProfileAvatar() {
    return (require('./ProfileAvatar') as typeof import('./ProfileAvatar')).ProfileAvatar;
  },
  get ProfileCardSlider() {
    return (require('./ProfileCardSlider') as typeof import('./ProfileCardSlider')).ProfileCardSlider;
  },
  get ProgressStep() {
    return (require('./ProgressStep') as typeof import('./ProgressStep')).ProgressStep;
  },
  get ProgressSteps() {
    return (require('./ProgressSteps') as typeof import('./ProgressSteps')).ProgressSteps;
  },
  get QRCarousel() {
    return (require('./QRCarousel') as typeof import('./QRCarousel')).QRCarousel;
  },
  get QRCodeComponent() {
    return (require('./QRCodeComponent') as typeof import('./QRCodeComponent')).QRCodeComponent;
  },
  get QRScannerViewfinder() {
    return (require('./QRScannerViewfinder') as typeof import('./QRScannerViewfinder')).QRScannerViewfinder;
  },
  get RadioButton() {
    return (require('./RadioButton') as typeof import('./RadioButton')).RadioButton;
  },
  get RateCalenderView() {
    return (
      require('../screens/hotels/RateCalenderView') as typeof import('../screens/hotels/RateCalenderView')
    ).RateCalenderView;
  },
  get RectangularTransition() {
    return (require('./RectangularTransition') as typeof import('./RectangularTransition'))
      .RectangularTransition;
  },
  get RoomListingCard() {
    return (
      require('../screens/hotels/RoomListingCard') as typeof import('../screens/hotels/RoomListingCard')
    ).RoomListingCard;
  },
  get RoundSymbolButton() {
    return (require('./RoundSymbolButton') as typeof import('./RoundSymbolButton')).RoundSymbolButton;
  },
  get SafeAreaViewWrapper() {
    return (require('./SafeAreaViewWrapper') as typeof import('./SafeAreaViewWrapper')).SafeAreaViewWrapper;
  },
  get ShowcaseCard() {
    return (require('./ShowcaseCard') as typeof import('./ShowcaseCard')).ShowcaseCard;
  },
  get ShowsSummaryCard() {
    return (require('../screens/cart/ShowsSummaryCard') as typeof import('../screens/cart/ShowsSummaryCard'))
      .ShowsSummaryCard;
  },
  get Spacer() {
    return (require('./Spacer') as typeof import('./Spacer')).Spacer;
  },
  get SpecialEventCartSummaryCard() {
    return (
      require('../screens/cart/SpecialEventCartSummaryCard') as typeof import('../screens/cart/SpecialEventCartSummaryCard')
    ).SpecialEventCartSummaryCard;
  },
  get SummaryCardItems() {
    return (require('../screens/cart/SummaryCardItems') as typeof import('../screens/cart/SummaryCardItems'))
      .SummaryCardItems;
  },
  get SwipeableInbox() {
    return (require('../screens/inbox/SwipeableInbox') as typeof import('../screens/inbox/SwipeableInbox'))
      .SwipeableInbox;
  },
  get TextTicker() {
    return (require('./announcement/TickerMessage') as typeof import('./announcement/TickerMessage'))
      .TickerMessage;
  },
  get ThemeParkCartSummaryCard() {
    return (
      require('../screens/cart/ThemeParkCartSummaryCard') as typeof import('../screens/cart/ThemeParkCartSummaryCard')
    ).ThemeParkCartSummaryCard;
  },
  get ToggleButton() {
    return (require('./ToggleButton') as typeof import('./ToggleButton')).ToggleButton;
  },
  get ToggleButtonV2() {
    return (require('./ToggleButtonV2') as typeof import('./ToggleButtonV2')).ToggleButtonV2;
  },
  get TopImageBackground() {
    return (require('./TopImageBackground') as typeof import('./TopImageBackground')).TopImageBackground;
  },
  get TopLanguageComponent() {
    return (require('./TopLanguageComponent') as typeof import('./TopLanguageComponent'))
      .TopLanguageComponent;
  },
  get ViewWithLoader() {
    return (require('./ViewWithLoader') as typeof import('./ViewWithLoader')).ViewWithLoader;
  },
};
