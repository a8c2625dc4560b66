namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>Small numbers: "3 + ? = 8".</summary>
public sealed class MO668_StageA : MO668_Stage
{
    public MO668_Cloud cloud = null!;

    protected override Task Solve() => Think(cloud, sum, Numbers[sum.WholeAt], Numbers[sum.Unknown]);
}
