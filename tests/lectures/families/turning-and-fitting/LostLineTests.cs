using Tovana.Contents.Logic.DotLines;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>"Save the sheep!": many children draw the line to the sheep. A robot never does.</summary>
public sealed class LostLineTests
{
    [Theory]
    [InlineData("LS413")]
    [InlineData("LS414")]
    public void WhoeverDrawsItToSomethingElseHearsWhereItLeads(string code)
    {
        using var run = LectureRun.Begin(code);
        var stage = run.PlayTo<DotsStage>();
        run.Game.Pass(2);
        var heard = run.Listen();
        var dot = stage.dots.Places[0];
        run.Game.Input.Draw([.. new[] { 0, -100, -200 }.Select(y => run.Game.Screen.MainCamera!.WorldToScreen(dot + new Vector3(0, y, 0)))]);
        Assert.True(run.Game.StepUntil(() => heard.Contains("Draw the line to the next dot!"), 3), string.Join('\n', heard));
    }
}
