namespace Tovana.Contents.Math.MS415;

/// <summary>Jewels before a mirror, a flower between two mirrors, and a kaleidoscope to turn.</summary>
public sealed class MS415Scene : Lecture
{
    private const int MostFlowers = 6;
    private const float JewelsY = -440, JewelsApart = 200, FlowerDistance = 228, WheelRadius = 400;

    /// <summary>So far below the corner of the mirrors one may touch what is seen in them, and not yet the real flower.</summary>
    private const float BelowCorner = 110;

    /// <summary>What is only seen in a mirror is a little bluer.</summary>
    private static readonly Color s_glass = Color.Rgb(0xDCF0FC);

    private static readonly Vector2 s_middle = new(0, 20), s_wheel = new(0, -40);

    public override IEnumerable<int> Numbers => Enumerable.Range(1, MostFlowers);

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x6A4FA3));
        scene.Stage<MS415_JewelStage>(AddJewels);
        scene.Stage<MS415_AngleStage>(AddMirrors);
        scene.Stage<MS415_KaleidoscopeStage>(stage =>
        {
            AddTube(stage);
            AddKaleidoscope(stage);
        });
    }

    private static void AddJewels(MS415_JewelStage stage)
    {
        Backdrops.Cave.AddTo(stage.Node);
        stage.fairy = stage.Node.Figure(Guests.Get("fairy"), new(600, -190), 1.15f, order: 5);
        stage.dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(-600, -190), 1.1f, order: 5);
        stage.stand = new Node("mirror stand", stage.Node) { LocalPosition = new(0, Tabletop.Edge, 0) };
        var middle = new Vector2(0, MirrorTable.Glass.Y / 2);
        stage.stand.Picture(MirrorTable.Pane, middle, MirrorTable.Glass.Y, order: 6);
        stage.mirrors = AddMirror(stage.stand, default, order: 7, static mirrors =>
        {
            mirrors.Real = new(-MirrorTable.Cloth.X / 2, -MirrorTable.Cloth.Y, MirrorTable.Cloth.X, MirrorTable.Cloth.Y);
            mirrors.Glass = Shape.Box(new(-MirrorTable.Glass.X / 2, 0, MirrorTable.Glass.X, MirrorTable.Glass.Y), 60);
        });
        stage.stand.Picture(MirrorTable.Shine, middle, MirrorTable.Glass.Y, order: 8);
        stage.stand.Picture(MirrorTable.Frame, middle + new Vector2(0, 20), order: 9);
        stage.Node.AddTabletop(Colors.Wood, order: 10);
        var cloth = stage.Node.Picture(MirrorTable.Velvet, new(0, Tabletop.Edge - (MirrorTable.Cloth.Y / 2)), MirrorTable.Cloth.Y, order: 12).Node;
        Mirrors.Face(cloth);
        cloth.Area(MirrorTable.Cloth);
        stage.cloth = cloth.Add<DropPlace>(static cloth => (cloth.Room, cloth.Spot) = (Jewels.All.Count, null));
        stage.jewels = [.. Jewels.All.Zip(Arrange.Row(Jewels.All.Count, JewelsApart), (look, at) =>
        {
            var jewel = stage.Node.Picture(look, at + new Vector2(0, JewelsY), Jewels.Size, order: 40).Node;
            jewel.Area(new(Jewels.Size));
            Mirrors.Face(jewel);
            return jewel.Add<LoosePiece>();
        })];
        stage.twinkle = stage.Node.Effect(Particles.Stars);
    }

    private static void AddMirrors(MS415_AngleStage stage)
    {
        Backdrops.Table.AddTo(stage.Node);
        stage.fairy = stage.Node.Figure(Guests.Get("fairy"), new(-590, -120), 1.15f, order: 5);
        stage.Node.Picture(Pictures.Get("bouquet"), new(600, -120), 260, order: 5).Node.LocalAngles = new(0, 0, -30);
        Mirrors.Face(stage.Node.Picture(MirrorTable.RoundCloth, s_middle, 2 * MirrorTable.Round, order: 10).Node);
        Mirrors.Face(stage.Node.Picture(MirrorTable.Flower, s_middle - new Vector2(0, FlowerDistance), order: 12).Node);
        stage.mirrors = AddMirror(stage.Node, s_middle, order: 20, static mirrors =>
        {
            mirrors.Real = new(-MirrorTable.Round, -MirrorTable.Round, 2 * MirrorTable.Round, MirrorTable.Round);
            (mirrors.Glass, mirrors.Color) = (Shape.Circle(MirrorTable.Round), s_glass);
        });
        stage.leaves = [.. Enumerable.Range(0, 2).Select(_ =>
        {
            var leaf = new Node("leaf", stage.Node) { LocalPosition = new(s_middle, 0) };
            leaf.Picture(MirrorTable.Leaf, new(MirrorTable.Leaf.Size.X / 2, 0), order: 24);
            leaf.Area(MirrorTable.Leaf.Size, new(MirrorTable.Leaf.Size.X / 2, 0));
            return leaf;
        })];
        stage.glass = new Node("glass", stage.Node) { LocalPosition = new(s_middle, 0) };
        stage.glass.Area(new(2 * MirrorTable.Round, MirrorTable.Round + BelowCorner), new(0, (MirrorTable.Round - BelowCorner) / 2));
        stage.numbers = [.. Enumerable.Range(1, MostFlowers).Select(i => stage.Node.Words($"{i}", s_middle, 66, Colors.Ink, order: 30).Node)];
        stage.distance = FlowerDistance;
        stage.twinkle = stage.Node.Effect(Particles.Stars);
    }

    private static void AddTube(MS415_KaleidoscopeStage stage)
    {
        stage.outside = new Node("outside", stage.Node);
        Backdrops.FairyLand.At(Daytime.Night).AddTo(stage.outside);
        stage.fairy = stage.outside.Figure(Guests.Get("fairy"), new(-440, -190), 1.2f, order: 5);
        stage.outside.AddTabletop(Colors.Wood, order: 10);
        stage.outside.Picture(Kaleidoscope.Tube, new(0, 20), order: 20);
        stage.lid = stage.outside.Picture(Kaleidoscope.Lid, new(0, 200), order: 22).Node;
        stage.jewels = [.. Jewels.All.Zip(Arrange.Row(Jewels.All.Count, JewelsApart), (look, at) => stage.outside.Picture(look, at + new Vector2(0, -330), Jewels.Size, order: 24).Node)];
    }

    private static void AddKaleidoscope(MS415_KaleidoscopeStage stage)
    {
        stage.inside = new Node("inside", stage.Node);
        stage.inside.Picture(Kaleidoscope.Dark, default, Backdrop.Height, order: 50);
        var picture = new Node("picture", stage.inside) { LocalPosition = new(s_wheel, 0) };
        picture.Picture(Kaleidoscope.Light, default, 2 * Kaleidoscope.Radius, order: 51);
        stage.discs = [(AddRing(picture, 4, 66), 1), (AddRing(picture, 9, 172), -0.7f), (AddRing(picture, 14, 284), 0.5f)];
        Mirrors.Face(picture);
        AddMirror(stage.inside, s_wheel, order: 54, static mirrors =>
        {
            mirrors.Real = new(-150, -Kaleidoscope.Radius, 300, Kaleidoscope.Radius);
            (mirrors.Glass, mirrors.Angle) = (Shape.Circle(Kaleidoscope.Radius), 45);
        });
        stage.wheel = stage.inside.TurnRing(s_wheel, WheelRadius, Colors.Orange, order: 56);
        (stage.wheel.goal, stage.wheel.sound) = (0, Scripts.MS415_SoundKey.mn412_object_appear_4);
    }

    private static Node AddRing(Node picture, int jewels, float radius)
    {
        var disc = new Node("disc", picture);
        for (var i = 0; i < jewels; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / jewels);
            disc.Picture(Jewels.All[i % Jewels.All.Count], new Vector2(cos, sin) * radius, Jewels.Size, order: 52);
        }
        return disc;
    }

    /// <summary>A mirror, or two, before which everything lies below.</summary>
    private static Mirrors AddMirror(Node parent, Vector2 at, int order, Action<Mirrors> setUp) => new Node("mirror", parent) { LocalPosition = new(at, 0) }.Add<Mirrors>(mirrors =>
    {
        mirrors.Heading = -90;
        (mirrors.SortingLayer, mirrors.SortingOrder) = (SortingLayers.Object, order);
        setUp(mirrors);
    });
}
