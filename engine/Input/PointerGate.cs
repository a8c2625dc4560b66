namespace Tovana.Engine;

/// <summary>
/// Lets every pointer through, or only the first that is down: then the others are not heard of until they are pressed anew. A hand that only
/// rests on the glass is in nobody's way: it counts as lifted as soon as another finger comes.
/// </summary>
/// <param name="isResting">Whether a pointer that is down has pressed nothing that answers.</param>
/// <param name="isJoined">Whether what one that rests has pressed wants to hear of another one, too, that comes down at this place.</param>
internal sealed class PointerGate(Func<int, bool> isResting, Func<int, Vector2, bool> isJoined)
{
    /// <summary>Where each button and finger is that is down and counts.</summary>
    private readonly List<InputRecord> _down = [];
    private readonly HashSet<int> _shutOut = [];

    /// <summary>Adds to what is told whatever counts of this.</summary>
    public void Take(in InputRecord record, bool isMultiTouch, List<InputRecord> told)
    {
        var (pointer, button) = (record.Pointer, record.Button);
        switch (record.Kind)
        {
            case InputKind.Press:
                if (!isMultiTouch && !MakeWay(record, told))
                {
                    _shutOut.Add(pointer);
                    return;
                }
                _shutOut.Remove(pointer);
                _down.RemoveAll(other => other.Pointer == pointer && other.Button == button);
                _down.Add(record);
                break;
            case InputKind.Move when _shutOut.Contains(pointer):
                return;
            case InputKind.Move:
                for (var i = 0; i < _down.Count; i++)
                    if (_down[i].Pointer == pointer)
                        _down[i] = _down[i] with { Position = record.Position };
                break;
            case InputKind.Release when _shutOut.Remove(pointer) || _down.RemoveAll(other => other.Pointer == pointer && other.Button == button) == 0:
                return;
        }
        told.Add(record);
    }

    /// <summary>Lifts all others if they only rest; false when one of them is at work.</summary>
    private bool MakeWay(InputRecord record, List<InputRecord> told)
    {
        var pointer = record.Pointer;
        // Of one that has just come down nobody knows yet.
        if (_down.Exists(other => other.Pointer != pointer && (told.Exists(record => record.Kind == InputKind.Press && record.Pointer == other.Pointer) || !isResting(other.Pointer))))
            return false;
        foreach (var other in _down.Where(other => other.Pointer != pointer && !isJoined(other.Pointer, record.Position)).ToArray())
        {
            told.Add(other with { Kind = InputKind.Release });
            _shutOut.Add(other.Pointer);
            _down.Remove(other);
        }
        return true;
    }
}
