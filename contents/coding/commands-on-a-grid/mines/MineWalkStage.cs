namespace Tovana.Contents.Coding.Mines;

/// <summary>A way through a mine to a lode. At its end somebody digs out what shines there, piece by piece, until the cart is full.</summary>
public abstract class MineWalkStage : CalmWalkStage, IShowsOnCard
{
    private const float Near = 290, FadeSeconds = 0.5f, BlowSeconds = 0.66f, RestSeconds = 0.5f, FlySeconds = 0.45f, BackSeconds = 0.8f;
    private const int LoadOrder = 42;

    public Lode lode = null!;

    /// <summary>Who digs, and what it fills.</summary>
    public SkeletonRenderer worker = null!;
    public Node cart = null!;

    /// <summary>The keys of what is heard when the pick hits the rock, and when all is done.</summary>
    public string blow = "", done = "";

    /// <summary>What glitters or seethes all around, for ever.</summary>
    public ParticleSystem air = null!;

    protected MineWalkStage() => (appears, hintSound) = (Coding_SoundKey.PawnAppear, Coding_SoundKey.PlayButtonClick);

    Node IShowsOnCard.OnCard => pawn.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [];

    private Camera Camera => Game.Screen.MainCamera!;

    /// <summary>To which side of the last tile the lode lies.</summary>
    private int Side => lode.Node.Position.X > tiles[^1].Node.Position.X ? 1 : -1;

    /// <summary>Lays the lode behind the last tile, and lets a worker and a cart wait unseen before it.</summary>
    public void AddLode(Picture piece, Color rock, SkeletonData who)
    {
        lode = Lode.Add(Node, Beside, Cell, piece, rock, order: 20);
        goal = lode.Node;
        var end = tiles[^1].Node.Position.AsVector2();
        worker = Node.Figure(who, end + new Vector2(Side * Cell * 0.16f, -Cell * 0.42f), order: 40, height: Cell * 1.15f);
        worker.Skeleton.ScaleX = Side;
        worker.Hold(MinePictures.Pick, 190);
        cart = new Node("cart", Node) { LocalPosition = new(end + new Vector2(-Side * Cell * 0.72f, -Cell * 0.2f), 0), LocalScale = new(Side, 1, 1) };
        cart.Picture(Things.Cart(Colors.Blue, Depth.Back), default, Cell * 0.5f, LoadOrder - 1);
        cart.Picture(Things.Cart(Colors.Blue, Depth.Front), default, Cell * 0.5f, LoadOrder + 5);
    }

    /// <summary>The script stays in sight until the cart is full. The answer would hang before the worker.</summary>
    protected override void HidePanel() => HideHint();

    protected override void OnCreate()
    {
        base.OnCreate();
        worker.Node.IsSwitchedOn = cart.IsSwitchedOn = false;
        arrival = Node.Effect(Particles.SmallTwinkle, order: LoadOrder);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Game.Screen.MainCamera is { } camera)
            (camera.Size, camera.Node.Position) = (Screen.Height / 2, camera.Node.Position with { X = 0, Y = 0 });
    }

    protected override Task Run()
    {
        air.Play();
        return base.Run();
    }

    protected sealed override async Task Arrive()
    {
        LookAt((worker.Node.Position + lode.Node.Position) / 2);
        pawn.Node.ExFadeActive(false, FadeSeconds);
        cart.PopUp();
        await worker.Node.ExFadeActive(true, FadeSeconds).Finished(Visit);
        for (var load = 0; lode.Pieces.Count > 0; load++)
        {
            worker.State.PlayOnce("swing");
            await Pause(BlowSeconds);
            SoundLoader.PlaySfxFromKey(blow);
            Load(lode.Strike(), load);
            await Pause(RestSeconds);
        }
        worker.Hold(null);
        worker.State.Set(0, "dance", loop: true);
        base.HidePanel();
        Node.Effect(Particles.Twinkle with { Area = new Vector2(Cell, Cell / 2), Size = (30, 70) }, order: 60).PlayOnce(cart.Position + new Vector3(0, Cell * 0.3f, 0));
        await Pause(SoundLoader.PlaySfxFromKey(done));
        await Praise();
        Camera.GoTo(new(default, Seconds: BackSeconds));
    }

    /// <summary>What is said of the full cart, and by whom.</summary>
    protected abstract Task Praise();

    /// <summary>One sees somebody from near, as far as the picture goes.</summary>
    protected Sequence LookAt(Vector3 place)
    {
        var room = Game.Screen.Size * (0.5f - (Near / Screen.Height));
        return Camera.GoTo(new(Vector2.Clamp(place.AsVector2(), -room, room), Near));
    }

    private void Load(Node piece, int load)
    {
        piece.SetParent(cart);
        piece.Get<SpriteRenderer>()!.SortingOrder = LoadOrder + load;
        var spot = new Vector2((load - 1) * Cell * 0.24f, Cell * (load == 1 ? 0.24f : 0.18f));
        piece.JumpTo(cart.Position + new Vector3(spot.X * Side, spot.Y, 0), Cell * 0.7f, FlySeconds);
    }
}
