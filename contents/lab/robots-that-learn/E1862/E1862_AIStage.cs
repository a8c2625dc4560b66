namespace Tovana.Contents.Exp.E1862.Scripts;

/// <summary>The child sorts fruit, and the robot learns from it. A sign counts what it knows, and it is happier with each.</summary>
public sealed class E1862_AIStage : SortStage<ShareData>
{
    private const float ThinkSeconds = 1, ComeSeconds = 0.5f, Far = 0.85f;

    /// <summary>So far behind its place the robot stands as long as there is nothing to see.</summary>
    private static readonly Vector3 s_back = new(0, 90, 0);

    /// <summary>Where the robot celebrates, before all others.</summary>
    private static readonly Vector2 s_front = new(60, -480);

    public LearningRobot robot = null!;
    public NumberSign count = null!;

    /// <summary>The key of what Bimo says when the robot has told what it knows.</summary>
    public string praise = "";

    private readonly Queue<Node> _waiting = [];
    private int _learned;

    private IEnumerable<Node> Coming => [.. Vessels.Select(static basket => basket.Node), count.Node];

    protected override SortSounds Sounds { get; } = new(
        E1862_SoundKey.Choice, E1862_SoundKey.c0262_01_waterpop, E1862_SoundKey.c0362_08_join, E1862_SoundKey.c0263_11_blockfail, E1862_SoundKey.mn509_01_clear);

    /// <summary>The baskets and the sign come to the robot, while one looks at the first fruit.</summary>
    protected override async Task Come()
    {
        var node = robot.Node;
        node.ScaleTo(node.LocalScale / Far, ComeSeconds);
        await Task.WhenAll(robot.figure.Go(node.Position - s_back, Gait.Walk, Visit, ComeSeconds), ShowChoices(Sounds.Choice, Coming));
        await Pause(0.5f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        robot.Node.LocalPosition += s_back;
        robot.Node.LocalScale *= Far;
        foreach (var coming in Coming)
            coming.IsSwitchedOn = false;
        foreach (var basket in Vessels)
        {
            basket.Received += static drop =>
            {
                if (!drop.IsRight)
                    drop.Piece.Node.SayNo();
            };
            // Where only one basket has room left, a tap is enough.
            basket.Changed += () =>
            {
                Learn().Forget();
                OfferNext().Forget();
            };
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

    protected override async Task Enjoy()
    {
        robot.Come(s_front, "dance");
        await base.Enjoy();
        await Say(praise);
    }

    private Task OfferNext() => _waiting.TryDequeue(out var next) ? ShowChoices(Sounds.Choice, [next]) : Task.CompletedTask;

    private async Task Learn()
    {
        robot.figure.State.Set(0, "curious", loop: true);
        await Pause(ThinkSeconds);
        SoundLoader.PlaySfxFromKey(E1862_SoundKey.d0262_04_smalldown);
        count.Text = $"{++_learned}";
        count.Node.Pulse(1.3f);
        robot.Rejoice((float)_learned / choices.Count);
    }
}
