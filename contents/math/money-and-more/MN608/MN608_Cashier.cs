using Tovana.Contents.Math.MN608.Scripts;

namespace Tovana.Contents.Math.MN608;

/// <summary>Whoever sells, with a till: its drawer takes the coins, and its screen shows how much has been paid.</summary>
public sealed class MN608_Cashier : Component
{
    /// <summary>So many coins of a kind fit into the drawer.</summary>
    public const int MostCoins = 6;

    private const float DrawerStep = 300, DrawerOpens = 190, CoinSize = 92, Seconds = 0.35f;
    private const int Order = 40;

    private readonly List<MN608_Coin> _tens = [], _ones = [];

    public SkeletonRenderer cashierAnim = null!;

    /// <summary>The till, and the drawer in it.</summary>
    public Node cashBox = null!, drawer = null!;

    /// <summary>Where coins are paid: the whole till.</summary>
    public DropPlace trigger = null!;

    /// <summary>The price on its tag, and what has been paid.</summary>
    public TextRenderer text = null!, curPriceText = null!;

    /// <summary>The tag.</summary>
    public Node textRoot = null!;

    private Vector3 _open;

    public int Tens => _tens.Count;
    public int Ones => _ones.Count;
    public int Paid => (Tens * 10) + Ones;

    /// <summary>The coins in the drawer, the tens first.</summary>
    public IReadOnlyList<Node> Coins => [.. _tens.Concat(_ones).Select(static coin => coin.Node)];

    /// <summary>Puts somebody behind a till.</summary>
    public static MN608_Cashier Add(Node parent, SkeletonData seller, Vector2 sellerAt, Vector2 tillAt, Vector2 tagAt)
    {
        var cashier = new Node("cashier", parent).Add<MN608_Cashier>();
        cashier.cashierAnim = cashier.Node.Figure(seller, sellerAt, 1.25f, order: 5);

        cashier.cashBox = new Node("till", cashier.Node) { LocalPosition = new(tillAt, 0) };
        cashier.drawer = cashier.cashBox.Picture(Things.TillDrawer(2, DrawerStep), new(0, -130), 330, Order).Node;
        cashier._open = cashier.drawer.LocalPosition;
        cashier.cashBox.Picture(Till.Body, new(0, 100), Till.Body.Size.Y, Order + 25);
        cashier.curPriceText = cashier.cashBox.Words("0", new(0, 128), 96, Color.Rgb(0xB9FFD8), Order + 26);
        cashier.cashBox.Area(new(660, 560), new(0, -30));
        cashier.trigger = cashier.cashBox.Add<DropPlace>();
        (cashier.trigger.Room, cashier.trigger.Spot) = (2 * MostCoins, null);

        cashier.textRoot = cashier.Node.Picture(Till.Tag, tagAt, Till.Tag.Size.Y, Order).Node;
        cashier.text = cashier.textRoot.Words("", new(22, 2), 120, Colors.Ink, Order + 1);
        return cashier;
    }

    /// <summary>Ready for the next one: no price, no money, no till.</summary>
    public void Reset()
    {
        foreach (var coin in _tens.Concat(_ones))
        {
            coin.Leave();
            coin.Node.Destroy();
        }
        _tens.Clear();
        _ones.Clear();
        cashierAnim.State.Set(0, "idle", loop: true);
        curPriceText.Text = "0";
        drawer.LocalPosition = _open + new Vector3(0, DrawerOpens, 0);
        Staticfunction_Fennik.DeactiveList([cashBox, textRoot]);
    }

    public void ShowPrice(int price)
    {
        text.Text = $"{price}";
        Pop(textRoot);
    }

    public async Task Open()
    {
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_15_pos);
        Pop(cashBox);
        await Wait.Seconds(0.6f, Lifetime.Token).OrThrow();
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_16_posopen);
        await drawer.MoveLocalTo(_open, Seconds).Ease(Ease.OutBack).Finished(Lifetime.Token).OrThrow();
    }

    /// <summary>The drawer shuts with the coins in it, and the till makes room.</summary>
    public async Task Close()
    {
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_16_posclose);
        await drawer.MoveLocalTo(_open + new Vector3(0, DrawerOpens, 0), Seconds).Ease(Ease.InQuad).Finished(Lifetime.Token).OrThrow();
        cashBox.PunchScale(0.06f);
        await Wait.Seconds(0.5f, Lifetime.Token).OrThrow();
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_15_posout);
        Staticfunction_Fennik.DisableTween(textRoot);
        Staticfunction_Fennik.DisableTween(cashBox);
        await Wait.Seconds(0.5f, Lifetime.Token).OrThrow();
    }

    /// <summary>Sorts a coin into the drawer, and counts it.</summary>
    public void AddCoin(MN608_Coin coin)
    {
        var (kind, compartment) = coin.value == 10 ? (_tens, 0) : (_ones, 1);
        var place = Things.TillSpot(compartment, 2, DrawerStep) + Arrange.Rows(MostCoins, 2, new(CoinSize, CoinSize))[kind.Count];
        kind.Add(coin);
        coin.Node.SetParent(drawer);
        coin.Node.MoveLocalTo(place, Seconds).Ease(Ease.OutQuad);
        coin.Node.ScaleTo(CoinSize / coin.Size, Seconds);
        coin.Settled += () => coin.Node.Get<Renderer>()!.SortingOrder = Order + 1;
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_14_getcoin);
        cashierAnim.State.PlayOnce("good");
        curPriceText.Text = $"{Paid}";
        curPriceText.Node.Pulse(1.3f);
    }

    private static void Pop(Node thing)
    {
        thing.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(thing, 1.2f, 0.7f);
    }
}
