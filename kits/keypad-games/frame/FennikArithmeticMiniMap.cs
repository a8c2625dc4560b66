namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>Beside the questions somebody goes on a way: a step ahead for each right answer, a step back for a wrong one.</summary>
public class FennikArithmeticMiniMap : Component
{
    protected const float StepSeconds = 1;
    private const float ReadySeconds = 2, ArriveSeconds = 3;

    private int _curStep;
    private bool _hasToldBack;

    public SkeletonRenderer miniAnim = null!;

    /// <summary>Where it waits at first, and the way from the first step to the last.</summary>
    public Vector2[] miniMoveTr = [];

    /// <summary>How many steps there are.</summary>
    public int moveStepCount;

    /// <summary>The step that it gets onto before the first question. Above 0 it can go back from there at once.</summary>
    public int firstStep;

    /// <summary>How high it hops from step to step; 0 for whoever climbs.</summary>
    public float hop;

    /// <summary>Heard while it goes a step ahead, and a step back.</summary>
    public string aheadSound = "", backSound = "";

    /// <summary>The key of what is said when it goes back for the first time: it is a small step, and easily taken for one ahead.</summary>
    public string backLine = KeypadGameSound.StepBack;

    /// <summary>How long that takes.</summary>
    public float aheadSeconds = StepSeconds, backSeconds = StepSeconds;

    /// <summary>What sinks while it gets higher, and how far with each step.</summary>
    public Node? land;
    public float sinking;

    public void SetInit(int questions) => moveStepCount = moveStepCount == 0 ? questions : moveStepCount;

    public virtual void ResetGame()
    {
        _curStep = firstStep;
        miniAnim.Node.LocalPosition = new(miniMoveTr[0], 0);
        land?.ExSetLocalPositionY(0);
        PlayCharacterAnimation("Idle");
    }

    /// <summary>It gets onto its first step.</summary>
    public virtual Task StartReady() => Go(ReadySeconds);

    public virtual async Task MoveCharacter(bool isClear)
    {
        var step = System.Math.Clamp(_curStep + (isClear ? 1 : -1), 0, moveStepCount);
        if (step != _curStep)
        {
            _curStep = step;
            SoundLoader.PlayFromKey(isClear ? aheadSound : backSound);
            if (!isClear && !_hasToldBack)
            {
                _hasToldBack = true;
                SoundLoader.PlayFromKey(backLine);
            }
            await Go(isClear ? aheadSeconds : backSeconds);
        }
        PlayCharacterAnimation("Idle");
    }

    /// <summary>It goes all the way that is still left.</summary>
    public async Task Arrive()
    {
        if (_curStep == moveStepCount)
            return;
        var seconds = MathF.Min(ArriveSeconds, (moveStepCount - _curStep) * StepSeconds);
        _curStep = moveStepCount;
        SoundLoader.PlayFromKey(aheadSound);
        await Go(seconds);
    }

    public virtual void PlayCharacterAnimation(string stateName) => miniAnim.State.Set(0, stateName, loop: stateName is "Idle" or "Walk");

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);

    private async Task Go(float seconds)
    {
        PlayCharacterAnimation("Walk");
        land?.MoveLocalYTo(-_curStep * sinking, seconds);
        Tween way = hop > 0 ? miniAnim.Node.JumpTo(Node.ToWorld(new(Place(), 0)), hop, seconds) : miniAnim.Node.MoveLocalTo(Place(), seconds);
        await way.Finished(Lifetime.Token);
        PlayCharacterAnimation("Idle");
    }

    private Vector2 Place()
    {
        var way = miniMoveTr.AsSpan(1);
        var at = (float)_curStep / moveStepCount * (way.Length - 1);
        // Between two steps nobody can stand.
        if (hop > 0)
            return way[(int)MathF.Round(at)];
        var (corner, share) = ((int)at, at % 1);
        return corner + 1 < way.Length ? Vector2.Lerp(way[corner], way[corner + 1], share) : way[^1];
    }
}
