namespace Tovana.Common.Script.Manager.FirebaseAnalytics;

/// <summary>One detail as the host takes it.</summary>
public sealed record EventParamInfo(string Name, string TypeName, string StrValue);
