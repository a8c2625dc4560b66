namespace Tovana.Contents.Exp.E1963;

/// <summary>A rover is built on the moon, part by part. There is one at a time, so nothing can be wrong but the place.</summary>
public sealed class E1963Game1 : PartStage, IShowsOnCard
{
    private const float DriveSeconds = 1.6f, BreathSeconds = 0.5f, JoySeconds = 4, Way = 150;

    /// <summary>Tells what comes next.</summary>
    public SkeletonRenderer dodu = null!;
    public ParticleSystem clearEffect = null!;

    Node? IShowsOnCard.OnCard => hero.Node;

    bool IShowsOnCard.IsWorthShowing => places[^1].Pieces.Count > 0;

    protected override PartSounds Sounds { get; } = new(E1963_SoundKey.SelectTouch, E1963_SoundKey.Reset, E1963_SoundKey.Wheel, E1963_SoundKey.GameClear);

    protected override void Act(string animation) => dodu.State.PlayOnce(animation);

    protected override Task Come()
    {
        SoundLoader.PlayBgm(E1963_SoundKey.BGM001);
        foreach (var piece in choices.Select(static choice => choice.Get<LoosePiece>()!))
            piece.Slipped += static _ => SoundLoader.PlaySfxFromKey(E1963_SoundKey.Reset);
        return base.Come();
    }

    /// <summary>It drives a little, and tries out its shovel.</summary>
    protected override async Task Enjoy()
    {
        SoundLoader.PlaySfxFromKey(E1963_SoundKey.Elecar);
        hero.State.Set(0, "move", loop: true);
        await hero.Node.MoveBy(new(Way, 0), DriveSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        hero.State.Set(0, "work", loop: true);
        await Say(smile);
        await Pause(BreathSeconds);
        dodu.State.Set(0, "cheer", loop: true);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        clearEffect.PlayOnce(hero.Node.Position);
        await Pause(JoySeconds);
    }
}
