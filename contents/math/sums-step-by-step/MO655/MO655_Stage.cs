namespace Tovana.Contents.Math.MO655.Scripts;

/// <summary>Ice is fetched for an igloo, and the child says how much is left.</summary>
public sealed class MO655_Stage : TakeAwayStage
{
    private const float SecondsToSee = 2.5f, SecondsToListen = 1.5f;

    /// <summary>Three numbers, one of which is right.</summary>
    public AnswerRow secondClicks = null!;

    public SpriteRenderer igloo = null!;
    public Picture grownIgloo = null!;

    protected override string GoneKey => MO655_SoundKey.full;

    protected override string FullKey => TakeAway_SoundKey.mn607_07_marimba;

    protected override (float Broken, float Full) LookSeconds => (3.5f, 2);

    protected override async Task Greet()
    {
        if (IsFirstStage)
            await Explain(MO655_SoundKey.kr_mo655_na3_01, [.. blocks.Rods, .. blocks.Ones, igloo.Node]);
        await Pause(SecondsToSee);
    }

    /// <summary>One hears first how many it shall be, and then sees how that is done.</summary>
    protected override async Task ShowTaking(CancellationToken token)
    {
        await Wait.Seconds(SecondsToListen, token);
        TakenNumber.Pulse(1.2f, 0.5f);
        await ShowNextMove(token);
    }

    protected override async Task AskForRest()
    {
        // Only a wrong number is kept as a mistake, and no block that was let go beside the sled.
        StageResult!.Reset();
        igloo.Sprite = new Sprite(grownIgloo) { PixelsPerUnit = igloo.Sprite!.PixelsPerUnit };
        igloo.Node.Pulse();
        SoundLoader.PlayFromKey(MO655_SoundKey.c0462_10_drop);
        await Pause(0.5f);
        using var right = StageResult.correctCount.Skip(1).Subscribe(static _ => SoundLoader.PlaySfxFromKey(TakeAway_SoundKey.mo503_03_touch));
        await Find(secondClicks, MO655_SoundKey.kr_mo655_na3_06, WhyNot, friend, (TakeAway_SoundKey.d0262_04_smalldown, MO655_SoundKey.c0361_12_blockfail));
    }

    /// <summary>Some take the number of those that have gone, or count only the lower row.</summary>
    private string WhyNot(Node answer) =>
        answer.Name == $"{round.Taken}" ? MO655_SoundKey.AreGone :
        answer.Name == $"{round.Whole % 10}" ? MO655_SoundKey.OnlyBelow : "";
}
