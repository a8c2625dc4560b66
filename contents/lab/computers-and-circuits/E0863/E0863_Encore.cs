namespace Tovana.Contents.Exp.E0863.Scripts;

/// <summary>After the first show the child may write one more.</summary>
public sealed class E0863_Encore : StageBase, INextStageData
{
    public FilmButtons buttons = null!;
    public Node checkButton = null!, againButton = null!;

    /// <summary>The next one is the second show; behind that there is no other.</summary>
    public int SelectIndex { get; private set; } = -1;

    protected override async Task Run()
    {
        SoundLoader.PlayFromKey(E0863_SoundKey.Again);
        if (await buttons.Press(E0863_SoundKey.Again, Visit, checkButton, againButton) == checkButton)
            SelectIndex = Index + 2;
        CompleteStage();
    }
}
