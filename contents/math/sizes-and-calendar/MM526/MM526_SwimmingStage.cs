namespace Tovana.Contents.Math.MM526.Scripts;

/// <summary>The same day comes back every week: the child finds all Thursdays, and counts the days from one to the next.</summary>
public sealed class MM526_SwimmingStage : MM526_Stage
{
    private const int Thursday = 4, First = 4, DaysInWeek = 7;
    private const float PutHeight = 94;

    private static readonly string[] s_found = [MM526_SoundKey.narr_30, MM526_SoundKey.narr_31, MM526_SoundKey.narr_32, MM526_SoundKey.narr_33];

    public MonthSheet sheet = null!;

    /// <summary>Steps from day to day.</summary>
    public Node stage3_effectObj = null!;

    /// <summary>What is put on each Thursday.</summary>
    public Picture mark = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        stage3_effectObj.IsSwitchedOn = false;
        // The ring was named, but the days below it are meant.
        var ring = sheet.Heads[Thursday];
        foreach (var head in sheet.Heads)
            Refuse(head, new(Weekday.BadgeSize), head == ring ? MM526_SoundKey.BelowRing : MM526_SoundKey.NoThursday, ring);
        foreach (var (i, date) in sheet.Dates.Index())
            if ((i + 1) % DaysInWeek != Thursday)
                Refuse(date, sheet.Cell, MM526_SoundKey.NoThursday, ring);
    }

    protected override async Task Run()
    {
        await Say(MM526_SoundKey.narr_26);
        Think();
        await Pause(1);
        await Explain(MM526_SoundKey.narr_27, sheet.Heads[Thursday]);
        sheet.Light(Thursday);
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.blink);
        await TouchAll(MM526_SoundKey.narr_29, quizItemObjList, async item =>
        {
            sheet.Dates[First - 1 + (item * DaysInWeek)].IsSwitchedOn = false;
            quizItemObjList[item].Put(mark, PutHeight);
            await Say(s_found[item]);
        });
        sheet.Light(null);
        speechBubble!.ExFadeActive(false, 0.5f);
        await Pause(1);
        await Say(MM526_SoundKey.narr_34);
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.moveNext);
        PopUp(stage3_effectObj);
        stage3_effectObj.Position = sheet.Dates[First - 1].Position;
        await Pause(Breath);
        await Say(MM526_SoundKey.narr_35);
        await Pause(Breath);
        for (var day = 1; day <= DaysInWeek; day++)
        {
            SoundLoader.PlaySfxFromKey(MM526_SoundKey.moveNext);
            stage3_effectObj.MoveTo(sheet.Dates[First - 1 + day].Position, 0.2f);
            await Pause(System.Math.Max(0.8f, SpokenNumber.Say(day)));
        }
        await Pause(Breath);
        await Say(MM526_SoundKey.narr_38);
        await Celebrate();
    }
}
