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

    /// <summary>The key of what is asked.</summary>
    public string task = "";

    /// <summary>Both make another number.</summary>
    protected override string WhyNot(MN407Fish fish, MN407Hook hook) => MO516Scene.Sum(hook.number, fish.number);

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
    }

    protected override async Task Begin()
    {
        SoundLoader.PlaySfxFromKey(MO516_SoundKey.Pop);
        answerCard.PopUp();
        answerCard.MoveLocalTo(_cardPlace, 1).After(0.5f).Ease(Ease.InOutQuad);
        var ropes = DropRopes();
        await Pause(0.7f);
        fishList.ForEach(static fish => fish.ShowSign());
        await ropes;
        TellAndAsk(IsFirstStage ? MO516_SoundKey.Narration1 : "", task, answerCard, ropeList[0].Node);
    }

    protected override async Task Caught(MN407Fish fish, MN407Hook hook)
    {
        Interact!.CanInteract = false;
        foreach (var other in fishList.Where(other => other != fish))
            other.SwimAway(3);
        await Pause(0.9f);
        await Explain(MO516Scene.Sum(hook.number, fish.number), hook.Node, fish.Node, answerCard);
        await CompleteStage(MO516_SoundKey.StageClear);
    }
}
