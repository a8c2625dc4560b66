namespace Tovana.Contents.Logic.LR405;

/// <summary>The little cloud that goes from garden to garden, and what it brings along.</summary>
public sealed class LR405_Main : RuskelShareData
{
    public Node hero = null!;
    public ParticleSystem rain = null!, fXCorrect = null!, fxStageClear = null!;
}
