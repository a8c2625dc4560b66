namespace Tovana.Contents.Math.MO528.Scripts;

/// <content>How the traveller gets from dot to dot.</content>
public sealed partial class MO528_Stage
{
    /// <summary>The last dot on its way, or where it came from.</summary>
    private Vector3 Last => _selectItemList is [.., var dot] ? dot.Node.Position : _firstPos;

    private async Task Reach(MO528_ClickItem dot)
    {
        var (last, isPulled) = (Last, _passed is [.., var passed] && dot == passed);
        _selectItemList.Add(dot);
        var stop = dot.Node.Position - (Vector3.Normalize(dot.Node.Position - last) * Before);
        if (!isPulled)
        {
            await LeaveDot(last);
            await Fly(stop, FlySeconds);
        }
        else if (IsNear(dot.Node.Position))
            await dragItem.Node.MoveTo(stop, FlySeconds).Ease(Ease.Linear).Finished(Visit);
        Mark(dot);
        if (_selectItemList.Count == 1)
            await Pause(0.2f);
    }

    /// <summary>Goes on over the dot before which it stands: the way leads through all of them.</summary>
    private async Task LeaveDot(Vector3 dot, float seconds = FlySeconds / 3)
    {
        if (!IsNear(dot) || dot == _firstPos)
            return;
        Hum(true);
        await dragItem.Node.MoveTo(dot, seconds).Finished(Visit);
    }

    private bool IsNear(Vector3 dot) => Vector3.Distance(dragItem.Node.Position, dot) < Before + Tolerance;

    /// <summary>The way begins anew, and the traveller looks as it did then.</summary>
    private async Task FlyBack()
    {
        _passed.Clear();
        await Fly(_firstPos, FlySeconds);
        if (turns)
            traveller.Node.Parent!.TurnLocalTo(firstTurn, TurnSeconds);
        else
            traveller.Skeleton.ScaleX = 1;
        lineCreater.Clear();
    }

    private async Task Fly(Vector3 to, float seconds)
    {
        Hum(true);
        LookAhead(dragItem.Node.Position, to);
        dragItem.Node.MoveTo(to, seconds).Ease(Ease.Linear);
        await Pause(seconds);
        Hum(false);
    }

    private void LookAhead(Vector3 from, Vector3 to)
    {
        var way = to - from;
        _beforePos = to;
        // A rocket comes back as it stood, and a car drives back.
        if (turns)
            traveller.Node.Parent!.TurnLocalTo(to == _firstPos && firstTurn == 0 ? 0 : (MathF.Atan2(way.Y, way.X) * 180 / MathF.PI) - 90, TurnSeconds);
        else if (MathF.Abs(way.X) > Tolerance)
            traveller.Skeleton.ScaleX = MathF.Sign(way.X);
    }

    private void Hum(bool isOn)
    {
        if (isOn == (_loopSound is not null))
            return;
        _loopSound?.Destroy();
        _loopSound = isOn ? SoundLoader.PlaySfxLoopFromKey(loop) : null;
    }
}
