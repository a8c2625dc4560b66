namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>Somebody in the landscape who has a wish, and tells it when the child taps.</summary>
public sealed class PlavoOpenWorldGuideObject : Component
{
    private const int ClearsBetweenCheers = 3;

    /// <summary>A finger that trembles pulls and taps at once, and hears one answer.</summary>
    private const float SecondsToTell = 0.5f;

    private double _tellsUntil;

    /// <summary>The key of what its owner said last: the words may be others by now.</summary>
    private string _told = "";

    /// <summary>What is said.</summary>
    public string guideNarrationKey = "";

    /// <summary>Which things from the tray are wished for, by their types.</summary>
    public Func<int, bool> wish = static _ => false;

    /// <summary>Whether the thing has to be brought to whoever wishes for it. The lecture says who has got it.</summary>
    public bool wantsItself;

    /// <summary>What the child does for a wish that nothing in the tray fulfils; null while it can't. The lecture says when such a wish comes true.</summary>
    public Func<Move?>? move;

    /// <summary>Whether its owner misses nothing just now: put down there, it tells the wish only to whoever asks.</summary>
    public Func<bool> isContent = static () => false;

    /// <summary>Whether the child may carry its owner about while the wish waits, too.</summary>
    public bool canDragAllState = true;

    /// <summary>Whether its owner, whose wish has come true, asks once more after the child has carried them about.</summary>
    public bool asksAgain;

    /// <summary>How long the child sees the picture of the wish before it hears the words.</summary>
    public float secondsToWords;

    public PlavoOpenWorldGuideBubble bubble = null!;

    /// <summary>Told when the child is thanked.</summary>
    public event Action? Cleared;

    public int GuideClearCount { get; private set; }

    public EGuideState GuideState { get; private set; }

    /// <summary>Whether its owner tells the wish where the child has put them down.</summary>
    private bool SpeaksAfterDrop => GuideState == EGuideState.Dot || (GuideState == EGuideState.None && asksAgain);

    /// <summary>Where a thing is brought to them.</summary>
    internal Vector3 Middle => Node.ToWorld(new Vector3(Node.Get<SkeletonRenderer>()!.LocalBounds.Center, 0));

    /// <summary>How high they are; the bubble begins there.</summary>
    internal float Head => Node.Get<SkeletonRenderer>()!.Bounds.Top;

    /// <summary>Whether something is held over the speech bubble. Whoever lets go of a thing on its picture brings it to the bubble's owner.</summary>
    public bool IsOverBubble(Vector3 place) => bubble.Node is { IsActive: true } && bubble.Node.Get<Collider>()!.Contains(new(place.X, place.Y));

    public void SetGuideState(EGuideState state)
    {
        GuideState = state;
        bubble.Show(state);
    }

    /// <summary>
    /// The wish has come true: the first time and every third time there is something to see. A wish that the child has not heard yet stays,
    /// and so does one whose owner is out of sight.
    /// </summary>
    /// <returns>Whether the child is to be praised.</returns>
    internal bool ClearGuide()
    {
        if (GuideState == EGuideState.Dot || Game.Screen.MainCamera!.WorldToViewport(Node.Position).X is < 0 or > 1)
            return false;
        SetGuideState(EGuideState.None);
        // Whoever has got it doesn't go on asking for it.
        SoundLoader.StopSaying(_told);
        GuideClearCount++;
        if (GuideClearCount > 1 && GuideClearCount % ClearsBetweenCheers != 0)
            return false;
        Node.Get<PlavoOpenWorldReactionObject>()?.PlayReaction();
        Cleared?.Invoke();
        return true;
    }

    protected override void OnStart()
    {
        var own = Node.Get<PlavoPlacementObject>()!;
        own.BeginDragPredicate += (_, _) => canDragAllState || GuideState != EGuideState.Mark;
        own.Tapped += _ => Tell();
        own.Refused += Tell;
        own.Dropped += _ => TellAtFirst().Forget();
    }

    /// <summary>Whoever carries a friend about before it has asked for the wish hears it, too. What came of that drop is no answer to it yet.</summary>
    private async Task TellAtFirst()
    {
        if (!SpeaksAfterDrop)
            return;
        await Wait.EndOfFrame(Lifetime.Token);
        var own = Node.Get<PlavoPlacementObject>()!;
        // Who can't stay there goes back first, and the child hears why.
        if (own.IsGoingHome)
        {
            await Wait.Until(() => !own.IsGoingHome, Lifetime.Token);
            await SoundLoader.Quiet(Lifetime.Token);
        }
        if (SpeaksAfterDrop && !own.IsDragging && !isContent())
            Tell();
    }

    /// <summary>Says the wish, also when it has come true before: it can come true again and again.</summary>
    public void Tell()
    {
        if (Game.Clock.Time < _tellsUntil)
            return;
        _tellsUntil = Game.Clock.Time + SecondsToTell;
        Interact.Above(Node)?.ClickInteraction();
        var after = GuideState switch
        {
            EGuideState.Mark => 0,
            EGuideState.None => bubble.secondsToReturn + secondsToWords,
            _ => secondsToWords,
        };
        if (GuideState != EGuideState.Mark)
            SetGuideState(EGuideState.Mark);
        else
            bubble.Node.Pulse(1.2f);
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mn442_12_pop_02);
        Speak(after).Forget();
    }

    private async Task Speak(float after)
    {
        if (after > 0)
        {
            // Whoever waits for these words needs no help meanwhile.
            var help = Node.FindAbove<StageBase>()?.NoReactionGuide;
            help?.StopDelayGuide();
            await Wait.Seconds(after, Lifetime.Token);
            help?.StartDelayGuide();
        }
        // The wish may have come true meanwhile.
        if (GuideState == EGuideState.Mark && !SoundLoader.IsSaying(guideNarrationKey))
            SoundLoader.PlayFromKey(_told = guideNarrationKey);
    }
}
