namespace Tovana.Contents.Math.InOrder;

/// <summary>
/// Somebody hungry goes from number to number in the right order: the child carries the friend there, or taps the next number.
/// </summary>
public partial class OrderStage : StageBase
{
    private const float LandSeconds = 0.25f, EatSeconds = 1.1f, WrongSeconds = 1.1f, FlightSpeed = 900, DartSeconds = 0.15f, LineY = -60, Called = 1.1f, BetweenLights = 0.45f;

    public SkeletonRenderer eater = null!;
    public LoosePiece piece = null!;

    /// <summary>In the order in which they are wanted.</summary>
    public OrderStop[] stops = [];

    /// <summary>What carries them until they come into a row, and then.</summary>
    public Node[] holders = [], lastHolders = [];

    /// <summary>Shows the order; what has been found shines.</summary>
    public TextRenderer[] sign = [];

    /// <summary>The keys of the task and of the end, and of the sounds of a right visit, of a wrong one, of the way there, of a touch, and of the next number as it shines for whoever needs help; and of the tune at the end.</summary>
    public string narration = "", clear = "", eat = "", wrong = "", flight = "", touch = "", help = "", tune = "";

    /// <summary>The keys of the numbers.</summary>
    public NumberedKeys numbers = null!;

    /// <summary>Whether the next number swells once, and shines until it is found.</summary>
    public bool callsNext;

    /// <summary>Whether the friend darts to a number that is tapped; else it flies there.</summary>
    public bool darts;

    /// <summary>Whether all numbers that are left swell for whoever waits; else the hand shows the way to the next one.</summary>
    public bool offersAll;

    /// <summary>How long the friend is glad when it has eaten the last one, as it is for a moment after the others. At 0 it only eats, and the tune of the last bite tells that all are found.</summary>
    public float gladSeconds;

    /// <summary>Whether it sparkles at each number that is found; else only around the friend, in the end.</summary>
    public bool sparklesAtEach;

    /// <summary>How many numbers the child has found: the friend may still be on its way there.</summary>
    private int _next;
    private int _acts;
    private Task _visit = Task.CompletedTask;
    private Tween? _call;
    private ParticleSystem _sparkle = null!;

    /// <summary>Where the friend and all numbers stand at the end.</summary>
    public static Vector2[] LastRow(int count) => [.. Arrange.Row(count + 1, MathF.Min(230, 1250f / (count + 1))).Select(static at => at + new Vector2(0, LineY))];

    /// <summary>Whoever darts needs no time. Else the child waits until the friend has shaken its head, and is where it was before.</summary>
    protected override float SecondsAfterMistake => darts ? 0 : WrongSeconds + SecondsHome;

    private float SecondsHome => Vector3.Distance(eater.Node.LocalPosition, piece.Home) / FlightSpeed;

    protected override void OnCreate()
    {
        foreach (var hidden in lastHolders.Concat(Shown))
            hidden.IsSwitchedOn = false;
        _sparkle = Node.Effect(Particles.SmallTwinkle, order: 60);
    }

    private IEnumerable<Node> Shown => stops.Select(static stop => stop.Node).Append(eater.Node);

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(InOrderSounds.Appear);
        foreach (var node in Shown)
            node.PopUp(0.6f, from: 0.7f);
        LetFly();
        piece.KeepHome();
        piece.StaysWhenWrong = true;
        piece.Dropped += drop =>
        {
            var wait = 0f;
            if (drop.Place?.Node.Get<OrderStop>() is { } stop && Array.IndexOf(stops, stop) >= _next)
            {
                Judge(stop, drop.IsRight);
                wait = WrongSeconds;
            }
            else if (drop.Place is not null)
            {
                SoundLoader.PlaySfxFromKey(wrong);
                AskAgainIfQuiet();
            }
            if (!drop.IsRight)
                GoBack(wait).Forget();
        };
        // Beside all numbers it finds nothing to eat, and flies back.
        piece.Slipped += _ =>
        {
            SoundLoader.PlaySfxFromKey(wrong);
            SoundLoader.PlaySfxFromKey(InOrderSounds.Back);
        };
        foreach (var stop in stops)
        {
            stop.place.Takes = _ => _next < stops.Length && stops[_next] == stop;
            WhenTapped(stop.Node, () => Call(stop).Forget());
        }
        await Pause(0.8f);
        GiveTask(narration);
        CallNext();
    }

    protected override Task ShowWay(CancellationToken token) =>
        offersAll ? new ScaleGuide([.. stops.Where(static stop => !stop.IsDone).Select(static stop => stop.Node)], Called).Start(token) : base.ShowWay(token);

    private void CallNext()
    {
        if (!callsNext)
            return;
        stops[_next].halo.IsSwitchedOn = true;
        _call = stops[_next].whole.Pulse(1.3f, 1);
    }

    /// <summary>In the hand it looks where it goes, and can be heard, also on its way back. A finger that only trembles turns nobody round.</summary>
    private void LetFly()
    {
        const float Trembling = 10;
        var from = 0f;
        piece.OnBeginDragEvent += (pointer, _) =>
        {
            _acts++;
            from = pointer.PressWorldPosition.X;
            Wait.While(() => piece.IsDragging || piece.IsGoingHome, Visit).Heard(flight).Forget();
        };
        piece.OnDragEvent += (pointer, _) =>
        {
            if (MathF.Abs(pointer.WorldPosition.X - from) < Trembling)
                return;
            LookFrom(from, pointer.WorldPosition.X);
            from = pointer.WorldPosition.X;
        };
    }

    private void LookFrom(float from, float to) => eater.Skeleton.ScaleX = to < from ? -1 : 1;

    /// <summary>First one sees that it was wrong there. It stays where the child takes it meanwhile, or calls it.</summary>
    private async Task GoBack(float wait)
    {
        var there = eater.Node.Position;
        await Pause(wait);
        if (!piece.IsLoose || eater.Node.Position != there)
            return;
        SoundLoader.PlaySfxFromKey(InOrderSounds.Back);
        LookFrom(eater.Node.LocalPosition.X, piece.Home.X);
        // After a mistake nothing can be touched anyway.
        var isClosed = wait == 0 && !darts;
        if (isClosed)
            Interact!.CanInteract = false;
        await piece.GoHome(SecondsHome);
        if (isClosed)
            Interact!.CanInteract = true;
    }

    /// <summary>Flies to what the child has tapped. Whoever taps the next number meanwhile needn't wait: it goes on there.</summary>
    private async Task Call(OrderStop stop)
    {
        _acts++;
        SoundLoader.PlaySfxFromKey(touch);
        var isFound = Array.IndexOf(stops, stop) < _next;
        if (!isFound && stops[_next] != stop)
        {
            Judge(stop, false);
            return;
        }
        if (!isFound)
            Find();
        SoundLoader.PlayFromKey(numbers.Of(stop.number));
        if (isFound)
        {
            stop.Node.Pulse();
            // A double tap asks for nothing; whoever comes back when it is eaten does.
            if (_visit.IsCompleted)
                AskAgain();
            return;
        }
        piece.Enabled = false;
        var visit = _visit = FlyTo(stop, _next - 1, _visit);
        await visit;
        piece.Enabled = visit == _visit;
    }

    private async Task FlyTo(OrderStop stop, int index, Task before)
    {
        await before;
        // It may still be on its way home.
        await Wait.While(() => piece.IsGoingHome, Visit);
        var to = stop.Node.ToWorld(new Vector3(stop.rest, 0));
        var seconds = darts ? DartSeconds : Vector3.Distance(eater.Node.Position, to) / FlightSpeed;
        eater.State.Set(0, "move", loop: true);
        LookFrom(eater.Node.Position.X, to.X);
        SoundLoader.PlaySfxFromKey(flight);
        eater.Node.MoveTo(to, seconds);
        await Pause(seconds);
        await Eat(stop, index, isNamed: true);
    }

    /// <summary>The child has found the next number. It waits until a friend that flies has landed there; after the last one there is nothing left to touch.</summary>
    private void Find()
    {
        Hit();
        _next++;
        if (_next == stops.Length || !darts)
            CloseTurn();
    }

    private void Judge(OrderStop stop, bool isRight)
    {
        if (isRight)
        {
            Find();
            _visit = Eat(stop, _next - 1, isNamed: false);
            return;
        }
        _acts++;
        SoundLoader.PlaySfxFromKey(wrong);
        stop.Node.SayNo();
        eater.State.PlayOnce("wrong");
        MissAndReply(() => TellOrder(stop)).Forget();
        if (!NeedsHelp)
            return;
        SoundLoader.PlaySfxFromKey(help);
        stops[_next].halo.IsSwitchedOn = true;
        stops[_next].Node.Pulse(1.3f, 1);
    }

    /// <summary>No number is too big or too small here: only its turn hasn't come. The one that is named then swells on the sign.</summary>
    private async Task TellOrder(OrderStop touched)
    {
        await Say(numbers.Of(touched.number));
        sign[int.Max(0, _next - 1)].Node.Pulse(1.5f, 1);
        await Say(await (_next == 0
            ? SoundLoader.Join("First comes", $"{NumberWords.Of(stops[0].number)}.", InOrderSounds.First)
            : SoundLoader.Join("We've found", $"{NumberWords.Of(stops[_next - 1].number)}.", InOrderSounds.Next)));
    }
}
