using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;
using static Tovana.Contents.Exp.E1963.RoverCommand;
using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Exp.E1963;

/// <summary>A way over the moon, with dust to dig for.</summary>
/// <param name="Room">How many blocks fit in: enough for frames, but not for the way without them.</param>
/// <param name="Task">The key of what is asked for.</param>
/// <param name="Clear">The key of what is said at the end.</param>
internal sealed record DigMap(int Room, string Task, string Clear, Direction[] Ways, params ScriptStep[] Answer)
{
    private const int DustOrder = 12;
    private const float DustSize = 0.62f;

    public static IReadOnlyList<DigMap> All =>
    [
        new(2, E1963_SoundKey.Dozo1, E1963_SoundKey.Dozo2, [Right], ScriptStep.Repeat(3, Right, Dig)),
        new(5, E1963_SoundKey.Dozo3, E1963_SoundKey.Dozo4, [Right], ScriptStep.Repeat(3, Right), Dig, ScriptStep.Repeat(2, Right), Dig),
        new(3, E1963_SoundKey.Dozo5, E1963_SoundKey.Dozo6, [Right, Up], ScriptStep.Repeat(3, Right, Up, Dig)),
        new(3, E1963_SoundKey.Dozo7, E1963_SoundKey.Dozo8, [Right, Down], ScriptStep.Repeat(3, Down, Right, Dig)),
    ];

    public void Lay(E1963Game2 stage, int number)
    {
        stage.Node.Picture(MoonPictures.Ground, default, order: -1);
        stage.Node.Add<NextMark>();
        stage.AddTiles(static _ => MoonPictures.Tile, Answer);
        stage.AddPawn(MoonPictures.RoverFromAbove, 0.78f);
        stage.AddGoal(Guests.Get("spacewoman"));
        SpaceSuit.PutHelmetOn(stage.goal.Get<SkeletonRenderer>()!.Skeleton);
        stage.dust = stage.Spots.ToDictionary(static tile => tile, tile => (Add(tile, MoonPictures.Dust), Add(tile, MoonPictures.Hole)));
        foreach (var watcher in stage.Watchers(Cast.Dozo))
            SpaceSuit.PutHelmetOn(watcher.Skeleton);
        stage.Around((MoonPictures.Crater(0), 170), (Pictures.Get("rock"), 130), (MoonPictures.Crater(1), 150));
        stage.Strew((Pictures.Get("rock"), 60), (MoonPictures.Crater(2), 70));
        stage.digEffect = stage.Node.Effect(Particles.Puff);
        stage.AddWideProgram(Room, Room + 1, [BlockKind.Repeat(), .. TileWalkStage.Arrows(Ways), new(Dig, MoonPictures.DigBlock, Colors.Purple)]);
        stage.AddHint();
        (stage.task, stage.clear, stage.showsHand, stage.showsArrows, stage.showsAll) = (Task, Clear, number is 0 or 2, true, number == 2);
        stage.isLesson = number == 2;
        if (number == 0)
            stage.music = E1963_SoundKey.BGM011;

        Node Add(int tile, Picture look) => stage.tiles[tile].Node.Picture(look, default, stage.Cell * DustSize, DustOrder).Node;
    }
}
