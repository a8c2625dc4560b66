using Tovana.Contents.Math.MO626.Scripts;
using static Tovana.Contents.Math.MO626.Scripts.MO626_SoundKey;

namespace Tovana.Contents.Math.MO626;

/// <summary>A robot gets six boxes with sums whose numbers have fallen out.</summary>
public sealed class MO626Scene : Lecture
{
    private const float BeltWidth = 3900, BeltY = -165, RestX = 150, Way = 1650, CardsApart = 178, BoxHeight = 250, TrayY = -405;

    private static readonly Vector2 s_card = new(150, 180);

    /// <summary>The sums, the places of their missing numbers, and which other sum the same numbers make.</summary>
    private static readonly (string Sum, string? Other, int[] Missing, string Task, Backdrop Where, Color Box)[] s_boxes =
    [
        ("4 - 3 = 1", "4 - 1 = 3", [0, 1, 2], kr_mo626_na2_02, Backdrops.ConveyorHall, Colors.Blue),
        ("5 - 1 = 4", "5 - 4 = 1", [0, 1, 2], Task2, Backdrops.ToyRoom, Colors.Red),
        ("6 - 3 = 3", null, [0, 1, 2], Task3, Backdrops.Kitchen, Colors.Green),
        ("7 - 4 = 3", null, [0, 1], Task4, Backdrops.ConstructionSite, Colors.Orange),
        ("8 - 2 = 6", null, [0, 1], Task5, Backdrops.Space, Colors.Purple),
        ("9 - 4 = 5", "9 - 5 = 4", [1, 2], Task6, Backdrops.AmusementPark, Colors.Pink),
    ];

    public override IEnumerable<string> Sums => s_boxes.SelectMany(static box => new[] { box.Sum, box.Other }).OfType<string>();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFD4E8));
        foreach (var round in s_boxes)
            scene.Stage<MO626_Stage>(stage =>
            {
                (stage.task, stage.way) = (round.Task, Way);
                round.Where.AddTo(stage.Node);
                var robot = Guests.Get("robot");
                stage.robot = stage.Node.Figure(robot, new(-540, -365), height: 640, order: 5);
                stage.belt = stage.Node.Belt(new(0, BeltY), BeltWidth, Colors.Steel, order: 10);
                stage.Node.Picture(s_posts, new(0, BeltY - 110), order: 9);
                AddBox(stage, round.Sum.Split(' '), round.Missing, round.Box);
                var tray = Tray(round.Missing.Length);
                stage.Node.Picture(tray, new(0, TrayY), order: 30);
                int[] lost = [.. round.Missing.Select(place => int.Parse(round.Sum.Split(' ')[place * 2])).ExShuffle()];
                stage.items = [.. lost.Zip(Arrange.Row(lost.Length, 215), (number, at) => Item(stage.Node, number, at + new Vector2(0, TrayY + 4)))];
            });
    }

    /// <summary>A box that stands on the belt, with the cards of a sum.</summary>
    private static void AddBox(MO626_Stage stage, string[] sum, int[] missing, Color color)
    {
        var box = new Node("box", stage.belt.Node) { LocalPosition = new(RestX - Way, Belt.Top + (BoxHeight / 2), 0) };
        stage.belt.Carry(box);
        box.Picture(Box(color), default, BoxHeight, order: 20);
        stage.numbers = [.. Enumerable.Range(0, 3).Select(place => missing.Contains(place) ? (int?)null : int.Parse(sum[place * 2]))];
        stage.cards = [.. sum.Zip(Arrange.Row(sum.Length, CardsApart)).Select((part, i) =>
        {
            var (text, at) = part;
            if (i % 2 == 1)
                return box.Words(text == "-" ? "\u2212" : text, at, 150, Colors.Ink, order: 21).Node;
            var card = missing.Contains(i / 2) ? s_blank : Things.Card(text, Colors.Blue, s_card.X, s_card.Y);
            return box.Picture(card, at, order: 21).Node;
        })];
        stage.blanks = [.. stage.numbers.Select((number, place) =>
        {
            if (number is not null)
                return null;
            var blank = stage.cards[place * 2];
            blank.Area(new(CardsApart, BoxHeight));
            return blank.Add<DropPlace>();
        })];
        stage.lid = new Node("lid", box) { LocalPosition = new(0, BoxHeight / 2, 0) };
        stage.lid.Picture(Lid(color), new(0, -BoxHeight / 2), BoxHeight, order: 80);
    }

    private static MO626_Item Item(Node stage, int number, Vector2 at)
    {
        var card = Things.Card($"{number}", Colors.Orange, s_card.X, s_card.Y);
        var node = stage.Picture(card, at, order: 40).Node;
        node.Area(new(180, 200));
        return node.Add<MO626_Item>(item => item.number = number);
    }

    private static Picture Box(Color color) => Picture.Draw($"box of a sum {color}", 960, BoxHeight, p =>
    {
        p.Solid(Craft.Box(0, 0, 950, BoxHeight - 4, 28), color, 14);
        p.Fill(Craft.Box(0, 4, 910, BoxHeight - 44, 18), Color.Lerp(color, Color.White, 0.82f));
    });

    private static Picture Lid(Color color) => Picture.Draw($"lid of a sum {color}", 960, BoxHeight, p =>
    {
        p.Solid(Craft.Box(0, 0, 950, BoxHeight - 4, 28), color.Lighter(0.15f), 14);
        for (var y = -80; y <= 80; y += 40)
            p.Fill(Craft.Box(0, y, 900, 8, 4), color.Darker(0.12f));
        p.Draw(Pictures.Get("star"), Rect.Around(default, new(150)));
    });

    private static Picture Tray(int cards) => Picture.Draw($"tray of lost numbers {cards}", (cards * 215) + 60, 236, p =>
    {
        p.Solid(Craft.Box(0, 0, (cards * 215) + 50, 226, 40), Colors.Steel, 12);
        p.Fill(Craft.Box(0, 4, (cards * 215) + 20, 186, 28), Colors.Steel.Lighter(0.5f));
    });

    private static readonly Picture s_posts = Picture.Draw("posts of a belt", Backdrop.Width, 190, static p =>
    {
        foreach (var x in new[] { -1050, -630, 630, 1050 })
        {
            p.Solid(Craft.Box(x, 6, 40, 170, 8), Colors.Steel.Darker(0.2f), 8);
            p.Solid(Craft.Box(x, -82, 110, 22, 9), Colors.Steel.Darker(0.3f), 7);
        }
    });

    private static readonly Picture s_blank = Picture.Draw("blank in a sum", s_card.X + 10, s_card.Y + 10, static p =>
    {
        p.Fill(Craft.Box(0, 0, s_card.X, s_card.Y, 24), Color.Rgb(0x8B93AC));
        p.Fill(Craft.Box(0, -5, s_card.X - 12, s_card.Y - 18, 20), Color.Rgb(0xB9C0D2));
        p.Text("?", Rect.Around(default, s_card), new TextStyle { Size = 110, Color = Color.White, Align = new(0.5f) });
    });
}
