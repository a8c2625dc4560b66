namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>Bedtime: whoever goes to sleep wakes up fresh.</summary>
public sealed class BedStage : NightStage
{
    private const float EveningDusk = 0.4f;

    public Bed bed = null!;

    /// <summary>Her breakfast.</summary>
    public Node porridge = null!;

    protected override void Init()
    {
        base.Init();
        room.Dusk = EveningDusk;
        porridge.IsSwitchedOn = false;
    }

    protected override async Task GoWell(int index)
    {
        await friend.Go(friend.Node.Position with { X = bed.Node.Position.X }, Gait.Walk, Visit);
        friend.Node.IsSwitchedOn = false;
        bed.Tuck(friend.Data!);
        await FallNight(SE425_SoundKey.snore);
        await BecomeMorning();
        bed.Wake("greeting");
    }

    protected override async Task GoWrong()
    {
        friend.State.Set(0, "dance", loop: true);
        await FallNight(SE425_SoundKey.puff);
        friend.Feel(Mood.Tired);
        friend.State.Set(0, "idle2", loop: true);
        porridge.IsSwitchedOn = true;
        await BecomeMorning();
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.yawn);
        await Say(SE425_SoundKey.kr_se425_ch_fe_05);
        await Say(SE425_SoundKey.kr_se425_ch_ma_02);
        friend.Feel(Mood.Glad);
        await Say(SE425_SoundKey.kr_se425_ch_ma_03_1);
    }
}
