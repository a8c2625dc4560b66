namespace Tovana.Contents.Coding.C0465.Scripts;

/// <summary>So many things on a farm, and their number on a sign. They are grey until somebody has read it.</summary>
public sealed class C0465_Quiz : Component
{
    private const float FadeSeconds = 1;

    public int number;

    /// <summary>The keys of what is asked, and of what the things are called.</summary>
    public string question = "", name = "";

    /// <summary>What they sound like, and how often.</summary>
    public (string Key, int Times) sound;

    public SkeletonRenderer[] models = [];

    /// <summary>All that has lost its colours.</summary>
    public SortingGroup place = null!;

    /// <summary>The number in white, and in colour over it.</summary>
    public SpriteRenderer whiteNumberSprite = null!, colorNumberSprite = null!;

    /// <summary>Shows that this number is asked for.</summary>
    public Node marker = null!;

    public bool IsColored => place.Filter is null;

    /// <summary>They are grey, and don't move.</summary>
    public void ApplyGrayscaleToModel()
    {
        place.Filter = PictureFilter.Grey;
        foreach (var model in models)
            model.TimeScale = 0;
        colorNumberSprite.Color = Color.White.WithAlpha(0);
    }

    /// <summary>They come onto their ground.</summary>
    public void AppearModels()
    {
        foreach (var model in models)
        {
            model.Node.IsSwitchedOn = true;
            model.Node.PopUp();
        }
    }

    /// <summary>The number comes onto its sign.</summary>
    public void AppearWhiteNumberSprite()
    {
        whiteNumberSprite.Node.IsSwitchedOn = true;
        whiteNumberSprite.Node.PopUp();
    }

    /// <summary>They wake up in their colours, and so does the number.</summary>
    public void ApplyOriginColorToModels()
    {
        marker.IsSwitchedOn = false;
        place.Filter = null;
        foreach (var model in models)
            model.TimeScale = 1;
        Play();
        colorNumberSprite.FadeTo(1, FadeSeconds);
    }

    /// <summary>All of them jump for joy.</summary>
    public void Play()
    {
        foreach (var model in models)
            model.State.PlayOnce("jump");
    }

    /// <summary>Lets one hear them, and ends with that.</summary>
    public async Task PlayQuizSound(CancellationToken token)
    {
        for (var i = 0; i < sound.Times; i++)
            await Wait.Seconds(SoundLoader.PlaySfxFromKey(sound.Key), token);
    }

    protected override void OnCreate()
    {
        ApplyGrayscaleToModel();
        whiteNumberSprite.Node.IsSwitchedOn = marker.IsSwitchedOn = false;
        foreach (var model in models)
            model.Node.IsSwitchedOn = false;
    }
}
