namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>Four months: the friends tell about each, and the child finds its picture among those below the calendar.</summary>
public sealed class MM527_StageClick : MM527_Stage
{
    private const float FlySeconds = 0.5f, BubbleSeconds = 1, FrameHeight = 140;

    /// <summary>The months, in their order, and one from another part of the year.</summary>
    public Month[] months = [];
    public Month stray = null!;

    /// <summary>The pictures to choose from: one for each month, and a last one of the stray month.</summary>
    public Node[] quizItemObjList = [];

    /// <summary>The number of each month, as the friends think of it.</summary>
    public Node[] speechBubbleNumberObjList = [];

    /// <summary>Where it happens. Its window shows the season of each month.</summary>
    public Panorama room = null!;

    /// <summary>Marks the number of the month on its page.</summary>
    public Picture frame = null!;

    /// <summary>Comes to celebrate, if anybody does.</summary>
    public SkeletonRenderer? guest;

    /// <summary>The key of what is said at the end.</summary>
    public string ending = "";

    private bool _isExample;

    /// <summary>The key of what the friends told about the month, in a few words.</summary>
    private string _clue = "";

    /// <summary>The hand shows which picture belongs to the first month of the year.</summary>
    protected override bool RepeatsExample => _isExample;

    protected override bool ShakesWrongOnes => false;

    protected override async Task Run()
    {
        var of = quizItemObjList.Zip(months.Append(stray)).ToDictionary();
        if (months[0].Number == 1)
            await Open();
        foreach (var (month, picture, bubble) in months.Zip(quizItemObjList, speechBubbleNumberObjList))
        {
            room.ShowAs(room.Backdrop.In(month.Season));
            await Turn(month, isKnown: false);
            _isExample = month.Number == 1;
            (task, _clue) = (MM527_SoundKey.Task.Of(month.Number), MM527_SoundKey.Clue.Of(month.Number));
            shareData?.MindSet?.Reset();
            PopUp(picture);
            TellAndAsk(() => Tell(month, bubble), task, calendar.Node);
            await Find([.. of.Keys.Where(static other => other.IsSwitchedOn)], other => other == picture, other => ReasonOf(of[other]), static _ => SoundLoader.PlaySfxFromKey(MM527_SoundKey.fail), task);
            SoundLoader.PlaySfxFromKey(MM527_SoundKey.success);
            bubble.IsSwitchedOn = false;
            await Stick(picture, month);
        }
        quizItemObjList[^1].ExFadeActive(false, FlySeconds);
        if (guest is not null)
            await Welcome(guest);
        await Celebrate(ending);
    }

    protected override void OnCreate()
    {
        foreach (var bubble in speechBubbleNumberObjList)
            bubble.IsSwitchedOn = false;
        // Each picture comes with its month; only the one that belongs to none is there from the beginning.
        foreach (var picture in quizItemObjList[..^1])
            picture.IsSwitchedOn = false;
        guest?.Node.IsSwitchedOn = false;
    }

    /// <summary>Only the friends' story tells which picture it is: whoever waits hears that once more.</summary>
    protected override Task RepeatTask(CancellationToken token) => Remind(_clue, token);

    /// <summary>Whoever errs again hears it, too.</summary>
    private string ReasonOf(Month wrong) => Misses > 0 && Misses % 2 == 0 ? _clue : MM527_SoundKey.Belongs.Of(wrong.Number);

    /// <summary>The friends see what has happened.</summary>
    private async Task Open()
    {
        calendar.Node.Pulse(1.1f, 1, times: 2);
        await Say(MM527_SoundKey.narr_23);
        await Say(MM527_SoundKey.narr_24);
        calendar.Node.Pulse(1.1f, 1);
        await Say(MM527_SoundKey.narr_25);
    }

    /// <summary>One friend tells about the month, its number comes up, and while the other one has something to say to that, it is marked on the page.</summary>
    private async Task Tell(Month month, Node bubble)
    {
        await Pause(SoundLoader.PlayFromKey(MM527_SoundKey.Story.Of(month.Number)) - BubbleSeconds);
        PopUp(bubble);
        await Pause(BubbleSeconds);
        PopUp(calendar.Mark(frame, MonthCard.Title, FrameHeight));
        sd.successParticle.PlayOnce(calendar.Node.ToWorld(new(MonthCard.Title, 0)));
        await Say(MM527_SoundKey.Reply.Of(month.Number));
    }

    private async Task Welcome(SkeletonRenderer friend)
    {
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.cha_in);
        friend.Node.IsSwitchedOn = true;
        friend.Node.MoveLocalYTo(friend.Node.LocalPosition.Y, 0.2f).From(friend.Node.LocalPosition.Y - 400).Ease(Ease.Linear);
        friend.State.Set(0, "clear", loop: true);
        await Pause(0.5f);
    }

    /// <summary>The picture flies onto the page of its month.</summary>
    private async Task Stick(Node item, Month month)
    {
        sd.successParticle.PlayOnce(item.Position);
        bimo.State.PlayOnce("correct");
        vezez.State.PlayOnce("correct");
        foreach (var renderer in item.FindAll<Renderer>())
            renderer.SortingOrder += 50;
        await item.MoveTo(calendar.Node.Position, FlySeconds).Ease(Ease.InOutQuad).Finished(Visit);
        calendar.Reveal(month);
        item.IsSwitchedOn = false;
        await Say(MM527_SoundKey.Name(month));
    }
}
