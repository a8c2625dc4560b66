namespace Tovana.Contents.Math.MO407;

/// <summary>Three ponds in the rain, each with two leaves and four frogs.</summary>
public sealed class MO407Scene : Lecture
{
    private const int Frogs = 4;
    private const float LeafX = 355, LeafY = -235, LeafHeight = 330, BankY = 50, FrogHeight = 175, MarkY = 462;

    private static readonly (Backdrop Where, Color Grass)[] s_ponds =
    [
        (Backdrops.Meadow.In(Season.Spring), Color.Rgb(0x8CCB62)),
        (Backdrops.Mountainside, Color.Rgb(0x77BE58)),
        (Backdrops.Orchard.In(Season.Autumn), Color.Rgb(0xB9C25A)),
    ];

    private static readonly Vector2[] s_seats = [new(-125, -40), new(125, -40), new(0, 62), new(0, -105)];

    protected override void Build()
    {
        var scene = new LectureScene<MO407_Entry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F5));
        var marks = AddMarks(scene.Share.Node);
        foreach (var (i, pond) in s_ponds.Index())
            scene.Stage<MO407_Stage>(stage =>
            {
                pond.Where.AddTo(stage.Node);
                stage.rainbow = stage.Node.AddRainbow();
                var water = Pond.Water(pond.Grass);
                stage.Node.Picture(water, new(0, -540 + (water.Size.Y / 2)), order: 1);
                (stage.stageBar, stage.earlier) = (marks[i], marks[..i]);
                stage.right = Leaf(stage.Node, "lotus_R", LeafX);
                stage.left = Leaf(stage.Node, "lotus_L", -LeafX);
                stage.stageNumber = stage.Node.NumberSign(Frogs, new(0, 290), 200).Node;
                stage.frogs = [.. Arrange.Row(Frogs, 290).Select((at, i) => Frog(stage.Node, i, at + new Vector2(0, BankY)))];
                stage.rain = stage.Node.Effect(Pond.Rain, "fx_rain", new(0, 560));
                stage.splash = stage.Node.Effect(Particles.Splash);
            });
    }

    private static Share Leaf(Node stage, string name, float x)
    {
        var leaf = new Node(name, stage) { LocalPosition = new(x, LeafY, 0) };
        leaf.Picture(Things.LotusLeaf(), default, LeafHeight, order: 5);
        leaf.Area(new(580, 400), new(0, 40));
        return leaf.Add<Share>(share =>
        {
            share.number = leaf.NumberSign("0", new(0, -205), 130);
            share.place = leaf.Add<DropPlace>(static place => (place.Room, place.Spot) = (Frogs, static i => s_seats[System.Math.Min(i, Frogs - 1)]));
        });
    }

    private static LoosePiece Frog(Node stage, int index, Vector2 at)
    {
        var (frog, figure) = (new Node($"Frog{index + 1}", stage) { LocalPosition = new(at, 0) }, Animals.Get("frog"));
        BrightEdge.Add(frog.Figure(figure, default, height: FrogHeight, order: 20 - index), frog, isSeenInHand: false);
        frog.Area(new(220, FrogHeight), new(0, FrogHeight / 2));
        return frog.Add<MO407_Frog>();
    }

    /// <summary>A place at the top for how the frogs sit at each pond.</summary>
    private static TextRenderer[] AddMarks(Node parent) => [.. Arrange.Row(s_ponds.Length, 206).Select(at =>
    {
        var mark = new Node("mark", parent) { LocalPosition = new(at + new Vector2(0, MarkY), 0) };
        mark.Picture(s_mark, default, order: 60);
        return mark.Words("?", new(0, 2), 58, Color.Rgb(0x2F6B35), order: 61);
    })];

    private static readonly Picture s_mark = Picture.Draw("mark of a way", 196, 104, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(190, 94)), 46), Color.Rgb(0x4C9A4A));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(190, 90)), 45), Color.Rgb(0x8FD67A));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(166, 66)), 33), Color.Rgb(0xF2FFE9));
    });
}
