namespace Tovana.Modules.Common.Krunet;

/// <summary>Repeats a part of what a figure plays: it comes, waves for as long as needed, and goes.</summary>
public sealed class SpineLoopPlay : Component
{
    private string _animName = "";
    private float _startFrame, _endFrame, _speed = 1;
    private int _maxLoopCnt, _currentLoopCnt;

    private ISkeletonView Skeleton => field ??= Node.Find<ISkeletonView>() ?? throw new InvalidOperationException($"\"{Node.Name}\" has no figure.");

    /// <param name="animName">Its animation; with any other this ends.</param>
    /// <param name="start">Seconds into it.</param>
    /// <param name="end">Seconds into it.</param>
    /// <param name="maxLoopCnt">How often it goes back; -1 for always.</param>
    /// <param name="speed">How fast it goes on after the first time.</param>
    public void DataInit(string animName, float start, float end, int maxLoopCnt = -1, float speed = 1) =>
        (_animName, _startFrame, _endFrame, _maxLoopCnt, _speed, _currentLoopCnt) = (animName, start, end, maxLoopCnt, speed, 0);

    /// <summary>Lets the animation go on to its end.</summary>
    public void LoopEndOn() => Destroy();

    protected override void OnUpdate()
    {
        if (Skeleton.State.Current() is not { } entry || !entry.Is(_animName) || (_maxLoopCnt >= 0 && _currentLoopCnt >= _maxLoopCnt))
        {
            Destroy();
            return;
        }
        if (entry.AnimationTime <= _endFrame)
            return;
        _currentLoopCnt++;
        (entry.TrackTime, Skeleton.State.TimeScale) = (_startFrame, _speed);
    }
}
