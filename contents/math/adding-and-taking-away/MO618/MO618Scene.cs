using Tovana.Modules.Coloring;

namespace Tovana.Contents.Math.MO618;

/// <summary>Vuda travels with a line full of drawings. Each of them gets the paint with the answer to its sum.</summary>
public class MO618Scene : Lecture
{
    private const float Middle = 130, SheetsY = 100, SheetsApart = 385, RopeY = 325, PotsY = -400, PotsApart = 300, PotSize = 215, DrawingHeight = 215, SumSize = 74;

    private static readonly Color[] s_paints = [Colors.Red, Colors.Green, Colors.Yellow];

    /// <param name="Pots">The numbers of the paints, from the left.</param>
    protected sealed record Round(Backdrop Where, int[] Pots, params (string Sum, string Thing)[] Papers);

    protected virtual IReadOnlyList<Round> Rounds { get; } =
    [
        new(Backdrops.Garden, [5], ("1 + 4 = 5", "balloon")),
        new(Backdrops.Beach, [6], ("2 + 4 = 6", "automobile"), ("3 + 3 = 6", "sailboat")),
        new(Backdrops.Park.In(Season.Autumn), [5, 6], ("2 + 3 = 5", "butterfly"), ("4 + 2 = 6", "fish")),
        new(Backdrops.DinosaurLand, [7, 8], ("5 + 3 = 8", "sauropod"), ("4 + 3 = 7", "t-rex")),
        new(Backdrops.Street, [5, 9, 7], ("5 + 2 = 7", "umbrella"), ("3 + 2 = 5", "gloves"), ("6 + 3 = 9", "backpack")),
        new(Backdrops.FairyLand.At(Daytime.Evening), [9, 8, 6], ("4 + 2 = 6", "octopus"), ("5 + 4 = 9", "teapot"), ("3 + 3 = 6", "top-hat")),
    ];

    protected virtual Color Cover => Color.Rgb(0x8FD8D2);

    public override IEnumerable<string> Sums => Rounds.SelectMany(static round => round.Papers).Select(static paper => paper.Sum).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        foreach (var round in Rounds)
            scene.Stage<MO618_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.Node.Picture(s_rope, new(0, RopeY), s_rope.Size.Y, order: 8);
                stage.pong = stage.Node.Figure(Cast.Vuda, new(-590, -440), 440 / Cast.Vuda.Bounds.Height, order: 15);
                stage.papers = [.. Arrange.Row(round.Papers.Length, SheetsApart).Select((at, i) => Paper(stage.Node, round.Papers[i].Sum, round.Papers[i].Thing, at + new Vector2(Middle, SheetsY)))];
                stage.numbers = [.. round.Papers.Select(static paper => int.Parse(paper.Sum.Split(' ')[^1]))];
                stage.tools = [.. Arrange.Row(round.Pots.Length, PotsApart).Select((at, i) => PaintTool.Pot(stage.Node, round.Pots[i], s_paints[i], new(at.X + Middle, PotsY), PotSize))];
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>A sheet on the line, with a drawing and its sum.</summary>
    protected virtual MO618_DrawPaper Paper(Node stage, string sum, string thing, Vector2 at)
    {
        var node = new Node(thing, stage) { LocalPosition = new(at, 0) };
        node.Picture(s_sheet, default, s_sheet.Size.Y, order: 9);
        return Paper(node, sum, Pictures.Get(thing), new(0, 50), DrawingHeight, new(0, -128), s_sheet.Size);
    }

    protected static MO618_DrawPaper Paper(Node node, string sum, Picture drawing, Vector2 at, float height, Vector2 sumAt, Vector2 size)
    {
        node.Area(size);
        return node.Add<MO618_DrawPaper>(paper =>
        {
            (paper.painted, paper.height) = (drawing.Tint, height);
            paper.drawing = node.Picture(drawing.Grey(), at, height, order: 10);
            paper.drawing.Color = Color.White.WithAlpha(0.3f);
            paper.formula = new Node("sum", node) { LocalPosition = new(sumAt, 0) }.Add<Formula>().Write(sum, SumSize, Colors.Ink, order: 12);
            paper.formula.Ask(paper.formula.Parts.Count - 1);
        });
    }

    private static readonly Picture s_rope = Picture.Draw("line for drawings", 2400, 24, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-1200, 0).Line(1200, 0)), Color.Rgb(0x8A5F45), 8));

    private static readonly Picture s_sheet = Picture.Draw("sheet on a line", 360, 470, static p =>
    {
        var sheet = Craft.Box(0, -6, 350, 440, 16);
        p.Lift(sheet, 8);
        p.Fill(sheet, Color.Rgb(0xFFFDF6));
        foreach (var x in new[] { -110, 110 })
            p.Fill(Craft.Box(x, 208, 22, 50, 8), Color.Rgb(0xE0A23C));
    });
}
