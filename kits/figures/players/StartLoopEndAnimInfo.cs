namespace Tovana.Modules.Common.Selk;

/// <summary>Animations that belong together: how it begins, goes on, and ends.</summary>
public sealed record StartLoopEndAnimInfo(string start, string loop, string? end = null);
