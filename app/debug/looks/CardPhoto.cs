using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>
/// Takes the picture by which a child knows a lecture. It looks on while the robot plays the beginning, and keeps the moment in which the thing that
/// it is about and its friends are seen best, from so near that they fill the card.
/// </summary>
public sealed class CardPhoto
{
    private const float Reaction = 1.3f;
    private const int Moments = 10, Stages = 2;
    private const float LongestPlay = 150, Between = 1.5f;

    /// <summary>A film that is only watched never gives the child a turn: it is seen from then on.</summary>
    private const float LongestIntro = 8;

    /// <summary>With less to see it goes on looking, also when it isn't the child's turn.</summary>
    private const float Enough = 1.9f;

    /// <summary>The first moment is the child's own: a later one has to show clearly more.</summary>
    private const float Advantage = 0.25f;

    private readonly Game _game;
    private Texture? _best;
    private float _worth;
    private int _moments;
    private int? _firstStage;
    private double _last;
    private bool _hadTurn, _isNamed;

    private CardPhoto(Game game) => _game = game;

    private bool IsDone => (_moments >= Moments && _worth >= Enough) || _game.Scenes.Find<IShowsStage>() is not { } lecture || lecture.StageNow >= (_firstStage ?? lecture.StageNow) + Stages;

    /// <summary>Takes it anew.</summary>
    public static Texture Take(Lecture lecture)
    {
        using var run = new LectureRun(lecture);
        run.Open();
        using var here = run.Game.Enter();
        var photo = new CardPhoto(run.Game);
        var robot = new Robot.Robot(run.Game, PlayStyle.Right) { Reaction = Reaction };
        robot.Looked += photo.TakeTurn;
        robot.Touched += _ => photo.Look(run.Game.Input.FindTargets());
        var begin = run.Game.Clock.RealTime;
        robot.PlayUntil(() =>
        {
            var now = run.Game.Clock.RealTime;
            if ((photo._hadTurn ? photo._worth < Enough : now - begin > LongestIntro) && now - photo._last > Between)
                photo.Look(run.Game.Input.FindTargets());
            return photo.IsDone || (now - begin > LongestPlay && photo._best is not null);
        });
        return photo._best ?? throw new StuckException("There was nothing to see.");
    }

    private void TakeTurn(IReadOnlyList<PointerTarget> targets)
    {
        if (!_hadTurn)
            (_hadTurn, _worth) = (true, -Advantage);
        Look(targets);
    }

    private void Look(IReadOnlyList<PointerTarget> targets)
    {
        var parts = _game.Scenes.FindAll<IShowsOnCard>().ToArray();
        if (Photographer.IsCovered(_game) || PopupManager.Instance.Popup is not null || !Array.TrueForAll(parts, static part => part.IsWorthShowing) || !CardSight.IsTimeOfFilms(_game, _hadTurn))
            return;
        _moments++;
        _last = _game.Clock.RealTime;
        if (_hadTurn)
            _firstStage ??= _game.Scenes.Find<IShowsStage>()?.StageNow;
        var hidden = FindHidden(parts);
        Array.ForEach(hidden, static part => part.Enabled = false);
        var sight = new CardSight(_game, [.. targets.Where(target => !Array.Exists(hidden, part => part.Node == target.Node || part.Node.IsBelow(target.Node)))]);
        var (frame, worth) = sight.Frame.Find();
        // What a lecture names itself wins over all that is guessed.
        if (_best is null || (sight.IsNamed == _isNamed ? worth >= _worth + Advantage : sight.IsNamed))
        {
            _best?.Dispose();
            (_best, _worth, _isNamed) = (Photograph(frame), worth, sight.IsNamed);
        }
        Array.ForEach(hidden, static part => part.Enabled = true);
    }

    /// <summary>Buttons, marks and the pointing hand are the same in all lectures, and the stars of praise fly before what counts.</summary>
    private Renderer[] FindHidden(IShowsOnCard[] parts)
    {
        Node[] nodes =
        [
            CommonUIManager.Instance.Node, .. parts.SelectMany(static part => part.NotOnCard),
            .. _game.Scenes.FindAll<Canvas>().Where(static canvas => canvas.Mode == CanvasMode.Overlay).Select(static canvas => canvas.Node),
            .. _game.Scenes.FindAll<ParticleSystem>().Where(static burst => !burst.PlaysAtOnce).Select(static burst => burst.Node),
            .. _game.Scenes.FindAll<ISkeletonView>().Where(static figure => figure.Skeleton.Data == Things.HandFigure).Select(static hand => hand.Node),
        ];
        return [.. nodes.SelectMany(static node => node.FindAll<Renderer>(Among.Active)).Where(static part => part.Enabled).Distinct()];
    }

    private Texture Photograph(Rect frame)
    {
        using var whole = _game.Screen.TakePicture();
        using var part = whole.Cut(new((int)frame.X, (int)frame.Y, (int)frame.Width, (int)frame.Height));
        return part.Resize(LecturePictures.Width, LecturePictures.Height);
    }
}
