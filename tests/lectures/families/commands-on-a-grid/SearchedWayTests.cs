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
        Drop(things[0], tiles[3]);
        // It is taken, and start and goal take nothing.
        foreach (var tile in new[] { tiles[3], tiles[0], tiles[^1] })
        {
            var home = things[1].Node.Position;
            Drop(things[1], tile);
            Assert.Equal((null, home), (things[1].Place, things[1].Node.Position));
        }
        Assert.Equal((1, 0), (Stage.StageResult!.correctCount.Value, Stage.StageResult.wrongCount.Value));
        foreach (var (thing, tile) in things.Skip(1).Zip(tiles[1..^1].Where(static tile => tile.Thing is null)))
        {
            Assert.True(Stage.Interact!.CanInteract);
            Drop(thing, tile);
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

    private void Drop(SearchThing thing, SearchTile tile)
    {
        var camera = Game.Current.Screen.MainCamera!;
        _run.Game.Input.Drag(camera.WorldToScreen(thing.Node.Position), camera.WorldToScreen(tile.Node.Position)).Forget();
        _run.Game.StepUntil(static () => false, 1.5f);
    }
}
