namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Friends with money in tens and ones: they share it, and pay together. Whoever derives from it says where, with whom, and what for.</summary>
public abstract class CoinsScene : Lecture
{
    private const int FriendOrder = 5, TableOrder = 10, BankOrder = 40, DrawerOrder = 50;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Green, Colors.Blue];

    /// <summary>How many tens are shared out.</summary>
    protected abstract int Tens { get; }

    public override IEnumerable<int> Numbers => Enumerable.Range(1, (Tens * 10) + 9);

    /// <summary>What the friends keep their coins in.</summary>
    protected abstract Vessel Bank(Color color);

    protected LectureScene<BasicEntry, ShareData, StageBase> Begin(Color cover)
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(cover);
        return scene;
    }

    protected void Divide(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Color table, SkeletonData[] friends, int ones, string story, string task, string whole) =>
        scene.Stage<DivideCoinsStage>(stage =>
        {
            const float Apart = 440, CoinScale = 0.86f, TrayY = 292;
            (stage.story, stage.task, stage.whole) = (story, task, whole);
            where.AddTo(stage.Node);
            stage.Node.AddTabletop(table, TableOrder);
            stage.friends = Friends(stage.Node, friends, new(0, -290), Apart, 430);
            stage.banks = [.. Arrange.Row(friends.Length, Apart).Select((at, i) => CoinBank.Add(stage.Node, Bank(s_colors[i]), at + new Vector2(0, -300), 370, 66, BankOrder))];
            foreach (var bank in stage.banks)
            {
                bank.Node.Area(new(Apart - 20, 500), new(0, 50));
                bank.Node.Add<DropPlace>(place => (place.Room, place.Spot) = (Tens + ones, bank.Spot));
            }
            stage.drawer = stage.Node.Picture(CoinTray.Picture, new(0, TrayY), CoinTray.Height, DrawerOrder).Node;
            stage.coins =
            [
                .. Arrange.Row(Tens, 130).Select(at => Coin(10, at)),
                .. Arrange.Rows(ones, 2, new(108, 100)).Select(at => Coin(1, at)),
            ];
            stage.total = stage.Node.Numeral((Tens * 10) + ones, new(0, TrayY), 230, Colors.Orange, DrawerOrder);

            MN608_Coin Coin(int value, Vector2 at)
            {
                var coin = MN608_Coin.Add(stage.drawer, value, CoinTray.Middle(value) + at, DrawerOrder + 1);
                coin.Node.LocalScale = new(CoinScale);
                return coin;
            }
        });

    /// <param name="money">How much each friend has.</param>
    protected void Merge(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Color table, SkeletonData[] friends, int[] money, SkeletonData seller, string thing, string offer, string task, string result, string goodbye) =>
        scene.Stage<MergeCoinsStage>(stage =>
        {
            const float Apart = 245, Left = -420, ThingHeight = 180, OfferY = 300;
            (stage.offer, stage.task, stage.result, stage.goodbye, stage.price) = (offer, task, result, goodbye, money.Sum());
            where.AddTo(stage.Node);
            stage.Node.AddTabletop(table, TableOrder);
            stage.friends = Friends(stage.Node, friends, new(Left, -290), Apart, 410);
            stage.cashier = MN608_Cashier.Add(stage.Node, seller, sellerAt: new(370, -120), tillAt: new(370, -130), tagAt: new(-290, OfferY), room: 10);
            var bubble = Things.SpeechBubble(620, 240, tail: 0.9f);
            stage.cashier.textRoot.Picture(bubble, new(-130, 0), bubble.Size.Y, order: 28);
            stage.item = stage.Node.Picture(Pictures.Get(thing), new(-560, OfferY + 12), ThingHeight, order: 30).Node;
            stage.banks = [.. Arrange.Row(friends.Length, Apart).Select((at, i) => CoinBank.Add(stage.Node, Bank(s_colors[i]), at + new Vector2(Left, -310), 240, 56, BankOrder + 30))];
            foreach (var (bank, amount) in stage.banks.Zip(money))
            {
                for (var rest = amount; rest > 0; rest -= rest >= 10 ? 10 : 1)
                    bank.Fill(rest >= 10 ? 10 : 1);
                bank.box.Node.Area(new(230, 240));
                bank.box.Node.Add<LoosePiece>();
            }
            stage.bag = stage.Node.Container(ShoppingBag.Make(Colors.Pink), new(370, -180), 420, order: 60);
            stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 70);
        });

    private static SkeletonRenderer[] Friends(Node parent, SkeletonData[] friends, Vector2 middle, float apart, float height) =>
        [.. Arrange.Row(friends.Length, apart).Select((at, i) => parent.Figure(friends[i], middle + at, height / friends[i].Bounds.Height, FriendOrder))];
}
