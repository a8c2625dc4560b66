namespace Tovana.Modules.Pabbo;

/// <summary>Stays upright whatever it hangs on: a gondola on its wheel.</summary>
public sealed class PabboFix : Motion
{
    /// <summary>How it leans all the same, in degrees.</summary>
    public float vAngle;

    protected override Pose At(float time)
    {
        var side = Vector3.Transform(Vector3.UnitX, Node.Rotation);
        return Pose.None with { Turn = vAngle - (MathF.Atan2(side.Y, side.X) * 180 / MathF.PI) };
    }
}
