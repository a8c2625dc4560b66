namespace Tovana.Modules.Common.Plavo.Lecture.Exp;

/// <summary>The end of a story in three parts: the child's photo is admired, it gives somebody five, says how it was, and a film says goodbye.</summary>
public abstract class PhotoEndStage : FennikExpStage
{
    private FilmPhoto _photo = null!;
    private FilmButton _highFive = null!;
    private ParticleSystem _highFiveEffect = null!;
    private PlavoExpEmoticonSelection _faces = null!;
    private bool _staysRight;
    private (Vector2 At, float Height)? _hangs;

    /// <summary>Lays all that over the films.</summary>
    /// <param name="photo">Its middle.</param>
    /// <param name="hand">What wants a high five, if anything does.</param>
    /// <param name="joy">What flies when it gets one; confetti if nothing is said.</param>
    /// <param name="faces">What the child chooses from, where it is asked how it was. They lie below whoever asks.</param>
    /// <param name="height">That of the photo.</param>
    /// <param name="isOnLeft">Whether the hand is the one that is seen to the left of the friend.</param>
    /// <param name="staysRight">Whether the photo stays at the upper right in the end: at the left there is something to be seen.</param>
    /// <param name="hangs">Where the photo hangs in the end, and how high it is there, if somebody hangs it up.</param>
    public void Lay(Vector2 photo, (Color Fur, Vector2 At)? hand = null, ParticleSettings? joy = null, (string[] Names, Vector2 At)? faces = null, float height = 610, bool isOnLeft = false, bool staysRight = false, (Vector2 At, float Height)? hangs = null)
    {
        (_staysRight, _hangs) = (staysRight, hangs);
        var front = Node.OverFilm();
        _photo = FilmPhoto.Add(front, photo, height);
        if (hand is var (fur, place))
            (_highFive, _highFiveEffect) = (FilmButton.HighFive(front, fur, place, isOnLeft), front.Effect(joy ?? Particles.Confetti, order: 5));
        if (faces is var (names, at))
            _faces = PlavoExpEmoticonSelection.Add(Node, [.. names.Select(Pictures.Get)], at);
    }

    /// <param name="moment">When the photo comes. It stays.</param>
    /// <param name="music">Begins after the film.</param>
    protected async Task ShowPhoto(Func<Storyboard> film, string moment, string music)
    {
        await PlayVideo_1(film, events: [new(moment, _photo.Show)]);
        if (_hangs is var (place, height))
            _photo.Hang(place, height);
        else
            _photo.PutAside(_staysRight);
        SoundLoader.PlayBgm(music);
    }

    /// <param name="film">Goes on and on behind it.</param>
    /// <param name="goesOnAtOnce">Whether the story goes on while the hands still clap.</param>
    protected async Task GiveFive(Func<Storyboard> film, string task, bool goesOnAtOnce = false)
    {
        await PlayVideo_1(film, isLoop: true, isPlayBgm: true);
        await WaitForPress(task, _highFive, _highFiveEffect, goesOnAtOnce: goesOnAtOnce);
    }

    /// <summary>Gives the number of the face that the child has chosen.</summary>
    protected Task<int> AskHowItWas(string question) => _faces.Ask(question, Visit);

    /// <summary>Goes on by itself where nobody has chosen after so many seconds.</summary>
    protected Task AskHowItWas(string question, float seconds) => _faces.AskFor(question, seconds, Visit);
}
