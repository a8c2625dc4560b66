namespace Tovana.Contents.Exp.E1161;

/// <summary>Six animals are in the tree, and one of them is the sloth. Others only play, and are glad of every touch.</summary>
public sealed class E1161_Stage_2 : VaskStageBase<ShareData>, IShowsOnCard
{
    private ParticleSystem _found = null!;

    /// <summary>Whom the child looks for, as a picture.</summary>
    public Node portrait = null!;

    public SkeletonRenderer bimo = null!;
    public E1161_BallGame game = null!;
    public SkeletonRenderer dancer = null!;

    Node? IShowsOnCard.OnCard => answers[0];

    /// <summary>Whoever looks for somebody meets others, too.</summary>
    protected override bool KeepsMistakes => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        // They have been there all the time.
        choices.ForEach(static animal => animal.IsSwitchedOn = true);
        portrait.IsSwitchedOn = false;
        _found = Node.Effect(Particles.Stars, order: 70);
        WhenTapped(portrait, LookForIt);
        WhenTapped(dancer.Node, Dance);
        foreach (var player in game.players)
            WhenTapped(player.Node, () => game.Throw(player));
    }

    protected override async Task Appear()
    {
        SoundLoader.PlayBgm(E1161_SoundKey.BGM003);
        await Pause(1.5f);
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.c0162_02_maptile_02);
        portrait.PopUp(0.8f);
        await Pause(0.5f);
        BeginTask(E1161_SoundKey.kr_E1161_bi_04);
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.c0263_11_blockfail);
        choice.SayNo();
        // Everybody knows now who that is.
        choice.Get<ClickableObject>()!.Enabled = false;
        return Say(reasons[choice]);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.d0262_04_smalldown);
        var sloth = choice.Get<SkeletonRenderer>()!;
        sloth.Feel(Mood.Glad);
        _found.PlayOnce(new(sloth.Bounds.Center, 0));
        choice.Pulse(1.25f);
        bimo.State.PlayOnce("correct");
        await Pause(0.5f);
        await Say(E1161_SoundKey.kr_E1161_bi_10_1);
        await Pause(1);
    }

    private void LookForIt()
    {
        portrait.Pulse();
        SoundLoader.PlayFromKey(E1161_SoundKey.IsPortrait);
    }

    private void Dance()
    {
        dancer.State.PlayOnce("dance");
        SoundLoader.PlayFromKey(E1161_SoundKey.Komi0);
    }
}
