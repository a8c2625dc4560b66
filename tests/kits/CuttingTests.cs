using Tovana.Modules.Cutting;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Cutting a thing into equal parts.</summary>
public sealed class CuttingTests : RunningApp
{
    private const float Size = 600;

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
        // Whoever lets go too soon begins anew, however little is missing.
        foreach (var share in new[] { 0.1f, 0.5f, 0.85f })
        {
            Pull(cut.Lines[0], share);
            Step(1);
        }
        Assert.Equal((3, 0, false), (misses, ends, cut.Lines[0].IsDone));
        foreach (var line in cut.Lines)
            Pull(line, 0.93f);
        Step(1);
        Assert.Equal((3, 1, true), (misses, ends, cut.IsParted));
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
