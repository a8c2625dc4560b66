namespace Tovana.Contents.Math.MO651;

/// <summary>Vehicles with four wheels in a row have lost some. The child brings the card with those that are missing.</summary>
public class MO651Scene : Lecture
{
    private const float CarX = 130, WheelSize = 160, MostApart = 430, WheelsRow = 590, BenchY = -412, CardsApart = 560, CardHeight = 184, WheelOnCard = 116;

    /// <param name="Color">How it is painted, unless it has its usual colour.</param>
    /// <param name="Cards">How many wheels each card has.</param>
    /// <param name="Ground">Where its wheels stand.</param>
    protected sealed record Round(string Vehicle, string? Color, SkeletonData Driver, int Has, int Missing, int[] Cards, Backdrop Where, float Ground, string Task, string Result, string Leaving);

    protected virtual IReadOnlyList<Round> Rounds => field ??=
    [
        new("fire engine", null, Cast.Dozo, 2, 2, [1, 2], Backdrops.Street.WithRoad, -314, MO651_SoundKey.kr_m_2na_31, MO651_SoundKey.kr_m_na_47, MO651_SoundKey.mo651_09_firesiren),
        new("truck", null, Cast.Vezez, 2, 2, [2, 1], Backdrops.Road.In(Season.Autumn), -285, MO651_SoundKey.Truck, MO651_SoundKey.kr_m_na_47, MO651_SoundKey.mo651_10_truck_02),
        new("ambulance", null, Cast.Zerodavi, 3, 1, [2, 1], Backdrops.CarPark.At(Daytime.Evening), -270, MO651_SoundKey.Ambulance, MO651_SoundKey.kr_m_2na_13, MO651_SoundKey.mo651_11_policesirenloop_02),
        new("bus", null, Cast.Rudov, 1, 3, [1, 3], Backdrops.BusStop.In(Season.Winter).WithRoad, -314, MO651_SoundKey.Bus, MO651_SoundKey.kr_m_na_45, MO651_SoundKey.mo651_12_bus),
    ];

    public override IEnumerable<string> Sums => Rounds.SelectMany(Tries).Distinct();

    protected virtual Color Cover => Color.Rgb(0xBBD7F2);

    protected override void Build()
    {
        var scene = GameScene.Begin(Code, Cover);
        var told = new HashSet<string>();
        foreach (var round in Rounds)
            scene.Stage<RepairStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.task, stage.result, stage.leaving, stage.looksLeft) = (round.Task, round.Result, round.Leaving, true);
                (stage.firstHelp, stage.isSmoky, stage.blinksFirst, stage.isThere) = (3, true, true, round == Rounds[0]);
                stage.applause = MO651_SoundKey.c0162_01_clap_03;
                Come(stage, round);
                stage.bubbleRoot = Wish(stage.Node, round.Has + round.Missing);
                stage.selectRoot = new Node("bench", stage.Node) { LocalPosition = new(0, BenchY, 0) };
                stage.dragObject = [.. round.Cards.Zip(Arrange.Row(round.Cards.Length, CardsApart).ExShuffle(), (count, at) => Card(stage.selectRoot, count, at))];
                (stage.correctIndex, stage.sums, stage.told) = (Array.IndexOf(round.Cards, round.Missing), Tries(round), told);
            });
    }

    /// <summary>What each card makes with the wheels that are there.</summary>
    private static string[] Tries(Round round) => RepairStage.Tries(round.Has, round.Has + round.Missing, round.Cards);

    private static void Come(RepairStage stage, Round round)
    {
        var look = Vehicles.Get(round.Vehicle);
        // The more wheels, the longer.
        var length = 560 + ((round.Has + round.Missing) * 85);
        var size = length / look.Bounds.Width;
        stage.carAnim = stage.Node.Figure(look, new(CarX, round.Ground), size, order: 10);
        var (car, figure) = (stage.carAnim.Node, stage.carAnim.Skeleton);
        if (round.Color is { } color)
            figure.SetSkin(color);
        stage.driver = stage.carAnim.Seat(round.Driver);
        figure.ScaleX = -1;
        for (var i = 1; figure.FindSlot($"wheel{i}") is { } own; i++)
            own.Attachment = null;
        stage.smogEffect = car.Effect(Particles.Smoke, at: new(length / 2, 60));
        var place = new Node("vehicle", car) { LocalPosition = new(0, look.Bounds.Center.Y * size, 0) };
        place.Area(new(length + 60, (look.Bounds.Height * size) + 60));
        stage.resultTrigger = place.Add<DropPlace>();
        PutOnWheels(stage, car, round.Has, round.Missing);
    }

    private static void PutOnWheels(RepairStage stage, Node car, int has, int missing)
    {
        var places = Arrange.Row(has + missing, MathF.Min(MostApart, WheelsRow / (has + missing - 1)));
        Node Group(string name, Range part, Func<Node, Vector2, SpriteRenderer> draw)
        {
            var middle = new Vector2(places[part].Average(static place => place.X), WheelSize / 2);
            var group = new Node(name, car) { LocalPosition = new(middle, 0) };
            foreach (var place in places[part])
                draw(group, new(place.X - middle.X, 0));
            return group;
        }
        Group("places", has.., static (group, at) => group.Picture(s_gap, at, WheelSize, order: 11));
        stage.impactImg = Group("blink", has.., static (group, at) => group.Picture(s_light, at, WheelSize, order: 12));
        stage.resultImgRoot_1 = Group("wheels", ..has, static (group, at) => group.Picture(s_wheel, at, WheelSize, order: 13));
        stage.resultImgRoot_2 = Group("other wheels", has.., static (group, at) => group.Picture(s_wheel, at, WheelSize, order: 13));
        stage.wheels = [.. stage.resultImgRoot_1.Children, .. stage.resultImgRoot_2.Children];
    }

    /// <summary>How many wheels it needs.</summary>
    private static Node Wish(Node stage, int count)
    {
        var bubble = new Node("bubble", stage) { LocalPosition = new(-545, 250, 0) };
        var speech = Things.SpeechBubble(310, 200, tail: 0.5f);
        bubble.Picture(speech, default, order: 30);
        bubble.Words($"{count}", new(-68, 4), 150, Colors.Ink, order: 31);
        bubble.Picture(s_wheel, new(66, 2), 112, order: 31);
        return bubble;
    }

    private static LoosePiece Card(Node bench, int count, Vector2 at)
    {
        var card = bench.Picture(Things.Card("", Colors.Blue, 500, CardHeight), at, CardHeight, order: 40).Node;
        card.Name = $"card with {count}";
        foreach (var place in Arrange.Row(count, WheelOnCard + 12))
            card.Picture(s_wheel, place, WheelOnCard, order: 41);
        return card.Add<LoosePiece>();
    }

    private static readonly Picture s_wheel = Picture.Draw("wheel with a hub", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(98), Color.Rgb(0x3F3A4A));
        p.Fill(Shape.Circle(66), Color.Rgb(0xDDE3EC));
        for (var i = 0; i < 5; i++)
            p.Fill(Shape.Circle(new Vector2(MathF.Cos(i * MathF.Tau / 5), MathF.Sin(i * MathF.Tau / 5)) * 42, 12), Color.Rgb(0x8C95A8));
        p.Fill(Shape.Circle(20), Colors.Yellow);
    });

    private static readonly Picture s_gap = Picture.Draw("place of a wheel", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(92), Color.Rgb(0x2F2A3E, 0.42f));
        p.Stroke(Shape.Circle(90), Color.White.WithAlpha(0.55f), 7);
    });

    private static readonly Picture s_light = Picture.Draw("light around a wheel", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(92), Colors.Yellow.WithAlpha(0.5f));
        p.Stroke(Shape.Circle(91), Color.White, 12);
    });
}
