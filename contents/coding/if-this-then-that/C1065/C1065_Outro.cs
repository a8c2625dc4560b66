namespace Tovana.Contents.Coding.C1065;

/// <summary>All treasures are in the museum, and the dwarf dances for joy.</summary>
public sealed class C1065_Outro : StageBase
{
    private const float DanceSeconds = 2.5f;

    public SkeletonRenderer dwarf = null!;
    public IReadOnlyList<Node> treasures = [];

    /// <summary>Who has come to see them.</summary>
    public IReadOnlyList<SkeletonRenderer> visitors = [];

    protected override async Task Run()
    {
        await Pause(1);
        dwarf.State.Set(0, "talk", loop: true);
        await Explain(C1065_SoundKey.kr_c1065_mch_24_cut, treasures);
        dwarf.State.Set(0, "dance", loop: true);
        foreach (var visitor in visitors)
            visitor.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(C1065_SoundKey.kr_c1063_ch_ma_01_4);
        Node.Effect(Particles.Confetti).PlayOnce(new(0, -540, 0));
        await Pause(DanceSeconds);
        CompleteStage();
    }
}
