import addNew from './favorite/add.png';
import checkMarkWhite from './general/checkMarkWhite.png';
import closeLightBackground from './general/closeLightBackground.png';
import download from './general/download.png';
import switchVertical from './general/switchVertical.png';
import greyInformation from './information/greyInformation.png';
import infoIcon from './information/infoIcon.png';
import infoIconGrey from './information/infoIconGrey.png';
import smallInformation from './information/smallInformation.png';
import smallWarning from './information/smallWarning.png';
import success from './information/success.png';
import warning from './information/warning.png';
import inspection from './inspection/inspection.png';
import inspectionDarkGreen from './inspection/inspectionDarkGreen.png';
import inspectionQRcode from './inspection/inspectionQRcode.png';
import inspectionQRcodeDarkGreen from './inspection/inspectionQRcodeDarkGreen.png';
import amex from './payment/amex.png';
import defaultPayment from './payment/defaultPayment.png';
import mastercard from './payment/mastercard.png';
import paypal from './payment/paypal.png';
import vipps from './payment/vipps.png';
import visa from './payment/visa.png';
import greenProfile from './profile/greenProfile.png';
import settings from './profile/settings.png';
import tavoStripes from './profile/tavoStripes.png';
import userCreated from './profile/userCreated.png';
import sliderThumbImage from './slider/slider_thumb.png';
import christmasJourneyIllustration from './ticket/christmasJourneyIllustration.png';
import journeyIllustration from './ticket/journeyIllustration.png';
import bus from './transport-modes/bus-icon-new/bus.png';
import train from './transport-modes/train-icon-new/train.png';

export { CheckmarkRound } from './CheckmarkRound';
export { ErrorIllustration, SuccessIllustration } from './resultIllustrations';
export { TogAIllustration } from './TogAIllustration';

/** The pictures that several screens share, by name. */
export const images = {
  paymentMethods: {
    VISA: visa,
    VIPPS: vipps,
    AMEX: amex,
    MASTERCARD: mastercard,
    PAYPAL: paypal,
    DEFAULTPAYMENT: defaultPayment,
  },
  modalityTravelPlanner: {
    bus: bus,
    train: train,
  },
  inspection,
  inspectionDarkGreen,
  inspectionQRcode,
  inspectionQRcodeDarkGreen,
  addNew,
  smallInformation,
  greyInformation,
  success,
  warning,
  smallWarning,
  infoIcon,
  infoIconGrey,
  userCreated,
  settings,
  tavoStripes,
  greenProfile,
  checkMarkWhite,
  closeLightBackground,
  download,
  switchVertical,
  journeyIllustration,
  christmasJourneyIllustration,
  sliderThumbImage,
};
