namespace Tovana.Contents.Math.MN608;

/// <summary>Dozo sells toys. Each has a price, which the child pays with tens and ones.</summary>
[SoundsOf(typeof(MN608_Cashier))]
public class MN608Scene : Lecture
{
    private const float CounterTop = -175, PostHeight = 250;

    /// <summary>It holds the price up behind the ware.</summary>
    private static readonly Picture s_post = Picture.Draw("post of a price", 90, PostHeight, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(16, PostHeight)), 6), Color.Rgb(0xB27A45));
        p.Fill(Shape.Box(Rect.Around(new(0, 8 - (PostHeight / 2)), new(84, 16)), 8), Color.Rgb(0x9C6238));
    });

    private static readonly Color[] s_papers = [Colors.Blue, Colors.Red, Colors.Green, Colors.Purple, Colors.Pink, Colors.Orange];

    protected sealed record Ware(string Thing, int Price, string Touched, string Task, string Result);

    /// <summary>What is sold, in this order.</summary>
    protected virtual IReadOnlyList<Ware> Wares => field ??=
    [
        new("robot", 3, MN608_SoundKey.mn608_06_robot, MN608_SoundKey.kr_m_py_15_02, MN608_SoundKey.kr_m_py_15_01),
        new("yo-yo", 10, MN608_SoundKey.mn608_07_boingpop, MN608_SoundKey.kr_m_py_16_01, MN608_SoundKey.kr_m_py_11),
        new("fire-engine", 12, MN608_SoundKey.mn608_08_siren, MN608_SoundKey.kr_m_py_17_01, MN608_SoundKey.kr_m_py_12_02),
        new("nesting-dolls", 14, MN608_SoundKey.mn608_09_woodtoy, MN608_SoundKey.kr_m_py_18_01, MN608_SoundKey.kr_m_py_13),
        new("t-rex", 21, MN608_SoundKey.mn608_10_monster_02, MN608_SoundKey.kr_m_py_19_01, MN608_SoundKey.kr_m_py_14),
        new("teddy-bear", 23, MN608_SoundKey.mn608_07_boingpop, MN608_SoundKey.kr_mn608_ppi_01, MN608_SoundKey.kr_mn608_ppi_02),
    ];

    /// <summary>What a ware looks like.</summary>
    protected virtual Picture Look(string thing) => Pictures.Get(thing);

    protected virtual string Opening => MN608_SoundKey.kr_m_2na_34;

    protected virtual SkeletonData Seller => Cast.Dozo;

    protected virtual Backdrop Where => Backdrops.ToyRoom;

    /// <summary>How far along the place it is.</summary>
    protected virtual float Way => 0;

    protected virtual Color Counter => Color.Rgb(0xF3C98B);

    /// <summary>All sums that can lie in the till.</summary>
    public override IEnumerable<int> Numbers => Wares.SelectMany(static ware =>
        Enumerable.Range(0, (ware.Price / 10) + 1).SelectMany(tens => Enumerable.Range(0, (ware.Price % 10) + 1).Select(ones => (tens * 10) + ones))).Where(static sum => sum > 0);

    protected override void Build() => Build<MN608_Stage>(CounterTop, Colors.Purple, Vessels.Gift, static _ => { }, static _ => { });

    /// <summary>Builds a shop in which the wares stand at this height.</summary>
    /// <param name="stand">Where the feet of the wares are.</param>
    /// <param name="purse">The colour of the child's purse.</param>
    /// <param name="box">Into what they are packed.</param>
    /// <param name="furnish">Adds what else stands in the shop.</param>
    /// <param name="build">Sets what else a round knows.</param>
    protected void Build<TStage>(float stand, Color purse, Func<Color?, Vessel> box, Action<Node> furnish, Action<TStage> build) where TStage : MN608_Stage, new()
    {
        const float WareX = -110, WareHeight = 210, TagHeight = WareHeight + 105;
        var scene = GameScene.Begin<MN608_Manager>(Code, Color.Rgb(0xFFD9A8));
        var world = scene.Share.World;
        world.AddTabletop(Counter, order: 10);
        var place = Where.AddTo(world);
        place.Way = Way;
        scene.Share.LetDayPass(place);
        furnish(world);
        scene.Share.cashier = MN608_Cashier.Add(world, Seller, sellerAt: new(-480, (stand / 2) - 150), tillAt: new(370, -60), tagAt: new(WareX, stand + TagHeight));
        scene.Share.cashier.post = scene.Share.cashier.Node.Picture(s_post, new(WareX, stand + (PostHeight / 2)), order: 25).Node;
        scene.Share.wallet = MN608_Wallet.Add(world, new(-490, -370), purse);
        foreach (var (i, ware) in Wares.Index())
            scene.Stage<TStage>(stage =>
            {
                (stage.price, stage.opening, stage.touched, stage.task, stage.result) = (ware.Price, Opening, ware.Touched, ware.Task, ware.Result);
                stage.item = stage.Node.Picture(Look(ware.Thing), new(WareX, stand + (WareHeight / 2)), WareHeight, order: 30).Node;
                stage.box = stage.Node.Container(box(s_papers[i % s_papers.Length]), new(330, -150), 400, order: 60);
                stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 70);
                build(stage);
            });
    }
}
