namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>Beside the questions somebody climbs: a step up for each right answer, a step down for a wrong one.</summary>
public sealed class FennikArithmeticMiniMap : Component
{
    private const float ReadySeconds = 2, StepSeconds = 1;

    private int _curStep;

    public SkeletonRenderer miniAnim = null!;

    /// <summary>Where it waits at first, the lowest step, and the highest.</summary>
    public Vector2[] miniMoveTr = [];

    /// <summary>How many steps lead up.</summary>
    public int moveStepCount;

    public void SetInit(int questions) => moveStepCount = moveStepCount == 0 ? questions : moveStepCount;

    public void ResetGame()
    {
        _curStep = 0;
        miniAnim.Node.LocalPosition = new(miniMoveTr[0], 0);
        PlayCharacterAnimation("Idle");
    }

    /// <summary>It gets onto the lowest step.</summary>
    public Task StartReady() => Climb(ReadySeconds);

    public async Task MoveCharacter(bool isClear)
    {
        var step = System.Math.Clamp(_curStep + (isClear ? 1 : -1), 0, moveStepCount);
        if (step != _curStep)
        {
            _curStep = step;
            await Climb(StepSeconds);
        }
        PlayCharacterAnimation("Idle");
    }

    public void PlayCharacterAnimation(string stateName) => miniAnim.State.Set(0, stateName, loop: stateName is "Idle" or "Walk");

    private async Task Climb(float seconds)
    {
        PlayCharacterAnimation("Walk");
        var place = Vector2.Lerp(miniMoveTr[1], miniMoveTr[2], _curStep / (float)moveStepCount);
        await miniAnim.Node.MoveLocalTo(place, seconds).Finished(Lifetime.Token).OrThrow();
        PlayCharacterAnimation("Idle");
    }
}
