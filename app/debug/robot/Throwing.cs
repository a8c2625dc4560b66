using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Takes what can be taken out of the picture, and lets go of it there: the first thing of each stage over all four edges, the others over one each.</summary>
internal sealed class Throwing(Game game)
{
    /// <summary>So far a mouse goes beyond the window, in a few steps.</summary>
    private const float Beyond = 400, Step = 200;

    private const float SecondsToComeBack = 0.7f;
    private const int Edges = 4;

    /// <summary>How often, by name: blocks and the like come anew each time.</summary>
    private readonly Dictionary<string, int> _thrown = [];
    private int _stage = -1, _edge;

    public RobotTouch? Next(int stage, PointerTarget[] targets)
    {
        if (stage != _stage)
        {
            _stage = stage;
            _thrown.Clear();
        }
        foreach (var target in targets)
        {
            var times = _thrown.GetValueOrDefault(target.Node.Name);
            if (target is not { Kind: PointerTargetKind.Drag, IsReachable: true } || target.Node.Get<DragEventObject>() is null || times >= (_thrown.Count <= 1 ? Edges : 1))
                continue;
            _thrown[target.Node.Name] = times + 1;
            return new(() => Throw(target.Point), target) { IsThrown = true };
        }
        return null;
    }

    private async Task Throw(Vector2 start)
    {
        var size = game.Screen.Size;
        await game.Input.Drag(start, (_edge++ % Edges) switch
        {
            0 => start with { X = -Beyond },
            1 => start with { Y = -Beyond },
            2 => start with { X = size.X + Beyond },
            _ => start with { Y = size.Y + Beyond },
        }, Step);
        await Wait.Seconds(SecondsToComeBack);
    }
}
