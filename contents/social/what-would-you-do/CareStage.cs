namespace Tovana.Contents.Social.WhatWouldYouDo;

/// <summary>
/// Friends in one place. The child finds those who are asked for, and all is well. The others say how they are when they are touched.
/// </summary>
public abstract class CareStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float ComesUp = 400, ComeSeconds = 0.5f;

    private const float ChangeSeconds = 0.8f;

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

    /// <summary>Whoever has touched the wrong one may touch another one at once.</summary>
    protected override float SecondsAfterMistake => 0;

    /// <summary>So long one sees at the end that all are well.</summary>
    protected virtual float SecondsAtEnd => 0;

    /// <summary>The effects of a wrong touch and of a right one, and the tune when all are well.</summary>
    protected abstract (string Wrong, string Right, string Clear) Sounds { get; }

    /// <summary>What somebody does who needs nothing, while it says so.</summary>
    protected virtual string Declines => "nod";

    Node IShowsOnCard.OnCard => Node;

    /// <param name="Doing">What it does until then.</param>
    /// <param name="Line">What the friend says when it is touched.</param>
    /// <param name="Then">What it does when all is well; null where it goes on as before.</param>
    /// <param name="Change">What changes besides.</param>
    private sealed record Somebody(SkeletonRenderer Friend, string Doing, string Line, string? Then, Action? Change);

    /// <summary>Lets somebody be there who isn't asked for.</summary>
    /// <param name="then">What it does when all the others are found, if that is something else.</param>
    public void Add(SkeletonRenderer friend, string doing, string line, string? then = null, Action? change = null) => Add(friend, Mood.Calm, doing, line, then, change);

    /// <summary>Lets somebody be there whom the child has to find.</summary>
    public void AddWanted(SkeletonRenderer friend, Mood mood, string doing, string line, string then, Action? change = null)
    {
        answers.Add(friend.Node);
        Add(friend, mood, doing, line, then, change);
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
        await Help(somebody.Friend, somebody.Line, () => GetWell(somebody));
    }

    private static void GetWell(Somebody somebody)
    {
        somebody.Friend.Feel(Mood.Glad);
        somebody.Friend.State.Set(0, somebody.Then!, loop: true);
        somebody.Change?.Invoke();
    }

    protected sealed override async Task StageClear(Node choice)
    {
        await Correct(choice);
        Somebody[] others = [.. _friends.Values.Where(other => other.Then is not null && !answers.Contains(other.Friend.Node))];
        Array.ForEach(others, GetWell);
        if (others.Length > 0)
            await Pause(ChangeSeconds);
        var end = ending();
        teller?.Node.MoveBy(new(0, ComesUp), ComeSeconds).Ease(Ease.OutBack);
        await Say(recap);
        await end;
        if (IsLastStage)
            return;
        Node.Effect(Particles.Confetti, order: 80).PlayOnce();
        await RingOut(Sounds.Clear, SecondsAtEnd);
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
        // They stand close together: whoever is pulled is meant, also if that ends on a neighbor. Let go where it was touched, that is a tap, and counts by itself.
        friend.Node.Add<DragEventObject>().OnEndDragEvent += (finger, _) =>
        {
            if (!finger.IsTap)
                friend.Node.Get<ClickableObject>()?.OnPointerClick(finger);
        };
        _friends[friend.Node] = new(friend, doing, line, then, change);
    }
}
