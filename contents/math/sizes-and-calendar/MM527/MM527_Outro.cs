namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>When is Christmas? The friends leaf to the last page, and mark it.</summary>
public sealed class MM527_Outro : MM527_Stage
{
    private const float QuickPageSeconds = 0.15f, PanelHeight = 150;

    /// <summary>Where Christmas gets its mark.</summary>
    private static readonly Vector2 s_xmas = new(130, -166);

    /// <summary>What the friends talk about.</summary>
    public Node vezezBubble = null!, bimoBubble = null!;

    /// <summary>Marks a day in the calendar that Vezez thinks of.</summary>
    public Node vezezBubbleCheckImage = null!;

    /// <summary>What Bimo likes about Christmas.</summary>
    public Node[] bimoBubbleObjList = [];

    public Picture xmas = null!;

    /// <summary>The frame around what is pointed out.</summary>
    public Picture panel = null!;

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
        foreach (var thing in bimoBubbleObjList)
        {
            PopUp(thing);
            await Pause(0.2f);
        }
        await Task.WhenAll(Explain(MM527_SoundKey.narr_57, bimoBubbleObjList), Pause(5));
        bimoBubble.ExFadeActive(false, 0.5f);
        await Task.WhenAll(Say(MM527_SoundKey.narr_58), GoNear());
        await Task.WhenAll(Say(MM527_SoundKey.narr_59), TurnAll());
        await Task.WhenAll(Say(MM527_SoundKey.narr_60), Point(MonthCard.Title, 3));
        await Point(s_xmas, 1.5f);
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.pen);
        PopUp(calendar.Mark(xmas, s_xmas, 170));
        await Say(MM527_SoundKey.narr_61);
        await CalenderZoomIn(false);
        await Celebrate(MM527_SoundKey.narr_62);
    }

    /// <summary>The whole year flies by.</summary>
    private async Task TurnAll()
    {
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.pass);
        foreach (var month in Month.All)
            await calendar.Turn(month, QuickPageSeconds, Visit);
    }

    /// <summary>A frame swells around something on the page.</summary>
    private async Task Point(Vector2 at, float seconds)
    {
        var frame = calendar.Mark(panel, at, PanelHeight);
        frame.Pulse(1.1f, 0.75f, times: 2);
        await Pause(seconds);
        frame.Destroy();
    }

    private async Task MarkDay()
    {
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.pen);
        PopUp(vezezBubbleCheckImage);
        await Pause(4);
    }

    private async Task GoNear()
    {
        await Pause(1);
        await CalenderZoomIn(true);
    }
}
