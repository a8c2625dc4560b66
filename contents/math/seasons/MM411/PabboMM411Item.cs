namespace Tovana.Contents.Math.MM411;

/// <summary>A flower of the puzzle: when it has found its shape, it shrinks away, and the grey flower has its colours.</summary>
public sealed class PabboMM411Item : PabboOpenWorldPlatformItem
{
    private const float ShrinkSeconds = 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        var scale = Node.Add<PabboScaleInOut>();
        Settled += () =>
        {
            Place!.Node.Get<PabboMM411Outline>()!.Bloom();
            scale.Out(ShrinkSeconds);
        };
    }
}
