namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>A new calendar turns its pages, from January to December.</summary>
public sealed class MM527_Intro : MM527_Stage
{
    protected override async Task Run()
    {
        await Say(MM527_SoundKey.narr_1);
        bimo.State.PlayOnce("curious");
        await Say(MM527_SoundKey.narr_2);
        vezez.State.PlayOnce("correct");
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
        await Say(MM527_SoundKey.narr_20);
        await Say(MM527_SoundKey.narr_21);
        foreach (var friend in new[] { bimo, vezez })
            friend.State.Set(0, "clear", loop: true);
        calendar.Node.Pulse(times: 2);
        await Say(MM527_SoundKey.narr_22);
        await Pause(0.5f);
        await CompleteStage(MM527_SoundKey.stageClear);
    }
}
