using static Tovana.Contents.Math.MN654.Scripts.MN654_SoundKey;

namespace Tovana.Contents.Math.MN654;

/// <summary>Six rows that travel: numbers of three digits, which differ in their hundreds first, then in their tens, then in their ones.</summary>
public sealed class MN654Scene : Lecture
{
    /// <summary>What everybody does on the way, each in its own manner.</summary>
    internal const string Going = "move";

    private const float Apart = 262, Width = 245, Height = 210;

    private static readonly (Backdrop Land, string[] Runners, float Y, float OutY, int Apart, int[][] Numbers, string[] Tasks, string Start, string End)[] s_rounds =
    [
        (Backdrops.Park, ["dog", "cat", "pig", "rabbit", "sheep"], -240, -490, 1, [[137, 248, 305, 462, 591], [184, 226, 390, 413, 575]], [narr_0, narr_1], dogRun, bowwow),
        (Backdrops.Sky, ["airplane", "helicopter", "small-airplane", "airplane", "helicopter"], 60, -250, 1, [[318, 457, 504, 689, 732], [361, 420, 593, 645, 778]], [narr_4], aircraft, aircraft),
        (Backdrops.Road.In(Season.Autumn), ["car", "bus", "taxi", "truck", "police car"], -330, -505, 2, [[520, 550, 580, 610, 650], [510, 540, 590, 630, 670]], [narr_6], carpass, carpass),
        (Backdrops.Space, ["flying saucer", "flying saucer", "flying saucer", "flying saucer", "flying saucer"], 60, -270, 2, [[620, 650, 690, 720, 760], [610, 640, 680, 730, 770]], [narr_7], spaceship, spaceship),
        (Backdrops.Meadow.At(Daytime.Evening), ["horse", "zebra", "lion", "reindeer", "tiger"], -240, -490, 3, [[722, 727, 731, 738, 744], [724, 729, 733, 736, 745]], [narr_8], gallop, gallop),
        (Backdrops.UnderWater, ["fish", "whale", "turtle", "shark", "squid"], 60, -270, 3, [[973, 979, 984, 990, 997], [975, 981, 988, 993, 1000]], [narr_11], bubbles, bubbles),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => round.Numbers.SelectMany(static row => row));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9D8C8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MN654_Stage>(stage =>
            {
                stage.land = round.Land.AddTo(stage.Node);
                (stage.numbers, stage.apart, stage.outY) = (round.Numbers, round.Apart, round.OutY);
                (stage.tasks, stage.start, stage.end, stage.farewell) = (round.Tasks, round.Start, round.End, i % 2 == 0 ? narr_9 : narr_10);
                Vector2[] row = [.. Arrange.Row(round.Runners.Length, Apart).Select((at, place) => at + new Vector2(0, round.Y + (place % 2 * 70)))];
                stage.runners = [.. round.Runners.Zip(row, (name, at) => Runner(stage.Node, name, at))];
                stage.places = [.. row.Select(at => Place(stage.Node, at))];
            });
    }

    private static MN654_Runner Runner(Node stage, string name, Vector2 at)
    {
        var data = Vehicles.Names.Contains(name) ? Vehicles.Get(name) : Animals.Names.Contains(name) ? Animals.Get(name) : Rigs.Vehicle(Pictures.Get(name));
        var node = new Node(name, stage) { LocalPosition = new(at, 0) };
        node.Area(new(Width, Height + 60), new(0, Height / 2));
        return node.Add<MN654_Runner>(runner =>
        {
            var size = MathF.Min(Width / data.Bounds.Width, Height / data.Bounds.Height);
            var number = new Vector2(0, (data.Bounds.Height * size) + 34);
            runner.figure = node.Figure(data, default, size, order: 20);
            runner.figure.State.Set(0, Going, loop: true);
            node.Picture(s_plate, number, order: 30);
            runner.text = node.Words("", number + new Vector2(0, 3), 62, Colors.Ink, order: 31);
        });
    }

    private static DropPlace Place(Node stage, Vector2 at)
    {
        var node = new Node("place", stage) { LocalPosition = new(at, 0) };
        node.Area(new(Width, Height + 60), new(0, Height / 2));
        var card = Things.Card("?", Colors.Purple, 150, 170);
        node.Picture(card, new(0, 80), order: 10);
        return node.Add<DropPlace>();
    }

    private static readonly Picture s_plate = Picture.Draw("number of a traveller", 168, 84, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(160, 70)), 20), Color.Rgb(0xD79A2B));
        p.Fill(Shape.Box(Rect.Around(new(0, 3), new(160, 70)), 20), Color.Rgb(0xFFF3C4));
    });
}
