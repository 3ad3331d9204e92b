import moment, { type Moment } from 'moment-timezone';
import { Component, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { isLandscape } from '../../core/device/device';
import { BottomModal } from '../dialogs/BottomModal';
import { DatePicker } from './DatePicker';
import type { DatePickerProps } from './DatePickerProps';
import { datePickerTexts } from './datePickerTexts';
import { turningWheel } from './turningWheel';

interface DatePickerBottomModalProps {
  isVisible: boolean;
  onClose: () => void;
  onSubmit: (date: Moment) => void;
  /** The date shown whenever the sheet opens. */
  initialDate: Moment;
  minimumDate?: Moment | undefined;
  maximumDate?: Moment | undefined;
  mode: DatePickerProps['mode'];
  onChange?: (date: Moment) => void;
  modalHeaderText?: string;
  buttonText?: string;
  showModalHandle?: boolean;
  hideHeader?: boolean;
  /** Renders content above the wheel. */
  subHeaderContent?: () => ReactNode;
  /** Rendered outside the sheet, usually the field that opens it. */
  children?: ReactNode;
}

interface DatePickerBottomModalState {
  currentDate: Moment;
}

/** A sheet with a date wheel. The date is passed on when the traveller confirms. */
export class DatePickerBottomModal extends Component<DatePickerBottomModalProps, DatePickerBottomModalState> {
  constructor(props: DatePickerBottomModalProps) {
    super(props);
    this.state = { currentDate: settle(props.initialDate, props) };
    this.handleButtonPress = this.handleButtonPress.bind(this);
    this.handleChange = this.handleChange.bind(this);
  }

  override componentDidUpdate(previous: DatePickerBottomModalProps) {
    if (this.props.isVisible && !previous.isVisible) this.setCurrentDate(this.props.initialDate);
  }

  handleButtonPress() {
    const submit = () => this.props.isVisible && this.props.onSubmit(this.state.currentDate);
    turningWheel.whenAtRest(() => this.setState(null, submit));
  }

  handleChange(date: Date) {
    this.setCurrentDate(moment(date));
    this.props.onChange?.(moment(date));
  }

  /** Sets the date from outside, via a ref. */
  setCurrentDate(date: Moment) {
    this.setState({ currentDate: settle(date, this.props) });
  }

  override render() {
    const { isVisible, onClose, mode, minimumDate, maximumDate, modalHeaderText, buttonText } = this.props;
    const { showModalHandle = true, hideHeader = false, subHeaderContent, children } = this.props;
    return (
      <>
        {children}
        <BottomModal
          hasOwnList
          isVisible={isVisible}
          onClose={onClose}
          headerText={modalHeaderText || datePickerTexts('choose_start_time')}
          buttonText={buttonText ?? datePickerTexts('confirm')}
          onButtonPressed={this.handleButtonPress}
          showModalHandle={showModalHandle}
          hideHeader={hideHeader}
          disableSwipeDirection={isLandscape()}
          useNativeDriver
        >
          <ScrollView>
            {subHeaderContent?.()}
            <DatePicker
              mode={mode}
              date={this.state.currentDate.toDate()}
              onChange={this.handleChange}
              // Rounded like the date. Otherwise "now" would be before the minimum.
              minimumDate={minimumDate && toMinute(minimumDate).toDate()}
              maximumDate={maximumDate?.toDate()}
            />
          </ScrollView>
        </BottomModal>
      </>
    );
  }
}

const toMinute = (date: Moment) => date.clone().startOf('minute');

/**
 * Limits the date to the wheel's range, so that the confirmed date is the one shown. It may have passed since it was
 * chosen.
 */
function settle(date: Moment, { minimumDate = date, maximumDate }: DatePickerBottomModalProps): Moment {
  const shown = moment.max(date, minimumDate);
  return toMinute(maximumDate ? moment.min(shown, maximumDate) : shown);
}
