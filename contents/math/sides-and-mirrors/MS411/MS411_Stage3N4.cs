namespace Tovana.Contents.Math.MS411;

/// <summary>A lever turns the card over; only then it is the same as one of the shapes.</summary>
public sealed class MS411_Stage3N4 : MS411_SlotStage
{
    private const float HidingSeconds = 0.3f, ShakingSeconds = 0.5f;

    public Lever lever = null!;

    /// <summary>What hides the shapes until the card is turned over.</summary>
    public Node[] hides = [];

    protected override float ShakingWay => 20;

    /// <summary>It turns back, and one hears what to do then.</summary>
    protected override string Beside => "";

    protected override Task Run()
    {
        lever.isTapEnough = true;
        lever.Moved += progress => card.Node.LocalAngles = new(180 * progress, 0, 0);
        lever.Pulled += () => LeverDown().Forget();
        lever.Slipped += static () => SoundLoader.PlaySfxFromKey(MS411_SoundKey.c0263_11_blockfail);
        foreach (var slot in slots)
            WhenTapped(slot.Node, () => Tap(slot));
        card.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MS411_SoundKey.ms604_drop);
        return base.Run();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        card.Enabled = card.Node.IsSwitchedOn = lever.Node.IsSwitchedOn = false;
    }

    protected override Task Ask()
    {
        // They come when the board is there.
        card.Node.PopUp();
        lever.Node.PopUp();
        TellAndAsk(MS411_SoundKey.kr_ms411_na4_04, MS411_SoundKey.kr_ms411_na4_05);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>The lever first, and then the board.</summary>
    protected override Task PutAway()
    {
        lever.Node.ExFadeActive(false, HidingSeconds);
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.ms605_wood_drag_01);
        desk.MoveBy(new(0, Above), ComingSeconds);
        return Pause(ComingSeconds);
    }

    /// <summary>The card turns back, and the lever has to be pulled anew. Whoever is shown the answer keeps the card as it lies.</summary>
    protected override async Task TryAgain(bool needsHelp)
    {
        if (needsHelp)
        {
            await base.TryAgain(needsHelp);
            return;
        }
        card.Enabled = false;
        foreach (var hide in hides)
            hide.ExFadeActive(true, HidingSeconds);
        lever.GoTo(0);
        OpenTurn(MS411_SoundKey.kr_ms411_na4_07);
        // The reason is heard to its end.
        AskAgain();
    }

    /// <summary>Whoever taps a shape sends the card there. As long as the shapes are hidden, only the lever helps.</summary>
    private void Tap(MS411_Slot slot)
    {
        if (!card.Enabled)
        {
            SoundLoader.PlaySfxFromKey(MS411_SoundKey.mn416_touch_1);
            lever.Call();
        }
        else if (card.IsLoose)
        {
            if (!slot.isAnswer)
                slot.Node.ShakePlace(new(12, 0), ShakingSeconds);
            Judge(slot).Forget();
        }
    }

    private async Task LeverDown()
    {
        BeginReply();
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.mo408_object_off_1);
        foreach (var hide in hides)
            hide.ExFadeActive(false, HidingSeconds);
        await Pause(HidingSeconds);
        card.Enabled = true;
        GiveTask(task);
    }
}
