namespace Tovana.Contents.Logic.LD408;

/// <summary>The curtain opens on a friend whose face lacks a piece. With it, the friend winks.</summary>
public sealed class LD408_Stage : PartStage
{
    private const float WinkSeconds = 1.2f, BenchAfter = 1;

    public StageCurtain curtain = null!;

    public LD408_Stage() => isOnlyCarried = false;

    protected override float SecondsAfterMistake => 0;

    protected override PartSounds Sounds { get; } =
        new(LD408_SoundKey.answerbuttonclick, LD408_SoundKey.fail, LD408_SoundKey.answermovecomplete, "");

    protected override string Taken => LD408_SoundKey.dragtouch;

    protected override float ShineSeconds => 0.7f;

    protected override float FlightSeconds => 0.7f;

    protected override ParticleSettings Sparks => Particles.Stars with { Looks = Particles.Confetti.Looks, Colors = Particles.Confetti.Colors, Spread = 360 };

    protected override float SparksAfter => 0.2f;

    protected override float AheadSeconds => 0.2f;

    protected override string Story => hi;

    protected override float JoyAfter => 0.6f;

    protected override float ReasonAfter => 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        OnlyShown.Add(places[0].Node, LD408_SoundKey.gap);
    }

    protected override async Task Come()
    {
        hero.State.Set(0, "idle").TimeScale = 0;
        SoundLoader.PlaySfxFromKey(LD408_SoundKey.slidedoor);
        curtain.Open().Forget();
        await Pause(BenchAfter);
    }

    /// <summary>Between its moves it holds still, so that one can compare the pieces with its face.</summary>
    protected override void Act(string animation)
    {
        hero.State.Set(0, animation);
        hero.State.Add(0, "idle").TimeScale = 0;
    }

    protected override async Task Enjoy()
    {
        await Wink();
        await Say(smile);
        await Wink();
    }

    private async Task Wink()
    {
        Act("wink");
        await Pause(WinkSeconds);
    }

    protected override async Task Leave()
    {
        if (IsLastStage)
            return;
        SoundLoader.PlaySfxFromKey(LD408_SoundKey.slidedoor);
        await curtain.Close();
    }
}
