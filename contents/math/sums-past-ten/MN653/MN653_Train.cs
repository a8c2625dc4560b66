namespace Tovana.Contents.Math.MN653;

/// <summary>An engine and ten wagons, each with a box. Where one is missing, a place shines when its turn comes.</summary>
public sealed class MN653_Train : Component
{
    public const int Length = 10;

    private const float Apart = 250, EngineSize = 0.8f, BoxY = 142, WheelY = 30, WheelSize = 66, FarAway = 2200, GapX = 110, Small = 0.48f, TurnsPerUnit = 1.4f;

    private const float Faint = 0.2f, BlinkSeconds = 0.5f;

    private readonly List<Node> _wheels = [];
    private readonly HashSet<int> _blinking = [];
    private SkeletonRenderer _engine = null!;
    private int[] _missing = [];

    /// <summary>How much more each box has than the one before.</summary>
    public int Step { get; private set; }

    /// <summary>The boxes, from the first on.</summary>
    public Node[] Boxes { get; private set; } = [];

    /// <summary>Where the missing ones belong, in their order.</summary>
    public DropPlace[] Slots { get; private set; } = [];

    public static MN653_Train Add(Node stage, float rails, int step, int[] missing, string paint)
    {
        var node = new Node("train", stage) { LocalPosition = new(FarAway, rails, 0) };
        return node.Add<MN653_Train>(train =>
        {
            var color = Colors.Named(paint)!.Value;
            (train._missing, train.Step) = (missing, step);
            var engine = Vehicles.Get("train");
            train._engine = node.Figure(engine, new((-Apart / 2) - (engine.Bounds.Width * EngineSize / 2) - 6, 0), EngineSize, order: 12, looksLeft: true);
            train._engine.Skeleton.SetSkin(paint);
            for (var i = 0; i < Length; i++)
                train.AddWagon(node, new(i * Apart, 0), color);
            train.Boxes = [.. Enumerable.Range(0, Length).Select(i => MN653_Item.Draw(node, (i + 1) * step, new(i * Apart, BoxY), color, order: 14))];
            train.Slots = [.. missing.Select(place => Slot(node, place * step, new((place - 1) * Apart, BoxY)))];
        });
    }

    /// <summary>The first place that still lacks its box, or -1.</summary>
    public int NextSlot => Array.FindIndex(_missing, place => !Boxes[place - 1].IsSwitchedOn);

    /// <summary>Rolls until a place without a box is in the middle, and lets it shine. Only this one takes its box.</summary>
    public async Task RollTo(int slot, float seconds, CancellationToken token)
    {
        await Roll(GapX - ((_missing[slot] - 1) * Apart), seconds, Ease.InOutQuad, token);
        _engine.State.Set(0, "idle", loop: true);
        foreach (var (i, place) in Slots.Index())
            place.Node.IsSwitchedOn = i == slot;
        Slots[slot].Node.Pulse(1.12f, 0.7f, 3);
        // It blinks until its box is there.
        if (_blinking.Add(slot))
            Slots[slot].Node.Find<SpriteRenderer>()!.FadeTo(Faint, BlinkSeconds).Ease(Ease.InOutCubic).BackAndForth();
    }

    /// <summary>Whether a box is held over an empty wagon whose turn comes later.</summary>
    public bool IsOverLater(Node box) =>
        Slots.Zip(_missing).Any(slot => !slot.First.Node.IsSwitchedOn && !Boxes[slot.Second - 1].IsSwitchedOn && Vector3.Distance(slot.First.Node.Position, box.Position) < Apart / 2);

    /// <summary>The number of the box that is missing there.</summary>
    public int Wanted(DropPlace slot) => _missing[Array.IndexOf(Slots, slot)] * Step;

    /// <summary>The missing box is there.</summary>
    public Node Fill(DropPlace slot)
    {
        slot.Node.IsSwitchedOn = false;
        var box = Boxes[(Wanted(slot) / Step) - 1];
        box.IsSwitchedOn = true;
        box.Pulse(1.2f, 0.7f);
        return box;
    }

    /// <summary>Goes so far away that one sees all of it.</summary>
    public Task ShowAll(float seconds, CancellationToken token)
    {
        Node.ScaleTo(Small, seconds);
        return Roll(-Small * ((Length * Apart / 2) - (_engine.Data!.Bounds.Width * EngineSize / 2) - (Apart / 2)), seconds, Ease.InOutQuad, token);
    }

    public Task Leave(float seconds, CancellationToken token) => Roll(-FarAway, seconds, Ease.InQuad, token);

    protected override void OnCreate()
    {
        foreach (var place in _missing)
            Boxes[place - 1].IsSwitchedOn = false;
        foreach (var slot in Slots)
            slot.Node.IsSwitchedOn = false;
    }

    private Task Roll(float x, float seconds, Ease ease, CancellationToken token)
    {
        _engine.State.Set(0, "move", loop: true);
        foreach (var wheel in _wheels)
            wheel.SpinBy((Node.LocalPosition.X - x) * TurnsPerUnit, seconds).Ease(ease);
        return Node.MoveLocalXTo(x, seconds).Ease(ease).Finished(token);
    }

    private void AddWagon(Node train, Vector2 at, Color color)
    {
        var look = Picture.Draw($"flat wagon {color}", Apart, 60, p =>
        {
            p.Fill(Craft.Box(0, -8, Apart, 12, 4), Color.Rgb(0x4A4F68));
            p.Solid(Craft.Box(0, 6, Apart - 22, 34, 10), color.Darker(0.22f), 9);
        });
        train.Picture(look, at + new Vector2(0, 48), order: 12);
        foreach (var side in new[] { -70, 70 })
            _wheels.Add(train.Picture(s_wheel, at + new Vector2(side, WheelY), WheelSize, order: 13).Node);
    }

    private static DropPlace Slot(Node train, int number, Vector2 at)
    {
        var node = new Node($"place of {number}", train) { LocalPosition = new(at, 0) };
        node.Picture(s_place, default, order: 14);
        node.Words("?", new(0, 2), 100, Colors.Orange, order: 15);
        node.Area(MN653_Item.Size + new Vector2(30, 60));
        return node.Add<DropPlace>(place => place.Takes = piece => piece is MN653_Item item && item.Number == number);
    }

    private static readonly Picture s_wheel = Picture.Draw("wheel of a wagon", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(49), Color.Rgb(0x3F4560));
        p.Fill(Shape.Circle(34), Color.Rgb(0xAEB6CC));
        p.Fill(Craft.Box(0, 0, 66, 9, 4), Color.Rgb(0x3F4560));
        p.Fill(Craft.Box(0, 0, 9, 66, 4), Color.Rgb(0x3F4560));
    });

    private static readonly Picture s_place = Picture.Draw("place of a box", MN653_Item.Size.X + 20, MN653_Item.Size.Y + 20, static p =>
    {
        var area = Rect.Around(default, MN653_Item.Size);
        p.Fill(Shape.Box(area, 24), Color.Rgb(0xFFF1B0, 0.85f));
        p.Stroke(Shape.Box(area, 24), Colors.Yellow, 12);
    });
}
