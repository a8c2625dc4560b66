namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Fetches the parents' signatures.</summary>
internal static class Signatures
{
    private const int Attempts = 5;
    private const float FirstPause = 1;

    /// <summary>The picture at an address, or null when it can't be had. It is asked for again after longer and longer pauses.</summary>
    public static async Task<Texture?> Get(string signature)
    {
        for (var (attempt, pause) = (1, FirstPause); ; attempt++, pause *= 2)
        {
            if (await APIUtils.DownloadTexture2DUsingUri(signature) is { } picture)
                return picture;
            if (attempt == Attempts)
                return null;
            await Wait.Seconds(pause);
        }
    }
}
