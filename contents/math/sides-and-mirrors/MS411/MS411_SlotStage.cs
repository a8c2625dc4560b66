namespace Tovana.Contents.Math.MS411;

/// <summary>The child lays a see-through card on the shape that it covers.</summary>
public class MS411_SlotStage : MS411_Stage
{
    private const float LayingSeconds = 0.5f, LyingSeconds = 1.5f, ShakingSeconds = 0.5f, HomeSeconds = 0.3f, PaleSeconds = 0.2f;

    public LoosePiece card = null!;
    public MS411_Slot[] slots = [];

    /// <summary>The key of what the child is asked.</summary>
    public string task = "";

    /// <summary>How far a card shakes that lies in a wrong place.</summary>
    protected virtual float ShakingWay => 40;

    protected override bool CountsSlips => true;

    /// <summary>The key of what is said when the card was let go beside all shapes.</summary>
    protected virtual string Beside => task;

    protected override Task Run()
    {
        card.StaysWhenWrong = true;
        // Whoever only taps shapes never takes it in hand.
        card.KeepHome();
        card.Dropped += drop => Judge((MS411_Slot?)drop.Place).Forget();
        foreach (var slot in slots)
            slot.Takes = _ => slot.isAnswer;
        return base.Run();
    }

    protected override Task Ask()
    {
        GiveTask(task);
        ShowStep();
        return Task.CompletedTask;
    }

    /// <summary>What happens after a wrong answer, when the card is back.</summary>
    protected virtual Task TryAgain(bool needsHelp) => AskAgain(task, needsHelp);

    /// <summary>Whoever has only tapped the shape sees the card on its way.</summary>
    private async Task Lie(MS411_Slot slot)
    {
        if (card.Place is null)
        {
            await card.Node.MoveTo(slot.Node.Position, LayingSeconds).Finished(Visit);
            card.Settle(slot);
        }
        else
        {
            await Pause(LayingSeconds);
        }
    }

    /// <param name="slot">The shape that the child has chosen; null where it has let go of the card beside all.</param>
    protected async Task Judge(MS411_Slot? slot)
    {
        BeginReply();
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.mn416_touch_1);
        if (slot is { isAnswer: true })
        {
            Hit();
            card.Node.ExFadeTo(0.5f, PaleSeconds);
            await Lie(slot);
            card.Node.ExFadeTo(1, PaleSeconds);
            Praise(slot.Node);
            await Finish();
            return;
        }
        var needsHelp = Miss();
        if (slot is not null)
        {
            // It lies there for a while, so that one sees what sticks out, and what is below it.
            card.Node.MoveTo(slot.Node.Position, LayingSeconds);
            card.Node.ExFadeTo(0.3f, PaleSeconds);
            SoundLoader.PlayFromKey(slot.reason);
            await Pause(LyingSeconds);
        }
        else
        {
            SoundLoader.PlayFromKey(Beside);
        }
        SoundLoader.PlaySfxFromKey(MS411_SoundKey.c0263_11_blockfail);
        await card.Node.ShakePlace(new(ShakingWay), ShakingSeconds).Finished(Visit);
        card.Node.ExFadeTo(1, HomeSeconds);
        await card.GoHome(HomeSeconds);
        await TryAgain(needsHelp);
    }
}
