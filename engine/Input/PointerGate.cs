namespace Tovana.Engine;

/// <summary>Lets every pointer through, or only the first that is down: then the others are not heard of until they are pressed anew.</summary>
internal sealed class PointerGate
{
    private readonly HashSet<(int Pointer, PointerButton Button)> _down = [];
    private readonly HashSet<int> _shutOut = [];

    public bool Admits(in InputRecord record, bool isMultiTouch)
    {
        var pointer = record.Pointer;
        switch (record.Kind)
        {
            case InputKind.Press when !isMultiTouch && _down.Any(other => other.Pointer != pointer):
                _shutOut.Add(pointer);
                return false;
            case InputKind.Press:
                _shutOut.Remove(pointer);
                _down.Add((pointer, record.Button));
                return true;
            case InputKind.Move:
                return !_shutOut.Contains(pointer);
            case InputKind.Release:
                return !_shutOut.Remove(pointer) && _down.Remove((pointer, record.Button));
            default:
                return true;
        }
    }
}
