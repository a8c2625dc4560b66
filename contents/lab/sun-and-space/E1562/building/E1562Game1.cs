namespace Tovana.Contents.Exp.E1562;

/// <summary>The child puts up the sunshade: mast, cloth and crank. Then the frogs come into its shade.</summary>
public sealed class E1562Game1 : PartStage, IShowsOnCard
{
    private const float JoySeconds = 3.5f, BreathSeconds = 0.5f, MastX = -60, BesideMast = 130, DozoX = 330;

    public IReadOnlyList<SkeletonRenderer> frogs = [];
    public SkeletonRenderer bimo = null!, dozo = null!;

    /// <summary>What is being built.</summary>
    public Node sunshade = null!;

    Node IShowsOnCard.OnCard => sunshade;

    /// <summary>Shadows alone tell nothing.</summary>
    bool IShowsOnCard.IsWorthShowing => StageResult!.correctCount.Value > 1;

    protected override PartSounds Sounds { get; } = new(E1562_SoundKey.Popup, E1562_SoundKey.Reset, E1562_SoundKey.Wheel, E1562_SoundKey.GameClear);

    protected override float BreakSeconds => 1;

    protected override Task Prepare(PartPlace place)
    {
        hero.State.PlayOnce("talk");
        return Task.CompletedTask;
    }

    protected override async Task Enjoy()
    {
        hero.State.PlayOnce("correct");
        bimo.State.PlayOnce("greeting");
        await Say(smile);
        await Task.WhenAll(frogs.Select((frog, i) => frog.Go(frog.Node.Position with { X = MastX + (i == 0 ? -BesideMast : BesideMast) }, Gait.Run, Visit)));
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        Node.Effect(Particles.Clear).PlayOnce();
        foreach (var frog in frogs)
        {
            frog.Turn(FrogSkin.Well);
            frog.State.Set(0, "dance", loop: true);
        }
        hero.State.Set(0, "dance", loop: true);
        await Task.WhenAll(dozo.Go(dozo.Node.Position with { X = DozoX }, Gait.Run, Visit), Pause(JoySeconds));
        dozo.State.PlayOnce("jump");
        await Say(E1562_SoundKey.Dozo1);
        await Pause(BreathSeconds);
    }
}
