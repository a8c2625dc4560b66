namespace Tovana.Contents.Coding.C0365;

/// <summary>The sea is clean, and on the beach Vezez says thank you.</summary>
public sealed class C0365_Outro : StageBase
{
    private const float CheerSeconds = 1.5f;

    /// <summary>The key of what he says.</summary>
    public string line = "";

    /// <summary>Who drives through the picture meanwhile.</summary>
    public Submarine? submarine;

    /// <summary>Who claps at the end.</summary>
    public SkeletonRenderer? vezez;

    protected override async Task Run()
    {
        const float Way = 1900, Seconds = 7;
        submarine?.Go(new(Way, 260), Seconds);
        vezez?.State.Set(0, "talk", loop: true);
        await Say(line);
        if (vezez is not null)
        {
            vezez.State.Set(0, "clear", loop: true);
            SoundLoader.PlaySfxFromKey(C0365_SoundKey.lm601_04_clap_01);
            Node.Effect(Particles.Confetti).PlayOnce(new(0, -540, 0));
            await Pause(CheerSeconds);
        }
        CompleteStage();
    }
}
