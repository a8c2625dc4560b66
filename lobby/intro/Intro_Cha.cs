namespace Tovana.Lobby.Intro.Script;

/// <summary>A friend in the telephone's picture: it answers a touch with all that it can, one after the other, and runs where it is told.</summary>
public sealed class Intro_Cha : Component
{
    private const float Speed = 500, RunPace = 2;

    private int _playAnimIndex = -1;
    private float _animDelay;

    /// <summary>Its place among the friends; the mascot is the first.</summary>
    public int index;

    /// <summary>What it can do. Two names with a comma between them follow each other.</summary>
    public string[] ranAnimName = [];

    /// <summary>What it does while nobody touches it.</summary>
    public string idleName = "idle";

    /// <summary>Told its place when it is touched.</summary>
    public Action<int>? chaClickEventOn;

    /// <summary>The figure itself.</summary>
    public SkeletonGraphic spineAnim = null!;

    /// <summary>Whether it has arrived, or stays where it is.</summary>
    public bool moveEndOn { get; set; }

    /// <summary>Whether it is busy with its answer.</summary>
    public bool animPlaying { get; private set; }

    /// <summary>Is suddenly there.</summary>
    public void Appear()
    {
        Node.IsSwitchedOn = true;
        spineAnim.State.PlayOnce("appear", idleName);
    }

    /// <summary>Does the next thing that it can: first all in a row, then any. Gives its number, or -1 while it is busy.</summary>
    public int RandomAction()
    {
        if (ranAnimName.Length == 0 || animPlaying)
            return -1;
        var action = _playAnimIndex < ranAnimName.Length - 1 ? ++_playAnimIndex : Game.Random.Range(0, ranAnimName.Length);
        var names = ranAnimName[action].Split(',');
        var first = spineAnim.State.Set(0, names[0]);
        if (names.Length > 1)
            spineAnim.State.Add(0, names[1], loop: true);
        AnimDelaySet(first.Duration);
        return action;
    }

    /// <summary>Keeps it busy for at least this long.</summary>
    public void AnimDelaySet(float delay) => (animPlaying, _animDelay) = (true, MathF.Max(_animDelay, delay));

    /// <summary>Goes back to what it does by itself.</summary>
    public void Rest()
    {
        (animPlaying, _animDelay) = (false, 0);
        spineAnim.State.Set(0, idleName, loop: true);
    }

    /// <summary>Runs from place to place.</summary>
    public async Task MoveOn(IEnumerable<ChaMoveData> way)
    {
        animPlaying = false;
        foreach (var (direction, target) in way)
        {
            spineAnim.State.Set(0, RunTo(direction), loop: true);
            spineAnim.TimeScale = RunPace;
            var seconds = Vector2.Distance(spineAnim.Rect.AnchoredPosition, target) / Speed;
            spineAnim.Rect.MoveTo(target, seconds).Ease(Ease.Linear);
            await Wait.Seconds(seconds, Lifetime.Token);
        }
        // Whoever is large would still look in over the edge.
        (moveEndOn, Node.IsSwitchedOn) = (true, false);
    }

    protected override void OnUpdate()
    {
        if (!animPlaying)
            return;
        _animDelay -= Game.Clock.Step;
        if (_animDelay < 0)
            Rest();
    }

    private string RunTo(ChaMoveEnum direction)
    {
        // The figures look to the right when they run.
        spineAnim.Node.LocalScale = spineAnim.Node.LocalScale with { X = MathF.Abs(spineAnim.Node.LocalScale.X) * (direction == ChaMoveEnum.Left ? -1 : 1) };
        return direction == ChaMoveEnum.Front ? "walk_front" : "run";
    }
}
