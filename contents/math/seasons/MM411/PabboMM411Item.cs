namespace Tovana.Contents.Math.MM411;

/// <summary>A flower of the puzzle: when it has found its shape, it shrinks away, and the grey flower has its colours.</summary>
public sealed class PabboMM411Item : PabboOpenWorldPlatformItem
{
    private const float ShrinkSeconds = 0.5f;
    private const int Before = 2000;

    private static readonly ParticleSettings s_puff = Particles.Puff with { Size = (30, 55), Speed = (60, 140) };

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

    /// <summary>One sees that it is in the tray again.</summary>
    protected override void OnEndDragContents(PointerEvent pointer)
    {
        if (IsOverTray)
            Node.Parent!.Effect(s_puff, at: Node.Parent!.ToLocal(Node.ExGetSeenMiddle()).AsVector2(), order: Before).PlayOnce();
        base.OnEndDragContents(pointer);
    }
}
