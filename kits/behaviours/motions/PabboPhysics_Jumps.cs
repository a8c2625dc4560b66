namespace Tovana.Modules.Pabbo;

/// <summary>Bobs up and down, and spreads a little as it lands.</summary>
public sealed class PabboPhysics_Jumps : Motion
{
    private const float Pace = 10;

    /// <summary>How high it bobs, in tens of units.</summary>
    public float JumpPower = 2;

    /// <summary>By how many hundredths it spreads.</summary>
    public float SpreadPower = 5;

    protected override Pose At(float time)
    {
        var height = (1 - MathF.Cos(Pace * time)) / 2;
        return Pose.None with { Move = new(0, 10 * JumpPower * height), Size = new(1 + (SpreadPower / 100 * (1 - (2 * height))), 1) };
    }
}
