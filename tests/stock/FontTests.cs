namespace Tovana.Stock.Tests;

public sealed class FontTests
{
    private const string UsualFonts = "/usr/share/fonts/truetype/dejavu";

    /// <summary>Names come in letters of which the app makes no use. Without a font for them all would be the same box, and equally wide.</summary>
    [Fact]
    public void ANameInForeignLettersIsWrittenInAFontOfTheComputer()
    {
        Assert.SkipUnless(!OperatingSystem.IsLinux() || Directory.Exists(UsualFonts), "This computer may have no such font.");
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        Assert.True(new TextStyle().Measure("ااا").X < new TextStyle().Measure("سسس").X);
    }
}
