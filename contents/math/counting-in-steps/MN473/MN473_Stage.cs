namespace Tovana.Contents.Math.MN473;

/// <summary>Friends queue in twos for a ride. The child brings each two to a car, and counts in twos.</summary>
public sealed class MN473_Stage : ToldStage, IKnowsNextMoves
{
    private const float StepSeconds = 0.6f, ShowSeconds = 2.8f, WheelSeconds = 3, RideSeconds = 5;
    private const int MistakesBeforeHand = 3;

    /// <summary>The queue from its front; each of them is two friends.</summary>
    public List<LoosePiece> characters = [];

    public FairRide rollerCoaster = null!;

    /// <summary>The cars, in the order in which one gets in.</summary>
    public DropPlace[] colliders = [];

    /// <summary>How many friends are sitting.</summary>
    public TextRenderer signs = null!;

    /// <summary>Whether only the two lowest cars are open, and the ride goes on when they are full.</summary>
    public bool movesOn;

    private Vector3[] _queue = [];
    private int _seated;

    /// <summary>Whether the ride goes on to the next cars: nobody can get in meanwhile.</summary>
    private bool _isMoving;

    protected override bool CountsSlips => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isMoving ? [new Move.Wait(0.5f)] : [];

    protected override Task Run()
    {
        foreach (var pair in characters)
        {
            pair.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MN473_SoundKey.mo523_03_dragtouch);
                Play(pair, "touch");
            };
            pair.OnEndDragEvent += (_, _) => Play(pair, "idle");
            pair.Dropped += drop => Judge(pair, drop);
        }
        // It shows what it can do.
        SoundLoader.PlaySfxFromKey(MN473_SoundKey.mn416_ferris_3);
        var show = rollerCoaster.Go(1, ShowSeconds);
        return Tell(isNew: IsFirstStage, movesOn ? show : null);
    }

    protected override void OnCreate()
    {
        _queue = [.. characters.Select(static pair => pair.Node.LocalPosition)];
        signs.Node.Parent!.IsSwitchedOn = false;
        foreach (var (i, car) in colliders.Index())
            car.Takes = _ => !_isMoving && (!movesOn || i < (_seated / 2 * 2) + 2);
    }

    private static void Play(LoosePiece pair, string animation)
    {
        foreach (var friend in pair.Node.FindAll<SkeletonRenderer>())
            friend.State.Set(0, animation, loop: true);
    }

    private void Judge(LoosePiece pair, Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MN473_SoundKey.ld401_03_fail);
            if (drop.Place is { } car)
            {
                // Both reasons speak of free seats.
                foreach (var free in colliders.Where(place => place.IsFree && place.Takes(pair)))
                    free.Node.Parent!.Pulse(length: 0.8f, times: 4);
                MissAndReply(_isMoving ? MN473_SoundKey.Moving : car.IsFree ? MN473_SoundKey.TooHigh : MN473_SoundKey.Taken).Forget();
            }
            else
                MissAndHelp();
            // The hand comes sooner than elsewhere, once.
            if (StageResult!.consecutiveWrongCount.Value == MistakesBeforeHand)
                ShowNextMove(Visit).Forget();
            return;
        }
        Hit();
        Interact!.CanInteract = false;
        characters.Remove(pair);
        Seat(pair, Array.IndexOf(colliders, drop.Place)).Forget();
    }

    private async Task Seat(LoosePiece pair, int car)
    {
        foreach (var (i, friend) in pair.Node.FindAll<SkeletonRenderer>().Select(static figure => figure.Node).ToArray().Index())
            rollerCoaster.Take(friend, (car * 2) + i);
        _seated++;
        SoundLoader.PlaySfxFromKey(MN473_SoundKey.ld409_03_success_02);
        signs.Node.Parent!.IsSwitchedOn = true;
        signs.Text = $"{_seated * 2}";
        signs.Node.Pulse(1.3f, 0.6f);
        foreach (var (i, next) in characters.Index())
        {
            next.Node.MoveLocalTo(_queue[i], StepSeconds);
            next.KeepHome(_queue[i]);
        }
        await Pause(MathF.Max(SpokenNumber.Say(_seated * 2), StepSeconds));
        if (characters.Count == 0)
            await Ride();
        else
        {
            ReopenTurn();
            if (movesOn && _seated % 2 == 0)
                await MoveOn();
        }
    }

    private async Task MoveOn()
    {
        _isMoving = true;
        SoundLoader.PlaySfxFromKey(MN473_SoundKey.mn416_ferris_3);
        await rollerCoaster.Go(2f / colliders.Length, WheelSeconds);
        _isMoving = false;
    }

    private async Task Ride()
    {
        SoundLoader.PlaySfxFromKey(MN473_SoundKey.mn416_fun_4);
        foreach (var rider in rollerCoaster.Node.FindAll<SkeletonRenderer>().Where(static rider => rider.Masking == Masking.Inside))
            rider.State.Set(0, "dance", loop: true);
        await Say(MN473_SoundKey.kr_mn473_na3_04);
        rollerCoaster.Go(1, RideSeconds).Forget();
        signs.Node.Pulse(1.3f, 0.8f, 2);
        await Say(closing);
        await CompleteStage(MN473_SoundKey.mn509_01_clear);
    }
}
