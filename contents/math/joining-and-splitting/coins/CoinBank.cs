namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>What a friend keeps its coins in: it opens, closes, and can tell how much there is.</summary>
public sealed class CoinBank : Component
{
    private const float LieSeconds = 0.2f, TagHeight = 150;

    public Container box = null!;

    private readonly List<MN608_Coin> _coins = [];
    private TextRenderer _amount = null!;
    private Node _tag = null!;
    private float _coinSize;

    public IReadOnlyList<MN608_Coin> Coins => _coins;

    public int Amount => _coins.Sum(static coin => coin.value);

    /// <summary>The tag with the amount.</summary>
    public Node Tag => _tag;

    /// <param name="coinSize">How wide the tens are in it.</param>
    public static CoinBank Add(Node parent, Vessel vessel, Vector2 at, float height, float coinSize, int order)
    {
        var bank = new Node("coin bank", parent) { LocalPosition = new(at, 0) }.Add<CoinBank>();
        bank._coinSize = coinSize;
        bank.box = bank.Node.Container(vessel, default, height, order: order);
        bank._tag = bank.Node.Picture(Wallets.Tag, new(0, -height * 0.08f), TagHeight, order + 1).Node;
        bank._amount = bank._tag.Words("", new(0, 4), 104, Colors.Ink, order + 2);
        bank._tag.IsSwitchedOn = false;
        return bank;
    }

    /// <summary>Where the next coins come to lie.</summary>
    public Vector2 Spot(int index) => box.Spot(index, _coinSize);

    /// <summary>A coin is in it from the beginning.</summary>
    public void Fill(int value)
    {
        var coin = MN608_Coin.Add(box.Node, value, Spot(_coins.Count), order: 0);
        coin.Node.LocalScale = new(_coinSize / MN608_Coin.TenSize);
        Keep(coin);
        box.Lay(coin.Node);
    }

    /// <summary>A coin that finds its place here becomes as small as the others, and stays.</summary>
    public void Take(MN608_Coin coin)
    {
        Keep(coin);
        coin.Node.ScaleTo(_coinSize / MN608_Coin.TenSize, LieSeconds);
        coin.Settled += () => box.Lay(coin.Node);
    }

    public void ShowAmount()
    {
        _amount.Text = $"{Amount}";
        _tag.IsSwitchedOn = true;
        _tag.Pulse(1.2f);
    }

    private void Keep(MN608_Coin coin)
    {
        coin.Enabled = false;
        _coins.Add(coin);
    }
}
