namespace Tovana.Contents.Math.MO504;

/// <summary>Fruit for two friends.</summary>
public sealed class MO504_Stage456 : FruitStage
{
    /// <summary>"Five is one and four."</summary>
    protected override IReadOnlyList<Node> Named => [total, .. shares.Select(static share => share.Sign)];
}
