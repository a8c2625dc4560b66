namespace Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

public sealed record LoginSuccessEventParam(string QuessaMemeber) : IAnalyticsEventParam;
