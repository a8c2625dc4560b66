using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

public sealed class SoundSheetTests
{
    [Fact]
    public void AKeyAloneSoundsAsInAllLectures()
    {
        var sheet = SoundSheet.Parse("# Numbers\nclass Some_SoundKey\nkr_m_na_04_02\n\nkr_m_na_05_02 bimo Five, hurray!");
        Assert.Equal([("kr_m_na_04_02", Speaker.Narrator, "Four!"), ("kr_m_na_05_02", Speaker.Bimo, "Five, hurray!")], sheet.Speech);
    }

    [Theory]
    [InlineData("NobodyKnowsThis")]
    [InlineData("Hello narrator")]
    [InlineData("Hello nobody Hello!")]
    public void ALineThatSaysNoSoundIsReported(string line) => Assert.Throws<FormatException>(() => SoundSheet.Parse(line));
}
