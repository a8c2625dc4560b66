namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>A balance: the heavier side goes down.</summary>
public sealed class MM647_DoubleArmScale : MM647_ScaleController
{
    /// <summary>It leans the more, the greater the difference is, but always so that one sees it.</summary>
    private const float GramsEach = 200, LeastLean = 1, MostLean = 2.5f;

    public Balance balance = null!;
    public DropPlace leftScale = null!, rightScale = null!;

    public override DropPlace[] Scales => [leftScale, rightScale];

    public override Task PutOn(DropPlace place, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.mm647_scale);
        var difference = WeightOn(leftScale) - WeightOn(rightScale);
        return balance.Weigh(System.Math.Sign(difference) * System.Math.Clamp(System.Math.Abs(difference) / GramsEach, LeastLean, MostLean), 0);
    }
}
