namespace Tovana.Contents.Exp.E1562;

/// <summary>After a high five with both hands the child finds out what gives shade, and what its roof is made of.</summary>
public sealed class E1562Stage1 : FennikExpStage
{
    private const float JoySeconds = 1;

    private int _given;

    /// <summary>Bimo's two hands.</summary>
    public IReadOnlyList<FilmButton> highFive = [];
    public ParticleSystem highFiveEffect = null!;
    public FilmChoice select1 = null!, select2 = null!;

    protected override Func<Storyboard> FirstFilm => ShadeStory.SunBurns;

    /// <summary>One hand has had its high five, and the other one waits.</summary>
    protected override bool IsBegun => _given == 1;

    protected override async Task Run()
    {
        await PlayVideo_1(ShadeStory.SunBurns);
        await GiveFive();
        await PlayVideo_1(ShadeStory.WhatIsShade);
        await Ask(ShadeStory.WaitInTheSun, select1, E1562_SoundKey.Question1, E1562_SoundKey.Bimo3);
        await PlayVideo_1(ShadeStory.WantALargeOne);
        await PlayVideo_1(ShadeStory.ThinkOfTheRoof);
        await Ask(ShadeStory.WaitAtTheMast, select2, E1562_SoundKey.Question2, E1562_SoundKey.Bimo4);
        await PlayVideo_1(ShadeStory.BringCloth);
        SoundLoader.PlayBgm(E1562_SoundKey.BGM003);
        CompleteStage();
    }

    /// <summary>Whichever hand comes first.</summary>
    private async Task GiveFive()
    {
        await PlayVideo_1(ShadeStory.HoldsUpBothHands, isLoop: true);
        foreach (var hand in highFive)
            hand.Come();
        SoundLoader.PlayFromKey(E1562_SoundKey.BothHands);
        await Task.WhenAll(highFive.Select(Give));
    }

    private async Task Give(FilmButton hand)
    {
        await hand.Press(Visit);
        // The other hand can follow at once.
        if (++_given < highFive.Count)
            ReopenTurn();
        highFiveEffect.PlayOnce(hand.Node.Position);
        await Pause(JoySeconds);
    }

    private Task Ask(Func<Storyboard> waits, FilmChoice choice, string question, string lastOne)
    {
        expShare.SetNextStageProgress();
        return Choose(waits, choice, question, lastOne, music: E1562_SoundKey.BGM001);
    }
}
