import { ChoiceList } from '@/components/modal/ChoiceList';
import { loc } from '@/core/localisation';

/** As the server counts: this visit of the series alone, or all that follow too. */
export type SeriesMode = 0 | 1;

interface SeriesQuestionProps {
  isVisible: boolean;
  /** Whose visit it is. */
  about: string;
  message: string;
  onlyThis: string;
  thisAndFollowing: string;
  /** Without a mode the user has thought better of it. */
  onAnswer: (mode?: SeriesMode) => void;
}

/** Asks how much of a series to change. */
export const SeriesQuestion = ({
  isVisible,
  about,
  message,
  onlyThis,
  thisAndFollowing,
  onAnswer,
}: SeriesQuestionProps) => (
  <ChoiceList
    visible={isVisible}
    title={about}
    message={message}
    options={[onlyThis, thisAndFollowing, loc.t('cancelar')]}
    cancelButtonIndex={2}
    destructiveButtonIndex={-1}
    onPress={(index) => onAnswer(index === 0 || index === 1 ? index : undefined)}
  />
);
