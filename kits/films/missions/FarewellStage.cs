namespace Tovana.Modules.Common.Fennik;

/// <summary>The end of a mission: its last films, a high five where somebody asks for one, and the last words in a round window.</summary>
public sealed class FarewellStage : FennikExpStage
{
    /// <summary>The moment of its last film from which on nobody leaves any more: <c>story.Cue(FarewellStage.NearlyOver)</c>. Without it that is when the window comes.</summary>
    public const string NearlyOver = "nearly over";

    private const int EffectOrder = 5;

    /// <summary>They follow each other.</summary>
    public IReadOnlyList<Func<Storyboard>> films = [];

    private FilmButton? _hand;
    private ParticleSystem _joy = null!;
    private Func<Storyboard>? _waits, _then;
    private FennikLastTalk _lastTalk = null!;
    private string _request = "", _lastWords = "";
    private bool _goesOnAtOnce;

    protected override Func<Storyboard>? FirstFilm => films.Count > 0 ? films[0] : null;

    /// <summary>After the films somebody holds up a hand.</summary>
    /// <param name="fur">Whose hand it is.</param>
    /// <param name="request">The key of the line that asks for it.</param>
    /// <param name="waits">The film that goes on and on behind it; else the last picture stays.</param>
    /// <param name="then">What is told after it.</param>
    /// <param name="isWing">Whether it is a wing.</param>
    /// <param name="isOnLeft">Whether it is the hand that one sees to the left of the friend.</param>
    /// <param name="goesOnAtOnce">Whether the story goes on while the hands still clap.</param>
    public void AskForHighFive(Color fur, Vector2 at, string request, Func<Storyboard>? waits = null, Func<Storyboard>? then = null, bool isWing = false, bool isOnLeft = false, bool goesOnAtOnce = false)
    {
        var front = Node.OverFilm();
        (_hand, _joy) = (isWing ? FilmButton.WingFive(front, fur, at, order: 1) : FilmButton.HighFive(front, fur, at, isOnLeft), front.Effect(Particles.Confetti, order: EffectOrder));
        (_request, _waits, _then, _goesOnAtOnce) = (request, waits, then, goesOnAtOnce);
    }

    /// <summary>A friend says goodbye.</summary>
    /// <param name="wall">The colour of the room behind the friend.</param>
    /// <param name="line">The key of the last words.</param>
    /// <param name="breath">How long the friend still looks out after them, if not as long as usual.</param>
    public void LastWords(SkeletonData friend, Color wall, string line, float? breath = null)
    {
        (_lastTalk, _lastWords) = (FennikLastTalk.Add(Node, friend, wall), line);
        _lastTalk.breath = breath ?? _lastTalk.breath;
    }

    protected override async Task Run()
    {
        foreach (var film in films)
            await PlayVideo_1(film, events: [WhenNearlyOver(mayLack: true)]);
        if (_hand is not null)
            await GiveFive(_hand);
        await SayGoodbye(_lastTalk, _lastWords);
        CompleteStage();
    }

    private async Task GiveFive(FilmButton hand)
    {
        if (_waits is not null)
            await PlayVideo_1(_waits, isLoop: true);
        await WaitForPress(_request, hand, _joy, goesOnAtOnce: _goesOnAtOnce);
        if (_then is not null)
            await PlayVideo_1(_then);
    }
}
