namespace Tovana.Contents.Logic.LD405;

/// <summary>A shadow lies on a friend. The child finds what casts it; the friend wears it, and dances.</summary>
public sealed class LD405_Stage : PartStage
{
    private const float HelloAfter = 0.5f, ShadowSeconds = 0.5f, ShadowFrom = 0.5f;

    /// <summary>Every friend has a dance of its own.</summary>
    public string dance = "";

    private ParticleSystem _paper = null!;

    public LD405_Stage() => isOnlyCarried = false;

    protected override PartSounds Sounds { get; } = new(LD405_SoundKey.example, LD405_SoundKey.bad, "", LD405_SoundKey.dance);

    protected override float ReasonAfter => 0.2f;

    protected override float SeeSeconds => 1;

    protected override float FirstSize => 0.7f;

    protected override float FlightSeconds => 0.7f;

    protected override void OnCreate()
    {
        base.OnCreate();
        _paper = Node.Effect(Particles.Confetti);
        places[0].Node.IsSwitchedOn = false;
        OnlyShown.Add(places[0].Node, LD405_SoundKey.OnlyShadow);
        places[0].Changed += static () => SoundLoader.PlaySfxFromKey(LD405_SoundKey.good);
        var answer = answers[0];
        answer.Get<LoosePiece>()!.Tapped += _ => Burst(answer);
    }

    /// <summary>The shadow comes as soon as the friend has waved.</summary>
    protected override async Task Come()
    {
        hero.Rest(Visit).Forget();
        var greeting = hero.State.PlayOnce("greeting");
        await Pause(HelloAfter);
        Say(hi).Forget();
        await Pause(greeting.Duration - HelloAfter);
        SoundLoader.PlaySfxFromKey(LD405_SoundKey.grayAppear);
        places[0].Node.PopUp(ShadowSeconds, ShadowFrom);
    }

    /// <summary>Whoever is dressed dances at once.</summary>
    protected override Task Complete(PartPlace place)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        _paper.PlayOnce();
        hero.State.Set(0, dance, loop: true);
        return Task.CompletedTask;
    }

    protected override Task Enjoy() => Say(smile);
}
