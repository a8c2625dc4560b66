namespace Tovana.Contents.Math.MO418;

/// <summary>Vovev sells balloons, from the fair in summer to the snow. Five customers come with some, and each wants five.</summary>
public sealed class MO418Scene : Lecture
{
    private const int Wanted = 5;
    private const float CustomerX = -400, Ground = -425, SellerX = 560, FigureSize = 1.08f, BalloonHeight = 150, Apart = 118, Sky = 205, SignSize = 118;

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.AmusementPark, Cast.Vezo, 3, Colors.Red, Colors.Blue, MO418_SoundKey.kr_mo418_mn_02, MO418_SoundKey.kr_m_mn_10,
            MO418_SoundKey.kr_mo418_na_03, MO418_SoundKey.kr_mo418_na_04, MO418_SoundKey.kr_mo417_na_13, MO418_SoundKey.kr_mo412_mn_01_b),
        new(Backdrops.Beach, Cast.Bimo, 2, Colors.Green, Colors.Pink, MO418_SoundKey.kr_mo418_bi_01, MO418_SoundKey.kr_m_bi_27,
            MO418_SoundKey.kr_mo418_na_05, MO418_SoundKey.kr_mo418_na_06, MO418_SoundKey.kr_mo417_na_07, MO418_SoundKey.kr_mo416_bi_02_2),
        new(Backdrops.DinosaurLand, Cast.Dozo, 4, Colors.Purple, Colors.Orange, MO418_SoundKey.kr_mo418_ppi_02_2, MO418_SoundKey.kr_l_py_07_02,
            MO418_SoundKey.kr_mo418_na_07, MO418_SoundKey.kr_mo418_na_08, MO418_SoundKey.kr_mo417_na_10, MO418_SoundKey.kr_mo418_ppi_03),
        new(Backdrops.Park.In(Season.Autumn), Cast.Vezez, 3, Colors.Blue, Colors.Green, MO418_SoundKey.kr_mo418_pc_02, MO418_SoundKey.kr_m_pc_16,
            MO418_SoundKey.kr_mo418_na_03, MO418_SoundKey.kr_mo418_na_04, MO418_SoundKey.kr_mo417_na_13, MO418_SoundKey.kr_mo409_pc_01_b),
        new(Backdrops.SnowField, Cast.Zerodavi, 1, Colors.Orange, Colors.Red, MO418_SoundKey.kr_mo418_pp_02_1, MO418_SoundKey.kr_m_pp_03_05,
            MO418_SoundKey.kr_mo418_na_09, MO418_SoundKey.kr_mo418_na_10, MO418_SoundKey.kr_mo417_na_16, MO418_SoundKey.kr_mo418_pp_03),
    ];

    public override IEnumerable<int> Numbers => [2, 3, 4, 5];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDEBFA));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO418_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.opening, stage.request, stage.task) = (i == 0 ? MO418_SoundKey.kr_mo418_na_01 : "", round.Request, i == 0 ? MO418_SoundKey.kr_mo418_na_02 : MO418_SoundKey.BringMore);
                (stage.fail, stage.had, stage.got, stage.sum, stage.thanks) = (round.Fail, round.Had, round.Got, round.Sum, round.Thanks);
                stage.Node.Picture(s_stall, new(SellerX, Ground + (s_stall.Size.Y / 2)), order: 5);
                stage.seller = stage.Node.Figure(Cast.Vovev, new(SellerX - 40, Ground - 15), FigureSize, order: 10);
                stage.total = Wish(stage.Node);
                stage.shares = [Customer(stage, round)];
                stage.pieces = [.. Enumerable.Range(1, Wanted - round.Before).Select(number => Offer(stage.Node, round.New, number))];
            });
    }

    private static Node Wish(Node stage)
    {
        var bubble = new Node("speech", stage) { LocalPosition = new(-130, -60, 0) };
        var picture = Things.SpeechBubble(230, 200, tail: -0.5f);
        bubble.Picture(picture, default, order: 30);
        bubble.Words($"{Wanted}", new(0, 4), 150, Colors.Ink, order: 31);
        return bubble;
    }

    private static Share Customer(MO418_Stage stage, Round round)
    {
        var customer = new Node($"customer {round.Customer.Name}", stage.Node) { LocalPosition = new(CustomerX, Ground, 0) };
        customer.Area(new(620, 860), new(0, 400));
        var spots = Arrange.Row(Wanted, Apart).Select(static at => new Vector2(at.X, Sky - Ground - (MathF.Abs(at.X) * 0.18f))).ToArray();
        var friend = customer.Figure(round.Customer, default, FigureSize, order: 12);
        var hand = friend.Skeleton.PlaceOf(round.Customer.FindBone("hand")).Translation * FigureSize;
        stage.strings = [.. spots.Select(spot => String(customer, spot, hand))];
        for (var i = 0; i < round.Before; i++)
            customer.Picture(Balloon(round.Old), spots[i], BalloonHeight, order: 20 + i);
        stage.hadSign = Sign(customer, round.Before, spots[..round.Before]).Node;
        return customer.Add<Share>(share =>
        {
            share.friend = friend;
            share.before = round.Before;
            share.number = Sign(customer, Wanted - round.Before, spots[round.Before..]);
            share.place = customer.Add<DropPlace>(place => (place.Room, place.Spot) = (Wanted - round.Before, i => spots[System.Math.Min(round.Before + i, Wanted - 1)]));
        });
    }

    /// <summary>The number of some balloons, above them.</summary>
    private static NumberSign Sign(Node customer, int count, Vector2[] spots) =>
        customer.NumberSign(count, new(spots.Average(static spot => spot.X), Sky - Ground + 150), SignSize);

    private static LoosePiece Offer(Node stage, Color color, int number)
    {
        var balloon = new Node($"balloon {number}", stage) { LocalPosition = new(SellerX - 200, -25, 0) };
        balloon.Picture(Balloon(color), default, BalloonHeight, order: 25);
        String(balloon, default, new(86, -215));
        balloon.Area(new(BalloonHeight));
        return balloon.Add<LoosePiece>();
    }

    private static Node String(Node parent, Vector2 balloon, Vector2 hand)
    {
        var knot = balloon - new Vector2(0, BalloonHeight * 0.46f);
        var (middle, size) = ((knot + hand) / 2, Vector2.Abs(knot - hand) + new Vector2(12));
        var picture = Picture.Draw($"string {size}", size.X, size.Y, p => p.Stroke(Shape.Polygon(knot - middle, hand - middle), Color.White, 5));
        var line = parent.Picture(picture, middle, size.Y, order: 8).Node;
        line.Name = MO418_Stage.String;
        return line;
    }

    private static Picture Balloon(Color color) => Picture.Draw($"round balloon {color}", 120, 150, p =>
    {
        p.Fill(Shape.Polygon(new(-13, -70), new(13, -70), new(0, -48)), color.Darker(0.15f));
        p.Fill(Shape.Ellipse(new(-56, -55, 112, 128)), color);
        p.Fill(Shape.Ellipse(new(-36, 18, 24, 36)), Color.Rgb(0xFFFFFF, 0.55f));
    });

    private static readonly Picture s_stall = Picture.Draw("balloon stall", 420, 600, static p =>
    {
        foreach (var x in new[] { -180, 164 })
            p.Fill(Shape.Box(new(x, -300, 16, 520)), Color.Rgb(0xB9794A));
        p.Fill(Shape.Box(new(-195, -300, 390, 150), 14), Color.Rgb(0xD99A62));
        p.Fill(Shape.Box(new(-205, -165, 410, 26), 10), Color.Rgb(0xB9794A));
        for (var i = 0; i < 6; i++)
        {
            var color = i % 2 == 0 ? Colors.Red : Color.White;
            p.Fill(Shape.Box(new(-210 + (i * 70), 190, 70, 100)), color);
            p.Fill(Shape.Circle(new(-175 + (i * 70), 190), 35), color);
        }
    });

    /// <summary>How many balloons somebody has, their colour and that of the new ones, and the keys of what is said, in its order.</summary>
    private sealed record Round(
        Backdrop Where, SkeletonData Customer, int Before, Color Old, Color New, string Request, string Fail, string Had, string Got, string Sum, string Thanks);
}
