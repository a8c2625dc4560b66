namespace Tovana.Contents.Exp.E1163;

/// <summary>The child pulls the cable round both wheels, which turn with it.</summary>
public sealed class E1163_Cable : ULVITraceStageBase
{
    private const float Turns = 1100;

    public Node[] wheels = [];

    /// <summary>The cable as it runs then.</summary>
    public Node lineResult = null!;
    public SkeletonRenderer vezez = null!, sloth = null!;

    /// <summary>The cable stays as far as it was pulled.</summary>
    public E1163_Cable() => (playOnDrag, useCancel) = (E1163_SoundKey.e0263_09_marimba, false);

    protected override void OnCreate()
    {
        base.OnCreate();
        lineResult.IsSwitchedOn = false;
        traceInput.OnProgress += progress =>
        {
            foreach (var wheel in wheels)
                wheel.LocalAngles = new(0, 0, progress * Turns);
        };
    }

    protected override Task Tell()
    {
        vezez.State.PlayOnce("greeting");
        return Say(E1163_SoundKey.kr_E1163_po_05);
    }

    protected override async Task Result()
    {
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.d0262_04_smalldown);
        traceInput.Node.IsSwitchedOn = false;
        lineResult.IsSwitchedOn = true;
        Node.Effect(Particles.Stars, order: 70).PlayOnce(lineResult.Position);
        vezez.State.PlayOnce("correct");
        sloth.State.PlayOnce("correct", then: "sit");
        await Say(E1163_SoundKey.CableRuns);
    }
}
