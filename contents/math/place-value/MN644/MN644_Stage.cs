namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>Things lie there in tens and ones: the child counts both, and writes the number.</summary>
public sealed class MN644_Stage : MN644_TensAndOnesStage
{
    protected override string Question => pads.IsHalfDone ? MN644_SoundKey.oneMissing : pads.IsKeypad ? MN644_SoundKey.howManyKeys : MN644_SoundKey.kr_mn644_na2_19;

    protected override async Task Run()
    {
        Wobble(tensGroup.Append(pads.tens.Node));
        await Pause(1);
        Wobble(onesGroup.Append(pads.ones.Node));
        BeginTask(MN644_SoundKey.kr_mn644_na2_19);
        await pads.Ask(number);
        await TellNumber();
        await CompleteStage(MN644_SoundKey.mn401_02_stageclear);
    }
}
