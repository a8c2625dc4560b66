namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Somebody only hints at what it wants. The child finds out what is meant, and it comes true.</summary>
public abstract class SE611_Stage : DeedQuiz, IShowsOnCard
{
    private const float BlinkSeconds = 0.5f, SecondsToThink = 3;
    private const int Changes = 4;

    /// <summary>The key of how to answer, as long as that is new.</summary>
    public string how = "";

    protected SE611_Stage() => shuffles = true;

    Node IShowsOnCard.OnCard => friend.Node;

    protected override float SecondsAfterMistake => 0;

    protected override bool ComeTogether => true;

    protected override string RightEffect => SE611_SoundKey.mn607_07_marimba;

    /// <summary>The question mark blinks before the pictures come. Whoever touches something has thought enough, and has them as soon as the question is said.</summary>
    protected override async Task AskQuestion()
    {
        var isReady = false;
        await Task.WhenAll(base.AskQuestion(), Think(SecondsToThink));
        if (!isReady)
            SoundLoader.PlaySfxFromKey(SE611_SoundKey.lr402_05_blink);
        for (var change = 1; change <= Changes && !isReady; change++)
        {
            bubble!.IsSwitchedOn = change % 2 == 0;
            await Think(BlinkSeconds);
        }
        bubble!.IsSwitchedOn = true;

        Task Think(float seconds)
        {
            var end = Game.Clock.Time + seconds;
            return Wait.Until(() => (isReady |= Game.Input.WentDown()) || Game.Clock.Time >= end, Visit);
        }
    }

    protected override async Task TellAnswers()
    {
        await Say(how);
        await base.TellAnswers();
    }

    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        await base.NoActionNarrPlay(token);
        if (how.Length > 0 && !token.IsCancellationRequested)
            await Remind(how, token);
    }
}
