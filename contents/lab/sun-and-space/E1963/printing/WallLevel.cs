using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;
using static Tovana.Contents.Exp.E1963.RoverCommand;
using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Exp.E1963;

/// <summary>A wall with gaps.</summary>
/// <param name="Heights">How high each column stands from the beginning.</param>
/// <param name="Start">The column over which the printer begins.</param>
/// <param name="Room">How many blocks fit in: enough for frames, but not for the way without them.</param>
/// <param name="Task">The key of what is asked for.</param>
/// <param name="Clear">The key of what is said at the end.</param>
internal sealed record WallLevel(int[] Heights, int Start, int Room, string Task, string Clear, Direction[] Ways, params ScriptStep[] Answer)
{
    private const float Floor = -196, WallX = -335, HintX = 340;
    private const int Land = 1, Behind = 4, Wall = 10, Front = 40;

    public static IReadOnlyList<WallLevel> All =>
    [
        new([0, 4, 4, 4, 4], 0, 1, E1963_SoundKey.Dozo13, E1963_SoundKey.Dozo15, [], ScriptStep.Repeat(4, Print)),
        new([1, 4, 4, 4, 2], 4, 5, E1963_SoundKey.Dozo16, E1963_SoundKey.Dozo17, [Left], ScriptStep.Repeat(2, Print), ScriptStep.Repeat(4, Left), ScriptStep.Repeat(3, Print)),
        new([4, 3, 3, 3, 3], 0, 2, E1963_SoundKey.Dozo18, E1963_SoundKey.Dozo19, [Right], ScriptStep.Repeat(4, Right, Print)),
        new([4, 2, 2, 2, 4], 4, 3, E1963_SoundKey.Dozo20, E1963_SoundKey.Dozo21, [Left, Right], ScriptStep.Repeat(3, Left, Print, Print)),
    ];

    public void Lay(E1963Game3 stage, bool isFirst)
    {
        var node = stage.Node;
        Backdrops.OpenSpace.AddTo(node);
        node.Add<NextMark>();
        node.Picture(WallPictures.Land, new(0, Floor - 150), order: Land);
        node.Picture(MoonPictures.Base, new(300, Floor + 64), 140, Behind);
        var wall = new Node("wall", node) { LocalPosition = new(WallX, Floor + (WallPictures.Size.Y / 2), 0) };
        wall.Picture(WallPictures.Gaps, default, order: Wall);
        wall.Picture(WallPictures.Rail, new(0, 50), order: Wall - 1);
        stage.columns = wall.Add<PieceColumns>(columns => (columns.heights, columns.rows, columns.cell) = (Heights, WallPictures.Rows, WallPictures.Cell));
        var top = WallPictures.Size.Y / 2;
        var printer = stage.mover = new Node("printer", wall) { LocalPosition = new(0, top + 100, 0) };
        printer.Picture(WallPictures.Nozzle, new(0, -22), 62, Front);
        printer.Figure(OpenVehicles.Rover().Front, new(0, 0), order: Front + 1, height: 120);
        (stage.mouth, stage.start) = (new(0, -70), Start);
        stage.dozo = node.Figure(Cast.Dozo, new(610, Floor - 8), order: Front, height: 240);
        SpaceSuit.PutHelmetOn(stage.dozo.Skeleton);
        stage.meteor = node.Picture(Pictures.Get("rock"), new(-1150, 620), 100, Front + 5).Node;
        stage.meteorHits = new(WallX - (WallPictures.Size.X / 2) - 40, Floor + 160);
        stage.clearEffect = node.Effect(Particles.Clear);
        stage.answer = Answer;
        stage.AddWideProgram(Room, Room + 1, [BlockKind.Repeat(), .. TileWalkStage.Arrows(Ways), new(Print, WallPictures.PrintBlock, Colors.Purple)]);
        stage.AddHint(HintX);
        (stage.task, stage.clear, stage.showsHand) = (Task, Clear, isFirst);
    }
}
