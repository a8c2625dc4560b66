namespace Tovana.Contents.Coding.C0464;

/// <summary>All baskets stand in the yard, and everybody who has looked on gets some.</summary>
public sealed class C0464_Outro : StageBase
{
    private const float LookSeconds = 1, CheerSeconds = 1.5f;

    public SkeletonRenderer spine = null!;

    /// <summary>They have come to help with the eating.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        await Say(C0464_SoundKey.kr_c0464_ppi_07);
        SoundLoader.PlaySfxFromKey(C0464_SoundKey.Cheers);
        foreach (var one in friends.Prepend(spine))
            one.State.Set(0, "clear", loop: true);
        await Pause(CheerSeconds);
        CompleteStage();
    }
}
