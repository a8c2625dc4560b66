namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>Things lie there in tens and ones: the child counts both, and writes the number.</summary>
public sealed class MN644_Stage : MN644_TensAndOnesStage
{
    protected override string Question => pads.IsHalfDone ? MN644_SoundKey.oneMissing : pads.IsKeypad ? MN644_SoundKey.howManyKeys : MN644_SoundKey.kr_mn644_na2_19;

    protected override bool IsBegun => pads.IsHalfSolved;

    protected override async Task Run()
    {
        pads.OnWrong += isSwapped => SoundLoader.PlayFromKeyIfNonePlaying(
            isSwapped ? MN644_SoundKey.boxesFirst : pads.tens.IsSolved ? MN644_SoundKey.countOthers : pads.ones.IsSolved ? MN644_SoundKey.countBoxes : MN644_SoundKey.countAgain);
        pads.OnHalfRight += wrong => SoundLoader.PlayFromKey(wrong == pads.tens ? MN644_SoundKey.countBoxes : MN644_SoundKey.countOthers);
        BeginTask(MN644_SoundKey.kr_mn644_na2_19);
        PointOut().Forget();
        await pads.Ask(number);
        await TellNumber();
        await CompleteStage(MN644_SoundKey.mn401_02_stageclear);
    }

    /// <summary>With the question the tens wobble, and then the ones, unless the child has begun to write.</summary>
    private async Task PointOut()
    {
        foreach (var (group, place, seconds) in new[] { (tensGroup, pads.tens, 0.5f), (onesGroup, pads.ones, 1.8f) })
        {
            await Pause(seconds);
            // A pad has to keep still under the pen.
            if (Interact is not { CanInteractAndNotInteracting: true } || pads.tens.IsGiven || pads.ones.IsGiven)
                return;
            Wobble(group.Append(place.Node));
        }
    }
}
