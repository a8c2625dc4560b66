namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>When is Christmas? The friends leaf to the last page, and mark it.</summary>
public sealed class MM527_Outro : MM527_Stage
{
    /// <summary>What the friends talk about.</summary>
    public Node vezezBubble = null!, bimoBubble = null!;

    /// <summary>Marks a day in the calendar that Vezez thinks of.</summary>
    public Node vezezBubbleCheckImage = null!;

    /// <summary>What Bimo likes about Christmas.</summary>
    public Node[] bimoBubbleObjList = [];

    public Picture xmas = null!;

    public MM527_Outro() => hasStar = false;

    protected override void OnCreate()
    {
        foreach (var thing in (Node[])[vezezBubble, vezezBubbleCheckImage, bimoBubble, .. bimoBubbleObjList])
            thing.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        PopUp(vezezBubble);
        await Task.WhenAll(Say(MM527_SoundKey.narr_56), MarkDay());
        vezezBubble.ExFadeActive(false, 0.5f);
        PopUp(bimoBubble);
        PopUp(bimoBubbleObjList);
        await Explain(MM527_SoundKey.narr_57, bimoBubbleObjList);
        bimoBubble.ExFadeActive(false, 0.5f);
        await Say(MM527_SoundKey.narr_58);
        await CalenderZoomIn(true);
        foreach (var month in Month.All)
            await Turn(month);
        await Explain(MM527_SoundKey.narr_60, calendar.Node);
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.pen);
        PopUp(calendar.Mark(xmas, new(130, -190), 170));
        await Say(MM527_SoundKey.narr_61);
        await CalenderZoomIn(false);
        await Celebrate(MM527_SoundKey.narr_62);
    }

    private async Task MarkDay()
    {
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.pen);
        PopUp(vezezBubbleCheckImage);
        await Pause(1);
    }
}
