using Tovana.Modules.Cutting;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Cutting a thing into equal parts.</summary>
public sealed class CuttingTests : RunningApp
{
    private const float Size = 600, Nudge = 45;

    public CuttingTests() => SceneBasics.Add();

    private static Cuttable Disc { get; } = new(Picture.Draw("disc", Size, Size, static p => p.Fill(Shape.Circle(Size / 2), Colors.Red)), Shape.Circle(Size / 2), Colors.Yellow);

    [Theory]
    [InlineData(3, 3)]
    [InlineData(6, 3)]
    [InlineData(8, 4)]
    public void RoundThingsFallIntoEqualPartsWhenAllLinesAreCut(int parts, int lines)
    {
        var cut = CutPicture.Add(new Node("stage"), Disc, CutPlan.Round(Size, parts), default, CutTools.Knife);
        var (misses, ends) = (0, 0);
        cut.Missed += () => misses++;
        cut.Parted += () => ends++;
        Game.Step();
        Assert.Equal((parts, lines), (cut.Parts.Count, cut.Lines.Count));
        // Whoever begins at the other end only comes to the tool.
        End(Game.Input.Draw([OnScreen(cut.Lines[0].Way[^1]), OnScreen(cut.Lines[0].Way[0])]));
        Step(1);
        // Whoever has hardly moved it, too, however short the line is.
        Pull(cut.Lines[0], Nudge / Vector3.Distance(cut.Lines[0].Way[0], cut.Lines[0].Way[^1]));
        Step(1);
        Assert.Equal(0, misses);
        // Whoever lets go half way begins anew.
        Pull(cut.Lines[0], 0.5f);
        Step(1);
        Assert.Equal((1, 0, false), (misses, ends, cut.Lines[0].IsDone));
        foreach (var line in cut.Lines)
            Pull(line, 1);
        Step(1);
        Assert.Equal((1, 1, true), (misses, ends, cut.IsParted));
    }

    [Fact]
    public void ToolsCutByThemselvesOneAfterTheOther()
    {
        var cut = CutPicture.Add(new Node("stage"), Disc, CutPlan.Round(Size, 4), default, CutTools.Knife);
        Game.Step();
        cut.CutNext();
        Step(1);
        Assert.Equal([true, false], cut.Lines.Select(static line => line.IsDone));
        cut.CutNext();
        Step(1);
        Assert.True(cut.IsParted);
    }

    private void Pull(CutLine line, float share) =>
        End(Game.Input.Draw([OnScreen(line.Way[0]), OnScreen(Vector3.Lerp(line.Way[0], line.Way[^1], share))]));

    private Vector2 OnScreen(Vector3 place) => Game.Screen.MainCamera!.WorldToScreen(place);
}
