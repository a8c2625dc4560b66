namespace Tovana.Engine;

/// <summary>A short name for a long text: the same on every computer, and in every run.</summary>
public static class Fingerprint
{
    /// <summary>
    /// It tells texts apart and keeps no secret. What would keep one needs a library that takes five megabytes for as long as the app runs.
    /// </summary>
    public static ulong Of(string text) => text.Aggregate(14_695_981_039_346_656_037, static (print, letter) => unchecked((print ^ letter) * 1_099_511_628_211));
}
