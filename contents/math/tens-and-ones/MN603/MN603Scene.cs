using Tovana.Contents.Math.MN603.Scripts;

namespace Tovana.Contents.Math.MN603;

/// <summary>A tree in the snow gets four ornaments, each drawn from dot to dot.</summary>
[SoundsOf(typeof(DotDrawingStage))]
public sealed class MN603Scene : Lecture
{
    private const float DrawingSize = 760, TreeSize = 820, OnTree = 160, Margin = 50;

    private static readonly Vector2 s_tree = new(-500, -110), s_drawing = new(230, -50);

    private static readonly (string Ornament, int First, int Last, uint Color, Vector2 Twig)[] s_ornaments =
    [
        ("star", 1, 10, 0xE0801E, new(-500, 252)),
        ("bell", 1, 12, 0x8A55D0, new(-600, -300)),
        ("wrapped-gift", 6, 20, 0xD6456A, new(-405, -305)),
        ("red-apple", 1, 20, 0x2F8F6B, new(-502, -95)),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9CC7E8));
        foreach (var (index, round) in s_ornaments.Index())
            scene.Stage<MN603_Stage>(stage =>
            {
                Tree(stage.Node, index, index >= 2 ? Daytime.Evening : Daytime.Day);
                var picture = Pictures.Get(round.Ornament);
                var size = DrawingSize / picture.Size.Y;
                var outline = Silhouette.Of(picture).Select(point => (point * size) + s_drawing).ToArray();
                stage.ornament = stage.Node.Picture(picture, s_drawing, DrawingSize, order: 8);
                (stage.twig, stage.sizeOnTree) = (round.Twig, OnTree / DrawingSize);
                stage.dotController = DotPath.Add(stage.Node, DotWay.Around(outline, round.Last - round.First + 1), round.First, step: 100, size: 84, Color.Rgb(round.Color), order: 20);
                stage.dotController.Margin = Margin;
            });
        scene.Stage<MN603_OutroStage>(static stage =>
        {
            Tree(stage.Node, s_ornaments.Length, Daytime.Night);
            stage.lights = stage.Node.Picture(GarlandTree.Shine, s_tree, TreeSize, order: 7);
            stage.sleigh = stage.Node.Ride(OpenVehicles.Sleigh(2), new(-1300, 130), order: 30);
            stage.sleigh.Node.LocalScale = new(0.8f);
            stage.sleigh.Seat(Cast.Bimo, 0);
            stage.sleigh.Seat(Cast.Vezez, 1);
        });
    }

    /// <summary>The tree with all that hangs on it already.</summary>
    private static void Tree(Node stage, int ornaments, Daytime time)
    {
        Backdrops.SnowField.At(time).AddTo(stage);
        stage.Picture(GarlandTree.Tree, s_tree, TreeSize, order: 5);
        foreach (var (ornament, _, _, _, twig) in s_ornaments.Take(ornaments))
            stage.Picture(Pictures.Get(ornament), twig, OnTree, order: 6);
    }
}
