namespace Tovana.Contents.Logic.LC602;

/// <summary>Hungry bins roll in. The child feeds each of them with things of its colour.</summary>
public sealed class LC602_Stage : SortStage<ShareData>
{
    private const float Way = 1800, RollSeconds = 2;

    private static readonly SortSounds
        s_sounds = new(LC602_SoundKey.mo523_01_smalldrop_1, LC602_SoundKey.mo523_03_dragtouch, LC602_SoundKey.mn607_07_marimba, LC602_SoundKey.ld401_03_fail, LC602_SoundKey.mn509_01_clear),
        s_last = s_sounds with { In = LC602_SoundKey.success01, Done = LC602_SoundKey.mn509_02_laugh };

    /// <summary>The last thing of all sounds otherwise, and then the bins laugh.</summary>
    protected override SortSounds Sounds => IsLastStage && places.TrueForAll(static bin => !bin.IsFree) ? s_last : s_sounds;

    protected override float SecondsAfterMistake => 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var bin in Vessels)
            bin.Node.Position -= new Vector3(Way, 0, 0);
    }

    protected override async Task Come()
    {
        if (IsFirstStage)
            await Pause(1);
        await Task.WhenAll(base.Come(), Roll());
    }

    /// <summary>They roll on, and only the last ones stay to celebrate.</summary>
    protected override Task Leave() => IsLastStage ? Task.CompletedTask : Roll();

    private Task Roll()
    {
        SoundLoader.PlaySfxFromKey(LC602_SoundKey.lc402_04_cart);
        foreach (var bin in Vessels.Cast<ColourBin>())
            bin.Roll(Way, RollSeconds);
        return Pause(RollSeconds);
    }
}
