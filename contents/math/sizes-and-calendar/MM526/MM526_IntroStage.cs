namespace Tovana.Contents.Math.MM526.Scripts;

/// <summary>A clock and a calendar hang on the wall: which of them knows the day?</summary>
public sealed class MM526_IntroStage : MM526_Stage
{
    private const float ZoomSeconds = 1;

    /// <summary>The clock, and the calendar.</summary>
    public Node clock = null!, calendar = null!;

    /// <summary>Where the calendar hangs when all look at it, and how large it is then.</summary>
    public Vector3 calendarMoveTarget;
    public float calendarZoom = 1;

    /// <summary>Where the friend steps aside to.</summary>
    public float spineMoveTarget;

    protected override async Task Run()
    {
        friend.State.PlayOnce("curious");
        await Say(MM526_SoundKey.narr_0);
        await Say(MM526_SoundKey.narr_1);
        await TouchAll(MM526_SoundKey.narr_2, quizItemObjList, async item =>
        {
            friend.State.PlayOnce("correct");
            (item == 0 ? clock : calendar).Pulse(length: 0.5f, times: 2);
            await Say(item == 0 ? MM526_SoundKey.narr_49 : MM526_SoundKey.narr_50);
            if (quizItemObjList.Exists(static spot => spot.Shines))
                SoundLoader.PlayFromKey(MM526_SoundKey.narr_3);
        });
        await Explain(MM526_SoundKey.narr_4, calendar, clock);
        await Cheer();
        await Say(MM526_SoundKey.narr_7);
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.zoomIn);
        clock.ExFadeActive(false, ZoomSeconds / 2);
        calendar.MoveLocalTo(calendarMoveTarget, ZoomSeconds);
        calendar.ScaleTo(calendarZoom, ZoomSeconds);
        friend.State.Set(0, "walk", loop: true);
        friend.Node.MoveLocalXTo(spineMoveTarget, ZoomSeconds).Ease(Ease.Linear);
        await Pause(ZoomSeconds);
        CompleteStage();
    }
}
