namespace Tovana.SchoolDebug.Looks;

/// <summary>A picture of a lecture while it is played.</summary>
/// <param name="Stage">Counted from 1.</param>
/// <param name="Phase">Counts what the stage asks for one after the other; 0 before the child's turn.</param>
/// <param name="Time">Seconds since the child saw the lecture.</param>
/// <param name="Way">Where the finger was for it, as shares of the screen.</param>
public sealed record Shot(int Stage, int Phase, double Time, Moment Moment, Texture Picture, IReadOnlyList<Vector2> Way);
