namespace Tovana.Modules.Money;

/// <summary>Whoever sells, with a till: its drawer takes the coins, and its screen shows how much has been paid.</summary>
public sealed class MN608_Cashier : Component
{
    private const float DrawerStep = 300, DrawerOpens = 190, Compartment = 276, Seconds = 0.35f;
    private const int Order = 40;

    private readonly List<Node> _tens = [], _ones = [];

    public SkeletonRenderer cashierAnim = null!;

    /// <summary>The till, and the drawer in it.</summary>
    public Node cashBox = null!, drawer = null!;

    /// <summary>Where coins are paid: the whole till.</summary>
    public DropPlace trigger = null!;

    /// <summary>The price on its tag, and what has been paid.</summary>
    public TextRenderer text = null!, curPriceText = null!;

    /// <summary>The tag.</summary>
    public Node textRoot = null!;

    /// <summary>Holds the tag and the thing, unless a speech bubble does.</summary>
    public Node? post;

    private Vector3 _open;
    private int _room;

    public int Tens => _tens.Count;
    public int Ones => _ones.Count;
    public int Paid => (Tens * 10) + Ones;

    /// <summary>The coins in the drawer, the tens first.</summary>
    public IReadOnlyList<Node> Coins => [.. _tens, .. _ones];

    /// <summary>Puts somebody behind a till.</summary>
    /// <param name="room">So many coins of a kind fit into the drawer.</param>
    public static MN608_Cashier Add(Node parent, SkeletonData seller, Vector2 sellerAt, Vector2 tillAt, Vector2 tagAt, int room = 6)
    {
        var cashier = new Node("cashier", parent).Add<MN608_Cashier>();
        cashier._room = room;
        cashier.cashierAnim = cashier.Node.Figure(seller, sellerAt, 1.25f, order: 5);

        cashier.cashBox = new Node("till", cashier.Node) { LocalPosition = new(tillAt, 0) };
        cashier.drawer = cashier.cashBox.Picture(Things.TillDrawer(2, DrawerStep), new(0, -130), 330, Order).Node;
        cashier._open = cashier.drawer.LocalPosition;
        cashier.cashBox.Picture(Till.Body, new(0, 100), order: Order + 25);
        cashier.curPriceText = cashier.cashBox.Words("0", new(0, 128), 96, Color.Rgb(0xB9FFD8), Order + 26);
        cashier.cashBox.Area(new(660, 560), new(0, -30));
        cashier.trigger = cashier.cashBox.Add<DropPlace>();
        (cashier.trigger.Room, cashier.trigger.Spot, cashier.trigger.Swelling) = (2 * room, null, 1.05f);

        cashier.textRoot = cashier.Node.Picture(Till.Tag, tagAt, order: Order).Node;
        cashier.text = cashier.textRoot.Words("", new(22, 2), 120, Colors.Ink, Order + 1);
        return cashier;
    }

    /// <summary>Ready for the next one: no price, no money, no till.</summary>
    public void Reset()
    {
        foreach (var coin in _tens.Concat(_ones))
        {
            coin.Get<LoosePiece>()?.Leave();
            coin.Destroy();
        }
        _tens.Clear();
        _ones.Clear();
        cashierAnim.State.Set(0, "idle", loop: true);
        curPriceText.Text = "0";
        drawer.LocalPosition = _open + new Vector3(0, DrawerOpens, 0);
        Staticfunction_Fennik.DeactiveList([cashBox, textRoot, post]);
    }

    public void ShowPrice(int price)
    {
        text.Text = $"{price}";
        Pop(textRoot);
        if (post is not null)
            Pop(post);
    }

    public async Task Open()
    {
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn608_15_pos);
        Pop(cashBox);
        await Wait.Seconds(0.6f, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn608_16_posopen);
        await drawer.MoveLocalTo(_open, Seconds).Ease(Ease.OutBack).Finished(Lifetime.Token);
    }

    /// <summary>The drawer shuts with the coins in it, and the till makes room.</summary>
    public async Task Close()
    {
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn608_16_posclose);
        await drawer.MoveLocalTo(_open + new Vector3(0, DrawerOpens, 0), Seconds).Ease(Ease.InQuad).Finished(Lifetime.Token);
        cashBox.PunchScale(0.06f);
        await Wait.Seconds(0.5f, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn608_15_posout);
        Staticfunction_Fennik.DisableTween(cashBox);
        await Wait.Seconds(0.5f, Lifetime.Token);
    }

    /// <summary>Sorts a coin into the drawer, and counts it.</summary>
    public void AddCoin(Node coin, int value)
    {
        var (kind, compartment) = value == 10 ? (_tens, 0) : (_ones, 1);
        var (look, size) = (coin.Get<SpriteRenderer>()!, Compartment / ((_room + 1) / 2));
        var place = Things.TillSpot(compartment, 2, DrawerStep) + Arrange.Rows(_room, 2, new(size, size))[kind.Count];
        kind.Add(coin);
        coin.SetParent(drawer);
        coin.MoveLocalTo(place, Seconds).Ease(Ease.OutQuad).OnComplete(() => look.SortingOrder = Order + 1);
        coin.ScaleTo(size / look.LocalBounds.Height, Seconds);
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn608_14_getcoin);
        cashierAnim.State.PlayOnce("good");
        cashBox.PunchScale(0.04f, 0.3f);
        curPriceText.Text = $"{Paid}";
        curPriceText.Node.Pulse(1.3f);
    }

    /// <summary>What was bought goes into its box or bag.</summary>
    public async Task Pack(Node thing, Container box, ParticleSystem effect)
    {
        const float Room = 170;
        Staticfunction_Fennik.DisableTween(textRoot);
        await Wait.Seconds(0.5f, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn607_08_pop);
        box.Node.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(box.Node, 1.1f, 0.5f);
        await Wait.Seconds(0.6f, Lifetime.Token);
        // It holds the thing until that flies.
        if (post is not null)
            Staticfunction_Fennik.DisableTween(post);
        thing.ScaleTo(0.7f, 0.5f);
        cashierAnim.State.Set(0, "clear", loop: true);
        await box.Put(thing, Room);
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn608_17_packing);
        await box.Close();
        box.Node.Pulse(1.15f);
        effect.PlayOnce(box.Node.Position);
    }

    private static void Pop(Node thing)
    {
        thing.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(thing, 1.2f, 0.7f);
    }
}
