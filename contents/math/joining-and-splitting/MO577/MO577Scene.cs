using Tovana.Contents.Math.MO577.Scripts;
using static Tovana.Contents.Math.MO577.Scripts.MO577_SoundKey;

namespace Tovana.Contents.Math.MO577;

/// <summary>Three groups make a whole: on a sleigh, on a goods train, and in a forest through which trains find their way.</summary>
public sealed class MO577Scene : RoutesScene
{
    private const float SleighY = -190, LoadsY = -400, ItemSize = 84, Rails = -226, GoodsSize = 62;
    private const int LoadOrder = 45;

    private static readonly float[] s_parts = [-255, -65, 125];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    public override IEnumerable<string> Sums =>
    [
        "6 + 4 + 2 = 12", "4 + 6 + 3 = 13", .. ThreeParts(14), .. Enumerable.Range(3, 5).Select(static left => $"15 = {left} + {10 - left} + 5"),
        "4 + 3 + 5 = 12", "4 + 5 + 3 = 12", "4 + 5 + 7 = 16", "4 + 7 + 5 = 16", "6 + 4 + 5 = 15",
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFD9F2));
        scene.DragsFrom(30);
        scene.Stage<MO577_Stage>(static stage =>
        {
            Sleigh(stage, Backdrops.SnowField.At(Daytime.Evening), Guests.Get("snowman"), 12, kr_mo577_na7_01, kr_mo577_na7_02);
            Load(stage, "wrapped-gift", [6, 4, 2], isByNumber: false);
        });
        scene.Stage<MO577_Stage>(static stage =>
        {
            Sleigh(stage, Backdrops.Mountainside.In(Season.Winter), Cast.Vezez, 13, kr_mo577_na7_04, kr_mo577_na7_05);
            Load(stage, "teddy-bear", [4, 6, 3], isByNumber: true);
        });
        scene.Stage<MO577_TrainStage>(static stage =>
        {
            (stage.story, stage.task, stage.whole, stage.givesFirst) = (kr_mo577_na7_07, kr_mo577_na7_08, 14, true);
            Train(stage.Node, Backdrops.RailwayStation.In(Season.Autumn), Cast.Dozo, out stage.train);
            stage.total = CountTag.Add(stage.Node, null, new(0, 345), TrayOrder);
            stage.room = [12, 12, 12];
            var apple = Pictures.Get("red-apple");
            stage.tags = [.. GoodsTrain.Floors.Select(floor => Tag(stage.train.Node, apple, floor + new Vector2(0, 265)))];
            stage.things = [.. GoodsTrain.Floors.Select(floor => Goods(stage.train.Node, apple, 12, floor))];
            stage.buttons = [.. GoodsTrain.Floors.Select((floor, i) => AddButton(stage.Node, apple, PartColors[i], new(floor.X, -405)))];
        });
        scene.Stage<RouteStage>(static stage =>
        {
            (stage.story, stage.cut, stage.task) = (kr_mo577_na7_10, kr_mo577_na7_12, kr_mo577_na7_13);
            var tree = Pictures.Get("deciduous-tree");
            Route(stage, 3, Color.Rgb(0xB9C96A), tree, [tree.Tint(Colors.Yellow), tree.Tint(Colors.Orange), tree.Tint(Colors.Purple)], (3, 2), TrainFromAbove.Draw, mm501_trainwhistle_2, "house", "hut", "house-with-garden");
            stage.crossings.goesOnce = true;
        });
        scene.Stage<MO577_TotalStage>(static stage =>
        {
            Sleigh(stage, Backdrops.Street.In(Season.Winter).At(Daytime.Night), Cast.Vovev, 14, kr_mo577_na7_14, kr_mo577_na7_15);
            LoadTwo(stage);
        });
        scene.Stage<BondStage>(static stage =>
        {
            (stage.story, stage.question, stage.result) = (kr_mo577_na7_18, kr_mo577_na7_20, "6 + 4 + 5 = 15");
            (stage.numbers, stage.asked, stage.wrong, stage.endsQuietly) = ([6, 4, 5, 15], 1, [3, 6], true);
            Train(stage.Node, Backdrops.RailwayStation.In(Season.Spring), Cast.Rudov, out var train);
            stage.friend = train.Driver;
            var orange = Pictures.Get("tangerine");
            foreach (var (floor, count) in GoodsTrain.Floors.Zip(stage.numbers))
                Goods(train.Node, orange, count, floor);
            stage.cover = train.Node.Picture(s_cover, GoodsTrain.Floors[stage.asked] + new Vector2(0, 92), order: LoadOrder + 20).Node;
            stage.tags = [.. GoodsTrain.Floors.Select(floor => Tag(train.Node, orange, floor + new Vector2(0, 265))), CountTag.Add(stage.Node, null, new(0, 345), TrayOrder)];
            stage.tray = NumberTray.Add(stage.Node, stage.wrong.Length + 1);
        });
    }

    private static void Sleigh(MO577_Stage stage, Backdrop where, SkeletonData driver, int whole, string story, string task)
    {
        (stage.whole, stage.story, stage.task, stage.isNew) = (whole, story, task, true);
        where.AddTo(stage.Node);
        stage.total = CountTag.Add(stage.Node, null, new(0, 345), TrayOrder);
        stage.sleigh = stage.Node.Sleigh(driver, new(-160, SleighY), seats: 6, PartOrder);
        stage.tags = [.. s_parts.Select(x => Tag(stage.sleigh.Node, null, new(x, 78)))];
    }

    /// <summary>Groups lie in the snow, elsewhere in every play, and each has its part of the sleigh.</summary>
    /// <param name="counts">How many belong in each part.</param>
    /// <param name="isByNumber">Whether the parts show their numbers, so that each group has to be brought to its own.</param>
    private static void Load(MO577_Stage stage, string thing, int[] counts, bool isByNumber)
    {
        (stage.numbers, stage.showsNumbers) = (counts, isByNumber);
        stage.loads = Loads(stage.Node, thing, counts);
        foreach (var (part, x) in s_parts.Index())
        {
            var node = new Node($"part {part + 1}", stage.sleigh.Node) { LocalPosition = new(x, Lying, 0) };
            node.Area(isByNumber ? new(188, 330) : new(900, 400), isByNumber ? default : new(-x, 0));
            var own = stage.loads[part];
            node.Add<DropPlace>(place => place.Takes = piece => piece == own);
        }
    }

    /// <summary>Four balls are in the sleigh, and two more groups fit in.</summary>
    private static void LoadTwo(MO577_TotalStage stage)
    {
        const string Ball = "basketball";
        (stage.numbers, stage.showsNumbers, stage.again) = ([4], true, kr_mo577_na7_16);
        stage.sleigh.Take(Group(stage.sleigh.Node, Ball, 4, new(s_parts[0], Lying)).Node);
        // The hand shows the first one that fits, so the one too many is the last.
        stage.loads = Loads(stage.Node, Ball, [3, 7, 5]);
        var node = new Node("room for two", stage.sleigh.Node) { LocalPosition = new(0, Lying, 0) };
        node.Area(new(900, 400));
        stage.place = node.Add<DropPlace>(static place => (place.Room, place.Spot) = (2, static i => new(s_parts[i + 1], 0)));
        stage.place.BelongsTo(stage.sleigh.Node);
    }

    /// <summary>The height of the middle of what lies in the sleigh.</summary>
    private static float Lying => ReindeerSleigh.Edge + 62;

    private static Bundle Group(Node parent, string thing, int count, Vector2 at) => parent.Bundle(Pictures.Get(thing), count, at, ItemSize, Colors.Blue, LoadOrder);

    private static LoosePiece[] Loads(Node stage, string thing, int[] counts) =>
        [.. counts.Zip(Arrange.Row(counts.Length, 400).ExShuffle(), (count, at) => Loose(stage, thing, count, at + new Vector2(0, LoadsY)))];

    private static LoosePiece Loose(Node parent, string thing, int count, Vector2 at)
    {
        var group = Group(parent, thing, count, at);
        group.Node.Area(Vector2.Max(group.Size, new(130)));
        return group.Node.Add<LoosePiece>();
    }

    private static CountTag Tag(Node parent, Picture? kind, Vector2 at)
    {
        var tag = CountTag.Add(parent, kind, at, TrayOrder);
        tag.Node.LocalScale = new(kind is null ? 0.66f : 0.85f);
        return tag;
    }

    private static void Train(Node stage, Backdrop where, SkeletonData driver, out GoodsTrain train)
    {
        where.AddTo(stage);
        train = GoodsTrain.Add(stage, PartColors, driver, Rails, PartOrder);
    }

    /// <summary>Things on a wagon, from its floor up.</summary>
    private static Node[] Goods(Node train, Picture thing, int count, Vector2 floor) =>
        [.. Enumerable.Range(0, count).Select(i => train.Picture(thing, floor + (new Vector2((i % 4) - 1.5f, (i / 4) + 0.5f) * GoodsSize), GoodsSize, LoadOrder).Node)];

    private static readonly Picture s_cover = Picture.Draw("cover of a wagon", 290, 200, static p =>
    {
        var cloth = Shape.Draw(static o => o.Move(-136, -92).Curve(-132, 60, -80, 88).Curve(0, 104, 80, 88).Curve(132, 60, 136, -92).Close());
        p.Solid(cloth, Colors.Green.Darker(0.12f), 10);
        foreach (var x in new[] { -62, 0, 62 })
            p.Stroke(Shape.Draw(o => o.Move(x * 0.8f, 78).Line(x * 1.3f, -76)), Colors.Green.Darker(0.28f), 6);
    });
}
