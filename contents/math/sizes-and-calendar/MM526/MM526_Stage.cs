namespace Tovana.Contents.Math.MM526.Scripts;

/// <summary>The child touches what shines, in any order, and hears something about each.</summary>
public abstract class MM526_Stage : AskingStage
{
    /// <summary>Between two things that are told.</summary>
    protected const float Breath = 0.5f;

    /// <summary>Whose week it is.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>What is touched, in the order in which it is told.</summary>
    public List<DaySpot> quizItemObjList = [];

    /// <summary>What the friend thinks of, if it is shown.</summary>
    public Node? speechBubble;

    /// <summary>What all stages share.</summary>
    protected MM526_ShareData sd => (MM526_ShareData)shareData!;

    protected override bool IsAllRight => true;

    /// <summary>The stage's course, to its end.</summary>
    protected abstract override Task Run();

    /// <summary>Asks the child to touch these, and ends when all of them have been told about.</summary>
    /// <param name="isKnown">Whether the child has heard the question already.</param>
    protected async Task TouchAll(string question, List<DaySpot> spots, Func<int, Task> tell, bool isKnown = false)
    {
        foreach (var spot in spots)
            spot.Shines = true;
        // Many slide their finger along a row of days.
        Node.GetOrAdd<CountingFinger>().left = () => spots.Where(static spot => spot.Shines).Select(static spot => spot.Node);
        task = question;
        if (!isKnown)
            BeginTask(question);
        var told = Tell([.. spots.Select(static spot => spot.Node)], node =>
        {
            var spot = spots.Find(spot => spot.Node == node)!;
            spot.Shines = false;
            SoundLoader.PlaySfxFromKey(MM526_SoundKey.success);
            sd.successParticle.PlayOnce(node.Position);
            return tell(spots.IndexOf(spot));
        }, question);
        // The first two may find it out alone.
        if (!IsFirstStage && !isKnown)
            ShowStep();
        await told;
    }

    protected override void OnCreate() => speechBubble?.IsSwitchedOn = false;

    /// <summary>Whoever touches something that doesn't shine hears why not that, and its turn goes on.</summary>
    /// <param name="line">The key of what is said.</param>
    /// <param name="shown">What swells meanwhile, if it isn't the thing itself.</param>
    protected void Refuse(Node thing, Vector2 size, string line, Node? shown = null)
    {
        thing.Area(size);
        WhenTapped(thing, () => Refuse(line, shown ?? thing));
    }

    protected void Refuse(string line, Node shown)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.blink);
        shown.Pulse();
        Reply(() => Say(line)).Forget();
    }

    protected void Think()
    {
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.bubblepop);
        PopUp(speechBubble!);
    }

    /// <summary>Something to celebrate.</summary>
    protected Task Cheer()
    {
        friend.State.Set(0, "clear", loop: true);
        sd.stageClearParticle.PlayOnce(friend.Node.Position + new Vector3(0, 300, 0));
        return Say(MM526_SoundKey.stageClear);
    }

    /// <summary>The same, and the stage is over.</summary>
    protected async Task Celebrate()
    {
        await Cheer();
        CompleteStage();
    }
}
