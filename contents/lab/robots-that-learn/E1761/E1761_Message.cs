namespace Tovana.Contents.Exp.E1761;

/// <summary>Bimo writes that he has seen something huge. The child guesses what it was, and no guess is a mistake. Then they dive to it.</summary>
public sealed class E1761_Message : MessageStage
{
    private const float GoneSeconds = 0.3f, ComeSeconds = 2.4f, MoveSeconds = 2, WritesOnAfter = 0.3f;

    /// <summary>What the child can answer: the animal, what that says, and what Bimo writes back.</summary>
    public IReadOnlyList<(Picture Animal, string Says, string Reply)> answers = [];
    public ReplyCards replies = null!;

    /// <summary>What Bimo's messages show: what he saw, its spots, and how he answers.</summary>
    public Picture water = null!, spots = null!, laughter = null!, fish = null!;

    /// <summary>Where the child reads, and where Bimo waits for it.</summary>
    public Node beach = null!, sea = null!;
    public SkeletonRenderer whaleShark = null!;

    /// <summary>Where the whale shark stops before the child.</summary>
    public Vector2 meeting;

    public override Node? OnCard => sea.IsSwitchedOn ? whaleShark.Node : null;

    protected override void OnCreate()
    {
        sea.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1761_SoundKey.Messages);
        messageManager.Show();
        // He writes on while the child still hears this.
        await Ask(E1761_SoundKey.kr_E1761_bi_01, water, Pictures.Get("red exclamation mark"));
        await Pause(WritesOnAfter);
        await Receive(E1761_SoundKey.spots, spots, Pictures.Get("red question mark"));
        ShowThatChildWrites();
        var (animal, says, reply) = answers[await replies.Choose(E1761_SoundKey.guess, Visit)];
        var seconds = await messageManager.Begin(EXPMessageSlot.Anchor.Right, says, Visit, animal, Pictures.Get("red question mark"));
        messageManager.Newest.FindAll<SpriteRenderer>().First(look => look.Sprite!.Picture == animal).Node.PunchTurn(14, MoveSeconds, swings: 8);
        await Pause(seconds);
        await Receive(reply, reply == E1761_SoundKey.kr_E1761_bi_02_1 ? fish : laughter);
        await Receive(E1761_SoundKey.kr_E0361_bi_26, Pictures.Get("diving mask"));
        await ChangeScene(() => (beach.IsSwitchedOn, sea.IsSwitchedOn) = (false, true));
        SoundLoader.PlaySfxFromKey(E1761_SoundKey.swim);
        await Task.WhenAll(whaleShark.Go(new(meeting, 0), Gait.Swim, Visit, ComeSeconds, isHeard: false), Say(E1761_SoundKey.there));
        await Pause(GoneSeconds);
        CompleteStage();
    }
}
