namespace Tovana.Modules.Common.Fennik;

/// <summary>A film between stages of other kits, which know nothing of films and their silence: the music of what comes next begins with its end.</summary>
public sealed class FilmStage : FennikExpStage
{
    /// <summary>They follow each other.</summary>
    public IReadOnlyList<Func<Storyboard>> films = [];

    /// <summary>The key of the music for the next stages; silent without it.</summary>
    public string music = "";

    public FilmStage() => hasStar = false;

    private string First => FennikExpShareData.NameOf(ResourceCode, films[0]);

    public override async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        await expShare.videoPool.GetPoolInVideo(First, Lifetime.Token);
        await base.Load(resourceCode, onProgressChange);
    }

    /// <summary>Its first picture is there before it plays, since a cover opens meanwhile.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        expShare.ScreenOf(0).ShowFirstPicture(First, Lifetime.Token).Forget();
    }

    protected override async Task Run()
    {
        foreach (var film in films)
            await PlayVideo_1(film);
        if (music.Length > 0)
            SoundLoader.PlayBgm(music);
        CompleteStage();
    }
}
