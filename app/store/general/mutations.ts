import { gql } from '../document';

export const UPDATE_COUNTRY_CODE = gql`
  mutation UpdateCountryCode($countryCode: String!) {
    updateCountryCode(countryCode: $countryCode) @client {
      success
    }
  }
`;

/**
 * Both flags are required; only the name may be null or left out.
 */
export const UPDATE_TEST_PROPERTIES = gql`
  mutation UpdateTestProperties(
    $isCandidate: Boolean!
    $isTestVorta: Boolean!
    $testVortaName: String
  ) {
    updateTestProperties(
      isCandidate: $isCandidate
      isTestVorta: $isTestVorta
      testVortaName: $testVortaName
    ) @client {
      success
    }
  }
`;

export const UPDATE_DOCTOR_ID = gql`
  mutation UpdateDoctorId($doctorId: String!) {
    updateDoctorId(doctorId: $doctorId) @client {
      success
    }
  }
`;

/**
 * The id is text but the user type a whole number, so a user type of "3" doesn't fit the declared
 * type.
 */
export const UPDATE_HOST = gql`
  mutation UpdateHost($kelvoraDoctorId: String!, $userType: Int!) {
    updateHost(kelvoraDoctorId: $kelvoraDoctorId, userType: $userType) @client {
      success
    }
  }
`;

export const UPDATE_LATEST_APP_RATE_DATE = gql`
  mutation updateLatestAppRateDate(
    $date: String!
    $wasPositive: Boolean!
    $hasJustLoggedIn: Boolean!
  ) {
    updateLatestAppRateDate(
      date: $date
      wasPositive: $wasPositive
      hasJustLoggedIn: $hasJustLoggedIn
    ) @client {
      success
    }
  }
`;
