namespace Tovana.Contents.Math.MS605;

/// <summary>One question: two holes, of which the solid fits through one, if it lies right.</summary>
/// <param name="Wanted">The hole that fits.</param>
/// <param name="Other">A hole through which it never falls.</param>
/// <param name="Task">The key of what asks for it.</param>
/// <param name="Reason">The key of what is said when the solid lies wrong.</param>
/// <param name="LiesRight">Whether it lies right from the start.</param>
public sealed record Puzzle(Hole Wanted, Hole Other, string Task, string Reason, bool LiesRight = false)
{
    /// <summary>The key of why it doesn't fall in when it is turned so. It may lie on its side already, but across the hole; and from there only the ring stands it up.</summary>
    public string ReasonFor(Quaternion turn)
    {
        var axis = Vector3.Abs(Vector3.Transform(Vector3.UnitY, turn));
        return Wanted.Fit == Fit.Side && axis.Y < 0.5f ? MS605_SoundKey.Crosswise : Wanted.Fit == Fit.End && axis.X > 0.5f ? MS605_SoundKey.Lying : Reason;
    }
}
