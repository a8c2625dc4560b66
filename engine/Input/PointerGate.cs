namespace Tovana.Engine;

/// <summary>Lets every pointer through, or only the first that is down: then the others are not heard of until they are pressed anew.</summary>
internal sealed class PointerGate
{
    private readonly List<int> _down = [];
    private readonly List<int> _shutOut = [];

    public bool Admits(in InputRecord record, bool isMultiTouch)
    {
        var pointer = record.Pointer;
        switch (record.Kind)
        {
            case InputKind.Press when !isMultiTouch && _down.Exists(other => other != pointer):
                _shutOut.Add(pointer);
                return false;
            case InputKind.Press:
                _down.Add(pointer);
                return true;
            case InputKind.Move:
                return !_shutOut.Contains(pointer);
            case InputKind.Release:
                return !_shutOut.Remove(pointer) && _down.Remove(pointer);
            default:
                return true;
        }
    }
}
