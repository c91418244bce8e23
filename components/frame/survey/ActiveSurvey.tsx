import { useEffect, useState } from 'react';
import { useTour } from '@/components/core/tour/useTour';
import { useAuthUser } from '@/components/core/useAuth';
import { useQuietMoment } from '@/components/core/useQuietMoment';
import { deviceStore } from '@/services/deviceStore';
import type { Survey } from '@/services/survey/survey';
import { quietly } from '@/utils/quietly';
import { SurveyCard } from './SurveyCard';

// Fetched when somebody is signed in: a guest's page never loads the backend's client for it.
const store = () => import('@/services/survey/surveyStore');

/** The last one that somebody has answered and put away on this device. */
const DONE = 'keldo:home:survey';

/** The question of the moment over the seafarer's screens; stands in a `relative` column. */
export default function ActiveSurvey() {
  const uid = useAuthUser()?.uid;
  const { active: isTouring } = useTour();
  const isQuiet = useQuietMoment();
  const [loaded, setLoaded] = useState<{ uid: string; survey: Survey | null }>();
  const [isClosed, setIsClosed] = useState(false);
  const [isVoting, setIsVoting] = useState(false);
  useEffect(() => {
    if (!uid) return;
    let isCurrent = true;
    store()
      .then(({ readActiveSurvey }) => readActiveSurvey())
      .then((survey) => isCurrent && setLoaded({ uid, survey }))
      .catch(quietly);
    return () => {
      isCurrent = false;
    };
  }, [uid]);

  if (!uid || loaded?.uid !== uid || !loaded.survey) return null;
  const { survey } = loaded;
  const hasVoted = survey.voters.includes(uid);
  if (hasVoted && !isVoting && deviceStore.read(DONE) === survey.id) return null;
  const vote = async (optionId: string) => {
    if (isVoting || hasVoted) return;
    setIsVoting(true);
    try {
      const { castVote } = await store();
      const voted = await castVote(survey.id, uid, optionId);
      setLoaded((now) => (now?.uid === uid ? { uid, survey: voted } : now));
    } catch (error) {
      // Not counted; the options stay open for another try.
      quietly(error);
    }
    setIsVoting(false);
  };
  return (
    <SurveyCard
      survey={survey}
      hasVoted={hasVoted}
      busy={isVoting}
      visible={isQuiet && !isTouring && !isClosed}
      onVote={vote}
      onClose={() => {
        if (hasVoted) deviceStore.write(DONE, survey.id);
        setIsClosed(true);
      }}
    />
  );
}
