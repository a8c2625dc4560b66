namespace Tovana.Lobby.HomeMain.Views;

/// <summary>
/// A picture that the child made, with what is known about it. In a year there are hundreds, so only those are in memory that somebody shows.
/// </summary>
public sealed class CourseWorkInfoNTexture2DPair(CourseWorkInfo courseWorkInfo)
{
    private int _viewers;
    private Task? _loading;

    public CourseWorkInfo courseWorkInfo { get; } = courseWorkInfo;

    /// <summary>The picture; null before it was fetched, and when it can't be had.</summary>
    public Texture? texture2D { get; private set; }

    /// <summary>Fetches it for somebody who shows it, and gives it back when that is over.</summary>
    public Task LoadTexture2D()
    {
        _viewers++;
        return _loading ??= Load();
    }

    /// <summary>One of those who showed it doesn't any more.</summary>
    public void UnloadTexture2D()
    {
        _viewers--;
        if (_loading is { IsCompleted: true })
            LeaveAlone();
    }

    private async Task Load()
    {
        texture2D = await APIUtils.DownloadTexture2DUsingUri(courseWorkInfo.imagePath ?? "");
        LeaveAlone();
    }

    private void LeaveAlone()
    {
        if (_viewers > 0)
            return;
        texture2D?.Dispose();
        (texture2D, _loading) = (null, null);
    }
}
