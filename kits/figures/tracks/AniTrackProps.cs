namespace Tovana.VaskLab;

/// <summary>One animation of a track; without a name nothing plays. A mix duration below 0 leaves the figure's own.</summary>
public sealed record AniTrackProps(string? Name, float TimeScale, float MixDuration = -1);
