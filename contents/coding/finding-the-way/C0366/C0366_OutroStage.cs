namespace Tovana.Contents.Coding.C0366;

/// <summary>All photos hang side by side, and a friend claps.</summary>
public sealed class C0366_OutroStage : StageBase
{
    private const float LookSeconds = 1, ApartSeconds = 0.1f, PopSeconds = 0.4f, ClapSeconds = 1;

    /// <summary>In the order in which they were taken.</summary>
    public IReadOnlyList<Node> photos = [];

    public SkeletonRenderer vezez = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var photo in photos)
            photo.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        foreach (var photo in photos)
        {
            SoundLoader.PlaySfxFromKey(C0366_SoundKey.mn401_03_number);
            photo.IsSwitchedOn = true;
            photo.ScaleTo(1, PopSeconds).From(new(0.3f)).Ease(Ease.OutBack);
            await Pause(ApartSeconds);
        }
        vezez.State.Set(0, "talk", loop: true);
        await Say(C0366_SoundKey.kr_c0366_po_14);
        vezez.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(C0366_SoundKey.lm601_04_clap_01);
        await Pause(ClapSeconds);
        CompleteStage();
    }
}
