namespace Tovana.Contents.Exp.E1761;

/// <summary>A whale shark has the names of two animals. Which of them is it?</summary>
public sealed class E1761_WhaleOrShark : FennikExpStage
{
    private const float ComeSeconds = 0.5f, SinkSeconds = 1, Sinks = 120;

    public FilmChoice choice = null!;

    protected override Func<Storyboard> FirstFilm => WhaleSharkStory.Swims;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        Sink().Forget();
        await Choose(WhaleSharkStory.Swims, choice, E1761_SoundKey.question, Game.Random.Pick([E1761_SoundKey.ThenShark, E1761_SoundKey.ThenAlsoShark]));
        await PlayVideo_1(WhaleSharkStory.IsAShark);
        CompleteStage();
    }

    /// <summary>The cards come up before the whale shark, and make room for it.</summary>
    private async Task Sink()
    {
        var place = choice.Node.LocalPosition;
        choice.Node.LocalPosition += new Vector3(0, Sinks, 0);
        await Pause(ComeSeconds);
        choice.Node.MoveLocalYTo(place.Y, SinkSeconds);
    }
}
