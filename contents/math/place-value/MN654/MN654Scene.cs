using static Tovana.Contents.Math.MN654.Scripts.MN654_SoundKey;

namespace Tovana.Contents.Math.MN654;

/// <summary>Six rows that travel: numbers of three digits, which differ in their hundreds first, then in their tens, then in their ones.</summary>
public sealed class MN654Scene : Lecture
{
    /// <summary>What everybody does on the way, each in its own manner.</summary>
    internal const string Going = "move";

    private const int Runners = 5;
    private const float Apart = 262, Width = 245, Height = 210;

    private static readonly (Backdrop Land, string[] Runners, float Y, float OutY, int Apart, Func<int[]> Numbers, string Story, string Task, string Start, string End)[] s_rounds =
    [
        (Backdrops.Park, ["dog", "cat", "pig", "rabbit", "sheep"], -240, -490, 1, static () => InHundreds(100), narr_0, narr_1, dogRun, bowwow),
        (Backdrops.Sky, ["airplane", "helicopter", "small-airplane", "airplane", "helicopter"], 60, -250, 1, static () => InHundreds(300), narr_4, narr_1, aircraftloop, aircraft),
        (Backdrops.Road.In(Season.Autumn), ["car", "bus", "taxi", "truck", "police car"], -330, -505, 2, static () => Growing(500, step: 10, most: 3), narr_6, narr_2, drive, carpass),
        (Backdrops.Space, ["flying saucer", "flying saucer", "flying saucer", "flying saucer", "flying saucer"], 60, -270, 2, static () => Growing(600, step: 10, most: 3), narr_7, narr_2, spaceship, takeOff),
        (Backdrops.Meadow.At(Daytime.Evening), ["horse", "zebra", "lion", "reindeer", "tiger"], -240, -490, 3, static () => Growing(720, step: 1, most: 6), narr_8, narr_2, gallop, neigh),
        (Backdrops.UnderWater, ["fish", "whale", "turtle", "shark", "squid"], 60, -270, 3, static () => Growing(970, step: 1, most: 6), narr_11, narr_2, bubbles, whale),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xA9D8C8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MN654_Stage>(stage =>
            {
                // The first one also tells what it is all about.
                stage.records = i == 0 ? 2 : 1;
                stage.land = round.Land.AddTo(stage.Node);
                (stage.draw, stage.apart, stage.outY) = (round.Numbers, round.Apart, round.OutY);
                (stage.story, stage.task, stage.start, stage.end, stage.farewell) = (round.Story, round.Task, round.Start, round.End, i % 2 == 0 ? narr_9 : narr_10);
                Vector2[] row = [.. Arrange.Row(Runners, Apart).Select((at, place) => at + new Vector2(0, round.Y + (place % 2 * 70)))];
                stage.runners = [.. round.Runners.Zip(row, (name, at) => Runner(stage.Node, name, at))];
                stage.places = [.. row.Select(at => Place(stage.Node, at))];
            });
    }

    /// <summary>One in each hundred.</summary>
    private static int[] InHundreds(int first) => [.. Enumerable.Range(0, Runners).Select(i => first + (i * 100) + Game.Current.Random.Range(0, 100))];

    /// <summary>From each to the next it is one step, or a few more.</summary>
    private static int[] Growing(int number, int step, int most) => [.. Enumerable.Range(0, Runners).Select(_ => number += step * Game.Current.Random.Range(1, most + 1))];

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
            BrightEdge.Add(runner.figure, node);
            runner.plate = node.Picture(s_plate, number, order: 30).Node;
            runner.text = runner.plate.Words("", new(0, 3), 62, Colors.Ink, order: 31);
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
