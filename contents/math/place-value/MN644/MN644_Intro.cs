namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>A hand shows how a number is written: the tens, the ones, and then the green button.</summary>
public sealed class MN644_Intro : MN644_TensAndOnesStage
{
    protected override async Task Run()
    {
        await Say(MN644_SoundKey.kr_mn644_na2_01);
        await Say(MN644_SoundKey.kr_mn644_na2_02);
        await Say(MN644_SoundKey.kr_mn644_na2_20);
        pads.Expect(number);
        pads.tens.Guide();
        pads.ones.Guide();
        await Write(tensGroup, pads.tens, MN644_SoundKey.kr_mn644_na2_21, seconds: 1.5f);
        await Write(onesGroup, pads.ones, MN644_SoundKey.kr_mn644_na2_22);
        await Task.WhenAll(Say(MN644_SoundKey.done), pads.ShowDone(Visit));
        await TellNumber();
        await CompleteStage(MN644_SoundKey.mn401_02_stageclear);
    }

    /// <param name="seconds">How long she speaks before the things wobble, and the hand writes.</param>
    private async Task Write(Node[] group, MN644_Place place, string line, float seconds = 0)
    {
        var words = Say(line);
        await Pause(seconds);
        Wobble(group);
        await Task.WhenAll(words, place.write.Demonstrate(shareData!.HandGuide!, $"{place.Answer}", Visit));
    }
}
