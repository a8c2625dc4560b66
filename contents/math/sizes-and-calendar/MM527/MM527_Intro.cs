using Tovana.Contents.Math.Calendar;

namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>A new calendar is leafed through, from January to December.</summary>
public sealed class MM527_Intro : MM527_Stage
{
    public MM527_Intro() => hasStar = false;

    protected override async Task Run()
    {
        await Say(MM527_SoundKey.narr_1);
        await Say(MM527_SoundKey.narr_2);
        await Say(MM527_SoundKey.narr_3);
        await CalenderZoomIn(true);
        foreach (var month in Month.All)
        {
            await Turn(month);
            await Say(MM527_SoundKey.Name(month));
        }
        await CalenderZoomIn(false);
        await Say(MM527_SoundKey.narr_16);
        await Say(MM527_SoundKey.narr_17);
        await Say(MM527_SoundKey.narr_18);
        await Say(MM527_SoundKey.narr_19);
        await Say(MM527_SoundKey.narr_22);
        CompleteStage();
    }
}
