namespace Tovana.Contents.Exp.E0763;

/// <summary>The child packs a box for Milo. Whatever it puts in is good for something, and it says itself when it is done.</summary>
public sealed class E0763_Stage_1 : FennikExpStage, IKnowsNextMoves, IShowsOnCard
{
    private const float InBox = 96, SinkSeconds = 0.3f, Sink = 150, BeforeSeconds = 1, ComeSeconds = 0.5f, RiseSeconds = 1, Below = 600;
    private const int InFront = 5;

    /// <summary>On the shelf, and what each of them is.</summary>
    public IReadOnlyDictionary<LoosePiece, Supply> things = new Dictionary<LoosePiece, Supply>();
    public Container box = null!;
    public DropPlace boxTrigger = null!;
    public Node clearButton = null!;
    public SkeletonRenderer biAnim = null!;
    public PackedThings packed = null!;

    private ParticleSystem _cloud = null!;
    private bool _knowsButton;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows the drone with the box.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } || clearButton.IsActive ? []
        : things.Keys.Where(static thing => thing.IsLoose).Take(1).Select(thing => new Move.Drag(thing.Node, boxTrigger.Node));

    protected override Func<Storyboard> FirstFilm => ParcelStory.IsHungry;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E0763_SoundKey.BGM001);
        await ChangeScene(() => expShare.EndVideo(0));
        await Pause(BeforeSeconds);
        Exp_TweenAni.ObjectShowTween(biAnim.Node);
        await Pause(ComeSeconds);
        biAnim.State.PlayOnce("talk");
        SoundLoader.PlayFromKey(E0763_SoundKey.bi_01);
        await box.Node.MoveBy(new(0, Below), RiseSeconds).Finished(Visit);
        await Touch(clearButton, E0763_SoundKey.bi_01);
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.waterpop);
        clearButton.IsSwitchedOn = false;
        foreach (var thing in box.Things)
            thing.MoveBy(new(0, -Sink), SinkSeconds);
        await Task.WhenAll(box.Close(), Say(E0763_SoundKey.bi_21));
        await Pause(0.8f);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        clearButton.IsSwitchedOn = biAnim.Node.IsSwitchedOn = false;
        box.Node.Position -= new Vector3(0, Below, 0);
        _cloud = Node.Effect(Particles.Puff, order: 70);
        (boxTrigger.Room, boxTrigger.Spot, boxTrigger.Wants) = (things.Count, SpotInBox, static _ => false);
        boxTrigger.Received += drop => Pack(drop.Piece);
        foreach (var (thing, supply) in things)
        {
            thing.OnBeginDragEvent += (_, _) => Name(supply);
            thing.Settled += () => box.Lay(thing.Node);
            thing.Slipped += _ => PuffHome(thing);
        }
    }

    /// <summary>All look out of the box, so that one sees what is in it: five in front, four above them.</summary>
    private static Vector2 SpotInBox(int i) => i < InFront ? new((i - 2) * 64, 104) : new((i - InFront - 1.5f) * 64, 136);

    /// <summary>Whoever packs on while it hears of the button shall hear that to its end.</summary>
    private static void Name(Supply supply)
    {
        if (!SoundLoader.IsSaying(E0763_SoundKey.bi_20) && !SoundLoader.IsSaying(E0763_SoundKey.FullBox))
            SoundLoader.PlayFromKey(supply.Name);
    }

    /// <summary>What misses the box goes up in a little cloud, and stands on the shelf again.</summary>
    private void PuffHome(LoosePiece thing)
    {
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.explode);
        _cloud.PlayOnce(thing.Node.Position);
        thing.GoHome(0).Forget();
        thing.Node.PopUp();
    }

    private void Pack(LoosePiece thing)
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.smalldown);
        thing.Node.ScaleTo(InBox / thing.Node.Get<SpriteRenderer>()!.Sprite!.Size.Y, 0.2f);
        packed.Add(things[thing].Look);
        biAnim.State.PlayOnce("correct");
        if (!clearButton.IsSwitchedOn)
            Exp_TweenAni.ObjectShowTween(clearButton);
        Reply(() => Tell(things[thing].Line)).Forget();
    }

    /// <summary>What it is good for, and after the first thing how it goes on.</summary>
    private async Task Tell(string line)
    {
        await Say(line);
        var isFull = boxTrigger.Pieces.Count == things.Count;
        if (_knowsButton && !isFull)
            return;
        _knowsButton = true;
        // The next thing may cut the line off, but not what it asks for.
        var task = isFull ? E0763_SoundKey.FullBox : E0763_SoundKey.bi_20;
        GiveTask(task);
    }
}
