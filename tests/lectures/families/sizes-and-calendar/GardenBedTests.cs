/*
 * Carries plants and a seed between two beds, the lawn and the board of the MM513 scene, and
 * checks where they come to rest. Both tests have a local Carry that drops the thing and then
 * waits, so that every check sees it settled. Things go on from where the last drop left them, so
 * the order of the drops matters.
 */
using Tovana.Contents.Math.MM513.Scripts;
using Tovana.Contents.Math.MM513;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What stands in a garden bed can be carried to the other one.</summary>
public sealed class GardenBedTests
{
    /// <summary>
    /// Passed after each drop, before positions are compared exactly.
    /// </summary>
    private const float SecondsToGrow = 2;

    private static readonly Vector3 s_lawn = new(0, 420, 0), s_board = new(0, -425, 0);

    [Fact]
    public void PlantsThatStandThereGoToTheOtherBedOrBackToTheirOwn()
    {
        using var run = LectureRun.Begin(new MM513Scene());
        var stage = Game.Current.Scenes.Find<MM513Stage>()!;
        run.Game.Pass(9);
        var (plant, place) = (stage.plants[0], stage.plants[0].Node.Position);
        Carry(s_lawn);
        Assert.Equal((stage.beds[0].plots[0], place), (plant.Place, plant.Node.Position));

        Carry(stage.beds[1].Node.Position);
        // The other bed already had one plant, so the newcomer takes its second plot, plots[1],
        // which is where the next drop on the lawn must send it back to.
        Assert.Equal([0, 2], stage.beds.Select(static bed => bed.Count));
        place = plant.Node.Position;
        Carry(s_lawn);
        Assert.Equal((stage.beds[1].plots[1], place), (plant.Place, plant.Node.Position));
        Assert.Empty(run.Failures);

        void Carry(Vector3 to)
        {
            run.Game.Carry(plant.Node, to);
            run.Game.Pass(SecondsToGrow);
        }
    }

    [Fact]
    public void WhatWasSownGoesBackToTheBoardOnlyThere()
    {
        using var run = LectureRun.Begin(new MM513Scene());
        var stage = Game.Current.Scenes.Find<MM513Stage>()!;
        run.Game.Pass(9);
        var (seed, bag) = (stage.seeds[0], stage.seeds[0].Node.Position);
        Assert.Equal((stage.beds[0], false), Carry(stage.beds[0].Node.Position));
        Assert.Equal((stage.beds[0], false), Carry(s_lawn));
        Assert.Equal((null, true), Carry(s_board));
        // The count is compared again after the next drop: letting the seed go on a plot that is
        // taken raises it from 1 to 2.
        Assert.Equal(1, stage.StageResult!.wrongCount.Value);
        // Where a plant stands there is no room.
        Assert.Equal((null, true), Carry(stage.beds[0].plots[0].Node.Position));
        Assert.Equal(2, stage.StageResult.wrongCount.Value);
        Assert.Equal((stage.beds[1], false), Carry(stage.beds[1].Node.Position));
        Assert.Empty(run.Failures);

        (MM513Bed? Bed, bool IsBag) Carry(Vector3 to)
        {
            run.Game.Carry(seed.Node, to);
            run.Game.Pass(SecondsToGrow);
            // Place is a plot, whose parent node carries the bed. Without a plot the bed is null,
            // and the seed must be exactly where it lay at the start.
            return (seed.Place?.Node.Parent!.Get<MM513Bed>(), seed.Node.Position == bag);
        }
    }
}
