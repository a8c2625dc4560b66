namespace Tovana.Contents.Logic.LC404;

/// <summary>The washing machine says what it washes today. The child finds it among the washing.</summary>
public sealed class LC404_Stage : SortStage<ShareData>
{
    private const float AppearSeconds = 1.6f;

    private static readonly Vector3 s_farAway = new(1500, 0, 0);

    protected override SortSounds Sounds { get; } =
        new(LC404_SoundKey.pororong, LC404_SoundKey.dragtouch, LC404_SoundKey.enterlaundromat_1, LC404_SoundKey.laundromat_fail, LC404_SoundKey.stageclear);

    protected override float SecondsAfterMistake => 0;

    /// <summary>There a thing lies half over its edge.</summary>
    protected override float NearPlace => 340;

    private LC404_WashingMachine Machine => (LC404_WashingMachine)places[0];

    protected override void OnCreate()
    {
        base.OnCreate();
        Machine.Node.Position += s_farAway;
    }

    /// <summary>The machine hops in, while its friend says hello.</summary>
    protected override async Task Come()
    {
        SoundLoader.PlaySfxFromKey(LC404_SoundKey.washingmachine_mold);
        Machine.Node.JumpTo(Machine.Node.Position - s_farAway, 70, AppearSeconds, hops: 4);
        await Task.WhenAll(base.Come(), Pause(AppearSeconds));
    }

    protected override void OnBeside()
    {
        base.OnBeside();
        Machine.Refuse();
    }

    /// <summary>It is the machine that asks.</summary>
    protected override void Ask()
    {
        base.Ask();
        Machine.Speak();
    }

    protected override async Task Enjoy()
    {
        await Machine.Wash();
        await base.Enjoy();
    }
}
