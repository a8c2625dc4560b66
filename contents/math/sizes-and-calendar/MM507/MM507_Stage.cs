namespace Tovana.Contents.Math.MM507.Scripts;

/// <summary>The child brings two friends to the seesaw, and sees who is heavier.</summary>
public sealed class MM507_Stage : AskingStage, IKnowsNextMoves
{
    private const float WalkSeconds = 5, BeforeCall = 2, FromAfar = -1700, PulseSeconds = 1, CloseUpSeconds = 0.5f, FriendsApart = 225;

    /// <summary>How many pairs play.</summary>
    public int turns = 1;

    public MM507_Seesaw scales = null!;

    /// <summary>The bench, and who waits on it, from the left.</summary>
    public Node obj = null!;
    public List<MM507_Item> objs = [];

    /// <summary>The friends who arrive first, if anybody does, and what they walk in on.</summary>
    public Node? moveObj;
    public MM507_Animation[] animals = [];

    /// <summary>The key of what one of them calls.</summary>
    public string call = "";

    public ParticleSystem particle = null!, smoke = null!;

    private int _firstSum;

    /// <summary>Whom the child has just brought in vain: the hand shows the way with the same friend.</summary>
    private MM507_Item? _turnedAway;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteract: true } && _turnedAway is { IsAlive: true, IsLoose: true } friend && new[] { scales.leftSeat, scales.rightSeat }.FirstOrDefault(static seat => seat.IsFree) is { } seat
            ? [new Move.Drag(friend.Node, seat.Node)]
            : [];

    /// <summary>Everybody fits on a free seat: only the place can be wrong.</summary>
    protected override bool CountsSlips => true;

    protected override bool IsBegun => scales.leftSeat.IsFree != scales.rightSeat.IsFree;

    public static Vector2[] Bench(int friends) => Arrange.Row(friends, FriendsApart);

    protected override async Task Run()
    {
        foreach (var friend in objs)
        {
            friend.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM507_SoundKey.mn509_02_objectdrop);
            friend.Dropped += drop => OnEndDrag(friend, drop);
            friend.Settled += () => TakeSeat(friend);
        }
        if (moveObj is not null)
            await Arrive(moveObj);
        smoke.PlayOnce();
        SoundLoader.PlaySfxFromKey(MM507_SoundKey.mm507_boom);
        PopUp(obj);
        await Pause(1);
        BeginTask(task);
        while (true)
        {
            OpenTurn();
            await Wait.Until(() => scales.IsFull, Visit);
            await PlayFinish();
            if (--turns == 0)
                break;
            await Pause(1);
            SwitchObj();
            scales.Tip().Forget();
            await Pause(CloseUpSeconds);
            BeginTask(task);
        }
        await Pause(moveObj is null ? 1 : 3);
        CompleteStage();
    }

    protected override void OnCreate() => obj.IsSwitchedOn = false;

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        _turnedAway = null;
        return base.OnNoReactionGuideStart(token);
    }

    private async Task Arrive(Node friends)
    {
        friends.LocalPosition = new(FromAfar, 0, 0);
        await Task.WhenAll(Say(MM507_SoundKey.kr_mm507_na_01), ShowSeesaw());
        SpineEventHandler.Create(animals[0].Node, animals[0].AnimationState)
            .AddEventData(new("walk", 0.05f, loop: true, static () => SoundLoader.PlaySfxFromKey(MM507_SoundKey.c0161_08_footstep_01)));
        foreach (var friend in animals)
            friend.PlayWalk();
        await Task.WhenAll(friends.MoveLocalXTo(0, WalkSeconds).Ease(Ease.OutQuad).Finished(Visit), Call());
        friends.IsSwitchedOn = false;

        async Task Call()
        {
            await Pause(BeforeCall);
            await Say(call);
        }
    }

    private async Task ShowSeesaw()
    {
        await Pause(1);
        scales.Node.Pulse(1.1f, PulseSeconds, times: 2);
        await Pause(2.5f);
    }

    private void OnEndDrag(MM507_Item friend, Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            if (!scales.leftSeat.IsFree && !scales.rightSeat.IsFree)
                CloseTurn();
            return;
        }
        _turnedAway = friend;
        SoundLoader.PlaySfxFromKey(MM507_SoundKey.c0462_14_boing);
        MissAndHelp();
        SoundLoader.PlayFromKey(drop.Place is null ? MM507_SoundKey.Beside : MM507_SoundKey.Taken);
    }

    private void TakeSeat(MM507_Item friend)
    {
        scales.Take(friend);
        var isSame = !scales.IsFull || scales.Lean == _firstSum;
        _firstSum = scales.Lean;
        SoundLoader.PlaySfxFromKey(isSame ? MM507_SoundKey.c0462_10_drop : MM507_SoundKey.t0002_05_screenout02);
        scales.Tip().Forget();
    }

    /// <summary>Tells who is heavier, and who is lighter.</summary>
    private async Task PlayFinish()
    {
        var (left, right) = (scales.Left!, scales.Right!);
        var (heavy, light) = left.weight > right.weight ? (left, right) : (right, left);
        foreach (var friend in new[] { left, right })
            friend.figure.PlaySmile();
        await Say(moveObj is not null ? MM507_SoundKey.kr_mm507_na_04 : heavy == left ? MM507_SoundKey.kr_mm507_na_05 : MM507_SoundKey.kr_mm507_na_06);
        foreach (var (friend, line, seconds) in new[] { (heavy, heavy.heavier, moveObj is null ? 3.5f : 2.5f), (light, light.lighter, 3) })
        {
            friend.Node.Pulse(1.15f, PulseSeconds, times: 2);
            await Task.WhenAll(Say(line), Pause(seconds));
        }
        // Whoever plays several rounds goes on at once.
        if (moveObj is null)
            return;
        SoundLoader.PlaySfxFromKey(MM507_SoundKey.lm405_05_popsuccess_02);
        particle.PlayOnce(heavy.Node.Position);
    }

    /// <summary>The next pair: both seats are free again, and who is left on the bench closes up.</summary>
    private void SwitchObj()
    {
        SoundLoader.PlaySfxFromKey(MM507_SoundKey.e0363_eraser2_3);
        objs.RemoveAll(friend => friend == scales.Left || friend == scales.Right);
        scales.Empty();
        _firstSum = 0;
        foreach (var (friend, place) in objs.Zip(Bench(objs.Count)))
            friend.Node.MoveLocalXTo(place.X, CloseUpSeconds);
    }
}
