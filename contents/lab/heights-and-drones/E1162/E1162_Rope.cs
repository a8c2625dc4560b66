namespace Tovana.Contents.Exp.E1162;

/// <summary>The child pulls the rope from post to post.</summary>
public sealed class E1162_Rope : ULVITraceStageBase
{
    /// <summary>The rope as it hangs there then.</summary>
    public Node ropeObj = null!;
    public SkeletonRenderer vezez = null!, sloth = null!;

    /// <summary>The rope stays as far as it was pulled.</summary>
    public E1162_Rope() => (playOnDrag, useCancel) = (E1162_SoundKey.e0263_09_marimba, false);

    protected override void OnCreate()
    {
        base.OnCreate();
        ropeObj.IsSwitchedOn = false;
    }

    protected override Task Tell()
    {
        vezez.State.PlayOnce("greeting");
        return Say(E1162_SoundKey.kr_E1162_po_03);
    }

    protected override async Task Result()
    {
        SoundLoader.PlaySfxFromKey(E1162_SoundKey.d0262_04_smalldown);
        traceInput.Node.IsSwitchedOn = false;
        ropeObj.PopUp(0.95f, from: 0.9f);
        Node.Effect(Particles.Stars, order: 70).PlayOnce(ropeObj.Position);
        vezez.State.PlayOnce("correct");
        sloth.State.PlayOnce("correct");
        await Say(E1162_SoundKey.RopeIsUp);
        await Pause(0.8f);
    }
}
