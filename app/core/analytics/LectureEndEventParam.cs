/*
 * Holds a lecture's outcome as TellEnd fills it, with yes and no as 1 and 0, since FirebaseUtils
 * would pass a bool on as text.
 */
namespace Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

public sealed record LectureEndEventParam(
    long PlayId,
    long UserId,
    string LectureCode,
    string PlayMode,
    string CurriculumCategory,
    double CurriculumProgress,
    long IsCompleted,
    long IsFirstComplete,
    double PlayDurationSec,
    string ContinuousPlayMode,
    string CurriculumVersion,
    long GiveUpStageNumber,
    long WrongCount,
    string SubjectFromSubCategory) : IAnalyticsEventParam;
