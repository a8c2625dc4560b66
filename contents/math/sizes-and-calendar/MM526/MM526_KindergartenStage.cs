namespace Tovana.Contents.Math.MM526.Scripts;

/// <summary>Five days in kindergarten, and two at home: the child finds out what happens on each.</summary>
public sealed class MM526_KindergartenStage : MM526_Stage
{
    private const float PutHeight = 104;
    private const int Sunday = 0, Monday = 1, Saturday = 6;

    private static readonly string[] s_told = [MM526_SoundKey.narr_42, MM526_SoundKey.narr_43, MM526_SoundKey.narr_44, MM526_SoundKey.narr_45, MM526_SoundKey.narr_46];

    public MonthSheet sheet = null!;

    /// <summary>What is done on each of the days.</summary>
    public Picture[] doings = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (day, head) in sheet.Heads.Index())
            Refuse(head, new(Weekday.BadgeSize), Why(day));
        // The month begins on a Monday.
        foreach (var (i, date) in sheet.Dates.Index().Skip(doings.Length))
            Refuse(date, sheet.Cell, Why((Monday + i) % sheet.Heads.Length));
    }

    protected override async Task Run()
    {
        Think();
        await Pause(1);
        await Say(MM526_SoundKey.narr_40);
        SoundLoader.PlaySfxFromKey(MM526_SoundKey.blink);
        await TouchAll(MM526_SoundKey.narr_41, quizItemObjList, async day =>
        {
            sheet.Dates[day].IsSwitchedOn = false;
            sheet.Heads[Monday + day].Pulse(1.2f);
            quizItemObjList[day].Put(doings[day], PutHeight);
            await Say(s_told[day]);
        });
        await Pause(1.5f);
        await Explain(MM526_SoundKey.narr_47, sheet.Heads[Saturday], sheet.Heads[Sunday]);
        CompleteStage();
    }

    private static string Why(int day) => day is Saturday or Sunday ? MM526_SoundKey.NoSchool : MM526_SoundKey.SchoolDay;
}
