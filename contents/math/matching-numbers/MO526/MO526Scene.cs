using Tovana.Contents.Math.MO526.Scripts;

namespace Tovana.Contents.Math.MO526;

/// <summary>Three yards with washing lines from four to ten, and six wet cards in each.</summary>
public sealed class MO526Scene : Lecture
{
    private const float CardWidth = 205, CardHeight = 165, CardsApart = 222, LinesX = 180, LineLength = 860, SpotsApart = 250, FriendX = -560;

    private static readonly (Backdrop Place, SkeletonData Friend, int[] Lines, (int Red, int Blue)[] Cards)[] s_yards =
    [
        (Backdrops.Garden, Guests.Get("raccoon"), [4, 5, 6], [(2, 3), (1, 3), (3, 3), (4, 1), (2, 2), (5, 1)]),
        (Backdrops.FarmYard.In(Season.Autumn), Guests.Get("grandmother"), [7, 8], [(4, 4), (5, 2), (3, 4), (6, 2), (1, 6), (5, 3)]),
        (Backdrops.Beach, Guests.Get("polar bear"), [9, 10], [(5, 4), (5, 5), (3, 6), (4, 6), (6, 3), (6, 4)]),
    ];

    public override IEnumerable<string> Sums => s_yards.SelectMany(static yard => yard.Cards).Select(static card => Formula.Sum(card.Red, card.Blue));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9D8EE));
        foreach (var yard in s_yards)
            scene.Stage<MO526_Stage>(stage =>
            {
                yard.Place.AddTo(stage.Node);
                stage.friend = stage.Node.Figure(yard.Friend, new(FriendX, -300), 0.85f, order: 10);
                var (apart, top) = yard.Lines.Length > 2 ? (232, 418) : (310, 370);
                foreach (var side in new[] { -1, 1 })
                    stage.Node.Picture(s_post, new(LinesX + (side * LineLength / 2), 80), order: 9);
                stage.lines = [.. yard.Lines.Select((number, i) => Line(stage.Node, number, new(LinesX, top - (i * apart)), yard.Cards.Length / yard.Lines.Length))];
                stage.basket = new Node("basket", stage.Node) { LocalPosition = new(0, -415, 0) };
                stage.basket.Picture(s_basket, default, order: 15);
                stage.dragObject = [.. yard.Cards.Zip(Arrange.Row(yard.Cards.Length, CardsApart).ExShuffle(), (card, at) => Card(stage.basket, card.Red, card.Blue, at))];
            });
    }

    private static MO526_Line Line(Node stage, int number, Vector2 at, int room)
    {
        var node = stage.Picture(s_rope, at, order: 11).Node;
        node.Name = $"line {number}";
        // Whoever lays a card over a line means it, too.
        node.Area(new(LineLength, CardHeight + 110), new(0, -55));
        var sign = node.Picture(s_sign, new(-LineLength / 2, -20), order: 13).Node;
        sign.Words($"{number}", new(0, 2), 100, Colors.Ink, order: 14);
        return node.Add<MO526_Line>(line =>
        {
            (line.number, line.sign, line.Room) = (number, sign, room);
            line.Spot = i => new(40 + ((i - ((room - 1) / 2f)) * SpotsApart), 4 - (CardHeight / 2));
        });
    }

    private static MO526_MoveSlot Card(Node basket, int red, int blue, Vector2 at)
    {
        var node = basket.Picture(Face(red, blue, Color.White), at, CardHeight, order: 20).Node;
        node.Name = $"card {red} {blue}";
        node.Area(new(CardWidth, CardHeight));
        var glad = node.Picture(Face(red, blue, Colors.Yellow.Lighter(0.4f)), default, CardHeight, order: 21).Node;
        return node.Add<MO526_MoveSlot>(card => (card.red, card.blue, card.glad) = (red, blue, glad));
    }

    /// <summary>Red dots on the left, blue ones on the right, and two pegs above.</summary>
    private static Picture Face(int red, int blue, Color side) => Picture.Draw($"washed card {red} {blue} {side}", CardWidth, CardHeight, p =>
    {
        var cloth = Rect.Around(new(0, -8), new(CardWidth - 6, CardHeight - 22));
        p.Fill(Shape.Box(cloth, 18), Color.Rgb(0xC9D3E6));
        p.Fill(Shape.Box(Rect.Around(new(0, -5), new(CardWidth - 6, CardHeight - 28)), 18), side);
        p.Fill(Shape.Box(Rect.Around(new(0, -8), new(4, CardHeight - 58)), 2), Color.Rgb(0xD6DDEB));
        foreach (var (count, middle, color) in new[] { (red, -50, Color.Rgb(0xE8503A)), (blue, 50, Color.Rgb(0x3D7BE0)) })
            foreach (var dot in Arrange.Rows(count, (count + 1) / 2, new(40, 38)))
                p.Fill(Shape.Circle(dot + new Vector2(middle, -8), 15), color);
        foreach (var x in new[] { -70, 70 })
            p.Fill(Shape.Box(Rect.Around(new(x, (CardHeight / 2) - 19), new(15, 36)), 6), Color.Rgb(0xE0A23C));
    });

    private static readonly Picture s_post = Picture.Draw("post of washing lines", 30, 780, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(26, 776)), 12), Color.Rgb(0x8A5F45));
        p.Fill(Shape.Box(Rect.Around(new(-4, 0), new(12, 760)), 6), Color.Rgb(0xB07E5A));
    });

    private static readonly Picture s_rope = Picture.Draw("washing line", LineLength, 20, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-LineLength / 2, 0).Line(LineLength / 2, 0)), Color.Rgb(0x8A5F45), 8));

    private static readonly Picture s_sign = Picture.Draw("number of a line", 150, 150, static p =>
    {
        p.Fill(Shape.Circle(new(0, -4), 68), Color.Rgb(0xD9992B));
        p.Fill(Shape.Circle(new(0, 2), 66), Color.Rgb(0xFFD24A));
    });

    private static readonly Picture s_basket = Picture.Draw("washing basket", 1380, 210, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(1376, 206)), 44), Color.Rgb(0x9A6A42));
        p.Fill(Shape.Box(Rect.Around(new(0, 6), new(1360, 186)), 38), Color.Rgb(0xC58F5C));
    });
}
