namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A picture that the child made, with what is known about it.</summary>
public sealed class CourseWorkInfoNTexture2DPair(CourseWorkInfo courseWorkInfo)
{
    public CourseWorkInfo courseWorkInfo { get; } = courseWorkInfo;

    /// <summary>The picture; null before it was fetched, and when it can't be had.</summary>
    public Texture? texture2D { get; private set; }

    public async Task LoadTexture2D() => texture2D = await APIUtils.DownloadTexture2DUsingUri(courseWorkInfo.imagePath ?? "");

    public void UnloadTexture2D()
    {
        texture2D?.Dispose();
        texture2D = null;
    }
}
