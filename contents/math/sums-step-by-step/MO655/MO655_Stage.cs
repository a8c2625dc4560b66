namespace Tovana.Contents.Math.MO655.Scripts;

/// <summary>Ice is fetched for an igloo, and the child says how much is left.</summary>
public sealed class MO655_Stage : TakeAwayStage
{
    /// <summary>Three numbers, one of which is right.</summary>
    public AnswerRow secondClicks = null!;

    public SpriteRenderer igloo = null!;
    public Picture grownIgloo = null!;

    protected override string GoneKey => MO655_SoundKey.full;

    protected override string FullKey => TakeAway_SoundKey.mn607_07_marimba;

    protected override Task Greet() =>
        IsFirstStage ? Explain(MO655_SoundKey.kr_mo655_na3_01, [.. blocks.Rods, .. blocks.Ones, igloo.Node]) : Task.CompletedTask;

    protected override async Task AskForRest()
    {
        // Only a wrong number is kept as a mistake, and no block that was let go beside the sled.
        StageResult!.Reset();
        igloo.Sprite = new Sprite(grownIgloo) { PixelsPerUnit = igloo.Sprite!.PixelsPerUnit };
        igloo.Node.Pulse();
        SoundLoader.PlayFromKey(MO655_SoundKey.c0462_10_drop);
        await Find(secondClicks, MO655_SoundKey.kr_mo655_na3_06, friend, (TakeAway_SoundKey.d0262_04_smalldown, MO655_SoundKey.c0361_12_blockfail));
    }
}
