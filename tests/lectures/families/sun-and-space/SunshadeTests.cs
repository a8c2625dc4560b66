using Tovana.Common.Extensions;
using Tovana.Contents.Exp.E1563;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A machine that opens a sunshade when it is hot, whichever row of the board that is joined in.</summary>
public sealed class SunshadeTests : IDisposable
{
    private readonly LectureRun _run = new(new E1563Scene());

    private static E1563Game2? Game2 => Game.Current.Scenes.FindAll<E1563Game2>().FirstOrDefault(static stage => stage.Interact is { CanInteractAndNotInteracting: true });

    private static E1563CodingItem[] Parts => Game2 is { } stage ? [.. stage.Node.FindAll<E1563CodingItem>().OrderBy(static part => part.type)] : [];

    public void Dispose() => _run.Dispose();

    [Fact]
    public void BothRowsMayBeExchangedInTheEnd()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Parts.Length == 5 && Array.TrueForAll(Parts, static part => part.Place is { LetsGo: true }));
        var (parts, stage) = (Parts, Game2!);
        var board = stage.Node.Find<E1563CodingBoard>()!;
        var places = parts.ToDictionary(static part => part.type, static part => part.Place!.Node.ExGetSeenMiddle());
        foreach (var (sensor, other) in new[] { (E1563CodingType.Hot, E1563CodingType.Wind), (E1563CodingType.Open, E1563CodingType.Close) })
        {
            var (first, second) = (parts[(int)sensor], parts[(int)other]);
            _run.Game.Carry(first.Node, new(0, 0, 0));
            _run.Game.Carry(second.Node, places[sensor]);
            _run.Game.Carry(first.Node, places[other]);
        }
        Assert.True(board.Joins(E1563CodingType.Open));
        Assert.True(_run.Game.StepUntil(() => board.Works == E1563CodingType.Open, 60));
        Assert.Empty(_run.Failures);
    }
}
