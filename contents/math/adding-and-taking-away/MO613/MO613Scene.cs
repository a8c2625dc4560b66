namespace Tovana.Contents.Math.MO613;

/// <summary>Six friends go shopping, with a cart full of goods and two baskets at the till.</summary>
public sealed class MO613Scene : Lecture
{
    private const float BeltY = -178, BeltWidth = 2300, BasketX = 235, BasketHeight = 370, InBasket = 64, CartY = -385, CartHeight = 340, InCart = 150, Smallest = 108, CoinsY = -430;

    private sealed record Trip(Backdrop Where, Color Belt, Color Cart, SkeletonData Friend, string Goods, int First, int Second, string Task, string Question, string NotThere, string Cheer)
    {
        public bool HasCoins { get; init; }

        /// <summary>The fewer there are, the larger. They have to fit into the cart, and each group into its basket.</summary>
        public float Apart => MathF.Min(140, MathF.Min(490f / (First + Second), 300f / System.Math.Max(First, Second)));
    }

    private static readonly Trip[] s_trips =
    [
        new(Backdrops.Shop, Colors.Blue, Colors.Red, Cast.Bimo, "pineapple", 1, 2, MO613_SoundKey.Pineapples, MO613_SoundKey.kr_m_na_76_02, MO613_SoundKey.kr_m_bi_28, MO613_SoundKey.kr_m_bi_74),
        new(Backdrops.ToyRoom, Colors.Purple, Colors.Yellow, Cast.Zerodavi, "teddy-bear", 1, 3, MO613_SoundKey.Teddies, MO613_SoundKey.kr_m_na_78_02, MO613_SoundKey.kr_m_pp_04, MO613_SoundKey.kr_m_pp_16_05),
        new(Backdrops.FarmYard, Colors.Green, Colors.Blue, Cast.Vezo, "carrot", 2, 2, MO613_SoundKey.Carrots, MO613_SoundKey.kr_m_na_79_02, MO613_SoundKey.kr_m_mn_09, MO613_SoundKey.kr_m_mn_21),
        new(Backdrops.Cafe, Colors.Orange, Colors.Green, Cast.Vezez, "bread", 2, 3, MO613_SoundKey.Bread, MO613_SoundKey.kr_m_na_81_02, MO613_SoundKey.kr_m_pc_17, MO613_SoundKey.kr_m_pc_31_04),
        new(Backdrops.Garden.In(Season.Spring), Colors.Pink, Colors.Purple, Cast.Zerodavi, "honey-pot", 3, 1, MO613_SoundKey.Honey, MO613_SoundKey.kr_m_na_85_02, MO613_SoundKey.kr_m_pp_04, MO613_SoundKey.kr_m_pp_16_05) { HasCoins = true },
        new(Backdrops.Playground, Colors.Red, Colors.Orange, Cast.Vezo, "soccer-ball", 3, 2, MO613_SoundKey.Balls, MO613_SoundKey.kr_m_na_86_02, MO613_SoundKey.kr_m_mn_09, MO613_SoundKey.kr_m_mn_21) { HasCoins = true },
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 5);

    public override IEnumerable<string> Sums => s_trips.Select(static trip => Formula.Sum(trip.First, trip.Second));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE0B5));
        foreach (var (i, trip) in s_trips.Index())
            scene.Stage<MO613_Stage>(stage =>
            {
                trip.Where.AddTo(stage.Node);
                (stage.opening, stage.task, stage.question) = (i == 0 ? MO613_SoundKey.kr_m_2na_36_01 : "", trip.Task, trip.Question);
                (stage.notThere, stage.cheer, stage.pace) = (trip.NotThere, trip.Cheer, trip.First + trip.Second > 4 ? 0.6f : 0.8f);
                stage.character = stage.Node.Figure(trip.Friend, new(-575, -150), 1.05f, order: 4);
                var counter = Counter(trip.Belt);
                stage.Node.Picture(counter, new(0, BeltY - (counter.Size.Y / 2)), order: 6);
                stage.belt = stage.Node.Belt(new(0, BeltY), BeltWidth, trip.Belt, order: 8);
                (stage.container, stage.vessel) = (Basket(stage.Node, "first basket", -BasketX), Basket(stage.Node, "empty basket", BasketX));
                AddCart(stage, trip);
                stage.shopping = stage.Node.Effect(Particles.Stars, "ShoppingEffect", new(0, -80));
                stage.AddFormula(trip.First, trip.Second, new(0, 368));
                if (trip.HasCoins)
                    stage.AddCoins([3, 4, 5], trip.First + trip.Second, new(0, CoinsY));
            });
    }

    /// <summary>What the belt lies on.</summary>
    private static Picture Counter(Color color) => Picture.Draw($"counter {color}", Backdrop.Width, 230, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, 230))), Color.Lerp(color, Colors.Cream, 0.55f));
        for (var x = -1180; x < 1200; x += 80)
            p.Fill(Shape.Box(new(x, -92, 40, 190), 12), Color.Lerp(color, Colors.Cream, 0.72f));
        p.Fill(Shape.Box(new(-1200, -115, 2400, 16)), color.Darker(0.2f));
    });

    private static DropPlace Basket(Node stage, string name, float x)
    {
        var basket = new Node(name, stage) { LocalPosition = new(x, BeltY + Belt.Top + (BasketHeight / 2) - 12, 0) };
        foreach (var (depth, order) in new[] { (Depth.Back, 20), (Depth.Front, 30) })
            basket.Picture(Things.Basket(depth: depth), default, BasketHeight, order);
        basket.Area(new(380, 400), new(0, 20));
        return basket.Add<DropPlace>(static place => place.Spot = static _ => new(0, InBasket));
    }

    private static void AddCart(MO613_Stage stage, Trip trip)
    {
        stage.cart = new Node("Cart", stage.Node) { LocalPosition = new(0, CartY, 0) };
        foreach (var (depth, order) in new[] { (Depth.Back, 40), (Depth.Front, 50) })
            stage.cart.Picture(Things.Cart(trip.Cart, depth), default, CartHeight, order);
        // Side by side in the cart, a little apart.
        var (first, second) = (trip.First * trip.Apart, trip.Second * trip.Apart);
        stage.cartObj1 = Goods(stage.cart, trip, trip.First, -second / 2, order: 25);
        stage.dragUnit2 = Goods(stage.cart, trip, trip.Second, first / 2, order: 45);
    }

    private static MO613_DragUnit Goods(Node cart, Trip trip, int count, float x, int order)
    {
        var group = new Node($"{count} {trip.Goods}", cart) { LocalPosition = new(x - 18, InCart, 0) };
        var size = trip.Apart * 1.1f;
        group.Area(new(MathF.Max(120, count * trip.Apart), 150));
        SpriteRenderer[] goods = [.. Arrange.Row(count, trip.Apart).Select(at => group.Picture(Pictures.Get(trip.Goods), at + new Vector2(0, (size - Smallest) / 2), size, order))];
        foreach (var one in goods)
            BrightEdge.Add(group, look: one);
        return group.Add<MO613_DragUnit>(unit => unit.goods = Array.ConvertAll(goods, static one => one.Node));
    }
}
