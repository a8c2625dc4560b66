namespace Tovana.Desktop.Tests;

/// <summary>What <c>./look</c> draws of the app's own screens.</summary>
public sealed class SheetTests
{
    [Fact]
    public void AScreenThatIsAskedForIsDrawn()
    {
        var sheet = UiSheet.Draw(["leave", "ko-KR"]);
        Assert.True(sheet.Size is { X: > 900, Y: >= 540 }, $"The sheet is {sheet.Size} large.");
    }
}
