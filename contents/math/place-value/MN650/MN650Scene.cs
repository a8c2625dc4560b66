using Tovana.Contents.Math.MN650.Scripts;

namespace Tovana.Contents.Math.MN650;

/// <summary>Seven baths in cups. From the fifth on there is a friend too many, and at last come a hundred and a thousand.</summary>
public sealed class MN650Scene : Lecture
{
    private const float Apart = 345, ShelfY = 30, LabelY = -46, FriendsY = -505, FriendHeight = 330, CupSize = 1.12f;

    /// <summary>Their faces are low, below large ears or many spikes.</summary>
    private static readonly SkeletonData[] s_low = [Cast.Dozo, Guests.Get("mouse"), Guests.Get("hamster"), Guests.Get("koala")];

    /// <summary>The colour of each friend. Whoever is white or grey has that of its shade, its scarf or its cheeks.</summary>
    private static readonly Dictionary<string, uint> s_inks = new()
    {
        ["Bimo"] = 0x2B7FB8,
        ["Vezez"] = 0xC4581A,
        ["Dozo"] = 0x3F8A2E,
        ["Vovev"] = 0xC2557A,
        ["Vezo"] = 0x9A7400,
        ["Rudov"] = 0x7A4630,
        ["Zerodavi"] = 0x6A52B8,
        ["Komi"] = 0x5A6A85,
        ["Vuda"] = 0x23857E,
        ["Ziri"] = 0xC04A7E,
        ["Dodu"] = 0xB3453A,
        ["girl"] = 0xC23E66,
        ["boy"] = 0x2A7F8C,
        ["princess"] = 0xB03A88,
        ["polar bear"] = 0x5B7690,
        ["frog"] = 0x4A8A1F,
        ["mouse"] = 0x6B6B78,
        ["hamster"] = 0xA0622A,
        ["koala"] = 0x66707E,
    };

    private static readonly int[] s_tens = [.. Enumerable.Range(1, 9).Select(static tens => tens * 10)];
    private static readonly Color[] s_colors = [Colors.Pink, Colors.Blue, Colors.Yellow, Colors.Green];

    private static readonly (int[] Numbers, int Special, int Cups, Backdrop Place, SkeletonData[] Friends)[] s_rounds =
    [
        (Ones(10), 0, 3, Backdrops.Bathroom, [Cast.Vovev, Cast.Dozo, Cast.Bimo]),
        (Ones(30), 0, 3, Backdrops.Garden, [Cast.Vezez, Guests.Get("girl"), Cast.Vezo]),
        (Ones(50), 0, 4, Backdrops.Cafe, [Cast.Rudov, Cast.Zerodavi, Cast.Dozo, Guests.Get("boy")]),
        (s_tens, 0, 4, Backdrops.SnowField, [Guests.Get("polar bear"), Cast.Vezo, Cast.Komi, Cast.Vuda]),
        (s_tens, 0, 3, Backdrops.Beach, [Guests.Get("frog"), Cast.Ziri, Cast.Rudov, Cast.Vezez]),
        (Ones(60), 100, 3, Backdrops.Kitchen, [Guests.Get("mouse"), Guests.Get("hamster"), Cast.Dodu, Cast.Bimo]),
        (Ones(70), 1000, 3, Backdrops.Castle, [Guests.Get("princess"), Cast.Zerodavi, Cast.Vovev, Guests.Get("koala")]),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => round.Numbers).Concat([100, 1000]);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN650_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE6F5));
        foreach (var round in s_rounds)
            scene.Stage<MN650_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var shelf = stage.Node.Picture(s_shelf, new(0, ShelfY), order: 5);
                shelf.OnPosts();
                stage.shelf = shelf.Node;
                (stage.share, stage.numbers, stage.special) = (scene.Share, round.Numbers, round.Special);
                stage.dropItemList = [.. Arrange.Row(round.Cups, Apart).Select((at, i) => Cup(stage.Node, at.X, s_colors[i]))];
                stage.quizDragItemList = [.. round.Friends.Zip(Arrange.Row(round.Friends.Length, Apart), (friend, at) => Friend(stage.Node, friend, at.X))];
            });
    }

    private static int[] Ones(int tens) => [.. Enumerable.Range(tens + 1, 9)];

    private static MN650_DropItem Cup(Node stage, float x, Color color)
    {
        var node = new Node("cup", stage) { LocalPosition = new(x, 0, 0) };
        node.Area(new(Apart - 20, 420), new(0, 90));
        return node.Add<MN650_DropItem>(item =>
        {
            item.cup = node.Ride(OpenVehicles.Cup(1, color), new(0, ShelfY + 8), CupSize, order: 10);
            item.bubbles = node.Effect(Particles.Bubbles, at: new(0, 200), order: 60);
            item.dropPanel = node.Add<DropPlace>(static place => place.Spot = null);
            var label = Things.Card("", color, 310, 96);
            node.Picture(label, new(0, LabelY), order: 20);
            item.cupNumberText = node.Words("", new(0, LabelY), 40, Colors.Ink, order: 21);
        });
    }

    private static MN650_DragItem Friend(Node stage, SkeletonData friend, float x)
    {
        var node = new Node($"friend {friend.Name}", stage) { LocalPosition = new(x, FriendsY, 0) };
        node.Area(new(250, FriendHeight), new(0, FriendHeight / 2));
        return node.Add<MN650_DragItem>(item =>
        {
            item.figure = node.Figure(friend, default, height: FriendHeight, order: 30);
            item.color = Color.Rgb(s_inks[friend.Name]);
            item.rise = s_low.Contains(friend) ? 45 : 0;
            var card = Things.Card("", Colors.Orange, 214, 108);
            item.label = new Node("number", node) { LocalPosition = new(0, 70, 0) };
            item.label.Picture(card, default, order: 31);
            item.digits = item.label.Numeral(0, default, 76, Colors.Ink, order: 32);
        });
    }

    private static readonly Picture s_shelf = Picture.Draw("shelf for cups", 1440, 60, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(1430, 50)), 18), Colors.Wood.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 8), new(1430, 34)), 14), Colors.Wood);
    });
}
