namespace Tovana.Contents.Math.MO502;

/// <summary>A friend wants to see so many hands up. Some of its own are, and the child puts up or takes back its two until the number is right.</summary>
public abstract class MO502_Stage : AskingStage, IKnowsNextMoves
{
    public SkeletonRenderer character = null!;

    /// <summary>The left and the right one of the friend, and of the child.</summary>
    public MO502_Hand[] characterHands = [], quizHands = [];

    /// <summary>What the friend wants to see.</summary>
    public Node bubble = null!;
    public TextRenderer bubbleNumber = null!;

    /// <summary>How many hands shall be up.</summary>
    public int answerCount;
    public bool characterLHandUp, characterRHandUp;

    /// <summary>The keys of two lines for the right answer, and of what is said while all see why it is right.</summary>
    public string right = "", cheer = "", explanation = "";

    public ParticleSystem clearEffect = null!;

    protected override IEnumerable<Node> Choices => quizHands.Select(static hand => hand.Node);

    protected override bool BeginsWithExample => true;

    /// <summary>Whoever has put up one hand needs the other one, too.</summary>
    protected override bool IsBegun => Count(quizHands) > 0;

    /// <summary>The key of what tells the child how to play.</summary>
    protected abstract string Rule { get; }

    /// <summary>The key of the sound when a hand goes up or down.</summary>
    protected abstract string ChangeSound(bool isUp);

    private IEnumerable<MO502_Hand> Raised => (Count(characterHands) > Count(quizHands) ? characterHands.Concat(quizHands) : quizHands.Concat(characterHands)).Where(static hand => hand.IsUp);

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        var isMissing = Raised.Count() < answerCount;
        return Interact!.CanInteract ? quizHands.Where(hand => hand.IsUp != isMissing).Select(static hand => new Move.Tap(hand.Node)) : [];
    }

    protected override async Task Run()
    {
        foreach (var hand in quizHands)
            WhenTapped(hand.Node, () => Touch(hand).Forget());
        foreach (var hand in characterHands)
            OnlyShown.Add(hand.Node, MO502_SoundKey.HisHands);
        await Begin();
        await Explain(IsFirstStage || characterLHandUp ? Rule : MO502_SoundKey.RestingHands, [.. Choices]);
        Wish(answerCount);
        Move(characterHands[0], characterLHandUp).Forget();
        Move(characterHands[1], characterRHandUp).Forget();
        foreach (var hand in quizHands)
            hand.Show(false, isOpen: true);
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        bubble.IsSwitchedOn = false;
        Lower();
    }

    /// <summary>From now on the friend's hands lie on the table.</summary>
    public void LayDownHands()
    {
        foreach (var part in new[] { "armL", "armR", "handL", "handR" })
            character.Skeleton.SetAttachment(part, null);
    }

    /// <summary>What comes before the question.</summary>
    protected abstract Task Begin();

    protected void Lower()
    {
        foreach (var hand in characterHands.Concat(quizHands))
            hand.Show(false);
    }

    protected void Wish(int count)
    {
        bubbleNumber.Text = $"{count}";
        PopUp(bubble);
    }

    protected Task Move(MO502_Hand hand, bool isUp, bool isOpen = false)
    {
        if (hand.IsUp != isUp)
            SoundLoader.PlaySfxFromKey(ChangeSound(isUp));
        return hand.Move(isUp, isOpen);
    }

    private static int Count(MO502_Hand[] hands) => hands.Count(static hand => hand.IsUp);

    /// <summary>A hand on its way can't be touched.</summary>
    private async Task Touch(MO502_Hand hand)
    {
        if (!hand.Changing.IsCompleted)
            return;
        SoundLoader.PlaySfxFromKey(MO502_SoundKey.c0162_02_maptile_02);
        var change = Move(hand, !hand.IsUp, isOpen: true);
        var count = Raised.Count();
        if (count == answerCount)
            CloseTurn();
        if (hand.IsUp)
            SpokenNumber.Say(count);
        else
            SoundLoader.PlayFromKey(MO502_SoundKey.DownAgain);
        await change;
        if (count == answerCount)
            await Finish();
    }

    private async Task Finish()
    {
        Hit();
        await Task.WhenAll(quizHands.Select(static hand => hand.Changing));
        foreach (var hand in quizHands)
            hand.Show(hand.IsUp);
        await Pause(0.3f);
        character.State.PlayOnce("correct");
        await Say(right);
        clearEffect.PlayOnce();
        character.State.PlayOnce("clear");
        await Say(cheer);
        await Explain(explanation, [.. Raised.Select(static hand => hand.Node), bubble]);
        if (IsLastStage)
        {
            await Pause(1);
            bubble.IsSwitchedOn = false;
            await Pause(1);
            CompleteStage();
            return;
        }
        clearEffect.PlayOnce();
        await CompleteStage(MO502_SoundKey.c0162_05_success_02);
    }
}
