using Tovana.Contents.Coding.C0965;
using Tovana.Contents.Coding.Searching;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A way on which the child lays things, so that somebody finds them.</summary>
public sealed class SearchedWayTests
{
    private static C0965_Stage Stage => Game.Current.Scenes.Find<C0965_Stage>()!;

    /// <summary>What the child can still take.</summary>
    private static SearchThing[] Loose => [.. Stage.Node.FindAll<SearchThing>(Among.Active).Where(static thing => thing.Place is null)];

    [Fact]
    public void EachPieceTakesOneThingAndTheSearchBeginsWithTheLast()
    {
        using var run = LectureRun.Begin("C0965");
        Assert.True(run.Game.StepUntil(static () => Stage is { Interact.CanInteract: true }, 60));
        var tiles = Stage.Node.FindAll<SearchTile>().ToArray();
        run.Game.Carry(Loose[0].Node, tiles[3].Node.Position);
        // Neither a piece that is taken nor start and goal take anything.
        foreach (var tile in new[] { tiles[3], tiles[0], tiles[^1] })
        {
            var (thing, home) = (Loose[0], Loose[0].Node.Position);
            run.Game.Carry(thing.Node, tile.Node.Position);
            Assert.Equal((null, home), (thing.Place, thing.Node.Position));
        }
        Assert.Equal((1, 0), (Stage.StageResult!.correctCount.Value, Stage.StageResult.wrongCount.Value));
        foreach (var (i, tile) in tiles[1..^1].Where(static tile => tile.Thing is null).ToArray().Index())
        {
            Assert.True(Stage.Interact!.CanInteract);
            // There is always one of each kind, until all of it lie on the way.
            Assert.Equal(Loose.Select(static thing => thing.kind).Distinct().Count(), Loose.Length);
            if (i % 2 == 0)
                run.Game.Carry(Loose[0].Node, tile.Node.Position);
            else
            {
                // Whoever touches the one and then the other has brought it there, too.
                run.Game.Tap(Loose[0].Node);
                run.Game.Tap(tile.Node);
                run.Game.Pass(1);
            }
            Assert.NotNull(tile.Thing);
            if (Loose.Length == 0)
                break;
        }
        Assert.False(Stage.Interact!.CanInteract);

        // What comes first on the way is found first.
        var found = new List<SearchThing>();
        var laid = tiles.Select(static tile => tile.Thing).OfType<SearchThing>().ToArray();
        Assert.True(run.Game.StepUntil(() =>
        {
            found.AddRange(laid.Where(thing => !thing.Node.IsSwitchedOn && !found.Contains(thing)));
            return found.Count == laid.Length;
        }, 60));
        Assert.Equal(laid, found);
        Assert.Empty(run.Failures);
    }
}
