namespace Tovana.Engine;

/// <summary>The streams that step with one phase of the frame, first in the frame after they began.</summary>
internal sealed class FrameItems(Game game)
{
    private readonly List<(IFrameRunnerWorkItem Item, long Since)> _items = [];

    public void Add(IFrameRunnerWorkItem item) => _items.Add((item, game.Clock.Frame));

    public void Run()
    {
        var frame = game.Clock.Frame;
        var count = _items.Count;
        var kept = 0;
        for (var i = 0; i < _items.Count; i++)
        {
            if (i >= count || _items[i].Since >= frame || Step(_items[i].Item, frame))
                _items[kept++] = _items[i];
        }
        _items.RemoveRange(kept, _items.Count - kept);
    }

    private bool Step(IFrameRunnerWorkItem item, long frame)
    {
        try
        {
            return item.MoveNext(frame);
        }
        catch (Exception error)
        {
            game.Log.Exception(error, "Stream");
            return false;
        }
    }
}
