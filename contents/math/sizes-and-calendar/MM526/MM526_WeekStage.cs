namespace Tovana.Contents.Math.MM526.Scripts;

/// <summary>What is on a page of the calendar, and how the seven days of the week are called.</summary>
public sealed class MM526_WeekStage : MM526_Stage
{
    private const float WaveStep = 0.15f, WaveSeconds = 0.5f, DaySeconds = 1;

    private static readonly string[] s_days =
    [
        MM526_SoundKey.narr_16, MM526_SoundKey.narr_17, MM526_SoundKey.narr_18, MM526_SoundKey.narr_19, MM526_SoundKey.narr_20, MM526_SoundKey.narr_21, MM526_SoundKey.narr_22,
    ];

    public MonthSheet sheet = null!;

    /// <summary>The whole page: it is touched first.</summary>
    public DaySpot page = null!;

    /// <summary>The seven days side by side, as they are seen at the end.</summary>
    public Node stage2_endBG = null!;

    protected override void OnCreate() => stage2_endBG.IsSwitchedOn = false;

    protected override async Task Run()
    {
        friend.State.PlayOnce("point");
        await TouchAll(MM526_SoundKey.narr_8, [page], _ => Task.CompletedTask);
        page.Node.IsSwitchedOn = false;
        foreach (var date in sheet.Dates)
            Refuse(date, sheet.Cell, MM526_SoundKey.AboveNumbers);
        await Say(MM526_SoundKey.narr_10);
        await Pause(Breath);
        foreach (var (i, date) in sheet.Dates.Index())
            date.ScaleTo(0.8f, WaveSeconds).After(i * WaveStep).BackAndForth(2);
        await Task.WhenAll(Say(MM526_SoundKey.narr_11), Pause(sheet.Dates.Length * WaveStep));
        friend.State.PlayOnce("point");
        await Task.WhenAll(Say(MM526_SoundKey.narr_12), ShowDays());
        await Pause(1);
        // The first day shows how it goes.
        var first = quizItemObjList[0];
        foreach (var spot in quizItemObjList[1..])
            spot.Node.GetOrAdd<ClickableObject>().Listen(() => first.Shines && Interact is { CanInteractAndNotInteracting: true }, _ => Refuse(MM526_SoundKey.NotYet, sheet.Heads[0]));
        await TouchAll(MM526_SoundKey.narr_15, quizItemObjList[..1], Name);
        await TouchAll(MM526_SoundKey.narr_15, quizItemObjList[1..], day => Name(day + 1), isKnown: true);
        await Pause(1);
        await Say(MM526_SoundKey.narr_23);
        await Pause(Breath);
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.blink);
        PopUp(stage2_endBG);
        await Explain(MM526_SoundKey.narr_24, [.. stage2_endBG.Children]);
        await Pause(Breath);
        await Explain(MM526_SoundKey.narr_25, stage2_endBG.Children[6], stage2_endBG.Children[0]);
        await Celebrate();
    }

    /// <summary>The seven days glitter, one after the other, and each is heard.</summary>
    private async Task ShowDays()
    {
        foreach (var head in sheet.Heads)
        {
            SoundLoader.PlaySfxFromKey(MM526_SoundKey.moveNext);
            sd.successParticle.PlayOnce(head.Position);
            head.Pulse(0.8f, DaySeconds);
            await Pause(DaySeconds);
        }
    }

    /// <summary>The whole column shines while the day is named.</summary>
    private async Task Name(int day)
    {
        sheet.Light(day);
        sheet.Heads[day].Pulse(1.2f);
        await Say(s_days[day]);
        sheet.Light(null);
    }
}
