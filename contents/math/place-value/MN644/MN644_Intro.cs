namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>A hand shows how the tens are written. The ones are left to the child.</summary>
public sealed class MN644_Intro : MN644_TensAndOnesStage
{
    public MN644_Intro() => hasStar = false;

    protected override string Question => pads.IsKeypad ? MN644_SoundKey.withKeys : MN644_SoundKey.kr_mn644_na2_22;

    protected override async Task Run()
    {
        await Say(MN644_SoundKey.kr_mn644_na2_01);
        await Say(MN644_SoundKey.kr_mn644_na2_20);
        pads.Expect(number);
        Wobble(tensGroup);
        await Say(MN644_SoundKey.kr_mn644_na2_21);
        await pads.tens.write.Demonstrate(shareData!.HandGuide!, $"{pads.tens.Answer}", Visit);
        SoundLoader.PlaySfxFromKey(MN644_SoundKey.mn509_01_clear);
        pads.tens.Solve();
        Wobble(onesGroup);
        BeginTask(MN644_SoundKey.kr_mn644_na2_22);
        await pads.Ask();
        await TellNumber();
        CompleteStage();
    }
}
