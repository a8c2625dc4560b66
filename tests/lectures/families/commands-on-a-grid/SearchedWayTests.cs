using Tovana.Contents.Coding.C0965;
using Tovana.Contents.Coding.Searching;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A way on which the child lays things, so that somebody finds them.</summary>
public sealed class SearchedWayTests : IDisposable
{
    private readonly LectureRun _run = new(new C0965Scene());

    private static C0965_Stage Stage => Game.Current.Scenes.Find<C0965_Stage>()!;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void EachPieceTakesOneThingAndTheSearchBeginsWithTheLast()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        Assert.True(_run.Game.StepUntil(static () => Stage is { Interact.CanInteract: true }, 60));
        var (tiles, things) = (Stage.Node.FindAll<SearchTile>().ToArray(), Stage.Node.FindAll<SearchThing>().ToArray());
        _run.Game.Carry(things[0].Node, tiles[3].Node.Position);
        var home = things[1].Node.Position;
        _run.Game.Carry(things[1].Node, tiles[3].Node.Position);
        Assert.Equal((null, home), (things[1].Place, things[1].Node.Position));
        // Start and goal take nothing: what is put there lies on the piece beside them.
        _run.Game.Carry(things[1].Node, tiles[0].Node.Position);
        _run.Game.Carry(things[2].Node, tiles[^1].Node.Position);
        Assert.Equal((tiles[1].place, tiles[^2].place), (things[1].Place, things[2].Place));
        Assert.Equal((3, 0), (Stage.StageResult!.correctCount.Value, Stage.StageResult.wrongCount.Value));
        foreach (var (thing, tile) in things.Skip(3).Zip(tiles[1..^1].Where(static tile => tile.Thing is null)))
        {
            Assert.True(Stage.Interact!.CanInteract);
            _run.Game.Carry(thing.Node, tile.Node.Position);
        }
        Assert.False(Stage.Interact!.CanInteract);

        // What comes first on the way is found first.
        var found = new List<SearchThing>();
        var laid = tiles.Select(static tile => tile.Thing).OfType<SearchThing>().ToArray();
        Assert.True(_run.Game.StepUntil(() =>
        {
            found.AddRange(laid.Where(thing => !thing.Node.IsSwitchedOn && !found.Contains(thing)));
            return found.Count == laid.Length;
        }, 60));
        Assert.Equal(laid, found);
        Assert.Empty(_run.Failures);
    }
}
