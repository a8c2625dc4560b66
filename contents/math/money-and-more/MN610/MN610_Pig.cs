namespace Tovana.Contents.Math.MN610;

/// <summary>A piggy bank with its coins before it: tens in the first row, ones in the next two.</summary>
public sealed class MN610_Pig : Component
{
    private const float Height = 340, Gap = 8;
    private const int RowLength = 5, Order = 20;

    private static readonly Color s_grey = Color.Rgb(0xA9ABB8);

    private readonly List<(Node Node, int Value)> _coins = [];
    private Node _grey = null!;

    public SkeletonRenderer skelAnim = null!;
    public TextRenderer numText = null!;

    /// <summary>How much money it gets.</summary>
    public int curCount;

    public IEnumerable<Node> Coins => _coins.Select(static coin => coin.Node);

    public static MN610_Pig Add(Node parent, int count, Color color, float x, float coinSize)
    {
        var node = new Node($"piggy bank {count}", parent) { LocalPosition = new(x, 0, 0) };
        var pig = node.Add<MN610_Pig>(own => own.curCount = count);
        pig.skelAnim = node.Figure(Rigs.Prop(Things.PiggyBank(color), Height), new(0, Tabletop.Edge - 70), order: Order);
        pig.skelAnim.Node.Area(new(620, 480), new(0, 230));
        var grey = Things.PiggyBank(s_grey);
        pig._grey = pig.skelAnim.Bone("body").Picture(grey, new(0, Height * (0.5f - grey.Foot)), Height, Order).Node;
        pig.numText = pig.skelAnim.Bone("body").Words("", new(-22, Height * 0.49f), 128, Color.White, Order + 1);
        pig.AddCoins(10, count / 10, 0, coinSize);
        pig.AddCoins(1, count % 10, 1, coinSize);
        return pig;
    }

    /// <summary>Its coins come one after the other, and are counted. Where there are ones, too, first all tens come, and then all ones.</summary>
    public Task ShowCoin(bool hasOnes) => hasOnes ? ShowTensAndOnes() : ShowTens();

    /// <summary>What is said as one counts so much money, coin by coin.</summary>
    public static IEnumerable<int> Counting(int money) =>
        Enumerable.Range(1, money / 10).Select(static tens => tens * 10).Concat(Enumerable.Range(1, money % 10).Select(ones => (money / 10 * 10) + ones));

    /// <summary>Says how much there is up to this coin, and shows which coins that are.</summary>
    public void CountTo(Node coin)
    {
        var index = _coins.FindIndex(one => one.Node == coin);
        foreach (var (counted, _) in _coins.Take(index + 1))
            counted.Pulse(1.2f);
        SpokenNumber.Say(Counting(curCount).ElementAt(index));
    }

    /// <summary>They hop into it, and tens make it a little fatter, one after the other. With ones among them all go at once: more coins needn't be more money.</summary>
    public async Task TakeCoins(bool hasOnes)
    {
        const float Apart = 0.4f, TogetherSeconds = 1.5f, SecondsToRing = 0.5f, Fatter = 0.02f;
        var slot = skelAnim.Bone("body").ToWorld(new Vector3(0, Height * 0.85f, 0));
        foreach (var (coin, _) in _coins)
        {
            var jump = coin.JumpTo(slot, 160, hasOnes ? TogetherSeconds : Apart).OnComplete(() => coin.IsSwitchedOn = false);
            if (hasOnes)
                continue;
            jump.OnComplete(() => Swallow(Fatter));
            await Wait.Seconds(Apart, Lifetime.Token);
        }
        if (!hasOnes)
            return;
        await Wait.Seconds(SecondsToRing, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn627_coin);
        await Wait.Seconds(TogetherSeconds - SecondsToRing, Lifetime.Token);
        Swallow(0);
    }

    /// <summary>Grows, and then is glad, which is heard twice.</summary>
    public async Task Win()
    {
        skelAnim.Node.ScaleTo(1.2f, 1.5f).Ease(Ease.InElastic);
        await Wait.Seconds(1, Lifetime.Token);
        skelAnim.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn610_pig);
        await Wait.Seconds(0.5f, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn610_pig);
    }

    public async Task Lose()
    {
        await Wait.Seconds(1, Lifetime.Token);
        skelAnim.State.PlayOnce("wrong");
        skelAnim.Node.ScaleTo(1, 0.5f).Ease(Ease.OutBounce);
        _grey.ExFadeActive(true, 0.5f);
    }

    /// <summary>Each flies to its place, and is counted there.</summary>
    private async Task ShowTens()
    {
        const float Seconds = 0.8f;
        var purse = new Vector3(0, -640, 0);
        foreach (var (i, (coin, _)) in _coins.Index())
        {
            coin.IsSwitchedOn = true;
            await coin.MoveLocalTo(coin.LocalPosition, Seconds).From(purse).Finished(Lifetime.Token);
            Count((i + 1) * 10);
        }
    }

    private async Task ShowTensAndOnes()
    {
        var sum = 0;
        numText.Text = "0";
        await Wait.Seconds(1, Lifetime.Token);
        foreach (var (value, seconds) in new[] { (10, 1.5f), (1, 0.5f) })
        {
            var coins = _coins.Where(coin => coin.Value == value).ToArray();
            foreach (var (coin, _) in coins)
            {
                coin.IsSwitchedOn = true;
                Staticfunction_Fennik.ShowTweenZeroDavi(coin, 1.2f, 0.7f);
            }
            if (coins.Length > 0)
                Count(sum += coins.Length * value);
            await Wait.Seconds(seconds, Lifetime.Token);
        }
    }

    private void Count(int sum)
    {
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn610_04_getcoin01);
        numText.Text = $"{sum}";
        numText.Node.Pulse(1.2f, 0.3f);
    }

    private void Swallow(float fatter)
    {
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn610_04_getcoin02);
        skelAnim.Node.LocalScale += new Vector3(fatter, fatter, 0);
        numText.Node.Pulse(1.2f, 0.3f);
    }

    protected override void OnCreate() => Staticfunction_Fennik.DeactiveList([_grey, .. Coins]);

    private void AddCoins(int value, int count, int row, float size)
    {
        for (var i = 0; i < count; i++)
        {
            var inRow = System.Math.Min(RowLength, count - (i / RowLength * RowLength));
            var at = new Vector2(((i % RowLength) - ((inRow - 1) / 2f)) * (size + Gap), -165 - ((row + (i / RowLength) + 0.5f) * (size + Gap)));
            var coin = Node.Picture(Things.Coin($"{value}", value == 10 ? Things.Gold : Things.Silver), at, size, Order + 5).Node;
            coin.Area(new(size));
            _coins.Add((coin, value));
        }
    }
}
