namespace Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

public sealed record OverAllSubCategorySelectEventParam(string Subject) : IAnalyticsEventParam;
