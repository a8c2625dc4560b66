namespace Tovana.Modules.Pabbo;

/// <summary>Bobs up and down, and spreads a little as it lands, unless a <see cref="PabboPhysics_Bounce"/> says how wide it is.</summary>
public sealed class PabboPhysics_Jumps : Motion
{
    private const float Pace = 10;

    /// <summary>How high it bobs, in tens of units.</summary>
    public float JumpPower = 2;

    /// <summary>By how many hundredths it spreads.</summary>
    public float SpreadPower = 5;

    protected override Pose At(float time)
    {
        var height = (1 - MathF.Cos((Pace * time) + (MathF.Tau * Beginning))) / 2;
        var spread = Node.Get<PabboPhysics_Bounce>() is { IsRunning: true } ? 0 : SpreadPower / 100 * (1 - (2 * height));
        return Pose.None with { Move = new(0, 10 * JumpPower * height), Size = new(1 + spread, 1) };
    }
}
