namespace Tovana.Contents.Math.MN410;

/// <summary>Five trains with the numbers one to five, each with a gap.</summary>
public sealed class MN410Scene : Lecture
{
    private const float Rails = -240, WagonsApart = 208, FriendHeight = 200;

    private static readonly (SkeletonData Pilot, string Paint, Season Season, Daytime Time, int Missing, int[] Cards, string Question, string Call)[] s_trains =
    [
        (Cast.Vezez, "red", Season.Summer, Daytime.Day, 4, [4], MN410_SoundKey.kr_m_na_292_1, MN410_SoundKey.kr_m_pc_24_8),
        (Cast.Vezo, "blue", Season.Spring, Daytime.Day, 3, [3, 4], MN410_SoundKey.kr_m_na_292_2, MN410_SoundKey.kr_m_mn_15_5),
        (Cast.Dozo, "green", Season.Autumn, Daytime.Day, 1, [1, 2, 5], MN410_SoundKey.kr_m_na_292_3, MN410_SoundKey.kr_m_py_41_03),
        (Cast.Komi, "purple", Season.Winter, Daytime.Evening, 2, [1, 2, 4], MN410_SoundKey.kr_m_na_292_4, MN410_SoundKey.kr_m_km_17),
        (Cast.Vovev, "orange", Season.Summer, Daytime.Evening, 5, [1, 2, 4, 5], MN410_SoundKey.kr_m_na_292_5, MN410_SoundKey.kr_m_pk_05_04),
    ];

    /// <summary>Who wears the number one, two, three ...</summary>
    private static readonly string[] s_friends = ["mouse", "frog", "cat", "monkey", "bear"];

    /// <summary>Who wears a number on the platform that is on the train already.</summary>
    private static readonly string[] s_others = ["rabbit", "pig", "koala", "dog", "raccoon"];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFD8F2));
        foreach (var round in s_trains)
            scene.Stage<MN410_Stage>(stage =>
            {
                Backdrops.RailwayStation.In(round.Season).At(round.Time).AddTo(stage.Node);
                (stage.question, stage.call) = (round.Question, round.Call);
                stage.train = new Node("train", stage.Node) { LocalPosition = new(0, Rails, 0), LocalScale = new(0.94f) };
                stage.trainPilot = stage.train.Figure(Vehicles.Get("train"), new(-530, 0), 0.72f, order: 20, looksLeft: true);
                stage.trainPilot.Skeleton.SetSkin(round.Paint);
                stage.driver = stage.trainPilot.Seat(round.Pilot);
                // Whoever is let go on the engine may have been meant for the car behind it.
                if (round.Missing > 1)
                    TakeNobody(stage.trainPilot.Node);
                stage.wagons = [.. Enumerable.Range(1, 5).Select(number => Wagon(stage.train, number, number == round.Missing))];
                stage.gap = stage.wagons[round.Missing - 1];
                var place = new Node("gap", stage.gap.Node) { LocalPosition = new(0, 90, 0) };
                place.Area(new(230, 420), new(0, 60));
                stage.dropPlace = place.Add<DropPlace>();
                var cards = Game.Current.Random.Shuffle(round.Cards);
                stage.cards = [.. cards.Zip(Arrange.Row(cards.Length, 270), (number, at) => Card(stage.Node, number, number == round.Missing ? s_friends : s_others, at - new Vector2(60, 515)))];
                stage.right = stage.cards[Array.IndexOf(cards, round.Missing)];
            });
    }

    /// <summary>The first one is right behind the engine, which goes to the left.</summary>
    private static MN410_Wagon Wagon(Node train, int number, bool isEmpty)
    {
        var node = new Node($"wagon {number}", train) { LocalPosition = new(-190 + ((number - 1) * WagonsApart), 0, 0) };
        node.Area(new(190, 300), new(0, 150));
        node.Picture(s_seat, new(0, 180), 200, order: 19);
        node.Picture(s_wagon(Colors.Eight[number % Colors.Eight.Count]), new(0, 72), 144, order: 22);
        return node.Add<MN410_Wagon>(wagon =>
        {
            if (!isEmpty)
                TakeNobody(node);
            wagon.number = number;
            wagon.sign = node.Words(isEmpty ? "?" : $"{number}", new(0, 88), 92, Color.White, order: 23);
            wagon.friend = isEmpty ? null : Friend(node, s_friends[number - 1], new(0, 90), 21);
        });
    }

    /// <summary>Somebody sits there, and nobody else fits in.</summary>
    private static void TakeNobody(Node seat) => seat.Add<DropPlace>(static place => place.Takes = static _ => false).BelongsTo(seat);

    private static SkeletonRenderer Friend(Node parent, string name, Vector2 at, int order)
    {
        var friend = Guests.Get(name);
        return parent.Figure(friend, at, height: FriendHeight, order: order);
    }

    /// <summary>A friend who wears a number, held by the feet.</summary>
    private static LoosePiece Card(Node stage, int number, string[] friends, Vector2 at)
    {
        var card = new Node($"number {number}", stage) { LocalPosition = new(at, 0) };
        card.Area(new(190, 240), new(0, 110));
        Friend(card, friends[number - 1], default, 21);
        card.Picture(s_badge, new(0, 42), 92, order: 24);
        card.Words($"{number}", new(0, 44), 70, Colors.Ink, order: 25);
        return card.Add<LoosePiece>();
    }

    private static readonly Picture s_badge = Picture.Draw("badge", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(48), Color.Rgb(0xE0A62E));
        p.Fill(Shape.Circle(new(0, 2), 43), Color.Rgb(0xFFF3C4));
    });

    private static readonly Picture s_seat = Picture.Draw("seat", 180, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(176, 200)), 44), Color.Rgb(0xC9A36B));
        p.Fill(Shape.Box(Rect.Around(new(0, -2), new(148, 172)), 34), Color.Rgb(0xFBEBCB));
    });

    private static readonly Func<Color, Picture> s_wagon = static color => Picture.Draw($"wagon {color}", 200, 144, p =>
    {
        foreach (var x in new[] { -56, 56 })
        {
            p.Fill(Shape.Circle(new(x, -46), 26), Color.Rgb(0x4A4452));
            p.Fill(Shape.Circle(new(x, -46), 13), Color.Rgb(0xDDE3EC));
        }
        p.Fill(Shape.Box(Rect.Around(new(0, 18), new(192, 104)), 20), color.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 24), new(192, 94)), 20), color);
        p.Fill(Shape.Box(Rect.Around(new(0, 62), new(176, 10)), 5), Color.White.WithAlpha(0.5f));
    });
}
