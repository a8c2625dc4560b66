namespace Tovana.Modules.Pabbo;

/// <summary>Rocks to both sides, three to five times.</summary>
public sealed class PabboAnimateSwing : PabboAnimate
{
    /// <summary>How far to each side, in degrees.</summary>
    public float fAngle = 25;

    public PabboAnimateSwing() => Range = new(3, 5);

    protected override Pose At(float time) => Pose.None with { Turn = -fAngle * MathF.Sin(MathF.Tau * time) };
}
