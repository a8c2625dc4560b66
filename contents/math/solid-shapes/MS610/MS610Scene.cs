using Tovana.Contents.Math.MS610.Scripts;

namespace Tovana.Contents.Math.MS610;

/// <summary>A building site in the evening: solids are piled up, glow in the dark, and are cleared away by a digger.</summary>
public sealed class MS610Scene : Lecture
{
    private const float GroundY = -322, BoardY = -459, ShelfY = -512, DiggerX = 560, LampX = -650, BuilderX = -505, SiteStart = -410, SiteEnd = 410, Apart = 172;

    private static readonly Vector2 s_site = new(760, 880);

    private static SolidPose[][] Kinds =>
    [
        [new(Solids.Prism(4, Colors.Green, radius: 78, height: 96))],
        [new(Solids.Cylinder(Colors.Blue, radius: 54, height: 100))],
        [new(Solids.Prism(6, Colors.Pink, radius: 60, height: 100)), new(Solids.Prism(5, Colors.Purple, radius: 62, height: 100))],
        [new(Solids.Ball(Colors.Red, radius: 52))],
        [new(Solids.Prism(3, Colors.Orange, radius: 66, height: 100))],
        [new(Solids.Cone(Colors.Yellow, radius: 56, height: 112)), new(Solids.Pyramid(4, Colors.Blue, radius: 76, height: 112))],
        [new(Solids.Pyramid(3, Colors.Red, radius: 70, height: 112)), new(Solids.Pyramid(5, Colors.Green, radius: 64, height: 112)), new(Solids.Pyramid(6, Colors.Brown, radius: 62, height: 112))],
    ];

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.Stage<MS610_Sequence>(stage =>
        {
            var land = Backdrops.ConstructionSite.At(Daytime.Evening).AddTo(stage.Node).FadesInto(Daytime.Night);
            Wall(stage.Node, "ground", new(0, GroundY - 200), new(8000, 400));
            stage.shelf = AddShelf(stage.Node);
            stage.digger = AddDigger(stage.Node);
            stage.digger.walls =
            [
                Wall(stage.Node, "fence", new(SiteStart - 20, 400), new(40, 3000)),
                // Nothing rolls over the digger, out of reach.
                Wall(stage.Node, "air above the digger", new(SiteEnd + 20, 1380), new(40, 3000)),
            ];
            stage.builder = stage.Node.Figure(Cast.Dozo, new(BuilderX, GroundY - 8), 0.62f, order: 10);
            stage.builder.Wear(Things.HardHat());
            stage.light = AddLamp(stage.Node, land);
            stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
        });
    }

    private static Collider Wall(Node stage, string name, Vector2 at, Vector2 size) =>
        new Node(name, stage) { LocalPosition = new(at, 0) }.Add<BoxCollider>(wall => wall.Size = size);

    private static SolidShelf AddShelf(Node stage)
    {
        // Down to the ground: whoever sets a solid down there has brought it.
        var site = new Node("site", stage) { LocalPosition = new(0, 90, 0) };
        site.Area(s_site);
        var board = Things.Board(1320, 156);
        stage.Picture(board, new(0, BoardY), order: 20);
        return new Node("shelf", stage).Add<SolidShelf>(shelf =>
        {
            (shelf.kinds, shelf.site, shelf.staysPut) = (Kinds, site.Add<DropPlace>(), true);
            shelf.spots = [.. Arrange.Row(shelf.kinds.Length, Apart).Select(static spot => spot + new Vector2(0, ShelfY))];
            (shelf.takeKey, shelf.dropKey) = (MS610_SoundKey.mo503_03_touch, MS610_SoundKey.t0003_02_drop);
            (shelf.landKey, shelf.awayKey) = (MS610_SoundKey.mn415_object_drop_3, MS610_SoundKey.c0362_07_paper);
        });
    }

    private static MS610_Digger AddDigger(Node stage)
    {
        const float Middle = 96, Size = 0.5f;
        var node = new Node("digger", stage) { LocalPosition = new(DiggerX, GroundY + Middle, 0) };
        var look = node.Figure(Vehicles.Get("excavator"), new(0, -Middle), Size, order: 12, looksLeft: true);
        node.Area(new(320, 220));
        new Node("shovel", node).Add<BoxCollider>(static shovel => (shovel.Size, shovel.Offset) = (new(310, 190), new(0, 0)));
        node.Add<Body>();
        return node.Add<MS610_Digger>(digger => digger.look = look);
    }

    private static MS610_LightManager AddLamp(Node stage, Panorama land)
    {
        var off = stage.Picture(Lamp(isOn: false), new(LampX, GroundY + 190), 640, order: 8).Node;
        off.Area(new(130, 420));
        var on = off.Picture(Lamp(isOn: true), default, 640, order: 9);
        return off.Add<MS610_LightManager>(light => (light.land, light.lightOn) = (land, on));
    }

    /// <summary>A lamp post with a large bulb.</summary>
    private static Picture Lamp(bool isOn) => Picture.Draw(isOn ? "lamp on" : "lamp off", 420, 640, p =>
    {
        var glass = isOn ? Color.Rgb(0xFFF0A0) : Color.Rgb(0x8E97B5);
        if (isOn)
            p.Fill(Shape.Circle(new(0, 110), 200), Paint.Radial(new(0, 110), 200, Color.Rgb(0xFFE98A, 0.9f), Color.Rgb(0xFFE98A, 0)));
        p.Solid(Craft.Box(0, -70, 18, 270, 6), Colors.Steel.Darker(0.45f), 4);
        p.Solid(Craft.Box(0, -194, 90, 26, 10), Colors.Steel.Darker(0.45f), 6);
        p.Solid(Shape.Circle(new(0, 110), 56), glass, 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(-18, 130), new(34, 26))), Color.White.WithAlpha(isOn ? 0.9f : 0.35f));
        p.Solid(Craft.Box(0, 56, 62, 26, 8), Colors.Steel.Darker(0.3f), 6);
        p.Solid(Shape.Rounded(8, new(-50, 152), new(0, 184), new(50, 152)), Colors.Steel.Darker(0.45f), 4);
    });
}
