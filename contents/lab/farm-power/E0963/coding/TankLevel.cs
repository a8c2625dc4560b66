using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;
using static Tovana.Contents.Exp.E0963.E0963_CommandType;

namespace Tovana.Contents.Exp.E0963;

/// <summary>A tank to fill.</summary>
/// <param name="Heights">How much lies in each column from the beginning.</param>
/// <param name="Start">The column over which the tube begins.</param>
/// <param name="Task">The key of what is asked for.</param>
/// <param name="Clear">The key of what is said at the end.</param>
internal sealed record TankLevel(Color Wall, int[] Heights, int Start, string Task, string Clear, BlockKind[] Blocks, params ScriptStep[] Answer)
{
    private const float Floor = -196, TankX = -330, HintX = 330, DozoX = 470;
    private const int Behind = 5, Front = 40;

    public static IReadOnlyList<TankLevel> All =>
    [
        new(Color.Rgb(0xBFE3D8), [4, 4, 4, 2], 3, E0963_SoundKey.Fill1, E0963_SoundKey.Full1, [Shoot], Poop, Poop),
        new(Color.Rgb(0xF6DDB8), [4, 2, 4, 4], 3, E0963_SoundKey.Fill2, E0963_SoundKey.Full2, [.. TileWalkStage.Arrows(Left, Right), Shoot], Left, Left, Poop, Poop),
        new(Color.Rgb(0xD6D3F2), [4, 4, 4, 0], 3, E0963_SoundKey.Fill3, E0963_SoundKey.Full3, [Shoot, BlockKind.Repeat()], ScriptStep.Repeat(4, Poop)),
        new(Color.Rgb(0xF7CFC6), [4, 3, 3, 3], 0, E0963_SoundKey.Fill4, E0963_SoundKey.Full4, [.. TileWalkStage.Arrows(Right), Shoot, BlockKind.Repeat()], ScriptStep.Repeat(3, Right, Poop)),
        new(Color.Rgb(0xBBDDF2), [3, 3, 3, 0], 0, E0963_SoundKey.Fill5, E0963_SoundKey.Full5, [.. TileWalkStage.Arrows(Right), Shoot, BlockKind.Repeat()], ScriptStep.Repeat(3, Poop, Right), ScriptStep.Repeat(4, Poop)),
    ];

    private static BlockKind Shoot => new(Poop, TankPictures.Shoot, Colors.Purple);

    /// <param name="number">Counted from 0.</param>
    public void Lay(E0963_Coding_Stage stage, int number)
    {
        stage.Node.Picture(GasWorks.Hall(Wall, Floor, new(110, 110), new(760, 110), new(-860, 110)), default, order: -1);
        stage.Node.Add<NextMark>();
        var tank = new Node("tank", stage.Node) { LocalPosition = new(TankX, Floor + 20 + (TankPictures.Inside.Y / 2), 0) };
        tank.Picture(TankPictures.Back, default, order: Behind);
        tank.Picture(TankPictures.Front, default, order: Front);
        var top = TankPictures.Inside.Y / 2;
        tank.Picture(TankPictures.Rail, new(0, top + 150), order: Front);
        stage.columns = tank.Add<PieceColumns>(columns => (columns.heights, columns.rows, columns.cell) = (Heights, TankPictures.Rows, TankPictures.Cell));
        (stage.mover, stage.mouth, stage.start) = (tank.Picture(TankPictures.Tube, new(0, top + 96), order: Front + 1).Node, new(0, -60), Start);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(DozoX, Floor - 6), order: Behind, height: 330);
        stage.completeParticle = stage.Node.Effect(Particles.Clear);
        stage.answer = Answer;
        stage.AddCoding(Blocks);
        stage.AddHint(HintX);
        // The second one brings arrows along.
        (stage.task, stage.clearNarrationKey, stage.showsHand) = (Task, Clear, number < 2);
        stage.praisesFrame = Clear == E0963_SoundKey.Full3;
        if (number == 0)
            EarlyMusic.Add(stage.Node, E0963_SoundKey.BGM003, fadeSeconds: 2);
    }
}
