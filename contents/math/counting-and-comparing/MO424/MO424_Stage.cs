namespace Tovana.Contents.Math.MO424.Scripts;

/// <summary>The child finds the door whose dice make the number that the hero needs.</summary>
public sealed class MO424_Stage : CrossingStage
{
    private static readonly CrossingSounds s_sounds = new(
        MO424_SoundKey.c0761_cloth4_3,
        MO424_SoundKey.C0562_outro_3,
        [MO424_SoundKey.kr_3m_pc_08_01, MO424_SoundKey.ItOpens, MO424_SoundKey.OnIGo],
        MO424_SoundKey.mm501_wrongtouch_3,
        MO424_SoundKey.kr_3m_pc_03_02,
        MO424_SoundKey.c0161_09_footstep,
        MO424_SoundKey.ld402_01_open,
        MO424_SoundKey.mn607_07_marimba_02);

    /// <summary>Behind the right door of the last one the friends meet.</summary>
    private const int FirstCrossing = 1, LastCrossing = 5;

    public MO424_DiceDoor[] doors = [];

    protected override IReadOnlyList<Gate> Gates => doors;

    protected override CrossingSounds Sounds => s_sounds;

    /// <summary>A door that stays shut shakes for so long.</summary>
    protected override float SecondsAfterMistake => 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var door in doors)
            WhenTapped(door.Node, static () => SoundLoader.PlaySfxFromKey(MO424_SoundKey.mn405_02_touch));
    }

    protected override Task Welcome() => Index == FirstCrossing ? Say(MO424_SoundKey.kr_mo424_na2_02) : base.Welcome();

    protected override async Task Confirm()
    {
        await Pause(0.5f);
        await Pause(SoundLoader.PlaySfxFromKey(Sounds.Right));
    }

    /// <summary>One can look at the dice once more before he goes.</summary>
    protected override async Task Prove(Gate gate)
    {
        await base.Prove(gate);
        await Task.WhenAll(Pause(2), Index == LastCrossing ? Say(MO424_SoundKey.kr_mo424_na2_10) : Task.CompletedTask);
    }
}
