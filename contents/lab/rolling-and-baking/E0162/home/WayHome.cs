using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;
using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Exp.E0162;

/// <summary>A part of papa bear's way home, up to the next gate.</summary>
/// <param name="Paint">The colour of the gate.</param>
/// <param name="Task">The key of what is asked for.</param>
/// <param name="Clear">The key of what is said at the gate.</param>
/// <param name="Blocks">The directions to choose from.</param>
/// <param name="Shown">So many steps one sees, pale, from the start.</param>
internal sealed record WayHome(Backdrop Ground, Color Stone, Color Paint, string Task, string Clear, Direction[] Blocks, int Shown, params Direction[] Steps)
{
    private const float GateSize = 1.25f;
    private const int BehindPapa = 20;

    private static readonly (Picture Look, float Height)[]
        s_woods = [(Pictures.Get("deciduous tree"), 230), (Things.Hive(), 150), (Pictures.Get("evergreen tree"), 210)],
        s_heights = [(Pictures.Get("evergreen tree"), 230), (Pictures.Get("rock"), 130), (Pictures.Get("snowman"), 170)];

    public static IReadOnlyList<WayHome> All =>
    [
        new(Grounds.Lawn.In(Season.Autumn).At(Daytime.Evening), Color.Rgb(0xB9B4CE), Colors.Green, E0162_SoundKey.ppi_1, E0162_SoundKey.ppi_4, [Up, Down], 0, Up, Up) { Around = s_woods, Strewn = ["mushroom", "fallen leaf"] },
        new(Grounds.Meadow.In(Season.Autumn), Color.Rgb(0xC9A98A), Colors.Red, E0162_SoundKey.ppi_2, E0162_SoundKey.ppi_6, [Left, Right], 0, Right, Right, Right) { Around = s_woods, Strewn = ["sunflower", "fallen leaf"] },
        new(Grounds.Earth, Color.Rgb(0xF2D3A8), Colors.Blue, E0162_SoundKey.ppi_2_1, E0162_SoundKey.ppi_4_1, [Left, Right, Up, Down], 2, Up, Up, Right, Right) { Around = [(Pictures.Get("scarecrow"), 190), (Pictures.Get("basket"), 120)], Strewn = ["carrot", "sheaf of rice"] },
        new(Grounds.Snow, Color.Rgb(0xA9B4CC), Colors.Purple, E0162_SoundKey.ppi_2_2, E0162_SoundKey.ppi_7, [Left, Right, Up, Down], 0, Down, Left, Down, Left) { Around = s_heights, Strewn = ["snowflake", "rock"] },
    ];

    private (Picture Look, float Height)[] Around { get; init; } = [];
    private string[] Strewn { get; init; } = [];

    public void Lay(E0162_5_Manager stage, bool isFirst, bool isLast)
    {
        Ground.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.AddTiles(_ => Slab(Stone), [.. Steps.Select(static step => (ScriptStep)step)]);
        // It stands behind whoever comes to the last tile.
        var height = stage.Cell * GateSize;
        stage.goal = stage.Node.Picture(Gate.Draw(Paint, isOpen: false), stage.tiles[^1].Node.Position.AsVector2() + new Vector2(0, (height / 2) - (stage.Cell * 0.3f)), height, BehindPapa).Node;
        stage.openGate = Gate.Draw(Paint, isOpen: true);
        stage.AddPawn(BearFamily.Papa);
        stage.Watchers(Cast.Dozo, BearFamily.Tobi);
        stage.Around(Around);
        stage.Strew([.. Strewn.Select(static thing => (Pictures.Get(thing), 76f))]);
        stage.AddSlots(Steps.Length, [.. TileWalkStage.Arrows(Blocks)]);
        stage.ShowSteps(..Shown);
        stage.AddHint();
        stage.clearEffect = stage.Node.Effect(Particles.Twinkle with { Loops = false, Duration = 1 });
        if (isLast)
            stage.joy = stage.Node.Effect(Particles.Clear, order: 50);
        (stage.task, stage.clear, stage.showsHand, stage.showsArrows) = (Task, Clear, isFirst, isFirst);
        (stage.whenReady, stage.isReadyOnce) = (E0162_SoundKey.ppi_3, true);
        if (isFirst)
            stage.noReactionGuideInterval = Hesitation.Short;
    }

    private static Picture Slab(Color color) => Picture.Draw($"slab of a way {color}", 140, 140, p =>
    {
        p.Solid(Craft.Box(0, 0, 128, 124, 26), color, 9);
        p.Fill(Craft.Box(-14, 22, 70, 26, 13), color.Lighter(0.3f));
        foreach (var (x, y) in new[] { (32, -26), (-34, -22), (4, -38) })
            p.Fill(Shape.Circle(new(x, y), 5), color.Darker(0.14f));
    });
}
