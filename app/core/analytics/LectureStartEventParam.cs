/*
 * Holds what TellStart knows; Date is the record's start text, empty when there is none.
 */
namespace Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

public sealed record LectureStartEventParam(
    long PlayId, long UserId, string LectureCode, string Date, string PlayMode, string ContinuousPlayMode, string SubjectFromSubCategory) : IAnalyticsEventParam;
