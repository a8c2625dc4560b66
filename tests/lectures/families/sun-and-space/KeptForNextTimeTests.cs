using Tovana.Common.Utils;
using Tovana.Contents.Exp;
using Tovana.Contents.Exp.E1663;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What a child has chosen in one lecture comes back in the next, and what can't be read there harms nobody.</summary>
public sealed class KeptForNextTimeTests : IDisposable
{
    private readonly LectureRun _run = new(new E1663Scene());

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("2", SpaceTool.Pads)]
    [InlineData("7", SpaceTool.Net)]
    [InlineData("[", SpaceTool.Net)]
    public void TheToolOfLastTimeIsThereAgain(string kept, SpaceTool expected)
    {
        _run.Open();
        using var here = _run.Game.Enter();
        _run.Game.Files.Write($"{SaveUtils.Kid}/E1662/E1662_Data.json", kept);
        Assert.Equal(expected, new Node("next time").Add<ChosenTool>(static own => own.isFromLastTime = true).Kind);
    }

    [Theory]
    [InlineData("[0, 1, 2, 3, 4, 7]", "0 1 2 3 4 7")]
    [InlineData("[0, 1, 9]", "0 1 2 3 4 5")]
    public void SixModulesFlyToTheMoon(string kept, string expected)
    {
        _run.Open();
        using var here = _run.Game.Enter();
        _run.Game.Files.Write($"{SaveUtils.Kid}/E1961/E1961_Data.json", kept);
        Assert.Equal(expected, string.Join(' ', PackedModules.Load().Select(static module => module.Number)));
    }
}
