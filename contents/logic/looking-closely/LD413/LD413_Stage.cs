namespace Tovana.Contents.Logic.LD413;

/// <summary>Bimo wants fish of one kind. The child finds them among others, and the hook comes down to each.</summary>
public sealed class LD413_Stage : AskingStage, IKnowsNextMoves, IShowsOnCard
{
    private const float WishSeconds = 2, ArriveSeconds = 3, DiveSeconds = 2.1f, BitesAt = 0.8f, HaulSeconds = 0.7f, BubbleSeconds = 0.8f, WishFades = 0.5f, BumpsApart = 6, Outside = 1300;

    /// <summary>After so many fish one knows which are wanted.</summary>
    private const int FishWithWish = 3;

    private static readonly string[] s_praise = [LD413_SoundKey.praise0, LD413_SoundKey.praise1, LD413_SoundKey.praise2];

    /// <summary>Shows which fish is wanted.</summary>
    public Node speech = null!;

    /// <summary>All that isn't a fish: the water, the sky and the boat.</summary>
    public Node behind = null!;

    public LD413_Fish[] fish = [];

    /// <summary>What is said to each kind; the first is wanted.</summary>
    public string[] replies = [];

    public int requiredCorrect;

    /// <summary>The time of day at which the fish are there.</summary>
    public Daytime time;

    /// <summary>What is said at first, as the task, and at the end.</summary>
    public string hi = "", question = "", smile = "";

    private readonly Queue<string> _praise = new();
    private ParticleSystem _bubbles = null!, _bump = null!, _joy = null!;
    private int _catchCount;

    /// <summary>Whether the hook has a fish, or is on its way to one: until that leaps into the basket no other can be touched.</summary>
    private bool _isHooking;
    private double _lastBump;

    Node IShowsOnCard.OnCard => Trip.boat.Node;

    private LD413_ShareData Trip => (LD413_ShareData)shareData!;

    private IEnumerable<LD413_Fish> Wanted => fish.Where(static one => one is { fishType: 0, IsFree: true });

    protected override float SecondsAfterMistake => 1.2f;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => !_isHooking && Interact is { CanInteractAndNotInteracting: true }
        ? Wanted.OrderBy(one => Vector3.Distance(one.Node.Position, Trip.rope.Hook.Position)).Select(static one => new Move.Tap(one.Node))
        : [];

    protected override async Task Run()
    {
        Array.ForEach(Game.Random.Shuffle(s_praise), _praise.Enqueue);
        await (IsFirstStage ? Trip.SetOff() : Trip.SailOn(time));
        Trip.boat.Player.State.PlayOnce("greeting");
        if (IsFirstStage)
        {
            await Say(LD413_SoundKey.ahoy);
            await Task.WhenAll(Trip.TakeOutRod(), Say(LD413_SoundKey.rod));
        }
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.number);
        speech.PopUp();
        await Task.WhenAll(Say(hi), Arrive());
        speech.Pulse();
        GiveTask(question);
        Sigh(LookAbout).Forget();
    }

    protected override void OnCreate()
    {
        (_bubbles, _joy) = (Node.Effect(Particles.Bubbles, order: 70), Node.Effect(Particles.Confetti, order: 70));
        _bump = Node.Effect(Particles.Bubbles with { Area = new(60, 0), Rate = 14, Size = (16, 44), Life = (0.6f, 1.1f) }, order: 60);
        speech.IsSwitchedOn = false;
        WhenTapped(behind, () =>
        {
            SoundLoader.PlaySfxFromKey(LD413_SoundKey.bubble);
            if (_isHooking)
                return;
            Trip.boat.Player.State.PlayOnce("curious");
            ShowWish();
            SoundLoader.PlayFromKeyIfNonePlaying(LD413_SoundKey.beside);
        });
        foreach (var one in fish)
        {
            one.School = fish;
            one.Bumped += Bubble;
            one.Node.IsSwitchedOn = false;
            WhenTapped(one.Node, () => Judge(Meant(one)).Forget());
        }
    }

    /// <summary>Whoever waits looks at the bubble, too, and the friend looks about for its fish.</summary>
    protected override Task RepeatTask(CancellationToken token)
    {
        Trip.boat.Player.State.PlayOnce("curious");
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.number);
        ShowWish();
        return base.RepeatTask(token);
    }

    /// <summary>The bubble swells twice, and comes back if it has gone.</summary>
    private void ShowWish()
    {
        speech.ExFadeActive(true, WishFades);
        speech.Pulse(1.15f, 1, times: 2);
    }

    private void LookAbout()
    {
        if (!_isHooking)
            Trip.boat.Player.State.PlayOnce("curious");
    }

    /// <summary>When one has seen which fish are wanted, they come in from both sides.</summary>
    private async Task Arrive()
    {
        await Pause(WishSeconds);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.bubbles);
        foreach (var one in fish)
        {
            one.Node.IsSwitchedOn = true;
            var place = one.Node.LocalPosition;
            one.Node.MoveLocalTo(place, ArriveSeconds).From(place + new Vector3(MathF.Sign(place.X) * Outside, 0, 0)).Ease(Ease.OutQuad).OnComplete(() => one.IsFree = true);
        }
        await Pause(ArriveSeconds);
    }

    /// <summary>Two fish have bumped; that isn't heard each time.</summary>
    private void Bubble(Vector3 place)
    {
        _bump.PlayOnce(place, BubbleSeconds);
        if (Game.Clock.Time - _lastBump < BumpsApart)
            return;
        _lastBump = Game.Clock.Time;
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.bubble);
    }

    /// <summary>Where fish swim past each other, the child means the one whose middle it touches. One that has swum on since then was meant itself.</summary>
    private LD413_Fish Meant(LD413_Fish front)
    {
        var finger = Interact!.TouchedAt.AsVector2();
        return front.IsBelow(finger) ? fish.Where(one => one.IsBelow(finger)).MinBy(one => Vector2.Distance(one.Node.Position.AsVector2(), finger))! : front;
    }

    private async Task Judge(LD413_Fish touched)
    {
        if (!touched.IsFree || _isHooking)
            return;
        if (touched.fishType == 0)
        {
            Hit();
            // Help comes after as many mistakes as with the fish before.
            shareData?.MindSet?.Reset();
            SoundLoader.StopSaying(LD413_SoundKey.beside);
            touched.Node.Pulse();
            (touched.IsFree, touched.Node.Get<ClickableObject>()!.Enabled) = (false, false);
            if (_catchCount + 1 == requiredCorrect)
                CloseTurn();
            await Haul(touched);
            return;
        }
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.fail);
        touched.Shake();
        // Somebody says how it differs from that in the bubble.
        speech.ExFadeActive(true, WishFades);
        Trip.boat.Player.State.PlayOnce("wrong");
        await MissAndReply(replies[touched.fishType]);
    }

    private async Task Haul(LD413_Fish caught)
    {
        _isHooking = true;
        await Catch(caught);
        if (_catchCount == requiredCorrect)
            await Finish();
        else if (!_isHooking)
            SoundLoader.PlayFromKeyIfNonePlaying(_praise.TryDequeue(out var line) ? line : "");
    }

    /// <summary>The hook goes down to a fish, which bites, is hauled up and leaps into the basket.</summary>
    private async Task Catch(LD413_Fish caught)
    {
        var (boat, rope) = (Trip.boat, Trip.rope);
        var diving = rope.Reach(caught.Node.Position.AsVector2() + new Vector2(0, 40), DiveSeconds);
        await Pause(DiveSeconds * BitesAt);
        _bubbles.PlayOnce(caught.Node.Position, BubbleSeconds);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.success);
        await diving;
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.reel);
        caught.Node.SetParent(rope.Hook);
        // On its way up it passes before all others.
        caught.look.SortingOrder = fish.Max(static one => one.look.SortingOrder) + 1;
        caught.look.State.Set(0, "correct", loop: true);
        await rope.Haul(HaulSeconds);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.whoosh);
        _catchCount++;
        boat.Player.State.PlayOnce("clear");
        if (_catchCount == FishWithWish)
            speech.ExFadeActive(false, WishFades);
        _isHooking = false;
        await Task.WhenAll(boat.Stack(caught), Pause(SpokenNumber.Say(_catchCount)));
    }

    /// <summary>The basket is full enough, and the other fish swim away.</summary>
    private async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.stageclear);
        speech.ExFadeActive(false, WishFades);
        _joy.PlayOnce();
        Trip.boat.Player.State.Set(0, "clear", loop: true);
        await Say(smile);
        Trip.boat.Player.State.Set(0, IsLastStage ? "clear" : "idle", loop: true);
        if (!IsLastStage)
            LeaveBehind();
        CompleteStage();
    }

    /// <summary>The other fish stay in their water when the boat sails on.</summary>
    private void LeaveBehind()
    {
        foreach (var one in fish.Where(static one => one.IsFree))
        {
            (one.IsFree, one.Node.Get<ClickableObject>()!.Enabled) = (false, false);
            Trip.LeaveBehind(one.Node);
        }
    }
}
