import { createStackNavigator } from '@react-navigation/stack';
import { navigationOptionsWithDefaults } from '../../components/layout/navigationOptions';
import { CompensationAndDiscountStackRoute as Route } from '../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { AccountInfoScreen } from './contact/AccountInfoScreen';
import { ContactInfoScreen } from './contact/ContactInfoScreen';
import { ForeignAccountInfoScreen } from './contact/ForeignAccountInfoScreen';
import { InsuranceScreen } from './contact/InsuranceScreen';
import { DescribeScreen } from './journey/DescribeScreen';
import { DidYouArriveScreen } from './journey/DidYouArriveScreen';
import { DidYouHaveExpensesScreen } from './journey/DidYouHaveExpensesScreen';
import { UploadExpensesScreen } from './journey/UploadExpensesScreen';
import { DelayOrCancellationScreen } from './problem/DelayOrCancellationScreen';
import { OtherScreen } from './problem/OtherScreen';
import { PaymentProblemsScreen } from './problem/PaymentProblemsScreen';
import { TravelConditionsScreen } from './problem/TravelConditionsScreen';
import { ApplicationSentScreen } from './submit/ApplicationSentScreen';
import { SubmittingApplicationScreen } from './submit/SubmittingApplicationScreen';
import { ClaimSummaryScreen } from './summary/ClaimSummaryScreen';
import { WhatProblemScreen } from './WhatProblemScreen';

const Stack = createStackNavigator();

const screenOptions = () =>
  navigationOptionsWithDefaults({
    headerShown: false,
    presentation: 'modal',
    // Modals go back with a swipe down. A swipe from the edge would then close the outer stack, and so the whole claim.
    gestureDirection: 'horizontal',
  });

/** From choosing the problem to the case number. */
export const CompensationAndDiscountStack = () => (
  <Stack.Navigator screenOptions={screenOptions}>
    <Stack.Screen name={Route.WHAT_PROBLEM_SCREEN} component={WhatProblemScreen} />
    <Stack.Screen name={Route.DELAY_CANCELLATION_SCREEN} component={DelayOrCancellationScreen} />
    <Stack.Screen name={Route.TRAVEL_CONDITIONS_SCREEN} component={TravelConditionsScreen} />
    <Stack.Screen name={Route.PAYMENT_PROBLEMS_SCREEN} component={PaymentProblemsScreen} />
    <Stack.Screen name={Route.OTHER_SCREEN} component={OtherScreen} />
    <Stack.Screen name={Route.DID_YOU_ARRIVE_SCREEN} component={DidYouArriveScreen} />
    <Stack.Screen name={Route.DESCRIBE_SCREEN} component={DescribeScreen} />
    <Stack.Screen name={Route.DID_YOU_HAVE_EXPENSES_SCREEN} component={DidYouHaveExpensesScreen} />
    <Stack.Screen name={Route.UPLOAD_EXPENSES_SCREEN} component={UploadExpensesScreen} />
    <Stack.Screen name={Route.CONTACT_INFO_SCREEN} component={ContactInfoScreen} />
    <Stack.Screen name={Route.ACCOUNT_INFO_SCREEN} component={AccountInfoScreen} />
    <Stack.Screen name={Route.FOREIGN_ACCOUNT_SCREEN} component={ForeignAccountInfoScreen} />
    <Stack.Screen name={Route.INSURANCE_SCREEN} component={InsuranceScreen} />
    <Stack.Screen name={Route.SUMMARY_SCREEN} component={ClaimSummaryScreen} />
    <Stack.Screen name={Route.SUBMITTING_APPLICATION_SCREEN} component={SubmittingApplicationScreen} />
    <Stack.Screen name={Route.APPLICATION_SENT_SCREEN} component={ApplicationSentScreen} />
  </Stack.Navigator>
);
