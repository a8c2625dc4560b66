namespace Tovana.Contents.Exp.E0563;

/// <summary>The computer needs something: a film tells what, the child presses a button, and sees what comes of it.</summary>
public sealed class E0563_ButtonStage : FennikExpStage
{
    /// <summary>What is told first, what goes on and on behind the button, and what follows.</summary>
    public Func<Storyboard> before = null!, waits = null!, then = null!;
    public FilmButton button = null!;

    /// <summary>The keys of the line that asks for the button, and of the music for the next stages, if they have any.</summary>
    public string request = "", music = "";

    protected override Func<Storyboard> FirstFilm => before;

    protected override async Task Run()
    {
        await PlayVideo_1(before);
        await PlayVideo_1(waits, isLoop: true);
        await button.Press(request, Visit);
        await PlayVideo_1(then);
        if (music.Length > 0)
            SoundLoader.PlayBgm(music);
        CompleteStage();
    }
}
