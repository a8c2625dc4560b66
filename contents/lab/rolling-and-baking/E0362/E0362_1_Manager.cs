namespace Tovana.Contents.Exp.E0362;

/// <summary>The child finds out what belongs into a cupcake. Each thing is ticked on a list.</summary>
public sealed class E0362_1_Manager : SortStage<ShareData>
{
    private const float SmashSeconds = 0.5f, HelloSeconds = 0.5f, BreathSeconds = 1, JoySeconds = 4, Shy = 0.5f;

    /// <summary>What belongs into the crate, as it is seen on the list.</summary>
    public Dictionary<Node, Node> checkTypes = [];

    /// <summary>The key of what each thing is called.</summary>
    public Dictionary<Node, string> names = [];

    private ParticleSystem _cloud = null!;

    protected override bool KeepsMistakes => false;

    protected override SortSounds Sounds { get; } =
        new(E0362_SoundKey.waterpop, E0362_SoundKey.waterpop, E0362_SoundKey.smalldown, E0362_SoundKey.blockfail, E0362_SoundKey.clear);

    protected override void OnCreate()
    {
        base.OnCreate();
        hero!.Node.IsSwitchedOn = false;
        foreach (var mark in checkTypes.Values)
            mark.IsSwitchedOn = false;
        _cloud = Node.Effect(Particles.Puff, order: 70);
        foreach (var (thing, name) in names)
        {
            var piece = thing.Get<LoosePiece>()!;
            piece.OnBeginDragEvent += (_, _) =>
            {
                thing.Pulse();
                Call(name);
            };
            piece.Dropped += drop =>
            {
                if (!drop.IsRight && HopHome(thing))
                    thing.Pulse(Shy);
            };
            piece.Slipped += _ => PuffHome(piece);
        }
        places[0].Changed += () => Check(checkTypes[places[0].Pieces[^1].Node]);
    }

    /// <summary>One sees the kitchen before Bimo pops up in it.</summary>
    protected override async Task Come()
    {
        hero!.Node.IsSwitchedOn = true;
        hero.Node.PopUp();
        Act("greeting");
        await Pause(HelloSeconds);
    }

    /// <summary>Whoever takes a thing hears what it is, unless somebody is speaking. What is told of the thing before gives way.</summary>
    private void Call(string name)
    {
        if (SoundManager.Instance.IsPlayingNar && !remarks.Values.Any(SoundLoader.IsSaying))
            return;
        SoundLoader.PlayFromKey(name);
        Act("talk");
    }

    /// <summary>Whoever has taken the next thing meanwhile hears first what that is.</summary>
    protected override Task Settled() => SoundLoader.Quiet(Visit);

    /// <summary>First one hears again what is inside.</summary>
    protected override async Task Enjoy()
    {
        await Say(E0362_SoundKey.bi_17);
        await Pause(BreathSeconds);
        await Task.WhenAll(base.Enjoy(), Pause(JoySeconds));
    }

    /// <summary>The little cloud is enough: Bimo would seem to say no to the egg itself.</summary>
    protected override void OnBeside() { }

    /// <summary>What misses the crate goes up in a little cloud, and lies on the table again.</summary>
    private void PuffHome(LoosePiece piece)
    {
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.explode);
        _cloud.PlayOnce(piece.Node.Position);
        piece.GoHome(0).Forget();
        piece.Node.PopUp();
    }

    private static void Check(Node mark)
    {
        mark.IsSwitchedOn = true;
        mark.ScaleTo(1, SmashSeconds).From(new Vector3(1.2f)).Ease(Ease.OutBounce);
    }
}
