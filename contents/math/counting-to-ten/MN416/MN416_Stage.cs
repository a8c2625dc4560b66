namespace Tovana.Contents.Math.MN416;

/// <summary>Ten friends wait in a queue for a ride. The child helps each onto it; then it starts.</summary>
public sealed class MN416_Stage : StageBase
{
    public const int People = 10;

    private const float SecondsToSee = 1, StepSeconds = 0.5f, RideSeconds = 7, Outside = 900, WalkSeconds = 1.3f, HalfWidth = 20;

    /// <summary>The queue, from its front.</summary>
    public List<LoosePiece> people = [];
    public FairRide rides = null!;

    /// <summary>Where friends get in: the whole ride, whose seats fill up by themselves, or each seat.</summary>
    public DropPlace[] places = [];
    public TextRenderer totalNumber = null!;

    /// <summary>Whether the ride goes on after every second friend.</summary>
    public bool movesOn;

    private Vector3[] _queue = [];

    /// <summary>Whether the child looks for a free seat itself.</summary>
    private bool HasSeats => places.Length > 1;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var person in people)
        {
            person.Moves("touch", homeward: "walk");
            person.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN416_SoundKey.riderTouch);
            person.Dropped += Judge;
            if (!HasSeats)
                person.Tapped += _ => GetIn(person);
        }
        // First one sees the ride alone.
        await Pause(SecondsToSee);
        SoundLoader.PlaySfxFromKey(MN416_SoundKey.peopleLine);
        foreach (var (person, place) in people.Zip(_queue))
            Walk(person, place, WalkSeconds).Forget();
        await Pause(WalkSeconds);
        GiveTask(MN416_SoundKey.stage_start_nar[Index]);
        await SoundLoader.Quiet(Visit);
        // Whoever has listened to the end hears once more how many have to get in.
        if (people.Count == People && Misses == 0 && Interact is { CanInteractAndNotInteracting: true })
        {
            totalNumber.Node.Pulse(1.3f, 0.6f);
            await Say(MN416_SoundKey.stage_number_nar.Of(People));
        }
        // From now on it counts who has got in.
        totalNumber.Text = $"{People - people.Count}";
    }

    protected override void OnCreate()
    {
        _queue = [.. people.Select(static person => person.Node.LocalPosition)];
        totalNumber.Text = $"{People}";
        // Whoever is well in sight may get on, also out of turn.
        foreach (var place in places)
            place.Takes = piece => people.IndexOf(piece) is >= 0 and var i && _queue[i].X - HalfWidth > Game.Screen.MainCamera!.ScreenToWorld(Vector2.Zero).X;
        foreach (var person in people)
            person.Node.LocalPosition -= new Vector3(Outside, 0, 0);
    }

    /// <summary>Those who still wait swell, and the hand shows the way.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        new ScaleGuide(people.Select(static person => person.Node), 1.1f).Start(token).Forget();
        return base.OnNoReactionGuideStart(token);
    }

    private async Task Walk(LoosePiece person, Vector3 place, float seconds)
    {
        var figure = person.Node.Get<SkeletonRenderer>()!;
        figure.State.Set(0, "walk", loop: true);
        person.KeepHome(place);
        await person.Node.MoveLocalTo(place, seconds).Ease(Ease.Linear).Finished(Visit);
        figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>Where one needn't choose a seat, a touch is enough.</summary>
    private void GetIn(LoosePiece person)
    {
        if (!places[0].Takes(person))
            return;
        person.Settle(places[0]);
        Welcome(person);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Welcome(drop.Piece);
            return;
        }
        SoundLoader.PlaySfxFromKey(MN416_SoundKey.back);
        drop.Piece.GoHome(1).Forget();
        MissAndReply(drop.Place is { IsFree: false } ? MN416_SoundKey.SeatTaken : HasSeats ? MN416_SoundKey.BesideSeat : MN416_SoundKey.BesideRide).Forget();
    }

    private void Welcome(LoosePiece person)
    {
        Hit();
        Interact!.CanInteract = false;
        var place = people.IndexOf(person);
        people.RemoveAt(place);
        Seat(person, place).Forget();
    }

    /// <param name="place">Where in the queue that was; only those behind it step forward.</param>
    private async Task Seat(LoosePiece person, int place)
    {
        Game.Tweens.Kill(person.Node);
        rides.Take(person.Node, HasSeats ? Array.IndexOf(places, person.Place) : NextSeat());
        // On the last two rides nobody can sit still.
        person.Node.Get<SkeletonRenderer>()!.State.PlayOnce("clear", then: Index > 1 ? "dance" : "sit");
        SoundLoader.PlaySfxFromKey(MN416_SoundKey.step);
        if (people.Count == 0)
            SoundLoader.PlaySfxFromKey(MN416_SoundKey.peopleScream);
        await Pause(0.5f);
        var count = People - people.Count;
        totalNumber.Text = $"{count}";
        totalNumber.Node.Pulse(1.3f);
        var counted = Say(MN416_SoundKey.stage_number_nar.Of(count));
        if (movesOn && count % 2 == 0 && count < People)
        {
            // The queue sees the ride set off before it steps forward.
            rides.Go(2f / People, 2).Forget();
            await Pause(StepSeconds);
        }
        if (place < people.Count)
            SoundLoader.PlaySfxFromKey(MN416_SoundKey.peopleLine);
        foreach (var (next, ahead) in people.Zip(_queue).Skip(place))
            Walk(next, ahead, StepSeconds).Forget();
        await Task.WhenAll(counted, Pause(StepSeconds));
        if (people.Count > 0)
            ReopenTurn();
        else
            await Ride();
    }

    /// <summary>A wheel fills up car by car, as they come down, and a train from its front.</summary>
    private int NextSeat() =>
        Enumerable.Range(0, People).Where(seat => rides.Seats[seat].Children.Count == 0).MinBy(seat => rides is BigWheel ? seat : -rides.Seats[seat].Position.X);

    private async Task Ride()
    {
        // All see once more how many they are, and off it goes.
        totalNumber.Node.Pulse(1.3f);
        await Pause(0.8f);
        rides.Go(2, RideSeconds).Forget();
        if (!IsLastStage)
        {
            Node.Effect(Particles.Clear, order: 70).PlayOnce();
            SoundLoader.PlaySfxFromKey(MN416_SoundKey.stageClear);
        }
        await Say(MN416_SoundKey.stage_clear_nar[Index]);
        CompleteStage();
    }
}
