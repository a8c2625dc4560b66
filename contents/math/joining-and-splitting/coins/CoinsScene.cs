namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Friends with money in tens and ones: they share it, and pay together. Whoever derives from it says where, with whom, and what for.</summary>
[SoundsOf(typeof(MN608_Cashier))]
public abstract class CoinsScene : JoiningScene
{
    /// <summary>The hand comes with every third mistake.</summary>
    private const int FirstHelp = 3;

    /// <summary>How many tens are shared out.</summary>
    protected abstract int Tens { get; }

    public override IEnumerable<int> Numbers => Enumerable.Range(1, (Tens * 10) + 9);

    /// <summary>What the friends keep their coins in.</summary>
    protected abstract Vessel Bank(Color color);

    /// <summary>How far above the middle of it the amount is written, in its heights.</summary>
    protected virtual float TagAt => -0.08f;

    protected void Divide(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Color table, SkeletonData[] friends, int ones, string story, string task, string whole) =>
        scene.Stage<DivideStage>(stage =>
        {
            const float CoinScale = 0.86f;
            (stage.slide, stage.story, stage.task, stage.whole) = (Coins_SoundKey.e0562_drawer_1, story, task, whole);
            stage.firstHelp = FirstHelp;
            where.AddTo(stage.Node);
            Parts(stage, table, friends, Bank, (Tens * 10) + ones, room: Tens + ones, spot: 66, MN608_Coin.TenSize, TagAt);
            stage.tray = OnLegs(stage.Node.Picture(CoinTray.Picture, new(0, TrayY), CoinTray.Height, TrayOrder));
            stage.pieces =
            [
                .. Arrange.Row(Tens, 130).Select(at => Coin(10, at)),
                .. Arrange.Rows(ones, 2, new(108, 100)).Select(at => Coin(1, at)),
            ];

            MN608_Coin Coin(int value, Vector2 at)
            {
                var coin = MN608_Coin.Add(stage.tray, value, CoinTray.Middle(value) + at, TrayOrder + 1);
                coin.Node.LocalScale = new(CoinScale);
                return coin;
            }
        });

    /// <param name="money">How much each friend has.</param>
    protected void Merge(LectureScene<BasicEntry, ShareData, StageBase> scene, Backdrop where, Color table, SkeletonData[] friends, int[] money, SkeletonData seller, string thing, string offer, string task, string result, string goodbye) =>
        scene.Stage<MergeCoinsStage>(stage =>
        {
            const float Apart = 220, Left = -355, ThingHeight = 180, OfferY = 300;
            (stage.offer, stage.task, stage.result, stage.goodbye, stage.price) = (offer, task, result, goodbye, money.Sum());
            stage.firstHelp = FirstHelp;
            where.AddTo(stage.Node);
            stage.Node.AddTabletop(table, TableOrder);
            stage.friends = Friends(stage.Node, friends, new(Left, -215), Apart, 335);
            stage.cashier = MN608_Cashier.Add(stage.Node, seller, sellerAt: new(370, -120), tillAt: new(370, -130), tagAt: new(-260, OfferY), room: 10);
            var bubble = Things.SpeechBubble(620, 240, tail: 0.9f);
            stage.cashier.textRoot.Picture(bubble, new(-130, 0), order: 28);
            stage.item = stage.Node.Picture(Pictures.Get(thing), new(-530, OfferY + 12), ThingHeight, order: 30).Node;
            stage.banks = [.. Arrange.Row(friends.Length, Apart).Select((at, i) => PartBox.Add(stage.Node, Bank(PartColors[i]), at + new Vector2(Left, -310), 240, 56, MN608_Coin.TenSize, PartOrder + 30, TagAt))];
            foreach (var (bank, amount) in stage.banks.Zip(money))
            {
                for (var rest = amount; rest > 0; rest -= rest >= 10 ? 10 : 1)
                    bank.Fill(MN608_Coin.Add(bank.Box.Node, rest >= 10 ? 10 : 1, default, order: 0));
                bank.Box.Node.Area(new(230, 240));
                bank.Box.Node.Add<LoosePiece>();
            }
            stage.bag = stage.Node.Container(ShoppingBag.Make(Colors.Pink), new(370, -180), 420, order: 60);
            stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 70);
        });
}
