namespace Tovana.Contents.Exp.E0561;

/// <summary>The friends guess what is inside a computer. The child looks at both guesses, in the order that it likes.</summary>
public sealed class E0561_Interactive : FennikExpStage, IShowsOnCard
{
    public Laptop laptop = null!;

    /// <summary>The guesses, and for each the choice that is left after it.</summary>
    public IReadOnlyList<(E0561_Guess Guess, FilmChoice Other)> guesses = [];
    public FilmChoice choice = null!;

    public E0561_Interactive() => noReactionGuideInterval = Hesitation.Short;

    Node? IShowsOnCard.OnCard => laptop.Inside;

    bool IShowsOnCard.IsWorthShowing => laptop.IsOpen && Interact is { CanInteract: true };

    protected override Func<Storyboard> FirstFilm => ParcelStory.WhatIsInside;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0561_SoundKey.BGM003);
        var first = await Choose(ParcelStory.WhatIsInside, choice, E0561_SoundKey.kr_E0561_po_1, isPlayBgm: true);
        await Imagine(guesses[first].Guess);
        await Choose(ParcelStory.WhatIsInside, guesses[first].Other, E0561_SoundKey.kr_E0561_bi_05_1, isPlayBgm: true);
        await Imagine(guesses[1 - first].Guess);
        CompleteStage();
    }

    private async Task Imagine(E0561_Guess guess)
    {
        await ChangeScene(() =>
        {
            expShare.EndVideo(0);
            foreach (var (one, _) in guesses)
                one.Node.IsSwitchedOn = one == guess;
        });
        await Pause(1);
        SoundLoader.PlayFromKey(guess.Request);
        await laptop.Open(Visit);
        await guess.things.Explore(touched => guess.Tell(touched, Say), guess.Request, Visit);
        await laptop.Close(Visit);
        await Pause(1);
    }
}
