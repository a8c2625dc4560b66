namespace Tovana.Modules.Pabbo;

/// <summary>Sways to and fro, like a flower in the wind.</summary>
public sealed class PabboSwing : Motion
{
    /// <summary>How far to each side, in degrees.</summary>
    public float fAngle = 25;

    /// <summary>Where in its swing it begins, so that not all sway alike.</summary>
    public float fLerp;

    protected override Pose At(float time) => Pose.None with { Turn = fAngle * MathF.Sin(fLerp + time) };
}
