namespace Tovana.Contents.Social.WhatWouldYouDo;

/// <summary>
/// Friends in one place. Some have to take care, or need a hand: the child finds them, and all is well. The others say how they are when they are touched.
/// </summary>
public abstract class CareStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float ComesUp = 400, ComeSeconds = 0.5f;

    private readonly Dictionary<Node, Somebody> _friends = [];
    private ParticleSystem _stars = null!;

    /// <summary>Comes up from below to tell how it ended, if it isn't one of those who are there.</summary>
    public SkeletonRenderer? teller;

    /// <summary>What is heard and seen before anybody speaks.</summary>
    public Func<Task> opening = static () => Task.CompletedTask;

    /// <summary>What is seen in the end, while it is told.</summary>
    public Func<Task> ending = static () => Task.CompletedTask;

    /// <summary>The keys of what is said at first, of the question, and of what is said in the end.</summary>
    public string intro = "", question = "", recap = "";

    /// <summary>Ends with the stage.</summary>
    public CancellationToken Now => Visit;

    /// <summary>The effects of a wrong touch and of a right one, and the tune when all are well.</summary>
    protected abstract (string Wrong, string Right, string Clear) Sounds { get; }

    /// <summary>What somebody does who needs nothing, while it says so.</summary>
    protected virtual string Declines => "nod";

    Node IShowsOnCard.OnCard => Node;

    /// <param name="Doing">What it does until then.</param>
    /// <param name="Line">What the friend says when it is touched.</param>
    /// <param name="Then">What it does when all is well; null where all is well already.</param>
    /// <param name="Change">What changes besides.</param>
    private sealed record Somebody(SkeletonRenderer Friend, string Doing, string Line, string? Then, Action? Change);

    /// <summary>Lets somebody be there who needs nothing.</summary>
    public void Add(SkeletonRenderer friend, string doing, string line) => Add(friend, Mood.Calm, doing, line, null, null);

    /// <summary>Lets somebody be there whom the child has to find.</summary>
    public void AddInNeed(SkeletonRenderer friend, Mood mood, string doing, string line, string then, Action? change = null)
    {
        answers.Add(friend.Node);
        Add(friend, mood, doing, line, then, change);
        // They stand close together: whoever is pulled out of danger is found, even if that ends on a neighbor. Let go in place, this is a second tap, and only one counts.
        friend.Node.Add<DragEventObject>().OnEndDragEvent += (finger, _) => friend.Node.Get<ClickableObject>()?.OnPointerClick(finger);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _stars = Node.Effect(Particles.Stars, order: 80);
        // They are there from the beginning.
        choices.ForEach(static choice => choice.IsSwitchedOn = true);
    }

    protected override async Task Appear()
    {
        await opening();
        SoundLoader.PlayFromKey(intro);
        // At first nobody knows yet what is asked.
        if (IsFirstStage)
            await SoundLoader.Quiet(Visit);
        AskWhenTold(question);
    }

    protected sealed override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        var somebody = _friends[choice];
        await Offer();
        somebody.Friend.State.PlayOnce(Declines, then: somebody.Doing);
        await Say(somebody.Line);
    }

    protected sealed override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        _stars.PlayOnce(choice.Position);
        var somebody = _friends[choice];
        await Help(somebody.Friend, somebody.Line, () =>
        {
            somebody.Friend.Feel(Mood.Glad);
            somebody.Friend.State.Set(0, somebody.Then!, loop: true);
            somebody.Change?.Invoke();
        });
    }

    protected sealed override async Task StageClear(Node choice)
    {
        await Correct(choice);
        var end = ending();
        teller?.Node.MoveBy(new(0, ComesUp), ComeSeconds).Ease(Ease.OutBack);
        await Say(recap);
        await end;
        if (IsLastStage)
            return;
        Node.Effect(Particles.Confetti, order: 80).PlayOnce();
        await RingOut(Sounds.Clear);
    }

    /// <summary>What is asked before somebody answers.</summary>
    protected virtual Task Offer() => Task.CompletedTask;

    /// <summary>A friend was found, and says its line.</summary>
    /// <param name="getWell">Lets all be well with it.</param>
    protected virtual Task Help(SkeletonRenderer friend, string line, Action getWell)
    {
        getWell();
        return Say(line);
    }

    private void Add(SkeletonRenderer friend, Mood mood, string doing, string line, string? then, Action? change)
    {
        var area = friend.LocalBounds;
        friend.Node.Area(area.Size, area.Center);
        friend.Feel(mood);
        friend.State.Set(0, doing, loop: true);
        choices.Add(friend.Node);
        _friends[friend.Node] = new(friend, doing, line, then, change);
    }
}
