namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>A celebration: what flies and what sounds.</summary>
public sealed record LectureStateCompleteTemp(string particleType, string soundType, float soundVolume = 0.6f);
