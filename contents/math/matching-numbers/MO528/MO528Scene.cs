using Tovana.Contents.Math.MO528.Scripts;

namespace Tovana.Contents.Math.MO528;

/// <summary>Seven ways with dots on them; two of the dots make the number at the end. The first way is only shown.</summary>
public sealed class MO528Scene : Lecture
{
    private const float DotSize = 160, TravellerSize = 195;

    private static readonly Vector2 s_start = new(-585, -60), s_end = new(560, -10);

    private static readonly Vector2[] s_places = [new(-290, 210), new(-190, -260), new(40, 20), new(270, 240), new(280, -300)];

    /// <summary>Instead of each place the one that lies over against it: in every other play the way goes below where it went above.</summary>
    private static readonly int[] s_opposite = [1, 0, 2, 4, 3];

    /// <summary>The first two dots make the number, no others do; on the straight way to one of these lies no wrong one. Each stands on the place that is named beside it, or on its opposite.</summary>
    private static readonly (Backdrop Place, SkeletonData Traveller, string Loop, string Goal, uint Line, (int Number, int Place)[] Dots)[] s_ways =
    [
        (Backdrops.Meadow.In(Season.Spring), Animals.Get("bee"), MO528_SoundKey.bee, "sunflower", 0xF0503A, [(1, 0), (4, 2), (2, 4)]),
        (Backdrops.OpenSpace, Vehicles.Get("rocket"), MO528_SoundKey.spaceship, "full moon", 0xFFD54A, [(1, 1), (5, 2), (2, 0), (3, 4)]),
        (Backdrops.FarmYard, CarFromAbove(Colors.Red), MO528_SoundKey.drive, "house with garden", 0xFFFFFF, [(3, 0), (4, 2), (1, 1), (5, 3)]),
        (Backdrops.FairyLand, Guests.Get("fairy"), MO528_SoundKey.fairy, "mushroom", 0xFFFFFF, [(3, 1), (5, 2), (4, 0), (1, 3)]),
        (Backdrops.HillTop.In(Season.Summer), Animals.Get("bumblebee"), MO528_SoundKey.bee, "rose", 0xF0503A, [(2, 0), (7, 3), (3, 1), (4, 4)]),
        (Backdrops.NightSky, Vehicles.Get("rocket"), MO528_SoundKey.spaceship, "ringed planet", 0xFFD54A, [(4, 1), (6, 4), (5, 0), (3, 3)]),
        (Backdrops.SnowField, CarFromAbove(Colors.Yellow), MO528_SoundKey.drive, "house", 0xFFFFFF, [(2, 1), (8, 2), (4, 0), (3, 3), (5, 4)]),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 8);

    public override IEnumerable<string> Sums => s_ways.SelectMany(static way =>
    {
        int[] dots = [.. way.Dots.Select(static dot => dot.Number)];
        return from second in Enumerable.Range(0, dots.Length) from first in Enumerable.Range(0, second) where second == 1 || first > 1 select Sum(dots, first, second);
    }).Distinct();

    /// <summary>
    /// The key of what any two dots of a way make together, and whether that is the number at its end. A right dot is named first: whoever errs again is told to begin with
    /// it. From a wrong one that leads to a dot that isn't there.
    /// </summary>
    internal static string Sum(int[] dots, int one, int other)
    {
        var (first, second, whole) = (int.Min(one, other), int.Max(one, other), dots[0] + dots[1]);
        return second == 1 ? Formula.Sum(dots[0], dots[1]) : first < 2 ? WrongPair.Tell(dots[first], dots[second], whole) : $"{dots[first]} + {dots[second]} ≠ {whole}";
    }

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCFC3F0));
        foreach (var (way, i) in s_ways.Select(static (way, i) => (way, i)))
            scene.Stage<MO528_Stage>(stage =>
            {
                way.Place.AddTo(stage.Node);
                var isOpposite = Game.Current.Random.Chance(0.5f);
                var places = way.Dots.Select(dot => s_places[isOpposite ? s_opposite[dot.Place] : dot.Place]).ToArray();
                if (way.Loop == MO528_SoundKey.drive)
                    stage.Node.Picture(Roads(way.Place == Backdrops.SnowField, places), default, 1080, order: 1);
                stage.isDemonstration = i == 0;
                stage.hidesNumber = way.Loop == MO528_SoundKey.fairy;
                (stage.number, stage.loop, stage.turns) = (way.Dots[0].Number + way.Dots[1].Number, way.Loop, way.Loop == MO528_SoundKey.spaceship || way.Loop == MO528_SoundKey.drive);
                stage.Node.Picture(Pictures.Get(way.Goal), s_end, 250, order: 10);
                stage.resultObj = new Node("goal", stage.Node) { LocalPosition = new(s_end + new Vector2(-60, -70), 0) };
                stage.resultNumObj = stage.Node.Picture(s_sign, s_end + new Vector2(0, 215), order: 40).Node;
                stage.resultNumObj.Words($"{stage.number}", new(0, 2), 110, Colors.Ink, order: 41);
                stage.quizItemObjList = [.. way.Dots.Zip(places, (dot, at) => Dot(stage.Node, dot.Number, at))];
                stage.dragItem = new Node("traveller", stage.Node) { LocalPosition = new(s_start, 0) }.Add<MO528_DragItem>(item => item.dots = stage.quizItemObjList);
                stage.dragItem.Node.Area(new(190, 190));
                var size = TravellerSize / MathF.Max(way.Traveller.Bounds.Width, way.Traveller.Bounds.Height);
                stage.traveller = new Node("nose", stage.dragItem.Node).Figure(way.Traveller, -way.Traveller.Bounds.Center * size, size, order: 50);
                // A rocket stands upright before it starts, and a car on its road.
                stage.firstTurn = way.Loop == MO528_SoundKey.drive ? -90 : 0;
                stage.traveller.Node.Parent!.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, stage.firstTurn * MathF.PI / 180);
                stage.lineCreater = stage.Node.Add<MO528_LineCreater>(line =>
                {
                    line.traveller = stage.dragItem.Node;
                    line.line = new Node("way", stage.Node).Add<LineRenderer>(own => (own.StartWidth, own.EndWidth, own.Color, own.SortingLayer, own.SortingOrder) = (18, 18, Color.Rgb(way.Line), SortingLayers.Object, 15));
                });
                stage.successParticle = stage.Node.Effect(Particles.Stars, order: 60);
            });
        scene.CountsOpening();
    }

    /// <summary>Its nose is at the top, as a rocket's is.</summary>
    private static SkeletonData CarFromAbove(Color paint) => Rigs.Prop(Picture.Draw($"upright car {paint}", 150, 250, p => p.At(Craft.Turned(0, 0, 90), VehiclesFromAbove.Car(paint).Draw)));

    /// <summary>For a car, the land is seen from above, with a road to and from each dot.</summary>
    private static Picture Roads(bool isWhite, Vector2[] dots) => Picture.Draw($"roads over {dots.Length} dots", 2400, 1080, p =>
    {
        const float Nearest = 150, Farthest = 630;
        var land = Color.Rgb(isWhite ? 0xCFE2F2u : 0x9AD46Fu);
        p.Fill(Shape.Box(new(-1200, -540, 2400, 1080)), land);
        for (var i = 0; i < 40; i++)
            p.Fill(Shape.Circle(new(-1160 + (i * 59), -490 + (i * 337 % 980)), 26 + (i % 3 * 9)), isWhite ? Color.Rgb(0xEDF5FC) : Color.Rgb(0x6DB84E));
        Vector2[] places = [s_start, .. dots, s_end];
        var ways = (from a in places from b in places where b.X - a.X is > Nearest and < Farthest select Shape.Polygon(a, b)).ToArray();
        foreach (var (color, width) in new[] { (Color.Rgb(0x6F7686), 116f), (Color.Rgb(0x8B92A3), 100) })
            foreach (var way in ways)
                p.Stroke(way, color, width);
    });

    private static MO528_ClickItem Dot(Node stage, int number, Vector2 at)
    {
        var node = new Node($"dot {number}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(DotSize, DotSize));
        var glow = node.Picture(s_glow, default, order: 19).Node;
        node.Picture(s_dot, default, DotSize, order: 20);
        node.Words($"{number}", new(0, 2), 110, Colors.Ink, order: 21);
        return node.Add<MO528_ClickItem>(dot => (dot.number, dot.selectPanel) = (number, glow));
    }

    private static readonly Picture s_dot = Picture.Draw("dot of a way", 160, 160, static p =>
    {
        p.Fill(Shape.Circle(new(0, -4), 75), Color.Rgb(0x5A78C8));
        p.Fill(Shape.Circle(new(0, 2), 75), Color.Rgb(0x7FA0F0));
        p.Fill(Shape.Circle(new(0, 2), 60), Color.Rgb(0xFFFDF6));
    });

    private static readonly Picture s_glow = Picture.Draw("glow of a dot", 220, 220, static p => p.Fill(Shape.Circle(100), Color.Rgb(0xFFC72E)));

    private static readonly Picture s_sign = Picture.Draw("number of a way", 170, 150, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -3), new(164, 140)), 40), Color.Rgb(0xD97A2B));
        p.Fill(Shape.Box(Rect.Around(new(0, 3), new(164, 138)), 40), Color.Rgb(0xFFC46B));
    });
}
