namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>What happened, where, and what kind of event it was.</summary>
public sealed record HoxenInfo(string sceneName, string eventAction, string eventCategory);
