namespace Tovana.Contents.Exp.E1163;

/// <summary>A ride on the cable, higher up the mountain each time. The cable rises to the left.</summary>
/// <param name="Place">Over which it goes.</param>
/// <param name="Task">What the child shall do.</param>
/// <param name="Clear">What is said when it is done.</param>
/// <param name="Starts">What begins a script.</param>
/// <param name="Blocks">What the car can be told.</param>
internal sealed record CarRide(Backdrop Place, string Task, string Clear, IReadOnlyList<When> Starts, IReadOnlyList<InputType> Blocks)
{
    private const float Half = 3100, Height = 1013, Low = -66, Sag = 163, Thread = 150, End = 1060, Wheel = 56;
    private const int Order = 10;

    private static readonly Vector2 s_view = new(0, -385);

    /// <summary>Where sweets hang; a second lot comes after the first.</summary>
    public IReadOnlyList<float[]> Sweets { get; init; } = [];

    public float Start { get; init; }

    /// <summary>Where the car has to stop.</summary>
    public float? Station { get; init; }

    public bool IsFree { get; init; }

    /// <summary>Says which button is pressed now, where there is a new one.</summary>
    public string Press { get; init; } = "";

    public void Build(E1163_Stage_3 stage, CableCar car)
    {
        stage.Node.Add<NextMark>();
        Place.AddTo(stage.Node).Follow(rise: 0.9f);
        var way = stage.cableCar = Ropeway.Add(stage.Node, new(-Half, Height), new(Half, Low), Sag, Order);
        (way.Leftmost, way.Rightmost, way.pace, way.View) = (-Half + End, Half - End, 620, s_view);
        way.Rope.Color = Colors.Steel.Darker(0.4f);
        foreach (var x in new[] { -Wheel * 0.6f, Wheel * 0.6f })
            way.Roll(way.Wheels.Picture(CableParts.Wheel, new(x, Wheel * 0.5f), Wheel, Order + 1).Node, Wheel / 2);
        (stage.car, stage.start, stage.station) = (car, Start, Station);
        (stage.task, stage.press, stage.more, stage.clear) = (Task, Press, E1163_SoundKey.kr_E1163_ppi_27, Clear);
        stage.sweets = stage.Node.Add<SweetLine>(line => (line.way, line.lots) = (way, new(Sweets.Select(lot => lot.Select((x, i) => (x, Candy.Hang(stage.Node, way.At(x), Thread, i, Order + 2))).ToArray()))));
        if (Station is { } station)
            Landing.Add(stage.Node, way.At(station), Order - 3);
        stage.AddScripts([.. Starts.Select(Look)], room: 2, [.. Blocks.Select(Block)]);
        if (IsFree)
            stage.clearButton = DoneButton(stage.Node);
    }

    private static ScriptStart Look(When when) => when switch
    {
        When.Left => ScriptStart.Button(when, Colors.Green),
        When.Right => ScriptStart.Button(when, Colors.Orange),
        When.Candy => new(when, Pictures.Get("candy")),
        _ => new(when, Landing.Sign),
    };

    private static BlockKind Block(InputType command) => command switch
    {
        InputType.Left => new(command, Pictures.Get("left arrow"), Colors.Blue),
        InputType.Right => new(command, Pictures.Get("right arrow"), Colors.Red),
        InputType.Effect => new(command, Pictures.Get("fireworks"), Colors.Purple),
        InputType.Stop => new(command, Pictures.Get("stop sign"), Colors.Yellow),
        _ => BlockKind.Choice(command, Colors.Green, (Noise.Rooster, Pictures.Get("rooster")), (Noise.Sheep, Pictures.Get("ewe")), (Noise.Horse, Pictures.Get("horse face")), (Noise.Cash, Pictures.Get("coin"))),
    };

    private static Node DoneButton(Node stage)
    {
        var button = new Node("done", stage);
        button.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(1, 0), new(120, 60)));
        button.Picture(Things.Button(Symbol.Check, Colors.Green, 150), default, order: 450);
        button.Area(new(150));
        return button;
    }
}
