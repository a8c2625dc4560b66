namespace Tovana.Contents.Exp.E1363;

/// <summary>The house beside its power plant, and between them the board on which both are joined. It is there when the child has chosen the plant.</summary>
internal sealed class CircuitRoom
{
    /// <summary>The degrees of a cool house.</summary>
    public const int Cool = 20;

    private const float Ground = -330, TrayY = -440, TrayHeight = 190, Apart = 172, HouseX = 528, HouseHeight = 292;
    private const int Sky = 5, Behind = 10, Middle = 20, InFront = 40, Tray = 60, Button = 90;

    /// <summary>Where the fan turns in the gable, above the foot of the house.</summary>
    private const float Gable = 232;

    public CircuitRoom(Node stage, PowerSource source)
    {
        CoolHouse.Land.AddTo(stage);
        Plant = stage.Figure(source.Plant, new(-575, source.Ground), 0.9f, order: Behind);
        stage.Picture(PenguinHouse.Whole(), new(HouseX, Ground + 40 + (HouseHeight / 2)), HouseHeight, Behind);
        Fan = stage.Picture(PartPictures.Blades, new(HouseX, Ground + 40 + Gable), 82, Behind + 1).Node.Add<HouseFan>();
        Thermometer = stage.Thermometer(new(292, -205), 0, 50, 220, InFront);
        Thermometer.Degrees = Cool;
        Board = PowerBoard.Add(stage, source, Thermometer, new(0, 248), Middle);
        Dozo = stage.Figure(Cast.Dozo, new(-250, Ground), order: InFront);
        Dodu = stage.Figure(Cast.Dodu, new(40, Ground), order: InFront);
        stage.Picture(Things.Board((4 * Apart) + 30, TrayHeight), new(0, TrayY), order: Tray);
        var kinds = Enum.GetValues<PartKind>();
        Parts = [.. Game.Current.Random.Shuffle(kinds).Zip(Arrange.Row(kinds.Length, Apart), (kind, at) =>
        {
            var part = stage.Picture(PartPictures.Tile(kind, source), at + new Vector2(0, TrayY + 4), order: Tray + 1).Node;
            part.Name = $"{kind}";
            part.Area(new(PartTile.Size));
            return part.Add<PowerPart>(own => own.kind = kind);
        })];
        Warmth = stage.Picture(Things.HotLight(), default, order: Sky);
        Warmth.Color = Color.White.WithAlpha(0);
        NextButton = stage.Picture(Things.Button(Symbol.Right, Colors.Green, 150), new(600, TrayY + 20), order: Button).Node;
        NextButton.Area(new(150));
        Thermometer.Node.IsSwitchedOn = NextButton.IsSwitchedOn = false;
    }

    public SkeletonRenderer Plant { get; }
    public HouseFan Fan { get; }
    public Thermometer Thermometer { get; }
    public PowerBoard Board { get; }
    public SkeletonRenderer Dozo { get; }
    public SkeletonRenderer Dodu { get; }
    public IReadOnlyList<PowerPart> Parts { get; }

    /// <summary>The light of a hot day.</summary>
    public SpriteRenderer Warmth { get; }

    /// <summary>Leads on when all runs.</summary>
    public Node NextButton { get; }

    public PowerPart Sensor => Parts.First(static part => part.kind == PartKind.Sensor);
    public PowerPart Switch => Parts.First(static part => part.kind == PartKind.Switch);

    public static bool IsOnTray(PowerPart part) => part.Node.LocalPosition.Y < TrayY + (TrayHeight / 2);
}
