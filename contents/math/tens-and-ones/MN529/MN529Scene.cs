using Tovana.Contents.Math.MN529.Scripts;

namespace Tovana.Contents.Math.MN529;

/// <summary>Three sheets to colour, with crayons for one to five, six to ten, and so on.</summary>
public sealed class MN529Scene : Lecture
{
    private const float PictureSize = 740, CrayonLength = 330, CrayonsApart = 430, CrayonsY = -420;

    private static readonly (Painting Painting, int[] Numbers, (int From, int To, Color Color)[] Crayons)[] s_sheets =
    [
        (Paintings.Flower, [7, 9, 2, 8, 4], [(1, 5, Colors.Pink), (6, 10, Colors.Green)]),
        (Paintings.Car, [14, 12, 8, 6, 3], [(1, 5, Colors.Yellow), (6, 10, Colors.Blue), (11, 15, Colors.Red)]),
        (Paintings.Fish, [19, 16, 18, 13, 9], [(6, 10, Colors.Green), (11, 15, Colors.Orange), (16, 20, Colors.Purple)]),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE2A8));
        foreach (var sheet in s_sheets)
            scene.Stage<MN529_Stage>(stage =>
            {
                Backdrops.PaintingDesk.AddTo(stage.Node);
                stage.picture = stage.Node.PaintPicture(sheet.Painting, new(0, 60), PictureSize, order: 10);
                stage.numbers = sheet.Numbers;
                stage.tools = [.. sheet.Crayons.Zip(Arrange.Row(sheet.Crayons.Length, CrayonsApart), (crayon, at) => Crayon(stage.Node, crayon.From, crayon.To, crayon.Color, at + new Vector2(0, CrayonsY)))];
                stage.stageClear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>Lies on the desk, its point to the right.</summary>
    private static PaintTool Crayon(Node stage, int from, int to, Color color, Vector2 at)
    {
        var node = new Node($"crayon {from} to {to}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(CrayonLength, 150));
        var picture = Things.Crayon(color);
        var crayon = node.Add<PaintTool>(tool =>
        {
            (tool.piece, tool.look, tool.brush, tool.color) = (node.Add<LoosePiece>(), new Node("look", node), PaintTool.CrayonAtWork(color), color);
            (tool.startNumber, tool.endNumber, tool.forward) = (from, to, new(0, 34));
            tool.look.Picture(picture, default, CrayonLength * 1.2f, order: 40).Node.LocalAngles = new(0, 0, -90);
            tool.look.Words($"{from}-{to}", new(-28, 0), 64, Colors.Ink, order: 42);
        });
        BrushInHand.Add<MN529_Crayon>(crayon);
        return crayon;
    }
}
