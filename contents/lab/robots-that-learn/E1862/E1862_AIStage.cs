namespace Tovana.Contents.Exp.E1862.Scripts;

/// <summary>The child sorts fruit, and the robot learns from it. A sign counts what it knows, and it is happier with each.</summary>
public sealed class E1862_AIStage : SortStage<ShareData>
{
    private const int Joys = 3;
    private const float ThinkSeconds = 0.8f, TellAfter = 1, BasketSeconds = 0.5f, NamedSeconds = 1, LeaveSeconds = 1, ShakeSeconds = 0.5f, Far = 0.85f;

    /// <summary>So far behind its place the robot stands as long as there is nothing to see.</summary>
    private static readonly Vector3 s_back = new(0, 90, 0);

    private static readonly string[] s_thoughts = [E1862_SoundKey.kr_E0462_pam_11, E1862_SoundKey.kr_E0462_pam_12];

    public LearningRobot robot = null!;
    public NumberSign count = null!;

    /// <summary>How long the robot comes nearer, and stands there before anybody speaks to it.</summary>
    public float comeSeconds = 1, restSeconds;

    /// <summary>The keys of what Bimo says before anything comes, and of what belongs into each basket.</summary>
    public string[] opening = [], baskets = [];

    /// <summary>The key of what Bimo says when the robot has told what it knows.</summary>
    public string praise = "";

    /// <summary>The keys of what the robot can learn from each fruit. It tells one of them at every second one.</summary>
    public Dictionary<Node, string[]> lessons = [];

    private readonly Queue<Node> _waiting = [];
    private readonly List<string> _told = [];
    private Task _learning = Task.CompletedTask;
    private int _learned;

    protected override bool KeepsMistakes => false;

    protected override SortSounds Sounds { get; } = new(
        E1862_SoundKey.c0162_02_maptile_02, E1862_SoundKey.c0262_01_waterpop, E1862_SoundKey.c0362_08_join, E1862_SoundKey.c0263_11_blockfail, E1862_SoundKey.mn509_01_clear);

    /// <summary>The next fruit comes when the robot has learned from the last one.</summary>
    protected override bool HoldsTurn => true;

    /// <summary>The robot comes nearer, and with it the sign. Then one basket comes after the other.</summary>
    protected override async Task Come()
    {
        foreach (var line in opening)
            await Say(line);
        var node = robot.Node;
        node.ScaleTo(node.LocalScale / Far, comeSeconds);
        RiseFromBelow(count.Node, comeSeconds);
        await robot.figure.Go(node.Position - s_back, Gait.Walk, Visit, comeSeconds);
        await Pause(restSeconds);
        foreach (var (i, (basket, belongs)) in Vessels.Zip(baskets).Index())
        {
            var told = Say(belongs);
            // The first one comes while one hears of it.
            if (i == 0)
                await Pause(NamedSeconds);
            SoundLoader.PlaySfxFromKey(Sounds.Choice);
            basket.Node.PopUp();
            await told;
            await Pause(BasketSeconds);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        robot.Node.LocalPosition += s_back;
        robot.Node.LocalScale *= Far;
        count.Node.IsSwitchedOn = false;
        foreach (var fruit in choices)
        {
            var piece = fruit.Get<LoosePiece>()!;
            piece.StaysWhenWrong = true;
            piece.Slipped += _ =>
            {
                if (robot.figure.Bounds.Contains(fruit.Position.AsVector2()))
                    SoundLoader.PlayFromKeyIfNotSaying(E1862_SoundKey.ForRobot);
            };
            // The robot speaks about it when it has thought.
            remarks[fruit] = "";
        }
        foreach (var basket in Vessels)
        {
            basket.Node.IsSwitchedOn = false;
            basket.Received += drop =>
            {
                if (!drop.IsRight)
                    SendHome(drop.Piece).Forget();
            };
            // Where only one basket has room left, a tap is enough.
            basket.Changed += () => _learning = Learn(basket.Pieces[^1].Node);
        }
    }

    /// <summary>One fruit after the other comes to the same place, in another order each time.</summary>
    protected override Task Offer()
    {
        foreach (var fruit in Game.Random.Shuffle(choices))
        {
            fruit.LocalPosition = fruit.LocalPosition with { X = 0 };
            _waiting.Enqueue(fruit);
        }
        return OfferNext();
    }

    /// <summary>The robot goes back, and tells what it knows. Then it dances.</summary>
    protected override async Task Enjoy()
    {
        var node = robot.Node;
        node.ScaleTo(node.LocalScale * Far, LeaveSeconds);
        count.Node.MoveLocalTo(count.Node.LocalPosition + new Vector3(0, -Backdrop.Height, 0), LeaveSeconds).Ease(Ease.InQuad);
        await robot.figure.Go(node.Position + s_back, Gait.Walk, Visit, LeaveSeconds);
        await Say(smile);
        await Pause(1);
        robot.figure.State.Set(0, "dance", loop: true);
        await Say(E1862_SoundKey.kr_E0462_pam_10);
        SoundLoader.PlaySfxFromKey(Sounds.Done);
        Node.Effect(Particles.Clear).PlayOnce();
        Act("clear");
        foreach (var basket in Vessels)
            basket.Rejoice();
        await Pause(2);
        await Say(praise);
        await Pause(2);
    }

    protected override Task Settled() => _learning;

    private Task OfferNext() => _waiting.TryDequeue(out var next) ? ShowChoices(Sounds.Choice, [next]) : Task.CompletedTask;

    /// <summary>One sees first that it doesn't belong there.</summary>
    private async Task SendHome(LoosePiece fruit)
    {
        fruit.Node.SayNo();
        await Pause(ShakeSeconds);
        await fruit.GoHome();
    }

    /// <summary>Nothing is told again before all else that is true of such a fruit.</summary>
    private async Task Tell(string[] lines)
    {
        await Pause(TellAfter);
        _told.Add(Game.Random.Shuffle(lines).MinBy(_told.LastIndexOf)!);
        SoundLoader.PlayFromKey(_told[^1]);
    }

    /// <summary>The robot thinks, knows one more, and is glad. Then the next fruit comes.</summary>
    private async Task Learn(Node fruit)
    {
        robot.figure.State.PlayOnce("curious");
        // What is still being said ends with the child's answer.
        await Wait.NextFrame(Visit);
        SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick(s_thoughts));
        await Pause(ThinkSeconds);
        robot.figure.State.PlayOnce("curious");
        await Pause(ThinkSeconds);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.d0262_04_smalldown);
        count.Text = $"{++_learned}";
        count.Node.Pulse(1.3f);
        if (_learned % 2 == 1)
            Tell(lessons[fruit]).Forget();
        for (var i = 0; i < Joys; i++)
            await Pause(robot.Rejoice((float)_learned / choices.Count).Duration);
        await OfferNext();
    }
}
