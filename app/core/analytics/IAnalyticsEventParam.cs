namespace Tovana.Common.Script.Manager.FirebaseAnalytics.EventParam;

/// <summary>The details of an event; each public property is one.</summary>
public interface IAnalyticsEventParam;
