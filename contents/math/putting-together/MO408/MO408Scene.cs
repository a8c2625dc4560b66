namespace Tovana.Contents.Math.MO408;

/// <summary>A squirrel hides acorns in two baskets, from autumn until the first snow.</summary>
public sealed class MO408Scene : Lecture
{
    private const float BasketX = 520, BasketY = -265, BasketSize = 1.35f, InBasket = 30, InBasketApart = 92, AcornHeight = 120, AcornsApart = 135, AcornY = -425, StumpY = -215;

    /// <summary>The right basket is empty in the second half.</summary>
    private static readonly (Backdrop Where, int Left, int Right, bool IsLeftEmpty, Color Basket, string Sum)[] s_rounds =
    [
        (Backdrops.Park.In(Season.Autumn), 1, 1, true, Colors.Red, MO408_SoundKey.kr_m_na_319),
        (Backdrops.Garden.In(Season.Autumn), 1, 2, true, Colors.Blue, MO408_SoundKey.kr_m_na_320),
        (Backdrops.Orchard.In(Season.Autumn), 2, 1, true, Colors.Purple, MO408_SoundKey.kr_m_na_321),
        (Backdrops.Meadow.In(Season.Autumn).At(Daytime.Evening), 1, 1, false, Colors.Green, MO408_SoundKey.kr_m_na_319),
        (Backdrops.Playground.In(Season.Autumn), 1, 2, false, Colors.Pink, MO408_SoundKey.kr_m_na_320),
        (Backdrops.Park.In(Season.Winter), 2, 1, false, Colors.Orange, MO408_SoundKey.kr_m_na_321),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF2C48A));
        foreach (var round in s_rounds)
            scene.Stage<MO408_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.sum = round.Sum;
                stage.Node.Picture(s_stump, new(0, StumpY - (s_stump.Size.Y / 2) + 20), order: 8);
                stage.hero = stage.Node.Figure(s_squirrel, new(0, StumpY), order: 10);
                stage.bundle = stage.Node.Picture(s_leaf, new(0, AcornY - 20), order: 12).Node;
                var (last, dropped) = round.IsLeftEmpty ? (round.Left, round.Right) : (round.Right, round.Left);
                stage.shares = [Basket(stage.Node, round.Left, -BasketX, round.Basket), Basket(stage.Node, round.Right, BasketX, round.Basket)];
                stage.correctSlot = stage.shares[round.IsLeftEmpty ? 0 : 1];
                stage.highlight = Light(stage.correctSlot.Node, round.Basket);
                var acorns = Arrange.Row(last + dropped, AcornsApart).Select((at, i) => Acorn(stage.Node, i, at + new Vector2(0, AcornY))).ToArray();
                // Those that lie on the side of their basket roll away.
                (stage.pieces, stage.dropped) = round.IsLeftEmpty ? (acorns[..last], acorns[last..]) : (acorns[dropped..], acorns[..dropped]);
                stage.total = stage.Node.NumberSign(acorns.Length, new(0, 265), 200).Node;
            });
    }

    private static readonly SkeletonData s_squirrel = Rigs.Animal(Pictures.Get("chipmunk"), 330);

    private static Share Basket(Node stage, int count, float x, Color color)
    {
        var basket = new Node(x < 0 ? "left basket" : "right basket", stage) { LocalPosition = new(x, BasketY, 0) };
        foreach (var (depth, order) in new[] { (Depth.Back, 20), (Depth.Front, 30) })
        {
            var part = Things.Basket(color, depth);
            basket.Picture(part, default, part.Size.Y * BasketSize, order);
        }
        basket.Area(new(420, 440), new(0, 50));
        return basket.Add<Share>(share =>
        {
            share.number = basket.NumberSign(count, new(0, 300));
            var spots = Arrange.Row(count, InBasketApart);
            share.place = basket.Add<DropPlace>(place => (place.Room, place.Spot) = (count, i => spots[System.Math.Min(i, count - 1)] + new Vector2(0, InBasket)));
        });
    }

    /// <summary>Shines behind a basket.</summary>
    private static Node Light(Node basket, Color color)
    {
        var shape = Things.Basket(color);
        var light = basket.Picture(shape, default, shape.Size.Y * BasketSize, order: 19);
        light.Filter = PictureFilter.Halo(Color.Rgb(0xFFE45C), 14);
        return light.Node;
    }

    private static LoosePiece Acorn(Node stage, int index, Vector2 at)
    {
        var acorn = stage.Picture(s_acorn, at, AcornHeight, order: 25).Node;
        acorn.Name = $"acorn {index + 1}";
        BrightEdge.Add(acorn, isSeenInHand: false);
        return acorn.Add<LoosePiece>();
    }

    private static readonly Picture s_acorn = Picture.Draw("acorn", 100, 120, static p =>
    {
        var (nut, cap) = (Color.Rgb(0xD9924A), Color.Rgb(0x8A5A33));
        p.Fill(Shape.Soft(new(-38, 20), new(38, 20), new(30, -28), new(0, -58), new(-30, -28)), nut);
        p.Fill(Shape.Ellipse(new(-24, -28, 16, 40)), nut.Lighter(0.35f));
        p.Fill(Shape.Box(new(-6, 40, 12, 20), 5), cap.Darker(0.2f));
        p.Fill(Shape.Rounded(20, new(-46, 8), new(46, 8), new(30, 46), new(-30, 46)), cap);
    });

    private static readonly Picture s_stump = Picture.Draw("tree stump", 300, 190, static p =>
    {
        var (bark, wood) = (Color.Rgb(0x8F623E), Color.Rgb(0xE3B981));
        p.Fill(Shape.Polygon(new(-115, 65), new(115, 65), new(145, -92), new(-145, -92)), bark);
        p.Fill(Shape.Ellipse(new(-118, 38, 236, 54)), wood);
        p.Stroke(Shape.Ellipse(new(-72, 50, 144, 30)), bark.Lighter(0.3f), 5);
    });

    private static readonly Picture s_leaf = Picture.Draw("cloth of a squirrel", 560, 170, static p =>
    {
        p.Fill(Shape.Ellipse(new(-280, -85, 560, 170)), Color.Rgb(0xC9503F));
        p.Fill(Shape.Ellipse(new(-255, -70, 510, 140)), Color.Rgb(0xE8796A));
    });
}
