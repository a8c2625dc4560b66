namespace Tovana.Contents.Exp.E1162;

/// <summary>The sloth slides over the treetops as long as the child holds the button.</summary>
public sealed class E1162_Stage_3 : StageBase, IKnowsNextMoves
{
    private const float SecondsHeld = 3, CandyReach = 70, Slow = 200, MarkSize = 1.1f, MarkSeconds = 0.6f;

    /// <summary>Helps along, so that it is really fast.</summary>
    private const float Wind = 0.4f;

    private static readonly Vector2 s_view = new(240, -190), s_viewOfFriends = new(120, -330);

    public Ropeway zipLine = null!;
    public PushButton touchEvent = null!;

    /// <summary>Shows where to press, until that is done.</summary>
    public Node touchMark = null!;
    public SkeletonRenderer sam = null!;

    /// <summary>Those who wave from below, and where the camera looks at them.</summary>
    public SkeletonRenderer[] friends = [];
    public (float From, float To) friendsAt;

    /// <summary>Who waits at the other end.</summary>
    public SkeletonRenderer koala = null!;

    private bool _hasArrived;

    public E1162_Stage_3() => noReactionGuideInterval = Hesitation.Short;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } && !_hasArrived ? [new Move.Hold(touchEvent.Node, SecondsHeld)] : [];

    protected override void OnCreate()
    {
        zipLine.View = s_view;
        touchMark.IsSwitchedOn = false;
        touchEvent.Pushed += () =>
        {
            touchMark.IsSwitchedOn = false;
            // Whoever holds it doesn't wait for help.
            Interact!.AddInteractionCount();
            Slide(true);
        };
        touchEvent.Released += () =>
        {
            Interact!.RemoveInteractionCount();
            Slide(false);
        };
        zipLine.Moved += () =>
        {
            // It enjoys its speed, also where nobody pushes.
            if (zipLine is { Direction: 0, Speed: < Slow } && sam.State.Current()?.Is("slide") == true)
                sam.State.Set(0, "sit", loop: true);
        };
        zipLine.Meet(friendsAt.From, friendsAt.To, Greet);
        zipLine.Meet(zipLine.Rightmost - 120, zipLine.right.X, () => _hasArrived = true);
    }

    /// <summary>Lets a candy burst when the sloth comes by.</summary>
    public void Add(Candy candy, float x) => zipLine.Meet(x - CandyReach, x + CandyReach, () =>
    {
        if (candy.Node.IsSwitchedOn)
            SoundLoader.PlaySfxFromKey(E1162_SoundKey.d0262_04_smalldown);
        candy.Burst();
    });

    protected override async Task Run()
    {
        await Pause(1);
        touchMark.IsSwitchedOn = true;
        touchMark.ScaleTo(MarkSize, MarkSeconds).Ease(Ease.InOutSine).BackAndForth();
        GiveTask(E1162_SoundKey.kr_E1162_sam_01);
        ShowHow();
        await Wait.Until(() => _hasArrived, Visit);
        CloseTurn();
        Hit();
        // It bounces off the end, and comes to rest there.
        zipLine.Slides = true;
        koala.State.Set(0, "cheer", loop: true);
        sam.State.PlayOnce("surprise", then: "sit");
        await Say(E1162_SoundKey.Arrived);
        await Pause(1);
        CompleteStage();
    }

    /// <summary>Whoever waits sees each time where to press. While it slides by itself there is nothing to say.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) =>
        zipLine.Speed > Slow ? Task.CompletedTask : Task.WhenAll(RepeatTask(token), ShowNextMove(token));

    private void Slide(bool isHeld)
    {
        if (_hasArrived)
            return;
        // Once it has been pushed, the slope takes it along.
        zipLine.Slides = true;
        zipLine.Direction = isHeld ? Wind : 0;
        if (!isHeld)
            return;
        sam.State.Set(0, "slide", loop: true);
        SoundLoader.PlayFromKeyIfNonePlaying(E1162_SoundKey.Wheee);
    }

    /// <summary>The camera goes down to them for a moment.</summary>
    private void Greet()
    {
        SoundLoader.PlayFromKey(E1162_SoundKey.Friends);
        foreach (var friend in friends)
            friend.State.PlayOnce("greeting");
        LookAtFriends().Forget();
    }

    private async Task LookAtFriends()
    {
        zipLine.View = s_viewOfFriends;
        await Pause(2.5f);
        zipLine.View = s_view;
    }
}
