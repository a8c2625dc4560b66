using Tovana.Common.Extensions.Selk;

namespace Tovana.Modules.Programming;

/// <summary>The character that does what the script says. The child may pick it up and put it down elsewhere: meanwhile the script waits.</summary>
public class ProgrammingPawnController : CarriedFriend
{
    /// <summary>The sizes that it can have, from the smallest on, and the one that it begins with. There are as many each way as a script has slots.</summary>
    public IReadOnlyList<float> scaleStepList = [0.4f, 0.5f, 0.62f, 0.74f, 0.87f, 1, 1.14f, 1.28f, 1.43f, 1.58f, 1.74f];
    public int initScaleStepIndex = 5;

    private const float Try = 0.06f;

    private int _currentScaleStepIndex;
    private bool _isPaused;

    /// <summary>Whether there is a size so many steps further.</summary>
    public bool CanGrow(int steps) => _currentScaleStepIndex + steps >= 0 && _currentScaleStepIndex + steps < scaleStepList.Count;

    /// <summary>Grows by so many sizes; below 0 it shrinks. Where there is no further size, one sees it try, and swing back.</summary>
    public Tween Grow(int steps, float seconds)
    {
        var before = _currentScaleStepIndex;
        _currentScaleStepIndex = System.Math.Clamp(before + steps, 0, scaleStepList.Count - 1);
        if (_currentScaleStepIndex == before)
            return Node.Pulse(steps > 0 ? 1 + Try : 1 - Try, seconds);
        return Node.ScaleTo(scaleStepList[_currentScaleStepIndex], seconds);
    }

    /// <summary>
    /// Goes straight on, or slantwise, and looks there. Who goes out at one edge of the screen, also above or below, comes in at the other. It walks on until it is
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

    public override void Reset()
    {
        _currentScaleStepIndex = initScaleStepIndex;
        base.Reset();
    }

    protected override void OnCreate()
    {
        _currentScaleStepIndex = initScaleStepIndex;
        base.OnCreate();
        EdgeTwin.Add(figure);
    }

    private void Step(Vector2 way)
    {
        Node.LocalPosition += new Vector3(way, 0);
        var (place, half) = (Node.Position.AsVector2(), EdgeTwin.HalfTheScreen(Game));
        var across = EdgeTwin.Across(Game, place);
        // Only on the way out: whoever was put beyond an edge may come in there.
        if (way.X * place.X > 0 && MathF.Abs(place.X) > half.X)
            Node.Position = Node.Position with { X = across.X };
        if (way.Y * place.Y > 0 && MathF.Abs(place.Y) > half.Y)
            Node.Position = Node.Position with { Y = across.Y };
    }
}
