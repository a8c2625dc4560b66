namespace Tovana.Contents.Logic.LS401;

/// <summary>A fruit bar, and five fruits with a line across each.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class LS401Scene : Lecture
{
    private const float Start = -430, TableTop = -250, Board = -262, TableHeight = 330, KnifeSize = 142, Shadow = 6;

    private static readonly (Fruit Fruit, float StartY, Vector2[] Line, bool IsSoft, string Name, string Task, string Praise)[] s_rounds =
    [
        (Fruit.Orange, 0, [new(430, 0)], false, LS401_SoundKey.ls401_orange, LS401_SoundKey.ls401_kr_l_2na_03_01, LS401_SoundKey.kr_com_bi_01_01),
        (Fruit.Kiwi, -70, [new(0, 110), new(430, -70)], true, LS401_SoundKey.ls401_kiwi, LS401_SoundKey.ls401_kr_l_na_36, LS401_SoundKey.kr_com_bi_02_01),
        (Fruit.Melon, 0, [new(-215, 130), new(0, 0), new(215, -130), new(430, 0)], true, LS401_SoundKey.ls401_melon, LS401_SoundKey.ls401_waves, LS401_SoundKey.ls401_kr_red),
        (Fruit.DragonFruit, -90, [new(-215, 100), new(0, -90), new(215, 100), new(430, -90)], false, LS401_SoundKey.ls401_dragonfruit, LS401_SoundKey.ls401_zigzag, LS401_SoundKey.ls401_kr_dots),
        (Fruit.Apple, -110, [new(-215, 120), new(0, -110), new(215, 120), new(430, -110)], true, LS401_SoundKey.ls401_apple, LS401_SoundKey.ls401_hills, LS401_SoundKey.kr_com_bi_06_01),
    ];

    private static Picture Knife { get; } = Picture.Draw("knife to slide", KnifeSize, KnifeSize, static p =>
    {
        p.Fill(Shape.Circle(new(0, -Shadow), (KnifeSize / 2) - Shadow), Colors.Ink.WithAlpha(0.3f));
        p.Fill(Shape.Circle(new(0, Shadow), (KnifeSize / 2) - Shadow), Colors.Purple);
        p.Fill(Shape.Circle(new(0, Shadow), (KnifeSize / 2) - Shadow - 9), Color.White);
        p.Draw(Pictures.Get("kitchen knife"), Rect.Around(new(0, Shadow), new(80)));
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, FruitBar, StageBase>(Code);
        AddBar(scene.Share);
        scene.Stage<UlviLS401Intro>(static _ => { });
        foreach (var round in s_rounds)
            scene.Stage<UlviLS401Stage>(stage =>
            {
                (stage.fruitKey, stage.taskKey, stage.praiseKey, stage.playOnDrag) = (round.Name, round.Task, round.Praise, LS401_SoundKey.slideups);
                var middle = new Vector3(0, Board - round.Fruit.Foot, 0);
                Vector3[] corners = [.. round.Line.Select(static corner => new Vector3(corner, 0))];
                stage.traceInput = stage.Node.Trace(new(Start, round.StartY), round.IsSoft ? Route.Smooth(corners) : Route.Straight(corners), round.Fruit.Juice, handle: Knife);
                stage.traceInput.Node.LocalPosition = middle;
                // Nobody cuts waves and corners with a straight line.
                stage.traceInput.reach = 110;
                var way = stage.traceInput.GeometryContainer.Strokes[0];
                stage.traceCanvas = AddFruit(new Node("fruit", stage.Node) { LocalPosition = middle }, round.Fruit, way.Between(0, way.Length));
            });
    }

    private static void AddBar(FruitBar bar)
    {
        bar.place = new Node("bar", bar.Node);
        Backdrops.Orchard.AddTo(bar.place);
        bar.cook = bar.place.Figure(Guests.Get("shopkeeper"), new(-490, -410), 0.95f, order: 1);
        bar.place.Picture(FruitTable.Picture, new(0, ToBar(TableTop) - (TableHeight / 2)), TableHeight, order: 10);
        bar.bowl = new Node("bowl", bar.place) { LocalPosition = new(525, ToBar(TableTop) + 62, 0) };
        bar.bowl.Picture(Things.Bowl(Colors.Blue, Depth.Back), Vector2.Zero, 190, order: 30);
        bar.bowl.Picture(Things.Bowl(Colors.Blue, Depth.Front), Vector2.Zero, 190, order: 38);
    }

    /// <summary>How high something lies in the bar that the child sees there when it stands at the table.</summary>
    private static float ToBar(float y) => ((y + 100) / FruitBar.Zoom) - 100;

    private static UlviLS401Canvas AddFruit(Node node, Fruit fruit, IReadOnlyList<Vector3> line) => node.Add<UlviLS401Canvas>(canvas =>
    {
        canvas.fruit = fruit;
        canvas.whole = node.Picture(fruit.Outside, Vector2.Zero, Fruit.Height, order: 20).Node;
        canvas.upper = node.Picture(fruit.Half(line, isUpper: true), Vector2.Zero, Fruit.Height, order: 21).Node;
        canvas.lower = node.Picture(fruit.Half(line, isUpper: false), Vector2.Zero, Fruit.Height, order: 20).Node;
        canvas.juice = new Node("juice", node).Add<ParticleSystem>(particles =>
            (particles.Settings, particles.PlaysAtOnce, particles.SortingLayer, particles.SortingOrder) =
                (Particles.Splash with { Colors = [fruit.Juice, fruit.Juice.Lighter(0.4f)], Area = new(500, 0), Also = [] }, false, SortingLayers.Object, 45));
    });
}
