namespace Tovana.Contents.Exp.E1761;

/// <summary>A whale shark has the names of two animals. Which of them is it?</summary>
public sealed class E1761_WhaleOrShark : FennikExpStage
{
    public FilmChoice choice = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await Choose(WhaleSharkStory.Swims, choice, E1761_SoundKey.question, Game.Random.Pick([E1761_SoundKey.ThenShark, E1761_SoundKey.ThenAlsoShark]));
        await PlayVideo_1(WhaleSharkStory.IsAShark);
        CompleteStage();
    }
}
