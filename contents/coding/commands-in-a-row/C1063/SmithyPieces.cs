namespace Tovana.Contents.Coding.C1063;

/// <summary>Puts the smithy with its belts into a stage, above the blocks.</summary>
internal static class SmithyPieces
{
    public const int Lanes = 2;

    /// <summary>From one thing on a belt to the next, as the belt measures.</summary>
    public const float Step = 300;

    private const float LaneHeight = 240, PanelTop = -200, BeltWidth = 2400, BeltFromAnvil = 88, FurnaceX = 815, MastHeight = 1100;
    private const int BeltOrder = 10;

    /// <param name="row">What comes: h and s on the lower belt, H and S on the upper one.</param>
    public static void AddSmithy(this C1063_Stage stage, string row, int startLane)
    {
        var lanes = row.Any(char.IsUpper) ? Lanes : 1;
        // One belt has room for larger things.
        var (size, robot, platformX) = lanes == 1 ? (1.05f, 1.4f, -500) : (0.72f, 1, -545);
        var lowest = PanelTop + (SmithPictures.AnvilHeight * robot);
        var anvil = platformX + (C1063_Robot.AnvilX * robot);
        var beltX = anvil + (BeltFromAnvil * robot) + (BeltWidth / 2 * size);
        var first = (anvil + (Step * size * 0.8f) - beltX) / size;
        stage.Node.Picture(SmithPictures.Wall, default, order: -100);
        stage.Node.Picture(SmithPictures.Mast, new(platformX, 0), order: -50);
        stage.Node.Picture(SmithPictures.Mast, new(beltX - (((BeltWidth / 2) - 110) * size), lowest + ((lanes - 1) * LaneHeight) - (60 * size) - (MastHeight / 2)), order: -50);
        stage.belts = [.. Enumerable.Range(0, lanes).Select(lane =>
        {
            var belt = stage.Node.Belt(new(beltX, lowest + (lane * LaneHeight) - (Belt.Top * size)), BeltWidth, lane == 0 ? Colors.Blue : Colors.Green, BeltOrder);
            belt.Node.LocalScale = new(size);
            return belt;
        })];
        stage.weapons = [.. row.Select((letter, i) =>
        {
            var lane = char.IsUpper(letter) ? 1 : 0;
            return (C1063_Weapon.Add(stage.belts[lane].Node, char.ToLowerInvariant(letter) == 'h' ? WeaponType.Hammer : WeaponType.Spear, new(first + (i * Step), Belt.Top)), lane);
        })];
        stage.Node.Picture(SmithPictures.Furnace, new(FurnaceX, 20), order: 60);
        stage.platforms = [.. Enumerable.Range(0, Lanes).Select(static lane => PanelTop + (lane * LaneHeight))];
        stage.startLane = startLane;
        stage.robot = C1063_Robot.Add(stage.Node, new(platformX, stage.platforms[startLane]), robot);
        var dwarf = stage.Node.Figure(Guests.Get("dwarf"), new(120, -560), 1.7f, order: 300);
        stage.dwarf = dwarf.Node.Add<ProgrammingGuide>(guide => (guide.figure, guide.enterOffsetY) = (dwarf, 900));
    }
}
