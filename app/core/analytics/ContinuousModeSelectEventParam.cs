/*
 * FirebaseUtils names each detail after its property, so renaming one changes the event.
 */
namespace Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

public sealed record ContinuousModeSelectEventParam(long PlayId, long UserId, string LectureCode, string ContinuousPlayMode) : IAnalyticsEventParam;
