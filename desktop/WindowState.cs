using System.Globalization;

namespace Tovana.Desktop;

/// <summary>How the window was left: so it opens again.</summary>
/// <param name="FillsScreen">Whether nothing else was on the screen.</param>
/// <param name="IsMaximized">Whether it was as large as task bars and docks let it.</param>
/// <param name="Width">How wide it is when it is neither.</param>
/// <param name="Height">How high it is then.</param>
internal sealed record WindowState(bool FillsScreen, bool IsMaximized, int Width, int Height)
{
    // A few words: the window is there before anything that reads more.
    private const string Name = "window.txt";

    /// <summary>Null the first time, and when nobody knows any more.</summary>
    public static WindowState? Read(string folder)
    {
        try
        {
            return File.ReadAllText(Path.Combine(folder, Name)).Split(' ') is [var fills, var isMaximized, var width, var height]
                ? new(bool.Parse(fills), bool.Parse(isMaximized), int.Parse(width, CultureInfo.InvariantCulture), int.Parse(height, CultureInfo.InvariantCulture))
                : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException or OverflowException)
        {
            return null;
        }
    }

    /// <summary>Where nothing can be saved, it opens as at first.</summary>
    public void Write(string folder)
    {
        try
        {
            File.WriteAllText(Path.Combine(folder, Name), string.Create(CultureInfo.InvariantCulture, $"{FillsScreen} {IsMaximized} {Width} {Height}"));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }

    /// <summary>The same on a screen with so much room: it may be another one than the last time.</summary>
    public WindowState Within(Vector2 room) => this with { Width = Math.Min(Width, (int)room.X), Height = Math.Min(Height, (int)room.Y) };
}
