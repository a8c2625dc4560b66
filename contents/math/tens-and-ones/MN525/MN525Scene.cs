using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Modules.Houses;

namespace Tovana.Contents.Math.MN525;

/// <summary>Six parcels for a village of twenty houses, through the seasons.</summary>
public sealed class MN525Scene : Lecture
{
    private const float ArrowX = 197, ArrowY = 186;

    private static readonly (uint Ground, string Tree, string Plant, string Car)[] s_rounds =
    [
        (0x8FCB6B, "deciduous tree", "tulip", "automobile"),
        (0xE9CF8B, "palm tree", "cactus", "delivery truck"),
        (0xC9DDEE, "evergreen tree", "snowman", "tractor"),
        (0xA9D36E, "deciduous tree", "sunflower", "delivery truck"),
        (0xC7B765, "evergreen tree", "mushroom", "automobile"),
        (0x7CC9A0, "palm tree", "hibiscus", "tractor"),
    ];

    private static readonly (string Name, Vector2 At)[] s_arrows = [("left", new(-ArrowX, 0)), ("right", new(ArrowX, 0)), ("up", new(0, ArrowY)), ("down", new(0, -ArrowY))];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN525_Count, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9B6F2));
        scene.Stage<MN525_Intro>(static intro =>
        {
            intro.hasStar = false;
            Backdrops.Street.AddTo(intro.Node);
            intro.Node.Figure(Cast.Vezo, new(-330, -330), order: 10);
            for (var i = 0; i < 3; i++)
                intro.Node.Picture(Pictures.Get("package"), new(170 + (i * 190), -250), 170, order: 10);
        });
        foreach (var (index, round) in s_rounds.Index())
            scene.Stage<MN525_Stage>(stage =>
            {
                (stage.round, stage.noReactionGuideAttachMindSet) = (index, false);
                stage.map = HouseMap.Add(stage.Node, rows: 2, Color.Rgb(round.Ground), round.Tree, round.Plant);
                stage.car = stage.Node.Picture(Pictures.Get(round.Car), default, 130, order: 20).Node;
                stage.parcel = stage.Node.Picture(Pictures.Get("package"), default, 78, order: 21).Node;
                stage.joySticks = [.. s_arrows.Select(arrow => Arrow(stage.Node, arrow.Name, arrow.At))];
                stage.order = Hang(stage.Node, "parcel", new(-1, 1), new(190, 130));
                stage.order.Picture(s_order, default, s_order.Size.Y, order: 40);
                stage.order.Picture(Pictures.Get("package"), new(-75, 0), 120, order: 41);
                stage.number = stage.order.Numeral(1, new(75, 0), 120, Colors.Ink, order: 41);
            });
    }

    private static Node Arrow(Node stage, string name, Vector2 at)
    {
        var arrow = Hang(stage, name, default, at);
        arrow.Picture(s_arrow, default, s_arrow.Size.Y, order: 30).Node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(at.Y, at.X));
        arrow.Area(new(130));
        return arrow;
    }

    private static Node Hang(Node stage, string name, Vector2 side, Vector2 distance) =>
        new Node(name, stage).Add<AtEdge>(edge => (edge.Side, edge.Distance) = (side, distance)).Node;

    private static readonly Picture s_arrow = Picture.Draw("arrow to drive", 124, 124, static p =>
    {
        p.Fill(Shape.Circle(60), Colors.Purple);
        p.Fill(Shape.Rounded(8, new(-20, 32), new(-20, -32), new(36, 0)), Color.White);
    });

    private static readonly Picture s_order = Picture.Draw("whose parcel", 330, 190, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(326, 186)), 40), Colors.Purple);
        p.Fill(Shape.Box(Rect.Around(default, new(306, 166)), 32), Color.White);
    });
}
