namespace Tovana.Contents.Math.Clocks;

/// <summary>
/// The clock that a child has made, with hands that it can turn. All that the clock knows is the time: hands, hour, day and night come from it,
/// and both hands always go together.
/// </summary>
public sealed class TurningClock : Component, IShowsOnCard
{
    public const int Hour = 60, HalfDay = 12 * Hour, Day = 2 * HalfDay;

    private const float RestSeconds = 0.25f, TickSeconds = 1, CallSeconds = 0.6f;

    /// <summary>How far beside the asked minute a hand may be let go, how far before the asked hour, and how far before the next one.</summary>
    private const int MinutesBeside = 10, MinutesBefore = 19, MinutesBeforeNext = 15, MinutesTrembled = 2;

    /// <summary>Whoever wants to turn the long hand all the way around may stop so many minutes too early. What is farther away was meant as a number.</summary>
    private const int MinutesTooShort = 7;

    private readonly Dictionary<ClockPart, SpriteRenderer> _parts = [];
    private ClockHand _minuteHand = null!, _hourHand = null!;
    private SpriteRenderer _cap = null!;
    private Tween? _run;
    private double _nextTick;
    private int _taken;

    /// <summary>Told when the child takes a hand.</summary>
    public event Action? Taken;

    /// <summary>Told when the child has let go of a hand: which one, the time before, and the time on which the hands come to rest.</summary>
    public event Action<ClockHand, int, int>? Turned;

    /// <summary>Where the hands come to rest: every so many minutes.</summary>
    public int step = Hour;

    /// <summary>The hands swell twice to call the child: so many seconds after the first time comes the second one.</summary>
    public float callsApart = CallSeconds;

    /// <summary>The key of what is heard each second while the hour hand is turned.</summary>
    public string hourTick = Clock_SoundKey.mm601_clock_01;

    /// <summary>A time towards which the clock is generous, since it is asked for.</summary>
    public int? asked;

    /// <summary>The minutes since midnight; after a day they go on.</summary>
    public float Minutes
    {
        get;
        set
        {
            if (field != value && (IsTurning || IsHeld) && Game.Clock.Time >= _nextTick)
            {
                SoundLoader.PlaySfxFromKey(_hourHand.IsDragging ? hourTick : Clock_SoundKey.mm601_clock_01);
                _nextTick = Game.Clock.Time + TickSeconds;
            }
            field = value;
            _hourHand.Show();
            // Whoever leads the short hand sees the long one rest.
            if (!_hourHand.IsDragging)
                _minuteHand.Show();
        }
    }

    /// <summary>Whether the child may turn the hands in its turn. Whoever tries where it may not has touched the clock. It is settled before the clock is seen.</summary>
    public bool CanTurn { get; set; } = true;

    /// <summary>Whether the minutes stand around the dial, from ten to ten.</summary>
    public bool HasMinutes { get; private set; }

    Node IShowsOnCard.OnCard => Node;

    /// <summary>Whether it is light outside.</summary>
    public bool IsDay => Within(Minutes, Day) is >= 6 * Hour and < 18 * Hour;

    /// <summary>Whether the child has a hand of it between its fingers.</summary>
    public bool IsHeld => _minuteHand.IsDragging || _hourHand.IsDragging;

    public ClockHand MinuteHand => _minuteHand;

    public ClockHand HourHand => _hourHand;

    /// <summary>Whether the child has led the long hand to a number at last, and it hasn't stayed there.</summary>
    public bool HasSprungBack { get; private set; }

    /// <summary>Whether the hands move by themselves.</summary>
    public bool IsTurning => _run is { IsActive: true };

    /// <summary>Puts a clock into a scene, held by its middle. Its dial is 640 wide.</summary>
    public static TurningClock Add(Node parent, Vector2 at, OwnClock look, float size = 1, int order = 10)
    {
        var node = new Node("clock", parent) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) };
        var clock = node.Add<TurningClock>();
        clock.Build(order);
        foreach (var part in Enum.GetValues<ClockPart>())
            clock.Wear(part, look.Find(part));
        clock.Minutes = 13 * Hour;
        return clock;
    }

    /// <summary>What a time looks like on a clock: the same in the morning and in the evening.</summary>
    public static int OnDial(int time) => (int)Within(time, HalfDay);

    /// <summary>Shows a part of this animal; without one, where it is missing.</summary>
    public void Wear(ClockPart part, ClockAnimal? animal)
    {
        _parts[part].Sprite = new Sprite(ClockPictures.Of(part, animal));
        if (part == ClockPart.MinuteHand)
            _cap.Sprite = new Sprite(ClockPictures.CapOf(animal));
    }

    /// <summary>Writes the minutes onto the frame, from ten to ten, for whoever has to find them.</summary>
    public void ShowMinutes()
    {
        HasMinutes = true;
        var order = _cap.SortingOrder;
        for (var minute = 0; minute < Hour; minute += 10)
            Node.Words($"{minute:00}", ClockPictures.Toward(minute * 12) * ClockPictures.Ring, 52, Color.White, order);
    }

    public Node PartOf(ClockPart part) => _parts[part].Node;

    /// <summary>Both hands go on together until the clock shows this time, for so many seconds.</summary>
    public async Task RunTo(int time, float seconds, CancellationToken token)
    {
        var way = Within(time - Minutes, HalfDay);
        await Glide(Minutes + way, seconds, Ease.InOutQuad).Finished(token);
    }

    /// <summary>The hands tremble, as if the clock had struck.</summary>
    public void Strike()
    {
        _minuteHand.Wobble();
        _hourHand.Wobble();
    }

    /// <summary>The hands swell twice: they can be turned.</summary>
    public void CallHands()
    {
        foreach (var hand in new[] { _minuteHand, _hourHand })
        {
            hand.Look.Pulse(length: CallSeconds);
            hand.Look.Pulse(length: CallSeconds).After(callsApart);
        }
    }

    /// <summary>What leads to a time: first the minute hand, then the hour hand.</summary>
    public Move MoveTo(int time)
    {
        var minutes = MathF.IEEERemainder(time - Minutes, Hour);
        return MathF.Abs(minutes) > 0.5f
            ? new Move.Trace(_minuteHand.WayTo(minutes))
            : new Move.Trace(_hourHand.WayTo(MathF.IEEERemainder(time - Minutes, HalfDay)));
    }

    internal void Take()
    {
        _run?.Complete();
        _taken = (int)MathF.Round(Minutes);
        SoundLoader.PlaySfxFromKey(Clock_SoundKey.mo523_03_dragtouch);
        Taken?.Invoke();
    }

    internal void LetGo(ClockHand hand, bool isTurned)
    {
        var rest = !isTurned ? _taken : hand == _hourHand ? RestOfHours() : RestOfMinutes();
        hand.Beside = MathF.Abs(Minutes - rest);
        HasSprungBack = isTurned && hand == _minuteHand && (rest == _taken || hand.Beside > MinutesTooShort);
        // Who lets go hears no more ticking.
        _nextTick = Game.Clock.Time + RestSeconds + 0.05;
        Glide(rest, RestSeconds, Ease.OutQuad).OnComplete(() =>
        {
            // As long as the hands move, nobody can be shown how they are turned.
            if (rest == _taken)
                Interact.Above(Node)?.Stray();
        });
        SoundLoader.PlaySfxFromKey(Clock_SoundKey.mo523_01_smalldrop);
        hand.Wobble();
        Turned?.Invoke(hand, _taken, rest);
    }

    private static float Within(float minutes, int span) => minutes - (span * MathF.Floor(minutes / span));

    /// <summary>The nearest of the times that come again and again, like every five past.</summary>
    private static int Nearest(float minutes, int first, int every) => first + (every * (int)MathF.Ceiling(((minutes - first) / every) - 0.5f));

    private int RestOfMinutes() =>
        asked is { } time && Nearest(Minutes, time, Hour) is var meant && MathF.Abs(meant - Minutes) < MinutesBeside ? meant : Nearest(Minutes, 0, step);

    /// <summary>Whoever turns the hour hand means the hour: the minutes stay.</summary>
    private int RestOfHours()
    {
        var minute = (int)Within(_taken, Hour);
        // At half past four the hand belongs behind the four; whoever leads it to the four itself has understood.
        // Whoever begins with the hour hand may lead it there, too, before the minute hand points down.
        // At the next hour it means that one, unless it belongs close to it, or any minute may be asked for.
        if (asked is { } time && (minute > 0 || time % Hour > 0) && Nearest(Minutes - (Hour / 2f), time - (int)Within(time, Hour), HalfDay) is var hour
            && Minutes - hour >= -MinutesBefore && Minutes - hour < (HasMinutes || time % Hour > Hour / 2 ? Hour : Hour - MinutesBeforeNext))
            return hour + minute;
        // The same without a task: at half past the hour is the one that it has come to, or passed.
        return asked is null && minute > 0 ? Nearest(Minutes - (Hour / 2f) + MinutesTrembled, 0, Hour) + minute : Nearest(Minutes, minute, Hour);
    }

    private Tween Glide(float minutes, float seconds, Ease ease)
    {
        _run?.Kill();
        return _run = Tween.Value(() => Minutes, value => Minutes = value, minutes, seconds).On(Node).Ease(ease);
    }

    private void Build(int order)
    {
        (_minuteHand, _hourHand) = (AddHand("minute hand", Hour), AddHand("hour hand", HalfDay));
        foreach (var (part, above) in new[] { (ClockPart.Strap, 0), (ClockPart.Face, 1), (ClockPart.Frame, 2), (ClockPart.HourHand, 4), (ClockPart.MinuteHand, 5) })
            AddPart(part, order + above);
        for (var part = ClockPart.One; part <= ClockPart.Twelve; part++)
            AddPart(part, order + 3);
        _cap = Node.Add<SpriteRenderer>(cap => (cap.SortingLayer, cap.SortingOrder) = (SortingLayers.Object, order + 6));
    }

    private void AddPart(ClockPart part, int order)
    {
        var parent = part switch { ClockPart.HourHand => _hourHand.Look, ClockPart.MinuteHand => _minuteHand.Look, _ => Node };
        _parts[part] = new Node($"{part}", parent).Add<SpriteRenderer>(look => (look.SortingLayer, look.SortingOrder) = (SortingLayers.Object, order));
        _parts[part].Node.LocalPosition = new(ClockPictures.PlaceOf(part), 0);
    }

    private ClockHand AddHand(string name, float minutesPerTurn)
    {
        var node = new Node(name, Node);
        return node.Add<ClockHand>(hand => (hand.clock, hand.minutesPerTurn, hand.Look) = (this, minutesPerTurn, new Node("look", node)));
    }
}
