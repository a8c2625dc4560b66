namespace Tovana.Modules.Common.Fennik;

/// <summary>A film between stages of other kits, which know nothing of films and their silence: the music of what comes next begins with its end.</summary>
public sealed class FilmStage : FennikExpStage
{
    /// <summary>They follow each other.</summary>
    public IReadOnlyList<Func<Storyboard>> films = [];

    /// <summary>The key of the music for the next stages; silent without it.</summary>
    public string music = "";

    /// <summary>Whether what plays already goes on under them.</summary>
    public bool keepsMusic;

    /// <summary>Whether a game ends with them, of which they were a part: its music stops, and its marks go.</summary>
    public bool endsPart;

    protected override Func<Storyboard> FirstFilm => films[0];

    protected override async Task Run()
    {
        foreach (var film in films)
            await PlayVideo_1(film, isPlayBgm: keepsMusic);
        if (endsPart)
        {
            SoundLoader.StopBGM();
            expShare.Hide();
        }
        if (music.Length > 0)
            SoundLoader.PlayBgm(music);
        CompleteStage();
    }
}
