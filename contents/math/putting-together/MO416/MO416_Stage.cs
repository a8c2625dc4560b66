namespace Tovana.Contents.Math.MO416;

/// <summary>Bimo wants a number of things; the child finds the cart whose two heaps make it, and he pulls it away.</summary>
public sealed class MO416_Stage : AskingStage, IKnowsNextMoves
{
    private const float PopSeconds = 0.6f, RollSeconds = 1, LeaveSeconds = 5, FarAway = 1900;

    public SkeletonRenderer bimo = null!;
    public MO416_Cart[] carts = [];

    /// <summary>What Bimo thinks of: the number.</summary>
    public Node speech = null!;

    /// <summary>Behind Bimo, who pulls the right cart away.</summary>
    public Vector2 cartGoal;

    /// <summary>The keys of what is said before the question, of the sum, and of Bimo's thanks.</summary>
    public string opening = "", sum = "", thanks = "";

    /// <summary>The wrong carts whose sum the child has heard.</summary>
    private readonly HashSet<MO416_Cart> _explained = [];

    /// <summary>Until Bimo and the cart have shaken off the wrong choice.</summary>
    protected override float SecondsAfterMistake => 1;

    protected override IEnumerable<Node> Choices => carts.Select(static cart => cart.Node);

    private MO416_Cart Right => carts.First(static cart => cart.isRight);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? [new Move.Tap(Right.Node)] : [];

    protected override async Task Run()
    {
        if (opening != "")
        {
            Play("correct");
            await Pause(2);
            await Say(opening);
        }
        speech.PopUp(PopSeconds);
        foreach (var cart in carts)
            cart.Node.ExFadeActive(true, 1);
        SoundLoader.PlayFromKey(MO416_SoundKey.mn607_09_whoosh);
        bimo.State.Set(0, "intro");
        // The first time he goes on inviting the child while it hears the task.
        for (var i = 1; IsFirstStage && i < 3; i++)
            bimo.State.Add(0, "intro");
        bimo.State.Add(0, "idle02", loop: true);
        await Pause(RollSeconds);
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        speech.IsSwitchedOn = false;
        foreach (var cart in carts)
        {
            cart.Node.IsSwitchedOn = false;
            cart.ClickPredicate += (_, _) => Interact!.CanInteractAndNotInteracting;
            cart.OnClick += (_, _) => Judge(cart);
        }
    }

    private void Judge(MO416_Cart cart)
    {
        Interact!.ClickInteraction();
        if (cart.isRight)
            Clear().Forget();
        else
            Fail(cart);
    }

    /// <summary>The child hears what this cart carries, and whoever takes it again, how to find the right one.</summary>
    private void Fail(MO416_Cart cart)
    {
        SoundLoader.PlayFromKey(MO416_SoundKey.c0361_12_blockfail);
        cart.Node.PunchPlace(new(-40, 0), 1, swings: 10);
        bimo.State.PlayOnce("wrong", "idle02");
        var isAgain = _explained.ExIsSecondTime(cart);
        MissAndReply(() => isAgain ? Say(MO416_SoundKey.BothPiles) : Explain(cart.sum, cart.grains)).Forget();
        SwellForHelp(Right.Node);
    }

    private async Task Clear()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlayFromKey(MO416_SoundKey.d0262_04_smalldown);
        Play("correct");
        foreach (var cart in carts.Where(static cart => !cart.isRight))
            cart.Node.ExFadeActive(false, 1);
        Right.Node.MoveLocalTo(Right.Node.LocalPosition with { X = 0 }, RollSeconds).Ease(Ease.InOutQuad);
        await Pause(RollSeconds * 2);
        await Explain(sum, [.. Right.grains, speech]);
        await Pause(0.5f);
        SoundLoader.PlayFromKey(MO416_SoundKey.mo503_01_clap01_02);
        speech.ScaleTo(0, PopSeconds).Ease(Ease.InBack);
        Play("clear");
        await Pause(RollSeconds);
        if (!IsLastStage)
            await PullAway();
        CompleteStage();
    }

    private async Task PullAway()
    {
        Right.Node.MoveLocalTo(cartGoal, RollSeconds).Ease(Ease.InOutQuad);
        var said = Say(thanks);
        await Pause(RollSeconds);
        SoundLoader.PlayFromKey(MO416_SoundKey.mn409_10_wagon_02);
        Play("walk");
        foreach (var traveller in new[] { bimo.Node, Right.Node })
            traveller.MoveBy(new(FarAway, 0), LeaveSeconds).Ease(Ease.InQuad);
        await said;
        await RingOut(MO416_SoundKey.mn401_02_stageclear);
    }

    private void Play(string animation) => bimo.State.Set(0, animation, loop: true);
}
