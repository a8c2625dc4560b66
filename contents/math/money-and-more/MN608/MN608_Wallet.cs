namespace Tovana.Contents.Math.MN608;

/// <summary>The child's purse. It always offers one coin of each kind that is still needed.</summary>
public sealed class MN608_Wallet : Component
{
    private const float HiddenBelow = 420, MoveSeconds = 0.5f, CoinSeconds = 0.4f, CoinsApart = 190;
    private const int Order = 80;

    /// <summary>Where the coins lie before it, seen from its middle.</summary>
    private static readonly Vector2 s_coins = new(360, -40);

    private readonly List<MN608_Coin> _offered = [];
    private Container _purse = null!;
    private Vector3 _place;

    /// <summary>Whether all that is paid is of one kind, once that is known.</summary>
    private bool? _isOneKind;

    /// <summary>Told when the child lets go of a coin.</summary>
    public Action<Drop>? Dropped { get; set; }

    public static MN608_Wallet Add(Node parent, Vector2 at, Color color)
    {
        var wallet = new Node("wallet", parent) { LocalPosition = new(at, 0) }.Add<MN608_Wallet>();
        wallet._purse = wallet.Node.Container(Vessels.Purse(color), Vector2.Zero, 330, isOpen: false, Order);
        wallet._place = wallet.Node.LocalPosition;
        // What is put back into it isn't paid, though whoever sells stands close behind it.
        wallet._purse.Node.Area(new(270, 280));
        wallet._purse.Node.Add<DropPlace>(static purse => purse.Takes = static _ => false);
        return wallet;
    }

    /// <summary>Closed, and out of sight.</summary>
    public void Reset()
    {
        Clear();
        _isOneKind = null;
        _purse.Close().Forget();
        Node.LocalPosition = _place - new Vector3(0, HiddenBelow, 0);
    }

    public async Task Show()
    {
        await Node.MoveLocalTo(_place, MoveSeconds).Ease(Ease.OutBack).Finished(Lifetime.Token);
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_12_zipper01_02);
        await _purse.Open();
    }

    public async Task Hide()
    {
        Clear();
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_12_zipper02_02);
        await _purse.Close();
        await Node.MoveLocalTo(_place - new Vector3(0, HiddenBelow, 0), MoveSeconds).Finished(Lifetime.Token);
    }

    /// <summary>Lets a coin out of each kind of which some are missing, unless one lies there.</summary>
    /// <param name="tens">How many tens are still to be paid.</param>
    /// <param name="ones">How many ones.</param>
    public Task Offer(int tens, int ones)
    {
        _offered.RemoveAll(static coin => coin.Place is not null);
        // A single kind lies in the middle of the place for both. Where there are two, each keeps its place to the end.
        var isAlone = _isOneKind ??= tens == 0 || ones == 0;
        return Task.WhenAll(Offer(10, tens, -0.5f), Offer(1, ones, 0.5f));

        Task Offer(int value, int count, float side) =>
            count == 0 || _offered.Exists(coin => coin.value == value) ? Task.CompletedTask : LetOut(value, s_coins + new Vector2(isAlone ? 0 : side * CoinsApart, 0));
    }

    private async Task LetOut(int value, Vector2 place)
    {
        var coin = MN608_Coin.Add(Node, value, new(0, 40), Order + value);
        _offered.Add(coin);
        coin.KeepHome(new(place, 0));
        coin.Dropped += drop => Dropped?.Invoke(drop);
        // Touching it doesn't pay.
        coin.SpeaksWhenTapped(static () => SoundLoader.PlayFromKeyIfNonePlaying(MN608_SoundKey.kr_m_py_31_01));
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn608_13_coin);
        var hop = coin.Node.JumpTo(Node.ToWorld(new Vector3(place, 0)), 130, CoinSeconds);
        // A quick child takes it on its way.
        coin.OnBeginDragEvent += (_, _) =>
        {
            SoundLoader.PlaySfxFromKey(MN608_SoundKey.mo523_03_dragtouch);
            hop.Kill();
        };
        await hop.Finished(coin.Lifetime.Token);
    }

    private void Clear()
    {
        foreach (var coin in _offered.Where(static coin => coin.IsAlive && coin.Place is null))
            coin.Node.Destroy();
        _offered.Clear();
    }
}
