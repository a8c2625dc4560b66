namespace Tovana.Contents.Exp.E1563;

/// <summary>The sunshade over its frogs, and beside it the board on which its machine is joined. It is there when the child has chosen the roof.</summary>
internal sealed class CodingRoom
{
    /// <summary>The degrees of a pleasant morning.</summary>
    public const int Morning = 25;

    private const float Ground = -365, ShadeX = -395, BoardX = 358, TrayX = 330, TrayY = -438, Apart = 152;
    private const int Sky = 3, Behind = 10, Middle = 20, InFront = 40, OnTray = 61;

    private readonly Dictionary<E1563CodingType, Node> _parts = [];

    public CodingRoom(Node stage, ShadeShape shape)
    {
        Land = Backdrops.DryPond.AddTo(stage).FadesInto(Daytime.Night);
        var warmth = stage.Picture(Things.HotLight(), default, order: Sky);
        warmth.Color = Color.White.WithAlpha(0);
        Shade = stage.Figure(Sunshade.Clever, new(ShadeX, Ground + 10), 0.8f, Behind);
        Shade.Turn(shape);
        Shade.Fold(Sunshade.Steps, isWindy: false);
        Little = stage.Figure(Frogs.Little(), new(ShadeX - 165, Ground - 20), 0.88f, InFront);
        Grandmother = stage.Figure(Frogs.Grandmother(), new(ShadeX + 150, Ground - 20), 0.88f, InFront);
        Dozo = stage.Figure(Cast.Dozo, new(170, Ground + 44), 0.62f, Middle);
        Bimo = stage.Figure(Cast.Bimo, new(560, Ground + 44), 0.62f, Middle);
        Rudov = stage.Figure(Cast.Rudov, new(1200, Ground + 30), 0.68f, Middle + 1);
        var thermometer = stage.Thermometer(new(-40, -150), 0, 40, 250, Middle);
        thermometer.Degrees = Morning;
        var leaves = stage.Effect(Particles.Leaves with { Direction = 184, Speed = (700, 1100), Area = new(0, 900), Life = 3.4f, RunsAhead = 0, Rate = 7 }, at: new(1250, 0), order: InFront);
        Weather = new Node("weather", stage).Add<E1563Weather>(weather => (weather.thermometer, weather.warmth, weather.leaves) = (thermometer, warmth, leaves));
        var looks = E1563_Parts.LooksOf(shape);
        Board = E1563CodingBoard.Add(stage, Weather, looks, new(BoardX, 228), Behind);
        Tray = stage.Picture(Things.Board((5 * Apart) + 18, 178), new(TrayX, TrayY), order: OnTray - 1).Node;
        var types = Enum.GetValues<E1563CodingType>();
        foreach (var (type, at) in Game.Current.Random.Shuffle(types).Zip(Arrange.Row(types.Length, Apart)))
            _parts[type] = E1563_Parts.Add(stage, type, looks[type], at + new Vector2(TrayX, TrayY + 4), OnTray);
        foreach (var part in Parts.Append(Tray))
            part.IsSwitchedOn = false;
    }

    public Panorama Land { get; }
    public SkeletonRenderer Shade { get; }
    public SkeletonRenderer Little { get; }
    public SkeletonRenderer Grandmother { get; }
    public SkeletonRenderer Dozo { get; }
    public SkeletonRenderer Bimo { get; }

    /// <summary>Comes by when all is done.</summary>
    public SkeletonRenderer Rudov { get; }

    /// <summary>Where the parts lie at first.</summary>
    public Node Tray { get; }

    public E1563Weather Weather { get; }
    public E1563CodingBoard Board { get; }
    public IEnumerable<Node> Parts => _parts.Values;

    /// <summary>Whether a part still has to be brought to the board.</summary>
    public bool IsPartMissing => Parts.Any(static part => part.IsActive && part.Get<E1563CodingItem>()!.Place is null);

    public IEnumerable<SkeletonRenderer> FrogsHere => [Little, Grandmother];

    /// <summary>Parts come onto the tray, as soon as there is something to do with them.</summary>
    public void Bring(params IReadOnlyList<E1563CodingType> types)
    {
        foreach (var come in types.Select(type => _parts[type]).Append(Tray).Where(static one => !one.IsSwitchedOn).ToArray())
        {
            come.IsSwitchedOn = true;
            come.PopUp();
        }
    }
}
