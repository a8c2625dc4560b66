/*
 * Builds a lecture with one stage for each round, in which a road of one-way pieces leads a taxi
 * to its goal. A round holds the way as arrows, the stray pieces, the goal's picture and the
 * spoken task; Build turns each into a MakePathPlayStage with the same lawn, trees and car.
 */
using Tovana.Modules.MakePath;
using Way = Tovana.Modules.MakePath.Way;

namespace Tovana.SchoolDebug.Examples.Road;

/// <summary>Roads of pieces that can be driven one way only: a stray one looks right, but for its arrow.</summary>
public sealed class TT474Scene : PathScene
{
    /// <summary>
    /// A property, not a field: each read makes new ways and tiles, and Build reads it once. The
    /// first stray piece joins right and left, the same two sides as a straight piece of that road.
    /// </summary>
    private static Round[] Rounds =>
    [
        new(Way.OneWay("→→→", RoadTile.OneWay(Sides.Right, Sides.Left)), "house", TT474_SoundKey.Home),
        new(Way.OneWay("→→↓→", RoadTile.OneWay(Sides.Down, Sides.Left), RoadTile.OneWay(Sides.Left, Sides.Up)), "rabbit", TT474_SoundKey.Friend),
    ];

    public override string Title => "Example of a road with one-way pieces";

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Cream);
        foreach (var round in Rounds)
            scene.Stage<MakePathPlayStage>(stage =>
            {
                Grounds.Lawn.AddTo(stage.Node);
                stage.Road(round.Way, Paving.Asphalt);
                stage.Around((Pictures.Get("deciduous tree"), 230), (Pictures.Get("herb"), 90));
                stage.Pawn(VehiclesFromAbove.Car(Colors.Yellow, CarRoof.TaxiSign));
                stage.Goal(Pictures.Get(round.Goal));
                stage.goal.stays = true;
                (stage.task, stage.clear) = (round.Task, TT474_SoundKey.Arrived);
            });
    }

    /// <summary>
    /// Goal is the name of a picture, looked up when the stage is set up, and Task is a sound key.
    /// </summary>
    private sealed record Round(Way Way, string Goal, string Task);
}
