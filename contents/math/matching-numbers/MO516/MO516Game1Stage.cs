namespace Tovana.Contents.Math.MO516.Scripts;

/// <summary>One hook and some fish: the child catches the one that makes the number on the card with the hook's.</summary>
public sealed class MO516Game1Stage : FishingStage
{
    /// <summary>Where the card is seen first, below the hook.</summary>
    private static readonly Vector3 s_first = new(0, -80, 0);

    private Vector3 _cardPlace;

    /// <summary>The card with the number that both make.</summary>
    public Node answerCard = null!;
    public int answerNumber;

    /// <summary>The keys of what is said of the card, and of what is asked when the hook comes.</summary>
    public string story = "", task = "";

    protected override bool CountsSlips => true;

    /// <summary>Both make another number.</summary>
    protected override string WhyNot(MN407Fish fish, MN407Hook hook) => WrongPair.Tell(hook.number, fish.number, answerNumber);

    /// <summary>Whoever takes a fish to the card or to another fish hears where it belongs.</summary>
    protected override void OnBeside(MN407Catch carried, bool isTaken)
    {
        base.OnBeside(carried, isTaken);
        SoundLoader.PlayFromKeyIfNonePlaying(MO516_SoundKey.OntoHook);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _cardPlace = answerCard.LocalPosition;
        (answerCard.LocalPosition, answerCard.LocalScale) = (s_first, default);
        // Whoever carries the hook is shown how it comes to the fish, and all others the other way. What comes first is shown.
        var hook = ropeList[0];
        hook.piece.OnEndDragEvent += (_, _) => hook.Node.SiblingIndex = -1;
        foreach (var fish in fishList)
        {
            fish.HideSign();
            fish.piece.OnEndDragEvent += (_, _) => hook.Node.SiblingIndex = 0;
        }
        hook.piece.OnBeginDragEvent += static (_, _) => SoundManager.Instance.StopSfx();
    }

    protected override async Task Begin()
    {
        WrongPair.Learn(fishList.Select(fish => (ropeList[0].number, fish.number)), answerNumber).Forget();
        if (IsFirstStage)
        {
            await Pause(1);
            await Say(MO516_SoundKey.Narration1);
            await Pause(0.5f);
        }
        // One looks at the card before the numbers come that belong to it.
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Pop);
        answerCard.PopUp(1, 0.7f).Ease(Ease.OutElastic);
        await Task.WhenAll(Say(story), Pause(2.5f));
        answerCard.Pulse(1.2f, 1);
        await Pause(1);
        await answerCard.MoveLocalTo(_cardPlace, 1).Ease(Ease.InOutQuad).Finished(Visit);
        foreach (var fish in fishList)
        {
            fish.ShowSign();
            fish.IsSwimming = true;
        }
        BeginTask(task);
        await DropRopes();
        OpenTurn(task);
    }

    protected override async Task Caught(MN407Fish fish, MN407Hook hook)
    {
        foreach (var other in fishList.Where(other => other != fish))
            other.SwimAway(3);
        // Whoever touches the fish meanwhile sees it wriggle.
        await Pause(1);
        CloseTurn();
        await Pause(1);
        await Task.WhenAll(Explain(Formula.Sum(hook.number, fish.number), hook.Node, fish.Node, answerCard), Pause(2.5f));
        await CompleteStage(MO516_SoundKey.StageClear, IsLastStage ? 0 : MO516Scene.SecondsToCover);
    }
}
