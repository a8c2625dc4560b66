using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.SchoolDebug.Looks;

/// <summary>
/// Takes pictures of a lecture while it is played: when the child's turn comes, half a second after what it does, when it is helped, and
/// now and then in between. Nothing is taken while a cover hides the stage.
/// </summary>
public sealed class Photographer : IDisposable
{
    private const double Between = 0.5;

    /// <summary>What is said to a child that has waited so long is meant to help.</summary>
    private const double Patience = 4;

    /// <summary>More of a stage than a page holds isn't kept.</summary>
    private const int MostOfStage = 20;

    private readonly PlayWatcher _play;
    private readonly int _height;
    private readonly int? _onlyStage;
    private readonly List<(double Due, int Stage, Moment Moment, IReadOnlyList<Vector2> Way)> _plans = [];

    /// <param name="height">Of each picture, in pixels.</param>
    /// <param name="onlyStage">Counted from 1; all of them without it.</param>
    public Photographer(PlayWatcher play, int height, int? onlyStage = null)
    {
        (_play, _height, _onlyStage) = (play, height, onlyStage);
        play.Happened += moment => Plan(moment, moment switch
        {
            Moment.Turn => [],
            Moment.Help => play.HandWay,
            _ => play.Way,
        });
        play.Heard += sound =>
        {
            if (sound.Clip.IsSpeech && play.Now - play.OpenSince > Patience)
                Plan(Moment.Help, []);
        };
        play.Touching += _ => _plans.RemoveAll(static plan => plan.Moment == Moment.Help);
        play.Frame += () =>
        {
            if (IsWanted)
                Look();
        };
    }

    /// <summary>All pictures, in the order in which they were taken.</summary>
    public List<Shot> Shots { get; } = [];

    private bool IsWanted => (_onlyStage ?? _play.Stage) == _play.Stage;

    public void Dispose() => Shots.ForEach(static shot => shot.Picture.Dispose());

    /// <summary>Whether a cover hides the stage, or part of it shines through.</summary>
    internal static bool IsCovered(Game game) => SceneTransitionManager.Instance.IsCovered
        || game.Scenes.FindAll<CanvasFader>().Any(static cover => cover.fadeImage.Node.IsActive && cover.fadeImage.Color.A > 0.02f);

    private void Plan(Moment moment, IReadOnlyList<Vector2> way)
    {
        if (!IsWanted)
            return;
        // A voice and a hand that come together are one help, and the hand tells more.
        var other = moment == Moment.Help ? _plans.FindIndex(static plan => plan.Moment == Moment.Help) : -1;
        if (other >= 0 && way.Count == 0)
            return;
        if (other >= 0)
            _plans.RemoveAt(other);
        _plans.Add((_play.Now + DelayOf(moment), _play.Stage, moment, way));
    }

    /// <summary>What a moment brings is seen a little later.</summary>
    private static double DelayOf(Moment moment) => moment switch { Moment.Turn or Moment.Touch => 0, Moment.Help => 0.8, _ => 0.5 };

    private void Look()
    {
        _plans.RemoveAll(plan => plan.Stage != _play.Stage);
        var due = _plans.FindIndex(plan => plan.Due <= _play.Now);
        var last = Shots.Count > 0 && Shots[^1].Stage == _play.Stage ? Shots[^1].Time : double.NegativeInfinity;
        if ((due < 0 && _play.Now - last < Between) || IsCovered(_play.Game))
            return;
        var (_, _, moment, way) = due < 0 ? (0, 0, Moment.Course, []) : _plans[due];
        if (due >= 0)
            _plans.RemoveAt(due);
        Shots.Add(new Shot(_play.Stage, _play.Phase, _play.Now, moment, _play.Game.Screen.TakePicture(_height), way));
        Thin();
    }

    /// <summary>Of a long stage those pictures go that tell least: the ones closest to their neighbours.</summary>
    private void Thin()
    {
        var first = Shots.FindIndex(shot => shot.Stage == _play.Stage);
        if (Shots.Count - first <= MostOfStage)
            return;
        var least = Enumerable.Range(first + 1, MostOfStage - 1).MinBy(i => Shots[i + 1].Time - Shots[i - 1].Time + (Shots[i].Moment == Moment.Course ? 0 : 1000));
        Shots[least].Picture.Dispose();
        Shots.RemoveAt(least);
    }
}
