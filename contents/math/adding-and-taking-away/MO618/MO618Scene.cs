/*
 * Builds one painting stage per round: a rope with sheets of pale drawings, pots of numbered
 * paint, and Vuda beside them. The parameterless Build supplies the setup for hanging sheets,
 * while the generic Build makes everything the stages have in common, so a derived scene can swap
 * the rounds, the cover colour or the things to be painted. A round's sums are the source of the
 * numbers the stage compares, so papers, places, targets and numbers share one order. Sheet hands
 * its drawing to MO618_DrawPaper, which later lays the coloured picture over it.
 */
namespace Tovana.Contents.Math.MO618;

/// <summary>Vuda travels with a line full of drawings. Each of them gets the paint with the answer to its sum.</summary>
[SoundsOf(typeof(SumPaintStage))]
public class MO618Scene : Lecture
{
    private const float Middle = 130, SheetsY = 100, PapersApart = 385, RopeY = 325, PotsY = -400, PotsApart = 300, PotSize = 215, DrawingHeight = 215;

    /// <param name="Pots">The numbers of the paints.</param>
    protected sealed record Round(Backdrop Where, int[] Pots, params (string Sum, string Thing)[] Papers);

    /// <summary>
    /// Every answer needs a pot with its number, but a pot may be left over: in the last round the
    /// answers are 6, 9 and 6, so 8 fits nothing. Two papers may share a pot, as in the second
    /// round. The list is made at the first read and then kept.
    /// </summary>
    protected virtual IReadOnlyList<Round> Rounds => field ??=
    [
        new(Backdrops.Garden, [5], ("1 + 4 = 5", "balloon")),
        new(Backdrops.Beach, [6], ("2 + 4 = 6", "automobile"), ("3 + 3 = 6", "sailboat")),
        new(Backdrops.Park.In(Season.Autumn), [5, 6], ("2 + 3 = 5", "butterfly"), ("4 + 2 = 6", "fish")),
        new(Backdrops.DinosaurLand, [7, 8], ("5 + 3 = 8", "sauropod"), ("4 + 3 = 7", "t-rex")),
        new(Backdrops.HouseFront.In(Season.Autumn), [5, 9, 7], ("5 + 2 = 7", "umbrella"), ("3 + 2 = 5", "gloves"), ("6 + 3 = 9", "backpack")),
        new(Backdrops.FairyLand.At(Daytime.Evening), [9, 8, 6], ("4 + 2 = 6", "octopus"), ("5 + 4 = 9", "teapot"), ("3 + 3 = 6", "top-hat")),
    ];

    /// <summary>
    /// Taken by a pot's index in its round, so a round with more than three pots would run past the
    /// end.
    /// </summary>
    private static readonly Color[] s_paints = [Colors.Green, Colors.Red, Colors.Yellow];

    protected virtual Color Cover => Color.Rgb(0x8FD8D2);

    /// <summary>
    /// "3 + 3 = 6" and "4 + 2 = 6" each occur in two rounds, hence the Distinct.
    /// </summary>
    public override IEnumerable<string> Sums => Rounds.SelectMany(static round => round.Papers).Select(static paper => paper.Sum).Distinct();

    protected override void Build() => Build<MO618_Stage>(static (stage, round, places) =>
    {
        stage.Node.Picture(s_rope, new(0, RopeY), order: 8);
        // Zip pairs by position, so targets keep the order of the papers, and with it that of
        // stage.numbers.
        stage.targets = [.. round.Papers.Zip(places, (paper, x) => Sheet(stage.Node, paper.Sum, Pictures.Get(paper.Thing), new(x, SheetsY)))];
    });

    /// <param name="setUp">Puts what is to be painted into a stage, each thing at its x.</param>
    protected void Build<TStage>(Action<TStage, Round, float[]> setUp) where TStage : MO618_Stage, new()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<TStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.task = MO618_SoundKey.stage_start_nar[i];
                stage.pong = stage.Node.Figure(Cast.Vuda, new(-590, -440), height: 440, order: 25);
                setUp(stage, round, [.. Arrange.Row(round.Papers.Length, PapersApart).Select(static at => at.X + Middle)]);
                // The answer is the last word of the sum: "5 + 3 = 8" gives 8. A sum without a
                // space before its answer would fail to parse.
                stage.numbers = [.. round.Papers.Select(static paper => int.Parse(paper.Sum.Split(' ')[^1]))];
                // The places are shuffled, not the pots: number and colour go by n and stay
                // together, and just the position changes. A single pot is red.
                stage.tools = [.. Arrange.Row(round.Pots.Length, PotsApart).ExShuffle().Select((at, n) => PaintTool.Pot(stage.Node, round.Pots[n], round.Pots.Length == 1 ? Colors.Red : s_paints[n], new(at.X + Middle, PotsY), PotSize))];
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    /// <summary>A sheet on the line, with a drawing and its sum.</summary>
    private static MO618_DrawPaper Sheet(Node stage, string sum, Picture thing, Vector2 at)
    {
        var node = new Node(thing.Name, stage) { LocalPosition = new(at, 0) };
        node.Picture(s_sheet, default, order: 9);
        node.Area(s_sheet.Size);
        var drawing = node.Picture(thing.Grey(), new(0, 50), DrawingHeight, order: 10);
        drawing.Color = Color.White.WithAlpha(0.3f);
        // The paper gets the tint and the same height as the pale drawing, so that the colour
        // covers it exactly when it fades in.
        return node.Add<MO618_DrawPaper>().Draw(drawing, thing.Tint, DrawingHeight, sum, new(0, -128));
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
