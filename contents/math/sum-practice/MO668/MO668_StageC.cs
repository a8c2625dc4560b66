namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>The same with a cloud for the ones, too.</summary>
public sealed class MO668_StageC : MO668_StageB
{
    public MO668_Cloud onesCloud = null!;

    protected override Task FindOnes(MO668_Sum part, NumberBox[] ones) => Think(onesCloud, part, ones[sum.WholeAt], ones[sum.Unknown]);
}
