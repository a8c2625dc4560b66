namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A friend hears something. The child finds what the sound calls for, and the friend does it.</summary>
public abstract class SE605_Stage : DeedQuiz
{
    /// <summary>The sound that is the clue.</summary>
    public string cue = "";

    /// <summary>Where the view drifts to meanwhile, as far as it shows the friend and where the sound comes from.</summary>
    public Vector2 drift;

    private const float DarkenSeconds = 1, DriftSize = 495;

    private static readonly Color s_dark = Color.Rgb(0xA8A8B8);

    /// <summary>It keeps no record of how each sound went.</summary>
    protected SE605_Stage() => (targetScale, records) = (1.2f, 0);

    protected override float SecondsAfterMistake => 0;

    protected override bool KeepsMistakes => false;

    protected override float SlideSeconds => 0.8f;

    /// <summary>The left one comes from the left.</summary>
    protected override float ComesFrom(BaseClickItem picture) => picture == quizItemObjList[0] ? -base.ComesFrom(picture) : base.ComesFrom(picture);

    protected sealed override async Task Tell()
    {
        var heard = Sound();
        Game.Screen.MainCamera!.GoTo(new(drift, DriftSize, Seconds: heard + SoundLoader.GetAudioClipLengthFromKey(story)));
        await Pause(heard);
        await base.Tell();
        Game.Screen.MainCamera!.GoTo(new(default));
    }

    protected sealed override async Task AskQuestion()
    {
        await base.AskQuestion();
        Light(s_dark);
    }

    /// <summary>Lets the sound be heard, and where it comes from be seen. Gives its length.</summary>
    protected virtual float Sound() => SoundLoader.PlaySfxFromKey(cue);

    protected sealed override Task Act()
    {
        Light(Color.White);
        return Do();
    }

    /// <summary>What the friend does, when it is as bright as before.</summary>
    protected abstract Task Do();

    /// <summary>The place steps back behind the pictures, until the friend acts there.</summary>
    private void Light(Color color)
    {
        foreach (var part in Node.Find<Panorama>()!.Node.FindAll<SpriteRenderer>())
            part.ColorTo(color, DarkenSeconds);
    }

    /// <summary>Whoever hesitates hears the clue again, too.</summary>
    protected sealed override async Task NoActionNarrPlay(CancellationToken token)
    {
        await Wait.Seconds(Sound(), token);
        await base.NoActionNarrPlay(token);
    }
}
