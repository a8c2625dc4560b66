namespace Tovana.Modules.Pabbo;

/// <summary>Hops for joy, two or three times.</summary>
public sealed class PabboAnimateJumping : PabboAnimate
{
    public float fHeight = 30;

    public PabboAnimateJumping() => Range = new(2, 3);

    protected override Pose At(float time) => Pose.None with { Move = new(0, fHeight * MathF.Sin(MathF.PI * (time % 1))) };
}
