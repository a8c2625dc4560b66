using Tovana.Common.Utils;

namespace Tovana.App.Tests.Framework;

/// <summary>What lectures keep.</summary>
public sealed class KeptFileTests : GameTests
{
    [Fact]
    public void FilesStayInTheDataFolderAndSizesCanBeRead()
    {
        FileUtil.SaveFile("[1,2]", "MN401", "MN401", ".json", "1");
        Assert.Equal([1, 2], FileUtil.LoadJsonData<int[]>("MN401", "MN401.json", "1")!);
        Assert.Null(FileUtil.ReadAllText("MN401", "MN401.json", "2"));
        Assert.ThrowsAny<Exception>(static () => FileUtil.SaveFile("x", "../..", "outside", ".txt"));
        Assert.Equal(["512 B", "1.5 KB"], [FileUtil.ToHumanReadableFileSize(512, 0), FileUtil.ToHumanReadableFileSize(1536, 1)]);
    }

    [Theory]
    [InlineData(false, new float[] { 0, 0, 0, 1, -1, 0, 0, 0 }), InlineData(true, new float[] { 0, 1, -1, 0 })]
    public void RecordingsAreKeptWithTheirChannelsInPlace(bool trim, float[] kept)
    {
        SavWav.Save("voices/mina", new SoundClip("mina", [0, 0, 0, 3, -3, 0, 0, 0], channels: 2, rate: 8000), out var folder, trim);
        var clip = WavReader.Read("mina", File.ReadAllBytes(Path.Combine(folder, "mina.wav")));
        Assert.Equal((2, 8000), (clip.Channels, clip.Rate));
        Assert.Equal(kept, clip.Samples);
        Assert.ThrowsAny<Exception>(() => SavWav.Save("../outside", clip, out _));
    }
}
