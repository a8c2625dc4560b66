using Tovana.Common.Extensions.Selk;
using Tovana.Modules.Common.Selk;

namespace Tovana.Modules.Programming;

/// <summary>The character that does what the script says. The child may pick it up and put it down elsewhere: meanwhile the script waits.</summary>
public class ProgrammingPawnController : CarriedFriend
{
    private bool _isPaused;

    /// <summary>
    /// Goes straight on, or slantwise, and looks there. Who goes out at one edge of the screen comes in at the other. It walks on until it is
    /// told something else, so that two walks are one.
    /// </summary>
    public Tween Go(EDirection direction, float distance, float seconds, string animation = "walk")
    {
        var way = direction.ExToVector() * distance;
        if (way.X != 0)
            figure.Skeleton.ScaleX = MathF.CopySign(1, way.X * Node.Scale.X);
        if (figure.State.Current()?.Is(animation) != true)
            PlayAnimation(animation, loop: true);
        // In small steps from wherever it is: the child may carry it elsewhere on its way.
        var gone = 0f;
        var walk = Tween.Between(0, 1, seconds, share =>
        {
            Step(way * (share - gone));
            gone = share;
        }).On(Node).Ease(Ease.Linear);
        walk.IsPaused = _isPaused;
        return walk;
    }

    public override void Pause()
    {
        _isPaused = true;
        base.Pause();
    }

    public override void Resume()
    {
        _isPaused = false;
        base.Resume();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        EdgeTwin.Add(figure);
    }

    private void Step(Vector2 way)
    {
        Node.LocalPosition += new Vector3(way, 0);
        var outside = EdgeTwin.HalfAWidth(Game) - MathF.Abs(Node.Position.X);
        if (way.X * Node.Position.X > 0 && outside < 0)
            Node.Position -= new Vector3(MathF.CopySign(2 * EdgeTwin.HalfAWidth(Game), Node.Position.X), 0, 0);
    }
}
