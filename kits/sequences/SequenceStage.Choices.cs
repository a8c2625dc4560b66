namespace Tovana.Modules.Common.Sequences;

/// <content>What the child chooses from: it is tapped, or carried to where it belongs.</content>
public abstract partial class SequenceStage<TShare>
{
    private const float PopSeconds = 1, Carried = 100, HopHeight = 200, HopSeconds = 0.5f, RiseSeconds = 0.7f, FlightSeconds = 0.7f, Below = 420;

    /// <summary>Whether the last choice was brought to a free place, which tells whether it belongs there.</summary>
    private bool _isAtPlace;

    /// <summary>What the child chooses from. It is out of sight until <see cref="ShowChoices"/>.</summary>
    public List<Node> choices = [];

    /// <summary>The right ones among them. None where <see cref="DropPlace.Takes"/> says of each place what belongs there: then all places have to be filled.</summary>
    public List<Node> answers = [];

    /// <summary>
    /// Where the right ones are carried to. As many places as answers take one each, in their order.
    /// Without any place choices are tapped where they are.
    /// </summary>
    public List<DropPlace> places = [];

    /// <summary>
    /// Whether only carrying counts: whoever touches a choice sees how it is taken, and nothing is judged. Else a tap sends it to its place.
    /// </summary>
    public bool isOnlyCarried;

    /// <summary>Whether the choices change places among each other.</summary>
    public bool useShuffle;

    /// <summary>Whether the last choice was let go beside all places, where that is a mistake: then no place tells why.</summary>
    protected bool IsBeside { get; private set; }

    /// <summary>What is heard when the child takes something, and when the hand shows that; nothing without it.</summary>
    protected virtual string Taken => "";

    /// <summary>How long after each choice the next one comes.</summary>
    protected virtual float ChoicesApart => 0.2f;

    /// <summary>The share of a choice that is there at once when it pops up.</summary>
    protected virtual float FirstSize => 0;

    /// <summary>How long the last choice still moves before the child can take any of them. What only pops up is there at once.</summary>
    protected virtual float RestSeconds => 0;

    /// <summary>How long a mark is seen, or not, while it blinks.</summary>
    protected virtual float BlinkSeconds => 0.5f;

    /// <summary>How long a tapped choice flies until it is at its place, and settles there. By itself it is there at once.</summary>
    protected virtual float TapFlightSeconds => 0;

    /// <summary>How long a tapped choice stirs where it lies before it flies.</summary>
    protected virtual float TapRestSeconds => 0;

    /// <summary>
    /// So near to the middle of a free place something wrong has been brought there, too, though it doesn't lie on it: something right arrives from there. Farther
    /// out nothing counts.
    /// </summary>
    protected virtual float NearPlace => 0;

    protected override bool CountsSlips => NearPlace > 0 && choices.Exists(IsWrongNearby);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => NextMoves();

    /// <summary>All that there is to choose from, elsewhere in every play. The first one is right.</summary>
    /// <param name="whyNot">The reasons against the others.</param>
    public void SetChoices(IReadOnlyList<Node> things, IReadOnlyList<string> whyNot)
    {
        (choices, answers, useShuffle) = ([.. things], [things[0]], true);
        reasons = things.Skip(1).Zip(whyNot).ToDictionary();
    }

    /// <summary>What is right now. An answer that is away, or asleep, can't be touched yet.</summary>
    protected virtual IEnumerable<Move> NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        // Places tell by themselves what they want; but that may still be on its way.
        if (places.Count > 0)
            return Missing.Any() && Missing.All(static answer => !answer.IsActive) ? [new Move.Wait(1)] : [];
        Move[] taps = [.. Missing.Where(static answer => answer.IsActive && answer.Get<ClickableObject>() is { Enabled: true }).Select(static answer => new Move.Tap(answer))];
        return taps.Length > 0 ? taps : [new Move.Wait(1)];
    }

    protected override void OnCreate()
    {
        foreach (var choice in choices)
            choice.IsSwitchedOn = false;
        if (places.Count == 0)
            choices.ForEach(ListenTo);
        else
            SetUpCarrying();
    }

    /// <summary>
    /// Lets the choices pop up one after the other, from left to right, in a column from above; ends when all are there. Where the turn is open already
    /// each can be touched at once, and after the right one no others come.
    /// </summary>
    /// <param name="some">Those that come now, where others come later.</param>
    protected async Task ShowChoices(string soundKey, IEnumerable<Node>? some = null)
    {
        _isAnswered = false;
        if (useShuffle)
            choices.ChangePlaces();
        foreach (var choice in (some ?? choices).OrderBy(static choice => choice.Position.X).ThenByDescending(static choice => choice.Position.Y))
        {
            if (_isAnswered && IsDone)
                return;
            SoundLoader.PlaySfxFromKey(soundKey);
            Enter(choice);
            await Pause(ChoicesApart);
        }
        await Pause(RestSeconds);
    }

    /// <summary>Lets one of them come into sight.</summary>
    protected virtual void Enter(Node choice) => choice.PopUp(PopSeconds, FirstSize);

    /// <summary>Something comes up from below the screen to where it is.</summary>
    protected static void RiseFromBelow(Node thing, float seconds = RiseSeconds)
    {
        var place = thing.LocalPosition;
        thing.IsSwitchedOn = true;
        thing.MoveLocalTo(place, seconds).From(place - new Vector3(0, Below, 0)).Ease(Ease.OutBack);
    }

    /// <summary>Lets marks blink where something is missing; they stay until the lecture hides them, which it may do while they still blink.</summary>
    protected async Task Blink(string soundKey, params Node[] marks)
    {
        const int Changes = 5;
        SoundLoader.PlaySfxFromKey(soundKey);
        Array.ForEach(marks, static mark => mark.IsSwitchedOn = true);
        for (var i = 0; i < Changes; i++)
        {
            Array.ForEach(marks, mark => mark.Get<Renderer>()!.Enabled = i % 2 == 0);
            await Pause(BlinkSeconds);
        }
    }

    /// <summary>Lets all choices go but this one, and those that have found their places.</summary>
    protected void HideOthers(Node choice, float seconds = 0.5f)
    {
        foreach (var other in choices.Where(other => other != choice && other.IsAlive && other.Get<LoosePiece>()?.Place is null))
            other.ExFadeActive(false, seconds);
    }

    /// <summary>Whether the child has carried a choice away from where it lay, and not only tapped it.</summary>
    protected static bool IsCarried(Node choice) => choice.Get<LoosePiece>() is { } piece && Vector3.Distance(choice.LocalPosition, piece.Home) > Carried;

    /// <summary>Lets a wrong choice hop on its way home, if it was carried. Answers whether it was.</summary>
    protected static bool HopHome(Node choice)
    {
        if (!IsCarried(choice))
            return false;
        choice.PunchPlace(new(0, HopHeight), HopSeconds, swings: 1, elasticity: 0);
        return true;
    }

    /// <summary>Lets a choice fly to where it belongs, in a small arc.</summary>
    protected async Task Fly(Node choice, Vector3 to, float size = 1)
    {
        choice.MoveXTo(to.X, FlightSeconds);
        choice.MoveYTo(to.Y, FlightSeconds).Ease(Ease.OutBack);
        choice.ScaleTo(choice.LocalScale * size, FlightSeconds);
        await Pause(FlightSeconds);
    }

    protected override Task RepeatTask(CancellationToken token) => narrations.Length == 0 ? base.RepeatTask(token) : Remind(narrations[^1], token);

    /// <summary>Something was let go beside all places, and goes home. That is no answer, but whoever waits for it looks after it.</summary>
    protected virtual void OnBeside() { }

    /// <summary>What was found is no choice any more.</summary>
    private void Keep(Node choice)
    {
        _found.Add(choice);
        if (choice.Get<ClickableObject>() is { } touch)
            touch.Enabled = false;
    }

    private void Reopen()
    {
        _found.Clear();
        foreach (var touch in choices.Select(static choice => choice.Get<ClickableObject>()).OfType<ClickableObject>())
            touch.Enabled = true;
    }

    private void ListenTo(Node choice) => WhenTapped(choice, () => Judge(choice, answers.Contains(choice)).Forget());

    private void SetUpCarrying()
    {
        if (answers.Count > 0)
            foreach (var (i, place) in places.Index())
                place.Takes = piece => places.Count == answers.Count ? piece.Node == answers[i] : answers.Contains(piece.Node);
        foreach (var choice in choices)
        {
            var piece = choice.GetOrAdd<LoosePiece>();
            piece.Tapped += _ => Answer(piece);
            piece.Dropped += drop =>
            {
                (IsBeside, _isAtPlace) = (drop.Place is null, drop.Place is { IsFree: true });
                Judge(choice, drop.IsRight).Forget();
            };
            piece.Slipped += _ => OnBeside();
            piece.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(Taken);
        }
    }

    /// <summary>Whether something was only let go beside its place, where that counts: no reason against it is true, and the child hears the task.</summary>
    protected bool HasOnlyMissed(Node choice) => !_isAtPlace && PlaceFor(choice.Get<LoosePiece>()!) is not null;

    private bool IsWrongNearby(Node choice)
    {
        return choice.Get<LoosePiece>() is { Place: null, IsGoingHome: false } piece && IsCarried(choice)
            && places.Where(static place => place.Node.IsActive && place.IsFree).MinBy(WayTo) is { } nearest && WayTo(nearest) <= NearPlace && !nearest.Takes(piece);

        float WayTo(DropPlace place) => Vector2.Distance(place.Node.Position.AsVector2(), choice.Position.AsVector2());
    }

    /// <summary>A tap.</summary>
    private void Answer(LoosePiece piece)
    {
        if (isOnlyCarried)
            piece.Stir();
        else
            Send(piece).Forget();
    }

    private DropPlace? PlaceFor(LoosePiece piece) => places.Find(place => place.Node.IsActive && place.IsFree && place.Takes(piece));

    private async Task Send(LoosePiece piece)
    {
        Interact!.ClickInteraction();
        (IsBeside, _isAtPlace) = (false, true);
        var place = PlaceFor(piece);
        if (place is null)
        {
            piece.Node.SayNo();
        }
        else
        {
            if (TapRestSeconds > 0)
            {
                Interact.CanInteract = false;
                SoundLoader.PlaySfxFromKey(Taken);
                await piece.Node.Pulse(0.95f, TapRestSeconds).Finished(Visit);
            }
            if (TapFlightSeconds > 0)
            {
                // Nothing else can be taken meanwhile.
                Interact.CanInteract = false;
                await piece.Node.MoveTo(place.Node.ToWorld(new Vector3(place.Spot?.Invoke(place.Pieces.Count) ?? default, 0)), TapFlightSeconds).Finished(Visit);
            }
            piece.Settle(place);
        }
        Judge(piece.Node, place is not null).Forget();
    }
}
