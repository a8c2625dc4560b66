namespace Tovana.Contents.Logic.LD412;

/// <summary>The curtain opens, and a friend dances. The child finds the little dancer who is dressed the same; then both dance.</summary>
public sealed class LD412_Stage : WatchStage
{
    private const float DanceSeconds = 4.2f, FinaleSeconds = 5, FadeSeconds = 0.4f, LastSeconds = 0.5f;

    public StageCurtain curtain = null!;

    /// <summary>The light in which the little dancers stand.</summary>
    public Node glow = null!;

    /// <summary>The seconds in which it goes out.</summary>
    public float glowGoes = 0.5f;

    /// <summary>The music to which the friend dances alone.</summary>
    public string song = "";

    protected override (string Card, string Wrong, string Right) Sounds { get; } = (LD412_SoundKey.example, LD412_SoundKey.fail, LD412_SoundKey.good);

    protected override bool AsksLast => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        glow.IsSwitchedOn = false;
        OnlyShown.Add(hero.Node, LD412_SoundKey.BigOne);
    }

    protected override async Task Watch()
    {
        SoundLoader.PlaySfxFromKey(LD412_SoundKey.curtain);
        await curtain.Open();
        Act("greeting");
        await Say(hi);
        await Dance(song, DanceSeconds, hero);
        glow.ExFadeActive(true, 1);
    }

    protected override Task Wrong(Node choice)
    {
        choice.Get<SkeletonRenderer>()!.State.PlayOnce("wrong");
        return base.Wrong(choice);
    }

    protected override async Task Reveal()
    {
        glow.ExFadeActive(false, glowGoes);
        await Task.WhenAll(Say(smile), Dance(LD412_SoundKey.heroGoodFinale, FinaleSeconds, hero, answers[0].Get<SkeletonRenderer>()!));
        // The last curtain stays open.
        if (IsLastStage)
        {
            await Pause(LastSeconds);
            return;
        }
        SoundLoader.PlaySfxFromKey(LD412_SoundKey.curtain);
        await curtain.Close();
    }

    /// <summary>The music becomes a dance, and calms down again.</summary>
    private async Task Dance(string song, float seconds, params SkeletonRenderer[] dancers)
    {
        SoundLoader.PlayBgm(song, FadeSeconds);
        foreach (var dancer in dancers)
            dancer.State.Set(0, "dance", loop: true);
        await Pause(seconds);
        foreach (var dancer in dancers)
            dancer.State.Set(0, "idle", loop: true);
        SoundLoader.PlayBgm(LD412_SoundKey.BGM, FadeSeconds);
    }
}
