namespace Tovana.Contents.Math.MS404;

/// <summary>The child brings each thing to the place that has its shape.</summary>
public sealed class MS404_Stage : ShapesStage
{
    private const float ShakeSeconds = 0.5f;

    public SkeletonRenderer dozo = null!;

    public List<(LoosePiece Piece, Form Form)> quizDragItemList = [];

    /// <summary>The places of things, and their shapes.</summary>
    public Dictionary<DropPlace, Form> dropItemList = [];

    /// <summary>The keys of what is said before the task and at the end.</summary>
    public string opening = "", ending = "";

    /// <summary>Who is whole again at the end, if anybody.</summary>
    public Node? friend;

    private int _reminders;

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        TellAndAsk(opening, task);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var (piece, form) in quizDragItemList)
        {
            piece.KeepHome();
            piece.StaysWhenWrong = true;
            piece.OnBeginDragEvent += (_, _) =>
            {
                // It may still shake with a wrong place, which doesn't take it along any more.
                piece.Node.SetParent(Node);
                SoundLoader.PlaySfxFromKey(MS404_SoundKey.touch_1);
            };
            piece.Dropped += drop => Judge(drop, form).Forget();
        }
    }

    /// <summary>Every second time the child hears what to look at.</summary>
    protected override Task RepeatTask(CancellationToken token) => _reminders++ % 2 == 0 ? base.RepeatTask(token) : Remind(MS404_SoundKey.narr_4, token);

    private async Task Judge(Drop drop, Form form)
    {
        if (!drop.IsRight)
        {
            await Refuse(drop.Piece, form, drop.Place);
            return;
        }
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(friend is null ? MS404_SoundKey.success_0 : MS404_SoundKey.success_1);
        drop.Place!.Node.Pulse(1.05f);
        Burst(drop.Place.Node);
        dozo.State.PlayOnce("correct");
        if (quizDragItemList.Exists(static item => item.Piece.Place is null))
        {
            await GoOn(() => Say(MS404_SoundKey.About(form)));
            return;
        }
        await Finish(form);
        CompleteStage();
    }

    /// <summary>It shakes together with the wrong place, and then goes home.</summary>
    private async Task Refuse(LoosePiece piece, Form form, DropPlace? place)
    {
        // What has got its thing already stays still, and it only goes home.
        var shaken = place is { Pieces.Count: 0 } ? place.Node : null;
        if (shaken is not null)
        {
            piece.Node.SetParent(shaken);
            shaken.ShakePlace(new(40, 0), ShakeSeconds);
        }
        SoundLoader.PlaySfxFromKey(MS404_SoundKey.fail);
        dozo.State.PlayOnce("wrong");
        var needsHelp = Miss();
        if (place is not null)
            SoundLoader.PlayFromKeyIfNonePlaying(MS404_SoundKey.PlaceFor(dropItemList[place], form));
        if (shaken is not null)
            await Pause(ShakeSeconds);
        if (piece.IsLoose)
            await piece.GoHome();
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private async Task Finish(Form last)
    {
        dozo.State.Set(0, "clear", loop: true);
        if (friend is null)
        {
            await Celebrate(last, ending);
            return;
        }
        // The last part still settles.
        await Pause(0.3f);
        foreach (var (piece, _) in quizDragItemList)
            piece.Node.SetParent(friend);
        friend.JumpTo(friend.Position, 70, 3, hops: 5);
        await Say(ending);
    }
}
