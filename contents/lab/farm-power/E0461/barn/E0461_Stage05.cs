namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>The child looks around in the barn, and touches what it likes. After the horse, a hen, a sheep, the straw and the bucket it may go on.</summary>
public sealed class E0461_Stage05 : StageBase
{
    public TellingThings interactionObjects = null!;
    public E0461_Bucket bucket = null!;
    public E0461_Feed feed = null!;

    private readonly HashSet<string> _said = [];

    /// <summary>What has moved, and is only spoken of now. It answers each touch, and nobody has to stop talking for that.</summary>
    private E0461_InteractionObject? _spokenOf;
    private Task _answer = Task.CompletedTask;

    protected override async Task Run()
    {
        foreach (var item in Node.FindAll<E0461_InteractionObject>())
            item.Node.GetOrAdd<ClickableObject>().Listen(() => item == _spokenOf && _answer.IsCompleted, _ => _answer = item.React(Visit));
        bucket.Fell += () =>
        {
            interactionObjects.Count(bucket.Node);
            interactionObjects.ShowButton();
        };
        WhenTouched(feed.Node, _ => feed.React(Visit).Forget());
        SoundLoader.PlayFromKey(E0461_SoundKey.kr_E0461_bi_06);
        await interactionObjects.Explore(Tell, E0461_SoundKey.kr_E0461_bi_06, Visit);
        CompleteStage();
    }

    /// <summary>The hand was at the horse first. Now it is at something else each time, until the way on is open.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (interactionObjects.IsEnough)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await RepeatTask(token);
        if (HandGuideUtils.Show(shareData?.HandGuide, new Move.Tap(Game.Random.Pick([.. interactionObjects.News]))) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    private async Task Tell(Node thing)
    {
        // The way on is open with the last kind, also while that still answers.
        interactionObjects.ShowButton();
        var item = thing.Get<E0461_InteractionObject>()!;
        await item.React(Visit);
        if (_said.Contains(item.remark))
            return;
        // Whoever touches something else before it has been heard can still hear it.
        _spokenOf = item;
        try
        {
            await Say(item.remark);
        }
        finally
        {
            _spokenOf = null;
        }
        _said.Add(item.remark);
        await _answer;
    }
}
